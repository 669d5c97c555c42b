// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { expect, test, vi } from 'vitest';
import { traitsOf } from '../words/traits';
import { DangerBox } from './DangerBox';
import { warningsBy } from './decideWarnings';

const [unconscious, stroke] = ['فقدان الوعي:', 'علامات جلطة في المخ:'];

const line = vi.hoisted(() => {
  let bring = () => {};
  const ear = new Promise<void>((resolve) => {
    bring = resolve;
  });
  return { ear, bring };
});

/** It comes when the test brings it, and hears a stroke in everything. */
vi.mock('./allWarnings', async () => {
  await line.ear;
  return warningsBy((text) => ({ ...traitsOf(text), danger: 1, kinds: [['علامات جلطة في المخ', 1]] }));
});

test('a rule warns before the ear has come, and what that hears joins the box that stands', async () => {
  const root = document.body.appendChild(document.createElement('div'));
  render(<DangerBox asked="ابويا وقع ومش بيرد" />, root);
  const box = root.querySelector('[role=alert]');
  expect(box?.textContent).toContain(unconscious);
  expect(box?.textContent).not.toContain(stroke);
  line.bring();
  await vi.waitFor(() => expect(box?.textContent).toContain(stroke));
  expect(box?.textContent).toContain(unconscious);
  expect(root.querySelector('[role=alert]')).toBe(box);
});

test('a warning whose words were wiped away does not stand up again over the next ones', async () => {
  const root = document.body.appendChild(document.createElement('div'));
  const type = (asked: string) => act(() => render(<DangerBox asked={asked} />, root));
  const isWarned = () => root.querySelector('[role=alert]') !== null;
  const danger = 'ابويا وقع ومش بيرد';
  type(danger);
  expect(isWarned()).toBe(true);
  for (const asked of ['د', 'دو', 'دوخ']) type(asked);
  expect(isWarned()).toBe(false);
  type(danger);
  await vi.waitFor(() => expect(isWarned()).toBe(true));
});
