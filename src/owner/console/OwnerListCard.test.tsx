// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { expect, test } from 'vitest';
import { OwnerListCard } from './OwnerListCard';

test('a row stays while new ones arrive above it', () => {
  const draw = (entries: number[]) =>
    act(() => {
      render(<OwnerListCard title="" entries={entries} keyOf={(id) => id} row={(id) => id} />, document.body);
    });
  const rows = () => Array.from(document.querySelectorAll('li'), (row) => row.textContent).join();
  draw([9, 8, 7, 6, 5, 4, 3, 2, 1]);
  expect(rows()).toBe('9,8,7,6,5,4,3,2');
  draw([11, 10, 9, 8, 7, 6, 5, 4, 3, 2, 1]);
  expect(rows()).toBe('11,10,9,8,7,6,5,4,3,2');
});
