// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { applyLargeText, isLargeText, setLargeText } from './largeText';

test('the letters grow on a full phone too, and come back as they were kept', () => {
  const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError');
  });
  setLargeText(true);
  expect(isLargeText()).toBe(true);
  full.mockRestore();
  applyLargeText();
  expect(isLargeText()).toBe(false);
  setLargeText(true);
  applyLargeText();
  expect(isLargeText()).toBe(true);
});
