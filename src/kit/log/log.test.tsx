// @vitest-environment happy-dom

import { render, type VNode } from 'preact';
import { useState } from 'preact/hooks';
import { act } from 'preact/test-utils';
import { beforeEach, expect, test, vi } from 'vitest';
import { atMost } from '../../lib/atMost';
import { addDays, localDateKey } from '../../lib/dates';
import { parseDecimalInput } from '../../lib/typedNumber';
import { definePeople } from '../../services/people/people';
import type { Fields } from '../../services/stores/storage';
import { nameThePage } from '../pageName';
import { EntryForm } from './EntryForm';
import type { FieldTable, OwnField } from './fieldTable';
import { PersonSwitcher } from './PersonSwitcher';
import { ReadingsChart, scaleOf } from './ReadingsChart';
import { RecordLog } from './RecordLog';
import { ReminderSwitch } from './ReminderSwitch';
import { recentLogs } from './usedLogs';
import { usePrintSheet } from './usePrintSheet';

let root: HTMLElement;
beforeEach(() => {
  localStorage.clear();
  root = document.body.appendChild(document.createElement('main'));
  return () => {
    act(() => render(null, root));
    root.remove();
  };
});

const draw = (piece: VNode) => act(() => render(piece, root));
const texts = (selector: string) => Array.from(root.querySelectorAll(selector), (found) => found.textContent);
const press = (text: string, at = 0) =>
  act(() => {
    const buttons = Array.from(root.querySelectorAll('button')).filter((button) => button.textContent === text);
    if (!buttons[at]) throw new Error(`no button ${text}`);
    buttons[at].click();
  });
const type = (text: string, at = 0) =>
  act(() => {
    const field = root.querySelectorAll('input')[at] as HTMLInputElement;
    field.value = text;
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });

interface Reading {
  id: string;
  value: string;
  day: string;
}

const fields = {
  value: {
    kind: 'number',
    decimal: true,
    label: 'الوزن',
    required: true,
    wrong: (value) => Number(value) > 400 && 'الرقم كبير قوي.',
  },
  day: { kind: 'day', label: 'التاريخ', start: localDateKey },
} satisfies FieldTable;

/** A notebook over a list that the device keeps or refuses. */
function notebook(start: Reading[], { keeps = true, newestLast = false, who = '' } = {}) {
  const device = { list: start, keeps };
  function Page({ person }: { person: string }) {
    const [, redraw] = useState(0);
    return (
      <RecordLog
        fields={fields}
        who={person}
        entries={device.list}
        newestLast={newestLast}
        row={({ value, day }) => ({ at: day, value })}
        empty="لسه مفيش قرايات."
        update={(change) => {
          if (device.keeps) device.list = change(device.list);
          redraw((times) => times + 1);
          return device.keeps;
        }}
      />
    );
  }
  draw(<Page person={who} />);
  return { device, show: (person: string) => draw(<Page person={person} />) };
}

const reading = (value: string, day: string): Reading => ({ id: value, value, day });
const shown = () => texts('.dz-value');
const status = () => texts('.dz-status')[0];

test('a reading as an Arabic keyboard writes it is noted with today, and the form is ready for the next', () => {
  const { device } = notebook([reading('80', '2020-01-01')]);
  type('٧٠٫٥');
  press('سجّلي');
  expect(device.list[0]).toMatchObject({ value: '70.5', day: localDateKey() });
  expect([shown(), status(), root.querySelector('input')?.value]).toEqual([['70.5', '80'], 'اتسجلت على جهازك.', '']);
  press('سجّلي');
  expect([device.list.length, status()]).toEqual([2, 'اتسجلت على جهازك.']);
  type('٧١ كيلو');
  press('سجّلي');
  expect(device.list[0]?.value).toBe('71');
});

test.each([
  ['', 'اكتبي رقم صحيح الأول.'],
  ['120/80', 'اكتبي رقم صحيح الأول.'],
  ['900', 'الرقم كبير قوي.'],
])('«%s» is not noted, stays in its field, and the form says why', (typed, why) => {
  const { device } = notebook([]);
  type(typed);
  press('سجّلي');
  expect([device.list, status(), root.querySelector('input')?.value]).toEqual([[], why, typed]);
  const field = root.querySelector('input');
  expect(document.activeElement).toBe(field);
  expect(root.querySelector(`#${field?.getAttribute('aria-describedby')}`)?.textContent).toBe(why);
});

test('Enter after the first of two numbers leads to the second, and only then notes them', () => {
  const onSave = vi.fn(() => true);
  const pair = {
    upper: { kind: 'number', label: 'الرقم الكبير', required: true, pair: 'lower' },
    lower: { kind: 'number', label: 'الرقم الصغير' },
  } satisfies FieldTable;
  draw(<EntryForm fields={pair} onSave={onSave} />);
  /** As a browser does it: what nobody prevents sends the form. */
  const enter = () =>
    act(() => {
      const key = new KeyboardEvent('keydown', { key: 'Enter', bubbles: true, cancelable: true });
      if (document.activeElement?.dispatchEvent(key)) root.querySelector('form')?.requestSubmit();
    });
  root.querySelector('input')?.focus();
  type('120');
  enter();
  expect([onSave.mock.calls, document.activeElement]).toEqual([[], root.querySelectorAll('input')[1]]);
  type('80', 1);
  enter();
  expect(onSave).toHaveBeenCalledExactlyOnceWith({ upper: '120', lower: '80' });
  // Where the keypad has no stroke, a point stands between the two.
  type('١٤٥٫٩٠');
  press('سجّلي');
  expect([onSave.mock.calls.length, status()]).toEqual([1, 'كل رقم في خانته: الكبير فوق، والصغير تحت.']);
});

test('what the device refuses stays in the form, and nobody says that it was kept', () => {
  const { device } = notebook([], { keeps: false });
  type('70');
  press('سجّلي');
  expect([status(), root.querySelector('input')?.value]).toEqual(['ما اتحفظش على الجهاز. المكتوب لسه هنا.', '70']);
  device.keeps = true;
  press('سجّلي');
  expect(shown()).toEqual(['70']);
});

test('half a date is not dropped in silence, and a late photo keeps what was typed before it came', () => {
  let arrive = (_: string) => {};
  const Photo: OwnField = ({ onChange }) => {
    arrive = useState(() => onChange)[0];
    return <i />;
  };
  const table = {
    name: { kind: 'text', label: 'الاسم' },
    day: { kind: 'day', label: 'التاريخ' },
    photo: { kind: Photo, label: 'صورة' },
  } satisfies FieldTable;
  const kept = vi.fn(() => true);
  draw(<EntryForm fields={table} onSave={kept} />);
  type('دم');
  act(() => arrive('data:'));
  const choose = (at: number, value: string) =>
    act(() => {
      const list = root.querySelectorAll('select')[at] as HTMLSelectElement;
      list.value = value;
      list.dispatchEvent(new Event('change', { bubbles: true }));
    });
  choose(0, '5');
  press('سجّلي');
  expect([kept.mock.calls, status()]).toEqual([[], 'التاريخ ناقص.']);
  // On to what is missing, not to what was chosen.
  expect(document.activeElement?.getAttribute('aria-label')).toBe('الشهر');
  choose(0, '');
  press('سجّلي');
  expect(kept.mock.calls).toEqual([[{ name: 'دم', day: '', photo: 'data:' }]]);
  // What was noted before speaks for no half of the next one.
  choose(0, '5');
  press('سجّلي');
  expect([kept.mock.calls.length, status()]).toEqual([1, 'التاريخ ناقص.']);
});

test('what is half typed waits for the same person, and never stands in the form of another', () => {
  const { show } = notebook([], { who: 'mona' });
  type('70');
  show('ali');
  expect(root.querySelector('input')?.value).toBe('');
  draw(<p />);
  show('mona');
  expect(root.querySelector('input')?.value).toBe('70');
  press('سجّلي');
});

test.each([false, true])('a deleted entry comes back with its id and its place (newest last: %s)', (newestLast) => {
  const list = [reading('1', '2026-01-03'), reading('2', '2026-01-03'), reading('3', '2026-01-03')];
  const { device } = notebook(list, { newestLast });
  const before = shown();
  press('مسح', 1);
  expect([shown(), texts('[role=status]').includes('اتمسحت.')]).toEqual([[before[0], before[2]], true]);
  expect(document.activeElement?.textContent).toBe('إلغاء المسح');
  press('إلغاء المسح');
  expect([device.list, shown()]).toEqual([list, before]);
});

test('whoever notes something finds the notebook on the start page, and whoever looks at another month does not', () => {
  location.hash = '#/notes';
  const leave = nameThePage('الدفتر');
  const { device, show } = notebook([reading('1', '')]);
  device.list = [reading('2', ''), reading('3', '')];
  show('');
  expect(recentLogs()).toEqual([]);
  type('4');
  press('سجّلي');
  expect(recentLogs()).toMatchObject([{ path: '/notes', name: 'الدفتر' }]);
  leave();
});

test('a long list begins with its newest entries, and the others come with a press', () => {
  notebook(Array.from({ length: 32 }, (_, at) => reading(`${at}`, addDays('2026-01-01', at))));
  expect([shown().length, shown()[0]]).toEqual([30, '31']);
  press('مسح');
  expect([shown().length, shown()[0]]).toEqual([30, '30']);
  press('إلغاء المسح');
  press('الباقي (2)');
  expect([shown().length, texts('button').some((text) => text?.startsWith('الباقي'))]).toEqual([32, false]);
  expect(document.activeElement?.querySelector('.dz-value')?.textContent).toBe('1');
});

test('after a child has deleted all entries the list is empty, and they can still come back, one after the other', () => {
  const { device } = notebook([reading('1', ''), reading('2', ''), reading('3', '')]);
  for (let deleted = 0; deleted < 3; deleted++) press('مسح');
  expect([device.list, texts('.dz-empty')]).toEqual([[], ['لسه مفيش قرايات.']]);
  for (let back = 0; back < 3; back++) press('إلغاء المسح');
  expect([shown(), texts('.dz-empty')]).toEqual([['1', '2', '3'], []]);
});

test('a curve shows its last values, never an older one beside them, and leaves out what is no number', () => {
  const chart = (...values: (readonly number[])[]) => (
    <ReadingsChart
      label="الضغط"
      unit="مم زئبق"
      lines={['الكبير', 'الصغير']}
      pts={values.map((v, at) => ({ date: `2026-03-0${9 - at}`, v }))}
    />
  );
  draw(chart([120, 80], [Number.NaN, Number.NaN]));
  expect(root.textContent).toContain('ضيفي قراءتين على الأقل');
  draw(chart([130, Number.NaN], [125, 85], [120, 80]));
  expect([texts('b'), root.querySelector('.is-dots.is-second')?.getAttribute('d')?.match(/M/g)?.length]).toEqual([
    ['130', ''],
    2,
  ]);
  draw(chart([130, Number.NaN], [125, Number.NaN]));
  expect(texts('.dz-unseen').slice(-2)).toEqual([
    'الكبير: أول قراية 125، والأقل 125، والأعلى 130.',
    'الصغير: مفيش قرايات.',
  ]);
});

test('of thousands of readings a curve has dots that stand apart, and in large still the last reading itself', () => {
  const pts = Array.from({ length: 1800 }, (_, at) => ({
    date: addDays('2022-01-01', at),
    v: at < 900 ? [150, 90] : [at % 2 ? 120 : 130, Number.NaN],
  }));
  draw(<ReadingsChart label="الضغط" unit="مم زئبق" lines={['الكبير', 'الصغير']} pts={pts} />);
  const dots = (line: string) => root.querySelector(`.is-dots${line}`)?.getAttribute('d')?.match(/M/g)?.length;
  expect([dots(''), dots('.is-second'), texts('b')]).toEqual([60, 30, ['120', '']]);
  expect(root.textContent).toContain('كل نقطة متوسط 30 قراية.');
});

test.each([
  [[120, 120], [120]],
  [
    [80, 142],
    [80, 100, 120, 140],
  ],
  [
    [3.2, 7.4],
    [4, 6, 8],
  ],
])('the scale of %j has round figures and room around the values', (values, marks) => {
  const scale = scaleOf(values);
  expect(scale.marks).toEqual(marks);
  expect(scale.low < Math.min(...values) && scale.high > Math.max(...values)).toBe(true);
});

test('a sheet is printed alone, and a page that is left takes it away at once', () => {
  vi.useFakeTimers();
  const print = vi.fn(() => document.querySelector('#rec-print')?.textContent);
  window.KirotNative = { print };
  function Page() {
    const start = usePrintSheet(() => <h1>ملخص</h1>);
    return (
      <button type="button" onClick={start}>
        طباعة
      </button>
    );
  }
  draw(<Page />);
  press('طباعة');
  vi.advanceTimersByTime(1000);
  expect([print.mock.results[0]?.value, document.body.className]).toEqual(['ملخص', 'is-printing-sheet printing-rec']);
  press('طباعة');
  draw(<p />);
  vi.advanceTimersByTime(1000);
  expect([print.mock.calls.length, document.querySelector('#rec-print'), document.body.className]).toEqual([
    1,
    null,
    '',
  ]);
  delete window.KirotNative;
  vi.useRealTimers();
});

test('a reminder that the phone refused is not called on when its owner has allowed notifications', async () => {
  const device = { permission: 'denied', requestPermission: async () => device.permission };
  vi.stubGlobal('Notification', device);
  const settled = () => act(() => new Promise<void>((done) => setTimeout(done)));
  draw(<ReminderSwitch label="ذكّريني" on={false} onChange={() => true} />);
  await settled();
  act(() => root.querySelector('input')?.click());
  await settled();
  expect(texts('.dz-truth b')).toEqual(['مفيش حاجة هترن']);
  device.permission = 'granted';
  dispatchEvent(new Event('focus'));
  await settled();
  expect(texts('.dz-truth b')).toEqual(['مقفول']);
  vi.unstubAllGlobals();
});

test('another person is chosen among the stored ones', () => {
  const people = definePeople({
    key: 'kirot-test-people',
    event: 'test-people',
    list: 'adults',
    read: (stored: Fields) => ({ id: String(stored.id), name: String(stored.name) }),
    cardKey: '',
    ofCard: () => undefined,
  });
  const persons = [
    { id: 'a', name: 'منى' },
    { id: 'b', name: '' },
  ];
  people.save({ v: 2, adults: persons, active: 'gone' });
  draw(<PersonSwitcher store={people} label="الكبار" nameless="شخص" />);
  const chosen = () => texts('[aria-pressed=true] > :last-child');
  expect(chosen()).toEqual(['منى']);
  act(() => root.querySelectorAll('button')[1]?.click());
  expect([people.load().active, texts('[aria-pressed=true]')]).toEqual(['b', ['ششخص']]);
});

test('a full list takes every new entry, at either end, and lets the oldest go', () => {
  expect(atMost(3, 'first', (list) => [...list, 'new'])(['1', '2', '3'])).toEqual(['2', '3', 'new']);
  expect(atMost(3, 'first', (list) => [...list, 'new'])(['1', '2', '3', '4', '5'])).toEqual([
    '2',
    '3',
    '4',
    '5',
    'new',
  ]);
  expect(atMost(3, 'first', (list) => ['new', ...list])(['1', '2', '3'])).toEqual(['new', '2', '3']);
  expect(atMost(3, 'last', (list) => ['new', ...list])(['3', '2', '1'])).toEqual(['new', '3', '2']);
  expect(atMost(3, 'last', (list) => [...list, 'back'])(['3', '2'])).toEqual(['3', '2', 'back']);
});

test.each([
  ['٣٨٫٢', 38.2],
  ['38,2', 38.2],
  [' ۱۲ ', 12],
  ['12 كجم', Number.NaN],
  ['1,200,5', Number.NaN],
  ['', Number.NaN],
])('«%s» is the number %s', (typed, number) => {
  expect(parseDecimalInput(typed)).toBe(number);
});

test('what is to come stands in its order, among rows of another list, and a form can ask for one of two fields', () => {
  const either = {
    weight: { kind: 'text', label: 'الوزن' },
    height: { kind: 'text', label: 'الطول' },
  } satisfies FieldTable;
  const entries = [reading('70', '2026-12-03'), reading('80', '2026-12-01')];
  const others = [{ id: 'x', at: '2026-12-02', value: '75' }];
  const noted: unknown[] = [];
  draw(
    <RecordLog
      fields={either}
      check={({ weight, height }) => !weight && !height && ['weight', 'الوزن أو الطول.']}
      make={({ id }) => reading(id, '')}
      entries={entries}
      others={others}
      soonestFirst
      row={({ value, day }) => ({ at: day, value })}
      update={(change) => noted.push(change(entries)) > 0}
    />,
  );
  expect(shown()).toEqual(['80', '75', '70']);
  expect(Array.from(root.querySelectorAll('li'), (row) => row.querySelectorAll('button').length)).toEqual([1, 0, 1]);
  press('سجّلي');
  expect([noted.length, status()]).toEqual([0, 'الوزن أو الطول.']);
  type('60', 1);
  press('سجّلي');
  // A finger often taps twice.
  press('سجّلي');
  expect([noted.length, status()]).toEqual([1, 'اتسجلت على جهازك.']);
});

test('two quick taps note one entry, also where no field has to be filled', () => {
  const noted: unknown[] = [];
  draw(<EntryForm fields={{ what: { kind: 'text', label: '' } }} onSave={(entry) => noted.push(entry) > 0} />);
  press('سجّلي');
  press('سجّلي');
  expect(noted.length).toBe(1);
});
