import { expect, test, vi } from 'vitest';
import page from '../../../guides/child/fever.built';
import log from '../../../guides/child/feverReading.built';
import { matchRedFlags } from './allWarnings';
import { feverInChild } from './redFlagRules';

vi.mock('./learnt/dangerEar.built', () => ({
  default: { titles: [], traits: '', kinds: '', weights: '', known: '', alone: '' },
}));

const [emergency, doctor] = ['روح الطوارئ فورا', 'روح للدكتور النهارده'];

test.each([
  ['عنده ٥ شهور وحرارته ٣٨٫٩', 'حرارة ٣٨٫٩ تحت الباط', doctor],
  ['بنتي خمس شهور سخنة ٣٨.٩ تحت الباط', 'حرارة ٣٨٫٩ تحت الباط', doctor],
  ['بنتي سخنه من يومين 39,2 وعمرها اربع شهور', 'حرارة ٣٩٫٢ في السن ده', doctor],
  ['ابني شهرين وحرارته ٣٧ ونص', 'حرارة ٣٧٫٥ تحت الباط', emergency],
  ['المولود حرارته 38', 'حرارة ٣٨ في السن ده', emergency],
  ['عنده ٣ سنين وحرارته ٤٠', 'حرارة ٤٠ في السن ده', doctor],
])('"%s" is told what holds for this child: %s … %s', (text, reading, act) => {
  const [advice = ''] = matchRedFlags(text).map(({ s }) => s);
  expect(advice).toMatch(new RegExp(`^${reading}[^:]*: ${act}`));
  expect(matchRedFlags(text)[0]?.mayWait).toBe(act === doctor);
});

test('whoever tells of more than the fever reads first what cannot wait', () => {
  const [advice] = matchRedFlags('عنده ٥ شهور وحرارته ٣٩ ومش بيرضع');
  expect(advice?.s).toMatch(/^في أي سن، لو مش راضي يرضع أو يشرب: روح الطوارئ فورا/);
  expect(advice?.mayWait).toBe(false);
});

test.each(['ابني ٧ سنين عنده أنيميا البحر المتوسط وحرارته ٤٠', 'بنتي ٥ سنين بتاخد كيماوى وحرارتها ٤٠'])(
  '"%s" is sent to the emergency department, not to a doctor today',
  (text) => {
    const advice = matchRedFlags(text).find(({ t }) => t === feverInChild)?.s;
    expect(advice).toMatch(/^[^:]*: روح الطوارئ فورا/);
    expect(advice).not.toContain(doctor);
  },
);

test.each(['عنده ٥ شهور وحرارته ٣٨', 'عنده سنتين وحرارته ٣٩', 'جوزي حرارته ٣٩ من يومين', 'حامل في ٣٨ اسبوع'])(
  '"%s" sends nobody out with a child',
  (text) => expect(matchRedFlags(text)).toEqual([]),
);

test('five months and 38.9 under the arm are the doctor today on the page and in the log too', () => {
  const noted = log.find(({ below }) => 38.9 < below)?.advice.split('\n');
  expect(noted?.find((line) => line.startsWith('روحي للدكتور النهارده'))).toContain('من ٣ لـ ٦ شهور');
  expect(JSON.stringify(page)).toContain('من ٣ لـ ٦ شهور وحرارته وصلت ٣٩ (تحت الباط ٣٨ ونص)');
});
