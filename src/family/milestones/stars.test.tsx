// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { beforeEach, expect, test, vi } from 'vitest';
import { addDays, localDateKey } from '../../lib/dates';
import { childRecords } from '../../records/children';
import { fillStorage } from '../../services/fakeDevice';
import { planPeopleReminders } from '../../services/people/personStore';
import { VaccineStarsPage } from './VaccineStarsPage';

const celebrated = vi.hoisted(() => vi.fn());
vi.mock('../celebration', async (original) => ({ ...(await original<object>()), celebrate: celebrated }));

/** What the phone will ring for. */
const ringing = vi.hoisted(() => {
  const planned = new Map<number, string>();
  window.KirotNative = {
    schedule: (id, _at, title, body) => planned.set(id, `${title} ${body}`),
    cancel: (id) => planned.delete(id),
  };
  return planned;
});

let root: HTMLElement;
const today = localDateKey();
/** The dose of two months is due within a week. */
const born = addDays(today, -55);
beforeEach(() => {
  vi.unstubAllGlobals();
  celebrated.mockClear();
  childRecords.update((fresh) => ({
    ...fresh,
    active: 'l',
    children: [
      { ...blank, id: 'y', name: 'يوسف' },
      { ...blank, id: 'l', name: 'ليلى', birth: born, vac: { 1: born, 2: 'في الوحدة' } },
    ],
  }));
  root = document.body.appendChild(document.createElement('main'));
  act(() => render(<VaccineStarsPage />, root));
  return () => {
    act(() => render(null, root));
    root.remove();
  };
});
const blank = {
  ...{ birth: '', firstVac: '', allergies: '', chronic: '', notes: '' },
  ...{ meds: [], growth: [], illness: [], labs: [], vac: {}, remind: {} },
};

const doses = () => Array.from(root.querySelectorAll<HTMLElement>('.dz-doses > li'));
const press = (dose: number) => act(() => doses()[dose - 1]?.querySelector('button')?.click());
const vaccinesOf = (id: string) => childRecords.load().children.find((child) => child.id === id)?.vac;
const ringsForTwoMonths = () => [...ringing.values()].filter((words) => words.includes('شهران')).length;

test('a star stands in the record of the chosen child and silences its dose; given back, the dose rings again', () => {
  planPeopleReminders();
  expect(ringsForTwoMonths()).toBe(2);
  expect(doses()[7]?.querySelector('button')).toBeNull();
  press(3);
  expect(vaccinesOf('l')).toEqual({ 1: born, 2: 'في الوحدة', 3: today });
  expect(vaccinesOf('y')).toEqual({});
  expect(celebrated).toHaveBeenCalledTimes(1);
  expect(ringsForTwoMonths()).toBe(0);
  expect(root.textContent).toContain('ليلى: 3 من 8 نجوم');
  press(3);
  expect(vaccinesOf('l')).toEqual({ 1: born, 2: 'في الوحدة' });
  expect(ringsForTwoMonths()).toBe(2);
});

test('a star that was given back by a slip of the thumb comes back with its day', () => {
  press(1);
  expect(vaccinesOf('l')).toEqual({ 2: 'في الوحدة' });
  press(1);
  expect(vaccinesOf('l')).toEqual({ 1: born, 2: 'في الوحدة' });
});

test('a stored text that is no date stands as it is, and a refused star is not celebrated', () => {
  expect(doses()[1]?.textContent).toContain('اتسجلت يوم في الوحدة');
  fillStorage();
  press(3);
  expect(celebrated).not.toHaveBeenCalled();
  expect(root.textContent).toContain('ليلى: 2 من 8 نجوم');
});

test('a star for a dose of years ago has no day that nobody chose', () => {
  const longAgo = addDays(today, -3000);
  act(() => {
    childRecords.update((fresh) => ({
      ...fresh,
      children: fresh.children.map((child) => ({ ...child, birth: longAgo })),
    }));
  });
  press(3);
  expect(vaccinesOf('l')?.[3]).toEqual({});
  expect(doses()[2]?.textContent).toContain('اتسجلتإلغاء');
  expect(root.textContent).toContain('ليلى: 3 من 8 نجوم');
});
