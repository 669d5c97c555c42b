// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, beforeEach, expect, it } from 'vitest';
import normalValues from './data/lifeStages.built';
import { NormalValuesPage } from './NormalValuesPage';

let page: HTMLElement;
beforeEach(() => {
  page = document.body.appendChild(document.createElement('div'));
  act(() => render(<NormalValuesPage data={normalValues} />, page));
});
afterEach(() => {
  render(null, page);
  page.remove();
});

const press = (name: string) =>
  act(() => [...page.querySelectorAll('button')].find(({ textContent }) => textContent === name)?.click());
const pressed = () => [...page.querySelectorAll('[aria-pressed="true"]')].map(({ textContent }) => textContent);
const card = () => page.querySelector('.dz-card')?.textContent ?? '';
function choose(value: string) {
  const select = page.querySelector('select');
  if (!select) throw new Error('no select');
  select.value = value;
  act(() => {
    select.dispatchEvent(new Event('change', { bubbles: true }));
  });
}

it('the age of the child stays chosen while another stage is read', () => {
  expect(pressed()).toEqual(['مراحل العمر', 'طفل ورضيع']);
  expect(card()).toContain('لحد شهرين');
  choose('3y');
  press('كبار السن');
  expect(page.querySelector('select')).toBeNull();
  press('طفل ورضيع');
  expect(card()).toContain('لحد ٣ سنين');
});

it('a number of breaths says at every age when it is dangerous, also one that is normal for a well baby', () => {
  press('أرقام النبض والتنفس');
  expect(card()).toMatch(/لحد ٢٠.*من ٢١ كلمي الدكتور النهارده، ومن ٢٥ روحي الطوارئ/);
  for (const baby of ['nb', 'inf']) {
    choose(baby);
    expect(card()).toMatch(/٣٠ إلى ٦٠.*هادي أو نايم.*الطوارئ فورا لو بيتنفس ٥٠/);
  }
});

it('low pressure with cold sweat is for the ambulance, and a high sugar of a child for the doctor today', () => {
  press('أرقام النبض والتنفس');
  const levels = () => [...page.querySelectorAll('.dz-when aside')].map(({ textContent }) => textContent);
  expect(levels()[0]).toMatch(/^اتصلي بالإسعاف ١٢٣.*الضغط \(الرقم الكبير\) نزل عن ٩٠، ومعاه عرق بارد/);
  choose('sch');
  expect(levels().find((text) => text?.includes('النهارده'))).toContain('طلع قياسه ٢٠٠');
});

it('the rates of an age stay chosen while the stages are read; these begin anew', () => {
  press('كبار السن');
  press('أرقام النبض والتنفس');
  expect(card()).toMatch(/^بالغ.*٦٠ إلى ١٠٠ نبضة.*١٢ إلى ١٦ نفس/);
  choose('sch');
  press('مراحل العمر');
  expect(pressed()).toEqual(['مراحل العمر', 'طفل ورضيع']);
  press('أرقام النبض والتنفس');
  expect(card()).toMatch(/^سن المدرسة.*٧٥ إلى ١١٨ نبضة/);
});
