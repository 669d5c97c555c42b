// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MyNumbersCalculator } from '../records/forMe/MyNumbersCalculator';
import { BmiCaloriePage } from './BmiCaloriePage';
import { CalculatorsPage } from './CalculatorsPage';
import { CycleCalculatorPage } from './CycleCalculatorPage';
import { DailyNeedsPage } from './DailyNeedsPage';
import { LabRangeCheckPage } from './LabRangeCheckPage';
import { TestPrepPage } from './TestPrepPage';

const page = document.body;
beforeEach(() => localStorage.clear());
afterEach(() => act(() => render(null, page)));

const shown = () => page.textContent?.replace(/\s+/g, ' ') ?? '';

/** The field behind a label, or a list by the words that name it. */
function field(label: string): HTMLInputElement | HTMLSelectElement {
  const labelled = Array.from(page.querySelectorAll('label')).find((one) => one.textContent?.startsWith(label));
  const found = labelled?.querySelector('input, select, textarea') ?? page.querySelector(`[aria-label="${label}"]`);
  if (!found) throw new Error(`no field «${label}»`);
  return found as HTMLInputElement;
}

const fill = (label: string, value: string) =>
  act(() => {
    const found = field(label);
    found.value = value;
    found.dispatchEvent(new Event(found.tagName === 'SELECT' ? 'change' : 'input', { bubbles: true }));
  });

const press = (text: string) =>
  act(() => {
    const button = Array.from(page.querySelectorAll('button')).find((one) => one.textContent?.startsWith(text));
    if (!button) throw new Error(`no button «${text}»`);
    button.click();
  });

test('the energy of a day follows sex, age, weight and movement', async () => {
  await act(() => render(<DailyNeedsPage />, page));
  expect(shown()).not.toContain('يعني في حدود');
  await fill('السن', '30');
  await fill('الوزن', '80');
  expect(shown()).toContain('1,791');
  expect(shown()).toContain(
    'يعني في حدود 2,507–3,027 سعر في اليوم حسب نشاط خفيف (شغل قاعدي، حتى مع رياضة ٣ أيام في الأسبوع) (معامل 1.40–1.69).',
  );
  await press('ست');
  await fill('السن', '٢٥');
  await fill('الوزن', '60');
  expect(shown()).toContain('1,376');
  await fill('السن', '17');
  expect(shown()).toContain('اكتبي سن بين ١٨ و٩٩ ووزن بين ٢٠ و٣٠٠ كجم عشان نحسب.');
});

test('a woman begins with the numbers of a woman, in every calculator', async () => {
  localStorage.setItem('kirot-gender-v1', 'f');
  for (const [Page, fields, wanted] of [
    [DailyNeedsPage, { السن: '25', الوزن: '60' }, '1,376'],
    [BmiCaloriePage, { العمر: '30', الطول: '170', الوزن: '70' }, '1452 سعر/يوم'],
    [CalculatorsPage, { الوزن: '60' }, 'حوالي 2.3 لتر'],
    [MyNumbersCalculator, { الوزن: '60', السن: '25' }, '2.3 لتر'],
  ] as const) {
    await act(() => render(<Page />, page));
    for (const [label, value] of Object.entries(fields)) await fill(label, value);
    expect(shown()).toContain(wanted);
    await act(() => render(null, page));
  }
});

test('a height in metres, or in the field of the weight, is refused in words, and reckoned with nowhere', async () => {
  await act(() => render(<BmiCaloriePage />, page));
  await fill('العمر', '٣٠');
  await fill('الوزن', '70');
  await fill('الطول', '1.70');
  expect(shown()).toContain('يعني ١٧٠ مش ١.٧٠');
  expect(shown()).toContain('ادخلي الطول والوزن.');
  await fill('الطول', '١٧٠');
  expect(shown()).toContain('BMI = 24.2 كجم/م²');
  expect(shown()).toContain('1618 سعر/يوم');
  await fill('الوزن', '170');
  await fill('الطول', '70');
  expect(shown()).toContain('كل رقم في خانته');
  expect(shown()).toContain('ادخلي الطول والوزن.');
});

test('a pressure typed as the device shows it is read from one field, and a high one says where to go', async () => {
  await act(() => render(<CalculatorsPage />, page));
  await fill('الرقم العالي', '١٣٦/٨٠');
  expect(shown()).toContain('القراءة 136/80 أقل من حد الضغط العالي (140/90 في العيادة).');
  await fill('قستيها فين؟', 'home');
  expect(shown()).toContain('القراءة 136/80 في نطاق الضغط العالي حسب حدود البيت (135/85).');
  expect(page.querySelector('.dz-when')?.textContent).toContain('١٢٣');
  await fill('الرقم العالي', '1360/80');
  expect(shown()).toContain('راجعي القراءة');
  expect(shown()).not.toContain('القراءة 1360');
  await fill('الرقم العالي', '١٨/١٢');
  expect(shown()).toContain('القراءة 180/120 في نطاق الضغط العالي');
  await fill('الرقم العالي', '70/40');
  expect(shown()).toContain('ده ضغط واطي.');
  expect(page.querySelector('.dz-when')?.textContent).toContain('١٢٣');
});

test('a child that is late leads to the doctor', async () => {
  vi.setSystemTime('2026-10-16T12:00:00');
  await act(() => render(<CalculatorsPage />, page));
  await fill('اليوم', '1');
  await fill('الشهر', '1');
  await fill('السنة', '2026');
  expect(shown()).toContain('ميعاد الولادة عدى من أسبوع');
  await fill('الشهر', '3');
  expect(shown()).not.toContain('ميعاد الولادة عدى');
  // Whoever asks, she is the one in that week.
  expect(page.querySelector('[data-to-her]')?.textContent).toContain('إنتي في الأسبوع 32');
  vi.useRealTimers();
});

test('a laboratory value is judged only when age, test and, where it matters, sex are known', async () => {
  await act(() => render(<LabRangeCheckPage />, page));
  await fill('التحليل', 'hb');
  await fill('الرقم', '١٢٫٩');
  expect(shown()).toContain('اختاري السن الأول.');
  await fill('السن', 'yes');
  expect(shown()).toContain('التحليل ده مداه بيختلف بين الراجل والست. اختاري النوع.');
  expect(shown()).not.toContain('المدى المكتوب في المصدر');
  await fill('النوع', 'm');
  expect(shown()).toContain('الرقم برة المدى المكتوب في المصدر.');
  expect(shown()).toContain('الهيموجلوبين: ١٢٫٩ g/dL. المدى المكتوب: من 13 لـ 18 g/dL.');
  await fill('السن', 'no');
  expect(shown()).toContain('المدى هنا للكبار');
  expect(shown()).not.toContain('الرقم برة المدى');
});

test('a laboratory value that cannot wait says where to go, one inside the range for whom it does not count', async () => {
  await act(() => render(<LabRangeCheckPage />, page));
  await fill('السن', 'yes');
  await fill('التحليل', 'k');
  await fill('الرقم', '7');
  expect(page.querySelector('.dz-when')?.textContent).toContain('روحي الطوارئ فورا لو');
  await fill('السن', 'no');
  expect(page.querySelector('.dz-when')?.textContent).toContain('البوتاسيوم ٦ ونص أو أكتر');
  await fill('السن', 'yes');
  await fill('الرقم', '5.4');
  expect(page.querySelector('.dz-when')?.textContent).toContain('الأسبوع ده لو');
  await fill('الرقم', '4');
  expect(page.querySelector('.dz-when')).toBeNull();
  await fill('التحليل', 'fg');
  await fill('الرقم', '95');
  expect(shown()).toContain('الرقم جوه المدى');
  expect(shown()).toContain('ممكن يكون سكر حمل');
  await fill('التحليل', 'plt');
  await fill('الرقم', '250');
  expect(shown()).toContain('رقمك هو 250000');
  expect(shown()).toContain('الصفائح الدموية: 250 ألف');
  expect(shown()).toContain('الرقم جوه المدى');
  expect(page.querySelector('.dz-when')).toBeNull();
  await fill('الرقم', '15');
  expect(page.querySelector('.dz-when')?.textContent).toContain('الصفايح ٢٠ ألف أو أقل');
  await fill('الرقم', '250000');
  expect(shown()).not.toContain('بالآلاف، رقمك');
});

test.each([
  ['fg', '19', '342', 'برة المدى'],
  ['fg', '5.2', '93.6', 'جوه المدى'],
  ['ldl', '٤٫٩', '189', 'برة المدى'],
  ['cr', '80', '0.905', 'جوه المدى'],
  ['hb', '130', '13', 'جوه المدى'],
  ['ca', '2.4', '9.6', 'جوه المدى'],
  ['hct', '0.40', '40', 'جوه المدى'],
  ['rbc', '4500000', '4.5', 'جوه المدى'],
])('a sheet in another unit is not judged by the wrong one: %s %s', async (test, typed, counted, verdict) => {
  await act(() => render(<LabRangeCheckPage />, page));
  await fill('السن', 'yes');
  await fill('النوع', 'f');
  await fill('التحليل', test);
  await fill('الرقم', typed);
  expect(shown()).toContain(`يعني ${counted} `);
  expect(shown()).toContain(`الرقم ${verdict}`);
});

test('a sugar of 25 is very high in one unit and very low in the other: the sheet decides', async () => {
  await act(() => render(<LabRangeCheckPage />, page));
  await fill('السن', 'yes');
  await fill('التحليل', 'fg');
  await fill('الرقم', '25');
  expect(shown()).toContain('بصي على الوحدة في الورقة.');
  expect(shown()).not.toContain('والصفحة حسبته كده');
});

test('no litres of water are reckoned for a baby', async () => {
  await act(() => render(<CalculatorsPage />, page));
  await fill('الوزن', '8');
  expect(shown()).toContain('للكبار، مش للأطفال');
  expect(shown()).not.toContain('لتر سوائل في اليوم');
  await fill('الوزن', '70');
  expect(shown()).toContain('لتر سوائل في اليوم');
});

test('the cycle calculator opens as it was left, an emptied field included', async () => {
  vi.setSystemTime('2026-03-20T12:00:00');
  localStorage.setItem('kirot-cyc-last', '2026-03-10');
  await act(() => render(<CycleCalculatorPage />, page));
  expect(field('طول دورتك').value).toBe('28');
  expect(shown()).toContain('الدورة الجاية المتوقعة: الثلاثاء، 7 أبريل (أول يوم + 28 يوم)');
  await fill('أطوال دورات فاتت', '٢٧، ٣٦');
  expect(shown()).toContain('بتفرق 9 أيام');
  expect(shown()).toContain('اللي كتبتيها: 32 يوم');
  // Of a girl's first cycles one often lasts longer than any that counts here.
  await fill('أطوال دورات فاتت', '43، 72');
  expect(shown()).toContain('اللي كتبتيها (بين 15 و60 بس): 43 يوم');
  await fill('أطوال دورات فاتت', '');
  await fill('طول دورتك', '٢ا8 يوم');
  expect(field('طول دورتك').value).toBe('28');
  await fill('طول دورتك', '');
  expect(shown()).toContain('اكتبي التاريخ وطول الدورة (بين ١٥ و٦٠) عشان يظهر التقدير.');
  await act(() => render(null, page));
  await act(() => render(<CycleCalculatorPage />, page));
  expect(field('طول دورتك').value).toBe('');
  vi.useRealTimers();
});

test('a period that is late leads to a test and to the signs that cannot wait; a day to come is refused', async () => {
  vi.setSystemTime('2026-04-20T12:00:00');
  localStorage.setItem('kirot-cyc-last', '2026-03-10');
  await act(() => render(<CycleCalculatorPage />, page));
  expect(shown()).toContain('الميعاد ده عدى');
  expect(shown()).toContain('١٢٣');
  await fill('الشهر', '12');
  expect(shown()).toContain('اليوم ده لسه ما جاش');
  expect(shown()).not.toContain('الدورة الجاية المتوقعة');
  vi.useRealTimers();
});

test('what the laboratory said stays, hours included, until somebody confirms that it goes', async () => {
  const stored = () => JSON.parse(localStorage.getItem('kirot-testprep') ?? '{}');
  await act(() => render(<TestPrepPage />, page));
  expect(shown()).toContain('اسألي المعمل أو الدكتور قبل اليوم');
  expect(shown()).not.toContain('افطر فورا');
  await press('أيوه');
  expect(shown()).toContain('افطري فورا لو السكر نزل عن ٧٠');
  await fill('كام ساعة؟', '١٠ ساعات');
  await press('لأ');
  expect(stored()).toMatchObject({ fast: 'no', hours: '10' });

  const ask = vi.fn(() => false);
  vi.stubGlobal('confirm', ask);
  await press('مسح');
  expect(stored().hours).toBe('10');
  ask.mockReturnValue(true);
  await press('مسح');
  expect(stored()).toEqual({ name: '', when: '', fast: '', hours: '', meds: '', notes: '', asked: false });
  vi.unstubAllGlobals();
});
