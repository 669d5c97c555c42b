// @vitest-environment happy-dom
import { expect, test } from 'vitest';
import { arabicDigitPass } from './digitsPass';

test.each([
  ['الوزن 72.5 كجم', 'الوزن ٧٢٫٥ كجم'],
  ['آخر متابعة: 2027-04-05', 'آخر متابعة: ٥ أبريل ٢٠٢٧'],
  ['2027-04-05T20:15', '٥ أبريل ٢٠٢٧، ٨:١٥ م'],
  ['من ١٨.٥ لـ ٢٤.٩', 'من ١٨٫٥ لـ ٢٤٫٩'],
  ['2,507–13,027.5 سعر', '٢\u202f٥٠٧–١٣\u202f٠٢٧٫٥ سعر'],
  ['٢٧,٢٩,٢٨', '٢٧,٢٩,٢٨'],
  ['الإصدار 2.99.17', 'الإصدار 2.99.17'],
  ['من سنة 2025. 3 أيام', 'من سنة ٢٠٢٥. ٣ أيام'],
])('«%s» is shown as «%s»', (written, shown) => {
  const line = document.createElement('p');
  line.textContent = written;
  expect(arabicDigitPass.apply(written, line.firstChild as Text)).toBe(shown);
});
