// @vitest-environment happy-dom
import { type ComponentType, render } from 'preact';
import { expect, test, vi } from 'vitest';
import { laterPart } from './laterPart';

test('a part that an earlier page asked for shows on the page that was drawn just before it came', async () => {
  let bring: (part: ComponentType) => void = () => {};
  const load = vi.fn(() => new Promise<ComponentType>((resolve) => (bring = resolve)));
  const LaterPart = laterPart(load);
  const root = document.createElement('div');
  render(<LaterPart key="/" />, root);
  await vi.waitFor(() => expect(load).toHaveBeenCalled());
  render(<LaterPart key="/today" />, root);
  bring(() => <p>الباقي</p>);
  await vi.waitFor(() => expect(root.textContent).toBe('الباقي'));
});
