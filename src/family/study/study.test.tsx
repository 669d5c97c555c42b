// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { StudyTimer } from './StudyTimer';
import {
  daysToFirstExam,
  hoursInWords,
  type StudyPlan,
  studyHoursSplit,
  studyPlan,
  studyPlanDefaults,
  studyShareText,
} from './studyPlan';
import { studyPeriods } from './studyTimer';

const subject = (name: string, level: 1 | 2 | 3, exam = '') => ({ id: name, name, level, exam });
const planOf = (hours: number, ...subjects: StudyPlan['subjects']): StudyPlan => ({
  ...studyPlanDefaults(),
  hours,
  subjects,
});

test.each([
  ['a near and hard exam gets most', 4, [subject('A', 3, '2027-06-03'), subject('B', 2)], { A: 3.5, B: 0.5 }],
  ['equal claims are met in order', 1, [subject('A', 2), subject('B', 2), subject('C', 2)], { A: 0.5, B: 0.5 }],
  ['the day of the exam still counts', 4, [subject('A', 1, '2027-06-01'), subject('B', 1)], { A: 3.5, B: 0.5 }],
  ['a past exam is done with', 2, [subject('A', 1, '2027-05-31'), subject('B', 1)], { B: 2 }],
  ['a damaged date is none', 2, [subject('A', 1, 'soon')], { A: 2 }],
  ['nothing is left', 2, [subject('A', 1, '2027-05-31')], {}],
])('%s', (_, hours, subjects, shares) => {
  const split = studyHoursSplit(planOf(hours, ...subjects), '2027-06-01');
  expect(Object.fromEntries(split.map(({ name, hours }) => [name, hours]))).toEqual(shares);
});

test('hours are worded as people say them', () => {
  expect([0.5, 1, 1.5, 2, 3, 3.5].map(hoursInWords)).toEqual([
    'نص ساعة',
    'ساعة',
    'ساعة ونص',
    'ساعتين',
    '3 ساعات',
    '3 ساعات ونص',
  ]);
});

test('the countdown leads to the next exam, and else to the first day of exams', () => {
  const past = planOf(4, subject('A', 2, '2027-05-01'));
  expect(daysToFirstExam(past, '2027-06-01')).toBeUndefined();
  expect(daysToFirstExam({ ...past, examStart: '2027-06-11' }, '2027-06-01')).toBe(10);
  const both = planOf(4, subject('A', 2, '2027-06-09'), subject('B', 2, '2027-06-01'));
  expect(daysToFirstExam(both, '2027-06-01')).toBe(0);
  expect(
    studyShareText({ ...both, student: ' مريم ' }, '2027-06-01')
      .split('\n')
      .slice(0, 4),
  ).toEqual(['جدول مذاكرة مريم', 'أول امتحان النهارده.', 'النهارده (التلات 1 يونيو):', '- A: نص ساعة']);
});

test('a plan of an older version gets what it lacks', () => {
  localStorage.setItem('kirot-study-v1', '{"hours":99,"subjects":[{"name":"الدين","level":7}]}');
  const { hours, subjects, checks } = studyPlan.load();
  expect([hours, subjects[0]?.level, checks.length]).toEqual([4, 2, 6]);
});

const minute = 60_000;
let root: HTMLElement;
const rung: string[] = [];

class FakeNotification {
  static permission = 'granted';
  static requestPermission = async () => 'granted';
  constructor(title: string) {
    rung.push(title);
  }
}

const open = () => act(() => render(<StudyTimer />, root));
const leave = () => act(() => render(null, root));
const clock = () => root.querySelector('.dz-clock b')?.textContent;
const mode = () => root.querySelector('[role=status]')?.textContent;
const press = (text: string) =>
  act(() =>
    Array.from(root.querySelectorAll('button'))
      .find((button) => button.textContent === text)
      ?.click(),
  );
const pass = (ms: number) => act(() => void vi.advanceTimersByTime(ms));
const tick = () =>
  act(async () => {
    root.querySelector('input')?.click();
    await vi.advanceTimersByTimeAsync(0);
  });
/** The phone sleeps: its clock goes on, and no timer runs. */
const sleep = (ms: number) => vi.setSystemTime(Date.now() + ms);

beforeEach(() => {
  localStorage.clear();
  rung.length = 0;
  vi.useFakeTimers({ now: new Date(2027, 5, 1, 20) });
  vi.stubGlobal('Notification', FakeNotification);
  root = document.body.appendChild(document.createElement('main'));
});
afterEach(() => {
  leave();
  root.remove();
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('an hour of sleep ends one period, which counts once', () => {
  open();
  press('ابدأي');
  pass(10 * minute);
  expect(clock()).toBe('15:00');
  sleep(60 * minute);
  pass(500);
  expect([clock(), mode(), studyPeriods()]).toEqual(['05:00', 'راحة', 1]);
  pass(10 * minute);
  expect([clock(), studyPeriods()]).toEqual(['05:00', 1]);
  press('ابدأي');
  pass(5 * minute);
  expect([clock(), mode(), studyPeriods()]).toEqual(['25:00', 'مذاكرة', 1]);
});

test('a period goes on behind the lock screen and in a closed tab', () => {
  open();
  press('ابدأي');
  leave();
  sleep(10 * minute);
  open();
  expect(clock()).toBe('15:00');
  press('وقّفي');
  leave();
  sleep(30 * minute);
  open();
  expect([clock(), studyPeriods()]).toEqual(['15:00', 0]);
  press('ابدأي');
  leave();
  sleep(24 * 60 * minute);
  open();
  // It counts for the evening on which it ended, and a new day begins anew.
  expect([clock(), mode(), studyPeriods('2027-06-01'), studyPeriods()]).toEqual(['25:00', 'مذاكرة', 1, 0]);
});

test('the ring follows its tick, also while the period runs', async () => {
  open();
  press('ابدأي');
  pass(minute);
  await tick();
  pass(24 * minute);
  expect(rung).toEqual(['خلصتي جلسة المذاكرة']);
  press('ابدأي');
  await tick();
  pass(5 * minute);
  await tick();
  press('ابدأي');
  press('وقّفي');
  pass(30 * minute);
  expect(rung).toHaveLength(1);
});

test('a full device does not stop the timer', () => {
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  open();
  press('ابدأي');
  pass(25 * minute);
  expect([clock(), mode()]).toEqual(['05:00', 'راحة']);
  expect(root.textContent).toContain('جلسات النهاردة: 1.');
});
