// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { pregnancyFile } from '../../guides/women/pregnancyFile';
import { addDays, localDateKey } from '../../lib/dates';
import { whatsappUrl } from '../../lib/whatsapp';
import { plainText } from '../../services/text/textPipeline';
import { type AdultProfile, blankCondition, newAdultProfile } from '../adultRecord';
import { adultProfiles } from '../adults';
import { familyFiles } from '../family/familyFiles';
import { MedicinesSchedulePage } from '../medicines/MedicinesSchedulePage';
import type { PtoolsMedicine } from '../medicines/ownMedicine';
import { DoseTimesField } from './DoseTimesField';
import { followUpMessageText } from './followUpMessage';
import { PersonalToolsPanel } from './PersonalToolsPanel';
import { PtoolsReadingList } from './PtoolsReadingList';
import { personalTools } from './personalTools';
import { withQuestion } from './VisitQuestionPicker';
import { VisitSheet } from './VisitSheet';
import { visitSummaryText } from './visitSummary';

let root: HTMLElement;
beforeEach(() => {
  localStorage.clear();
  root = document.body.appendChild(document.createElement('main'));
});
afterEach(() => {
  act(() => render(null, root));
  root.remove();
  vi.restoreAllMocks();
  vi.useRealTimers();
});

const medicine = (fields: Partial<PtoolsMedicine>): PtoolsMedicine => ({
  ...{ id: 'm', name: '', dose: '', times: '', since: '', by: '', note: '', rt: '', lead: '30' },
  ...{ left: '', perDay: '', leftAt: '', log: [] },
  ...fields,
});

const press = (text: string) =>
  act(() => {
    const button = [...root.querySelectorAll('button')].find(({ textContent }) => textContent?.trim() === text);
    if (!button) throw new Error(`no button ${text}`);
    button.click();
  });
const type = (label: string, text: string) =>
  act(() => {
    const field = [...root.querySelectorAll('label')].find(({ textContent }) => textContent?.includes(label));
    const input = field?.querySelector('input') as HTMLInputElement;
    input.value = text;
    input.dispatchEvent(new Event('input', { bubbles: true }));
  });

test('the hours of a medicine are chosen one after the other, as many as ring', () => {
  let kept = '21:00';
  const choose = (at: number, time: string) => {
    act(() =>
      render(
        <DoseTimesField label="الساعات" value={kept} onChange={(next) => (kept = next)} onWait={() => {}} />,
        root,
      ),
    );
    const list = root.querySelectorAll('select')[at] as HTMLSelectElement;
    list.value = time;
    act(() => void list.dispatchEvent(new Event('change', { bubbles: true })));
  };
  choose(1, '09:00');
  expect(kept).toBe('21:00,09:00');
  choose(2, '09:00');
  expect(kept).toBe('21:00,09:00');
  choose(0, '');
  expect(kept).toBe('09:00');
});

test('whoever deletes a medicine learns that it still stands in their own list', () => {
  localStorage.setItem('kirot-adults-v2', '{"v":2,"adults":[{"id":"p","name":"رضا"}],"active":"p"}');
  localStorage.setItem('kirot-meds-v1', '[{"id":"m","name":"بلافيكس","times":["08:00"]}]');
  localStorage.setItem('kirot-ptools-v1', '{"p":{"meds":[{"id":"o","name":"بلافيكس "}]}}');
  act(() => render(<MedicinesSchedulePage />, root));
  const remove = [...root.querySelectorAll('li button')].find(({ textContent }) => textContent === 'امسحي');
  act(() => (remove as HTMLButtonElement).click());
  expect(root.querySelector('.dz-gone')?.textContent).toMatch(/امسحيه من هناك كمان.*رضا/);
});

test("tomorrow's message names the appointments of the family files and of the adult's own card, each once", () => {
  const tomorrow = addDays(localDateKey(), 1);
  const adult = newAdultProfile();
  adult.appts = [
    { id: '1', date: tomorrow, what: 'أشعة', place: '' },
    { id: '2', date: tomorrow, what: 'كشف', place: 'الشروق' },
    { id: '3', date: localDateKey(), what: 'النهارده', place: '' },
  ];
  adult.chronic = [{ ...blankCondition, id: '6', disease: 'السكري', next: tomorrow }];
  adultProfiles.save({ v: 2, adults: [adult], active: adult.id });
  familyFiles.updateOf(adult.id, (file) => ({
    ...file,
    appts: [
      { id: '4', date: tomorrow, what: 'كشف', place: 'الشروق', note: '' },
      { id: '5', date: tomorrow, what: '', place: '', note: '' },
    ],
  }));
  const lines = plainText(followUpMessageText(adult.id, 'بابا', [medicine({ name: 'دوا', times: 'الصبح' })])).split(
    '\n',
  );
  // Whoever reads it the next morning sees which day is meant.
  expect(lines[0]).toMatch(/^تذكير لبكرة \(\S+، \d+ \S+\) لـ بابا:$/);
  expect(lines.slice(1, 3)).toEqual([
    'المواعيد: كشف (الشروق)، ميعاد، أشعة، كشف السكري',
    'الدوا اللي الدكتور كتبه، زي ما هو مسجل: دوا - الصبح',
  ]);

  // Tomorrow is another day, also on a page that stood open overnight.
  act(() => render(<PersonalToolsPanel pid={adult.id} who="بابا" />, root));
  expect(root.textContent).toContain('المواعيد: كشف (الشروق)');
  vi.setSystemTime(new Date(`${tomorrow}T08:00`));
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  expect(root.textContent).toContain('مفيش مواعيد مسجلة بكرة.');
});

test("tomorrow's message names the visit in the pregnancy file for the mother alone", () => {
  const [mother, grandmother] = [newAdultProfile('woman'), newAdultProfile('woman')];
  const isNamed = (adults: AdultProfile[], { id }: AdultProfile) => {
    adultProfiles.save({ v: 2, adults, active: id });
    return followUpMessageText(id, '', []).includes('زيارة دكتور الحمل');
  };
  pregnancyFile.update((file) => ({ ...file, next: addDays(localDateKey(), 1) }));
  expect(isNamed([mother, newAdultProfile()], mother)).toBe(true);
  expect(isNamed([mother, grandmother], grandmother)).toBe(false);
  expect(isNamed([{ ...mother, pregnant: 'yes' }, grandmother], mother)).toBe(true);
});

test('the summary of a child has no readings, that of an adult the three newest by their day', () => {
  const reading = (date: string, a: string) => ({ id: date, date, a, b: '80', kind: '' });
  const section = {
    ...personalTools.of('nobody'),
    bp: [
      reading('2026-01-02', '2'),
      reading('2026-01-09', '9'),
      reading('2026-01-01', '1'),
      reading('2026-01-05', '5'),
    ],
  };
  const text = plainText(visitSummaryText(section, [], '', [['السن', '٧١']], true));
  expect(text.match(/^ضغط.*$/gm)).toEqual(['ضغط 2026-01-09: 9/80', 'ضغط 2026-01-05: 5/80', 'ضغط 2026-01-02: 2/80']);
  expect(text).toContain('السن: ٧١\nالأعراض: -\nأسئلتي:\n-\nالأدوية: -\n');
  expect(visitSummaryText(section, [], '', [], false)).not.toContain('ضغط');
});

test('a pressure without its lower number stands alone on the sheet for the doctor', () => {
  const section = {
    ...personalTools.of('a'),
    bp: [
      { id: '2', date: '2026-12-02', a: '145', b: '', kind: '' },
      { id: '1', date: '2026-12-01', a: '130', b: '85', kind: '' },
    ],
  };
  act(() => render(<VisitSheet section={section} medicines={[]} who="" extra={[]} showReadings />, root));
  const lines = Array.from(root.querySelectorAll('li'), ({ textContent }) => textContent?.split(': ')[1]);
  expect(lines).toEqual(['145', '130 على 85']);
});

test('a question joins the notes on a line of its own', () => {
  expect(withQuestion('', 'ليه؟')).toBe('- ليه؟');
  expect(withQuestion('سؤال\n\n ', 'ليه؟')).toBe('سؤال\n- ليه؟');
});

test('half an emoji breaks no link', () => {
  expect(decodeURIComponent(whatsappUrl('أ😀\ud83d').split('text=')[1] ?? '')).toBe('أ😀\ufffd');
});

test('a second tap notes no second dose, one alone can go, clearing the log can be taken back, and a refill has its day', () => {
  const [t, before] = [Date.now() - 120_000, Date.now() - 90_000_000];
  const log = [t, before].map((t) => ({ t, s: 'taken' as const }));
  personalTools.updateOf('p', (fresh) => ({ ...fresh, meds: [medicine({ name: 'دوا', log })] }));
  act(() => render(<PersonalToolsPanel pid="p" who="" showReadings={false} />, root));
  const stored = () => personalTools.of('p').meds[0];
  press('خدتيها دلوقتي');
  press('خدتيها دلوقتي');
  expect(stored()?.log).toHaveLength(3);
  press('امسحي آخر مرة');
  expect(stored()?.log).toEqual(log);
  press('امسحي السجل ده');
  expect(stored()?.log).toEqual([]);
  press('إلغاء المسح');
  expect(stored()?.log).toEqual(log);

  type('بتاخدي كام', '٢');
  type('فاضل كام', '-1');
  press('احسبي ونبهيني قبلها بـ ٣ أيام');
  expect(root.textContent).toContain('اكتبي عدد الأقراص المتبقية وكام قرص في اليوم');
  type('بتاخدي كام', '');
  type('فاضل كام', '٣٠');
  press('احسبي ونبهيني قبلها بـ ٣ أيام');
  expect(stored()?.leftAt).toBe('');
  type('بتاخدي كام', '٢');
  press('احسبي ونبهيني قبلها بـ ٣ أيام');
  expect(stored()).toMatchObject({ left: '30', perDay: '2', leftAt: localDateKey() });
  expect(root.textContent).toContain(addDays(localDateKey(), 15));
});

test('who gains two kilograms in three days hears of it', () => {
  const weight = [0, 1, 3].map((days) => ({
    ...{ id: `${days}`, date: addDays(localDateKey(), -days), b: '', kind: '' },
    a: days === 3 ? '71.5' : '73.5',
  }));
  const drawn = (list: typeof weight) => {
    act(() => render(<PtoolsReadingList kind="weight" list={list} onChange={() => true} who="" />, root));
    return root.textContent;
  };
  expect(drawn(weight)).toContain('الوزن زاد ٢ كيلو');
  expect(drawn(weight.slice(0, 2))).not.toContain('الوزن زاد');
});

test.each([
  ['a low sugar of today', localDateKey(), '٥٥', true],
  ['one of yesterday', addDays(localDateKey(), -1), '55', false],
  ['one in the other unit', localDateKey(), '5.5', false],
  ['a low one in the other unit', localDateKey(), '3.1', true],
])('%s: whether the page says what to do', (_, date, a, isTold) => {
  const list = [{ id: '1', date, a, b: '', kind: '' }];
  act(() => render(<PtoolsReadingList kind="sugar" list={list} onChange={() => true} who="" />, root));
  expect(root.textContent?.includes('حاجة فيها سكر')).toBe(isTold);
});

test("a reading in a man's file names no pregnancy, also where somebody else at home is pregnant", () => {
  const [father, mother] = [newAdultProfile(), { ...newAdultProfile('woman'), pregnant: 'yes' }];
  adultProfiles.save({ v: 2, adults: [father, mother], active: father.id });
  const list = [{ id: '1', date: localDateKey(), a: '165', b: '100', kind: '' }];
  const saysPregnant = (who: string) => {
    act(() => render(<PtoolsReadingList key={who} kind="bp" list={list} onChange={() => true} who={who} />, root));
    return root.textContent?.includes('لحامل');
  };
  expect([saysPregnant(father.id), saysPregnant(mother.id)]).toEqual([false, true]);
});

test('a low sugar that a full device does not keep is answered as well', () => {
  act(() => render(<PtoolsReadingList kind="sugar" list={[]} onChange={() => false} who="" />, root));
  type('القراءة', '٤٩');
  press('إضافة القراءة');
  expect(root.textContent).toContain('حاجة فيها سكر');
});
