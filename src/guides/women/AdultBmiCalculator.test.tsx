// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { expect, test, vi } from 'vitest';
import { AdultBmiCalculator } from './AdultBmiCalculator';

test('only a weight that is typed to its end sends somebody to the emergency room', () => {
  vi.useFakeTimers();
  act(() => render(<AdultBmiCalculator />, document.body));
  const type = (at: number, text: string) =>
    act(() => {
      const field = document.querySelectorAll('input')[at] as HTMLInputElement;
      field.value = text;
      field.dispatchEvent(new Event('input', { bubbles: true }));
    });
  const rest = () => act(() => void vi.advanceTimersByTime(1000));
  const isSent = () => document.body.textContent?.includes('الطوارئ');
  type(1, '165');
  rest();
  type(0, '3');
  expect(isSent()).toBe(false);
  type(0, '35');
  rest();
  expect(isSent()).toBe(true);
  vi.useRealTimers();
});
