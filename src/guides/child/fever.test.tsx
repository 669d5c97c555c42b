// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';
import { newChildRecord } from '../../records/childRecord';
import { childRecords } from '../../records/children';
import { ChildFeverPage } from './ChildFeverPage';
import { feverLog, notedAt, temperatureOf, withReading } from './feverLog';

const page = document.body;
const stored = () => JSON.parse(localStorage.getItem('kirot-fever-log') ?? 'null');
const field = () => page.querySelector('input') as HTMLInputElement;

async function note(typed: string): Promise<void> {
  await act(() => {
    field().value = typed;
    field().dispatchEvent(new Event('input', { bubbles: true }));
  });
  await act(() => {
    page.querySelector('form')?.dispatchEvent(new Event('submit', { cancelable: true }));
  });
}

beforeEach(() => {
  localStorage.clear();
  act(() => render(<ChildFeverPage data={{ title: 'الحرارة', blocks: [{ tool: 'log' }] }} />, page));
});
afterEach(() => act(() => render(null, page)));

it.each([
  ['38,5', '38.5'],
  ['38.0', '38'],
  ['38,5,2', '38.5'],
  ['37 ونص', '37.5'],
  ['٣٧ونص', '37.5'],
  ['٣٨/٩', '38.9'],
  ['38-9', '38.9'],
  ['389', '38.9'],
  ['٣٨ و ٩', '38.9'],
  ['٣٨ وشرطتين', '38.2'],
  ['37-38', null],
  ['382°', null],
  ['102', null],
  ['٣٨٫٢', '38.2'],
  ['۳۸٫۲', '38.2'],
  [' ٣٨،٥ درجة', '38.5'],
  ['30', '30'],
  ['45', '45'],
  ['29.9', null],
  ['45.01', null],
  ['', null],
  ['سخن', null],
])('%s is noted as %s', (typed, noted) => expect(temperatureOf(typed)).toBe(noted));

test('before the first reading nothing warns of a low temperature', () => {
  expect(page.textContent).not.toContain('الطوارئ');
  expect(page.querySelector('.dz-callout')).toBeNull();
});

test('a reading stands first, with its time, and the field is free for the next one', async () => {
  await note('٣٨٫٢');
  await note('39');
  expect(stored()).toMatchObject([
    { t: expect.stringMatching(/[٠-٩]/), v: '39' },
    { t: expect.stringMatching(/[٠-٩]/), v: '38.2' },
  ]);
  const first = [...page.querySelectorAll('li')].find((line) => !line.closest('.dz-callout'));
  expect(first?.textContent).toContain('39°');
  expect(field().value).toBe('');
});

test.each([
  ['102', 'فهرنهايت، يعني 38.9'],
  ['382°', 'قصدك 38.2؟'],
  ['سخن', 'بالأرقام'],
])('«%s» stays in the field, which says why it is not noted', async (typed, said) => {
  await note(typed);
  expect(stored()).toBeNull();
  expect(field().value).toBe(typed);
  expect(field().getAttribute('aria-invalid')).toBe('true');
  expect(page.querySelector('[role=status]')?.textContent).toContain(said);
});

test('where several children have a record, a reading is told whose it is', async () => {
  await note('38');
  expect(page.textContent).not.toContain('حرارة مين؟');
  const children = ['سلمى', 'يحيى'].map((name) => newChildRecord(name));
  act(() => void childRecords.save({ v: 2, children, active: '' }));
  await note('39');
  await act(() => [...page.querySelectorAll('button')].find(({ textContent }) => textContent === 'يحيى')?.click());
  expect(stored()).toMatchObject([{ v: '39', who: 'يحيى' }, { v: '38' }]);
  expect(page.textContent).not.toContain('حرارة مين؟');
});

test('of two equal readings in one minute, one can be deleted and taken back', async () => {
  await note('38');
  await note('38');
  const press = (words: string) =>
    act(() => [...page.querySelectorAll('button')].find(({ textContent }) => textContent === words)?.click());
  await press('مسح');
  expect(stored()).toHaveLength(1);
  await press('إلغاء المسح');
  expect(stored()).toHaveLength(2);
});

test.each([
  ['37.2', ''],
  ['37.6', 'أقل من ٣ شهور'],
  ['38.9', 'ده بيتعالج في البيت'],
  ['39', 'من ٣ لـ ٦ شهور'],
  ['40.5', 'في الحر'],
  ['35.4', 'الرضيع أقل من ٣٦'],
  ['34', 'أقل من ٣٥'],
])('a temperature of %s says at once for whom it cannot wait', async (typed, said) => {
  await note(typed);
  const callout = page.querySelector('.dz-callout')?.textContent ?? '';
  expect(callout).toContain(said);
  expect(Boolean(callout)).toBe(said !== '');
});

test('what cannot wait is also said on a phone that keeps nothing', async () => {
  const setItem = () => {
    throw new DOMException('full', 'QuotaExceededError');
  };
  vi.stubGlobal('localStorage', { getItem: () => null, setItem });
  await note('39');
  vi.unstubAllGlobals();
  expect(page.querySelector('.dz-callout')?.textContent).toContain('الطوارئ');
});

test('the 31st reading pushes out the oldest', () => {
  const log = Array.from({ length: 31 }, (_, at) => String(at)).reduce(
    (before, v) => withReading(before, v),
    feverLog.load(),
  );
  expect(log.map(({ v }) => v)).toEqual(Array.from({ length: 30 }, (_, at) => String(30 - at)));
});

test('after a flight a reading is read by the clock there; an older one stays as it was noted', () => {
  const before = process.env.TZ;
  const [noted] = withReading([], '38.6', Date.parse('2027-12-14T22:05+03:00'));
  const old = { t: '١٤ ديسمبر ٢٠٢٧، ٩:٠٠ م', v: '38' };
  feverLog.save([noted as never, old]);
  process.env.TZ = 'Europe/Berlin';
  const times = feverLog.load().map(notedAt);
  process.env.TZ = before;
  expect(times).toEqual(['١٤ ديسمبر ٢٠٢٧، ٨:٠٥ م', old.t]);
});
