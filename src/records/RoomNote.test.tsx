// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, expect, test, vi } from 'vitest';
import { RoomNote } from './RoomNote';

const root = document.body.appendChild(document.createElement('main'));
afterEach(() => {
  act(() => render(null, root));
  vi.unstubAllGlobals();
});

const MB = 1_000_000;

test.each([
  ['room for everything', 1 * MB, 900 * MB, ''],
  ['records that nearly fill their part', 0.4 * MB, 900 * MB, 'وامسحي القرايات'],
  ['a device with no room for more papers', 1 * MB, 20 * MB, 'وامسحي الصور'],
])('%s: before anything is refused, somebody is told what to delete', async (_, lettersLeft, free, told) => {
  vi.stubGlobal('localStorage', {
    setItem(_: string, text: string) {
      if (text.length > lettersLeft) throw new DOMException('full', 'QuotaExceededError');
    },
    removeItem() {},
  });
  vi.stubGlobal('navigator', { storage: { estimate: async () => ({ quota: 500 * MB + free, usage: 500 * MB }) } });
  await act(async () => render(<RoomNote />, root));
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  expect(root.textContent).toContain(told);
  expect(Boolean(root.textContent)).toBe(told !== '');
});
