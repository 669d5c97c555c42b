// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, expect, test, vi } from 'vitest';
import { MealTextPage } from './MealTextPage';

afterEach(() => render(null, document.body));

const find = <Found extends Element>(selector: string) => {
  const found = document.querySelector<Found>(selector);
  if (!found) throw new Error(`no ${selector}`);
  return found;
};
const type = (field: HTMLInputElement | HTMLTextAreaElement, text: string) =>
  act(() => {
    field.value = text;
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });
const calculate = () => act(() => find<HTMLButtonElement>('.dz-actions button').click());
const energy = () => [...document.querySelectorAll('.is-main td')].map((cell) => cell.textContent);

test('a meal is told when asked for, follows its weights, and starts anew with every letter', async () => {
  await act(() => render(<MealTextPage />, document.body));
  expect(document.body.textContent).toContain('النتيجة بتظهر بعد ما تضغطي «احسبي».');
  // The example that the empty box shows.
  await calculate();
  await vi.waitFor(() => expect(energy()).toEqual(['325', '255', '580']));
  await type(find<HTMLTextAreaElement>('textarea'), '');
  await calculate();
  expect(find('.dz-info').textContent).toContain('مش لاقي اسم أكل');
  await type(find<HTMLTextAreaElement>('textarea'), 'انا اكلت طبق رز متوسط مع ورك فرخه مسلوق');
  await calculate();

  const weight = () => find<HTMLInputElement>('.dz-weigh input');
  await type(weight(), '١٠٠');
  expect(energy()).toEqual(['130', '255', '385']);
  expect(document.body.textContent).toContain('(معدّل منك)');
  await type(weight(), '');
  expect(weight().value).toBe('');
  expect(energy()[0]).toBe('325');

  // Exactly 19.03, and yet the parts are 7 and 13.
  const [rice, thigh] = document.querySelectorAll<HTMLInputElement>('.dz-weigh input');
  if (!rice || !thigh) throw new Error('no weights');
  await type(rice, '5');
  await type(thigh, '5.4');
  expect(energy()).toEqual(['7', '13', '20']);
  expect(document.body.textContent).toContain('في الأكل ده ٢٠ سعر');

  // A letter more and one less: the weights are those of the words again.
  for (const text of ['رز وقهوة', 'انا اكلت طبق رز متوسط مع ورك فرخه مسلوق']) {
    await type(find<HTMLTextAreaElement>('textarea'), text);
    expect(energy()).toEqual([]);
  }
  await calculate();
  expect(energy()).toEqual(['325', '255', '580']);

  await type(find<HTMLTextAreaElement>('textarea'), 'طبق كبسة وشطة');
  await calculate();
  expect(find('.dz-info').textContent).toBe('في الأكل ده ٣ سعر، وبرة الحسبة صنف واحد مش في الجدول. التفاصيل تحت.');

  await type(find<HTMLTextAreaElement>('textarea'), 'رز وقهوة');
  await calculate();
  expect(weight().value).toBe('200');
  expect(document.body.textContent).toContain('كافيين');
});
