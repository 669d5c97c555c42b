// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, expect, test, vi } from 'vitest';
import { MealCalculatorPage } from './MealCalculatorPage';

afterEach(() => render(null, document.body));

const press = (name: string) =>
  act(() => [...document.querySelectorAll('button')].find(({ textContent }) => textContent === name)?.click());
const ask = (name: string) =>
  act(() => {
    const field = document.querySelector<HTMLInputElement>('input[type=search]');
    if (!field) throw new Error('no search');
    field.value = name;
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });

test('a drink of another kind, or a food among the drinks, is not said to be missing', async () => {
  await act(() => render(<MealCalculatorPage />, document.body));
  await press('مشروبات');
  await ask('كولا');
  await vi.waitFor(() => expect(document.body.textContent).toContain('المشروب ده من نوع تاني'));
  await ask('نسكافيه');
  await vi.waitFor(() => expect(document.body.textContent).toContain('ده موجود في «أكل»'));
  await ask('عرقسوس');
  await vi.waitFor(() => expect(document.body.textContent).toContain('مش موجود في قاعدة البيانات'));
  await press('مشروب صناعي أو طاقة');
  await ask('كولا');
  await vi.waitFor(() => expect(document.querySelector('.dz-hits')?.textContent).toContain('كولا دايت'));
});

test('a soda whose sugar the source does not report is not said to have none', async () => {
  Element.prototype.scrollIntoView = () => {};
  await act(() => render(<MealCalculatorPage />, document.body));
  await press('مشروبات');
  await press('مشروب صناعي أو طاقة');
  const found = () => [...document.querySelectorAll<HTMLElement>('.dz-hits button')];
  await vi.waitFor(() => expect(found().length).toBeGreaterThan(0));
  await act(() =>
    found()
      .find(({ textContent }) => textContent?.startsWith('فانتا'))
      ?.click(),
  );
  expect(document.querySelector('.dz-stats')?.textContent).toContain('سكريات كلية (جرام)غير مذكور');
  expect(document.body.textContent).toContain('ده مش معناه إنه من غير سكر');
});
