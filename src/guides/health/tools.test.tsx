// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { bagLimit } from './bagLimit';
import { ElderMedsQuestionsPage } from './ElderMedsQuestionsPage';
import { PhysicalActivityPage } from './PhysicalActivityPage';

const page = document.body;
const stored = (key: string) => JSON.parse(localStorage.getItem(key) ?? 'null');
const press = (text: string) =>
  act(() =>
    Array.from(page.querySelectorAll('button'))
      .find(({ textContent }) => textContent === text)
      ?.click(),
  );

beforeEach(() => localStorage.clear());
afterEach(() => act(() => render(null, page)));

it.each([
  ['32', '3.2'],
  ['٣٢', '3.2'],
  ['٣٢٫٥', '3.3'],
  ['32,5', '3.3'],
  ['21.5', '2.2'],
  ['199.9', '20.0'],
  ['.5', '0.1'],
  ['32 kg', '3.2'],
  ['', null],
  ['0', null],
  ['200', null],
  ['-5', null],
  ['كيلو', null],
])('a pupil of %s kg carries less than %s', (typed, limit) => expect(bagLimit(typed)).toBe(limit));

describe('the minutes of the week', () => {
  const key = 'kirot-activity-v1';
  const open = () =>
    act(() => render(<PhysicalActivityPage data={{ title: 'الحركة', blocks: [{ tool: 'week' }] }} />, page));
  const says = () => page.querySelector('[role=status]')?.textContent;
  const add = async (typed: string) => {
    const field = page.querySelector('input') as HTMLInputElement;
    await act(() => {
      field.value = typed;
      field.dispatchEvent(new Event('input', { bubbles: true }));
    });
    await act(() => {
      page.querySelector('form')?.dispatchEvent(new Event('submit', { cancelable: true }));
    });
    expect(field.value).toBe('');
  };

  beforeEach(() => {
    vi.useFakeTimers({ toFake: ['Date', 'setInterval', 'clearInterval'] });
    // A Friday
    vi.setSystemTime(new Date(2026, 5, 5, 23, 59, 30));
  });
  afterEach(() => {
    vi.useRealTimers();
  });

  it('keeps the group and forgets the minutes of another week, also on the device', async () => {
    localStorage.setItem(key, '{"g":"old","wk":"2026-5-23","m":90}');
    await open();
    expect(stored(key)).toEqual({ g: 'old', wk: '2026-5-30', m: 0 });
  });

  it('adds 1 to 600 at a time, Arabic digits too, up to 6000', async () => {
    localStorage.setItem(key, '{"g":"adult","wk":"2026-5-30","m":90}');
    await open();
    await add('٢٠');
    await add('601');
    await add('0');
    await add('');
    expect(says()).toBe('فاضل 40 دقيقة.');
    await press('+30 دقيقة');
    await add('10');
    expect(says()).toBe('وصلت للهدف الأسبوعي. كمّلي لو حابّة.');
    for (let times = 0; times < 10; times++) await add('600');
    expect(stored(key).m).toBe(6000);
  });

  it('begins again when the week turns while the page is open', async () => {
    localStorage.setItem(key, '{"g":"adult","wk":"2026-5-30","m":90}');
    await open();
    await act(() => {
      vi.advanceTimersByTime(60_000);
    });
    expect(says()).toBe('فاضل 150 دقيقة.');
    await press('+10 دقايق');
    expect(stored(key)).toEqual({ g: 'adult', wk: '2026-6-6', m: 10 });
  });
});

it('ticks of questions stay under their names, and those of questions that are gone count too', async () => {
  localStorage.setItem('kirot-elder-q', '{"قديم0":true}');
  await act(() =>
    render(<ElderMedsQuestionsPage data={{ title: 'الأدوية', blocks: [{ tool: 'questions' }] }} />, page),
  );
  const boxes = page.querySelectorAll('input');
  expect(boxes).toHaveLength(21);
  await act(() => boxes[0]?.click());
  await act(() => boxes[16]?.click());
  expect(page.querySelector('h2')?.textContent).toContain('(علّمت 3)');
  await act(() => boxes[0]?.click());
  expect(stored('kirot-elder-q')).toEqual({ قديم0: true, 'افهم الدوا0': false, الأمان7: true });
});
