// @vitest-environment happy-dom
import { type ComponentType, render } from 'preact';
import { useState } from 'preact/hooks';
import { act } from 'preact/test-utils';
import { expect, test } from 'vitest';
import { arabicDigitPass } from '../services/text/digitsPass';
import { startTextPipeline } from '../services/text/textPipeline';
import { DateSelect, DateTimeSelect, type DateTimeSelectProps, timeOptions, yearOptions } from './DateSelect';
import { numericText } from './fields';

/** Draws a field that keeps its value, and gives its lists and what it sent. */
function field(Field: ComponentType<DateTimeSelectProps>, start: string) {
  const sent: string[] = [];
  let set = (_: string) => {};
  function Form() {
    const [value, setValue] = useState(start);
    set = setValue;
    return (
      <Field
        value={value}
        onChange={(change) => {
          sent.push(change.target.value);
          setValue(change.target.value);
        }}
      />
    );
  }
  const root = document.createElement('div');
  document.body.replaceChildren(root);
  act(() => render(<Form />, root));
  const lists = () => Array.from(root.querySelectorAll('select'), (list) => list.value);
  const choose = (at: number, value: string) =>
    act(() => {
      const list = root.querySelectorAll('select')[at];
      if (!list) throw new Error('no such list');
      list.value = value;
      list.dispatchEvent(new Event('change', { bubbles: true }));
    });
  const said = () => root.textContent?.match(/لسه ناقص[^.]*\./)?.[0];
  return { sent, lists, choose, said, set: (value: string) => act(() => set(value)) };
}

test('a date is chosen list by list, and a day that the month lacks is lowered', () => {
  const date = field(DateSelect, '');
  date.choose(0, '31');
  date.choose(1, '2');
  expect([date.sent, date.lists()]).toEqual([[], ['31', '2', '']]);
  date.choose(2, '2023');
  expect([date.sent, date.lists()]).toEqual([['2023-02-28'], ['28', '2', '2023']]);
});

test('whoever corrects the month has the day that was chosen, and another date keeps its own', () => {
  const date = field(DateSelect, '');
  for (const [at, part] of ['31', '2', '2023'].entries()) date.choose(at, part);
  date.choose(1, '3');
  expect(date.sent.at(-1)).toBe('2023-03-31');
  date.choose(1, '4');
  date.set('2024-02-28');
  date.choose(1, '5');
  expect(date.sent.at(-1)).toBe('2024-05-28');
});

test('a list gives back what the app wrote, though people see Arabic digits', async () => {
  startTextPipeline(arabicDigitPass);
  const date = field(DateSelect, '');
  const shown = () => document.querySelector('select')?.options[15]?.text;
  await expect.poll(shown).toBe('١٥');
  date.choose(0, '15');
  date.choose(1, '6');
  date.choose(2, '1990');
  expect([date.sent, date.lists()]).toEqual([['1990-06-15'], ['15', '6', '1990']]);
});

test('a cleared month clears the value and keeps the rest of the choice', () => {
  const date = field(DateSelect, '2024-05-01');
  date.choose(1, '');
  expect([date.sent, date.lists()]).toEqual([[''], ['1', '', '2024']]);
  date.choose(1, '6');
  date.set('');
  expect(date.lists()).toEqual(['', '', '']);
});

const thisYear = String(new Date().getFullYear());

test('a time without a date is not sent', () => {
  const time = field(DateTimeSelect, '');
  time.choose(3, '08:15');
  expect(time.sent).toEqual([]);
  expect(time.said()).toBe('لسه ناقص اليوم والشهر والسنة.');
  time.choose(0, '1');
  time.choose(1, '5');
  time.choose(2, thisYear);
  expect(time.sent).toEqual([`${thisYear}-05-01T08:15`]);
});

test('whoever has begun a date reads what it lacks, until it is whole', () => {
  const date = field(DateTimeSelect, '');
  const said = [date.said()];
  for (const [at, part] of ['12', '5', thisYear, '08:15'].entries()) {
    date.choose(at, part);
    said.push(date.said());
  }
  expect(said).toEqual([undefined, 'لسه ناقص الشهر والسنة.', 'لسه ناقص السنة.', 'لسه ناقص الساعة.', undefined]);
});

test('who may leave out the day is not asked for it', () => {
  const date = field((props) => <DateSelect {...props} wholeMonth />, '');
  date.choose(1, '6');
  expect(date.said()).toBe('لسه ناقص السنة.');
  date.choose(2, '2026');
  expect([date.sent, date.said()]).toEqual([['2026-06-30'], undefined]);
  date.choose(0, '');
  expect(date.said()).toBe('لسه ناقص اليوم.');
});

test('the lists hold the years of the range and every stored value', () => {
  expect([
    yearOptions(undefined, '2024-06-01', '', 2025).at(0),
    yearOptions(undefined, undefined, '', 2025).at(-1),
  ]).toEqual(['2024', '1925']);
  expect(yearOptions(undefined, undefined, '1890', 2025).at(-1)).toBe('1890');
  expect(timeOptions('08:10').slice(32, 35)).toEqual(['08:00', '08:10', '08:15']);
});

test.each([
  ['٧٤٫٥', true, '74.5'],
  ['70 كجم', true, '70'],
  ['70 ونص', true, '70.5'],
  ['70 وربع', true, ''],
  ['70.', true, '70'],
  ['1,500', false, '1500'],
  ['6-7', true, ''],
  ['1٢a3', false, ''],
  ['1.2.3', true, ''],
  ['2.5', false, ''],
  ['۱۲', false, '12'],
])('%s typed into a number field counts as %s %s', (typed, decimal, text) => {
  expect(numericText(typed, decimal)).toBe(text);
});
