// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { registerPages } from '../../services/route';
import { DailyHubEntryCard } from './DailyHubEntryCard';
import { DailyHubPage } from './DailyHubPage';
import { type DailyHabitDay, dailyRecord } from './dailyRecord';

const root = document.createElement('div');
// A Wednesday
beforeEach(() => {
  vi.useFakeTimers({ now: new Date('2026-04-22T21:00') });
  localStorage.clear();
  document.body.append(root);
  registerPages(['/yomi', '/adhkar-sabah', '/adhkar-masa', '/wird', '/gratitude', '/calm', '/call-circle', '/evening']);
});
afterEach(() => {
  act(() => render(null, root));
  vi.useRealTimers();
});

const all = (selector: string) => Array.from(root.querySelectorAll(selector));
const week = () => all('.dz-week i').map((cell) => cell.getAttribute('aria-label')?.split(' ')[1]);
const ticked = () => all('a:has(.dz-tick.is-done)').map((row) => row.getAttribute('href'));

test.each<[string, Record<string, DailyHabitDay>, string, string, string[]]>([
  ['nothing yet', {}, 'ابدأي النهاردة', 'فاضي فاضي فاضي فاضي فاضي لسه لسه', []],
  [
    'yesterday, and not yet today',
    { '2026-04-21': { calm: 1 }, '2026-04-20': { ev: ['adh'] } },
    'يومين ورا بعض',
    'فاضي فاضي تم تم فاضي لسه لسه',
    [],
  ],
  ["only the Quran's page", { '2026-04-22': { wq: 1 } }, 'يوم واحد', 'فاضي فاضي فاضي فاضي تم لسه لسه', ['#/wird']],
])('%s', (_, days, streak, cells, done) => {
  dailyRecord.save({ days });
  act(() => render(<DailyHubPage />, root));
  expect(root.querySelector('.dz-fig')?.textContent).toBe(streak);
  expect(week().join(' ')).toBe(cells);
  expect(ticked()).toEqual(done);
  act(() => render(<DailyHubEntryCard />, root));
  expect(root.textContent?.includes(`روتين مساء، ${streak}`)).toBe(Object.keys(days).length > 0);
});
