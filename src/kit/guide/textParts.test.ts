import { expect, test } from 'vitest';
import { partsOf } from './textParts';

const links = (text: string) =>
  partsOf(text).flatMap((part) => (typeof part === 'object' && 'tel' in part ? [`${part.tel}: ${part.text}`] : []));

test.each([
  ['اتصلي بالإسعاف ١٢٣ فورا لو', ['123: اتصلي بالإسعاف ١٢٣']],
  ['اتصل بالإسعاف (123).', ['123: اتصل بالإسعاف (123)']],
  ['رقم الإسعاف هو ١٢٣، والصحة النفسية ١٦٣٢٨.', ['123: ١٢٣', '16328: ١٦٣٢٨']],
  ['نجدة الطفل 16000', ['16000: 16000']],
  ['اتصلي بالنجدة ١٢٢. وفيه جرايم الإنترنت ١٠٨', ['122: اتصلي بالنجدة ١٢٢', '108: جرايم الإنترنت ١٠٨']],
  // A decree, a pressure, a share, a price, a weight, another country's number
  ['قرار ١٢٢ لسنة ٢٠١٥، والضغط ١٨٠ على ١٢٠، وفي بريطانيا 111', []],
  ['السكر ١٢٣/٨٠ أو ١٢٣٫٥ أو ١٬١٢٣', []],
  ['فيه ١٢٣ جم، و١٢٣٪', []],
])('%s', (text, expected) => expect(links(text)).toEqual(expected));

test('reads marks, links and Latin names, and loses no letter', () => {
  expect(partsOf('**أول حاجة: ١٢٣** في [الحمل](/pregnancy) (COPD) و[NHS](https://www.nhs.uk/x).')).toEqual([
    { bold: ['أول حاجة: ', { tel: '123', text: '١٢٣' }] },
    ' في ',
    { to: '/pregnancy', text: 'الحمل' },
    ' ',
    { latin: '(COPD)' },
    ' و',
    { to: 'https://www.nhs.uk/x', text: 'NHS' },
    '.',
  ]);
});

test('a unit keeps its square', () => {
  expect(partsOf('الرقم (kg/m²) بيتحسب')).toEqual(['الرقم ', { latin: '(kg/m²)' }, ' بيتحسب']);
});

test('a bracket that opens before a Latin word and closes after another one is Arabic', () => {
  expect(partsOf('(NIH، مش NCCIH)')).toEqual(['(', { latin: 'NIH' }, '، مش ', { latin: 'NCCIH' }, ')']);
});

test('a unit of measure is one word, or its halves would change places', () => {
  expect(partsOf('٧ mmol/L أو أكتر (١٢٦ mg/dL)')).toContainEqual({ latin: 'mmol/L' });
});
