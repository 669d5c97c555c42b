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
  const downFrom = (first: number, last = 1) => Array.from({ length: first - last + 1 }, (_, at) => first - at);
  draw(downFrom(31));
  expect(rows()).toBe(downFrom(31, 2).join());
  draw(downFrom(33));
  expect(rows()).toBe(downFrom(33, 2).join());
});
