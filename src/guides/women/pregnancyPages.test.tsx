// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, expect, test } from 'vitest';
import type { Guide } from '../../kit/guide/blocks';
import { findTerms } from './glossaryTerms';
import { PregnancyFollowUpPage } from './PregnancyFollowUpPage';

const page = document.body;
afterEach(() => act(() => render(null, page)));

test('the eight contacts have their days as soon as the last period is known', async () => {
  localStorage.setItem('kirot-preg-lmp', '2026-12-20');
  const guide = { title: 'متابعة الحمل', blocks: [{ tool: 'contacts' }] };
  await act(() => render(<PregnancyFollowUpPage data={guide} />, page));
  const days = () => Array.from(page.querySelectorAll('td:last-child'), (cell) => cell.textContent);
  expect(days()).toEqual([
    'تقريبا قبل 2027-03-14',
    'تقريبا 2027-05-09',
    'تقريبا 2027-06-20',
    'تقريبا 2027-07-18',
    'تقريبا 2027-08-15',
    'تقريبا 2027-08-29',
    'تقريبا 2027-09-12',
    'تقريبا 2027-09-26',
  ]);

  const [day] = page.querySelectorAll('select');
  await act(() => {
    if (!day) return;
    day.value = '';
    day.dispatchEvent(new Event('change', { bubbles: true }));
  });
  expect(days().join('')).toBe('');
  // Plain text: pages of the family read it.
  expect(localStorage.getItem('kirot-preg-lmp')).toBe('');
});

test('where a husband has a box of his own, the rest of the page speaks to her', () => {
  const guides = Object.entries(import.meta.glob<Guide>('./*.built.ts', { eager: true, import: 'default' }));
  const his = guides.filter(([, { blocks }]) => blocks?.some((block) => 'partner' in block));
  expect(his.length).toBeGreaterThan(5);
  expect(his.filter(([, { toHer }]) => !toHer).map(([file]) => file)).toEqual([]);
});

test.each([
  ['الإنسولين', ['السكري (Diabetes)', 'الإنسولين']],
  ['هيموجلوبين', ['الأنيميا (فقر الدم)', 'الهيموجلوبين']],
  ['Hyper', ['ارتفاع ضغط الدم (Hypertension)', 'ارتفاع سكر الدم (Hyperglycaemia)']],
  ['hyper', []],
  ['انسولين', []],
])('the glossary finds %s', (search, terms) => expect(findTerms(search).map(({ t }) => t)).toEqual(terms));

test('blanks are no search', () => expect(findTerms('  ')).toHaveLength(7));
