// @vitest-environment happy-dom
import { render } from 'preact';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { registerPages } from '../../../services/route';
import { SymptomFinder } from './SymptomFinder';

const root = document.createElement('div');

beforeEach(() => {
  registerPages(['/ask', '/search', '/emergency', '/d/:id', '/cx/:id']);
  document.body.append(root);
});
afterEach(() => {
  render(null, root);
  registerPages([]);
});

function type(text: string) {
  const field = root.querySelector<HTMLInputElement>('.dz-askbox');
  if (!field) throw new Error('no field');
  field.focus();
  field.value = text;
  field.dispatchEvent(new Event('input', { bubbles: true }));
}

const links = () => [...root.querySelectorAll('.dz-link')];

test('danger is shown at once, similar pages as soon as they are loaded', async () => {
  render(<SymptomFinder />, root);
  type('صدري بيوجعني');
  await vi.waitFor(() => expect(root.querySelector('[role=alert] a[href="tel:123"]')).toBeTruthy());
  expect(root.querySelector('[role=alert]')?.textContent).toContain('ألم في الصدر:');
  await vi.waitFor(() => expect(links().length).toBeGreaterThan(0));
  expect(links()[0]?.textContent).toContain('التخصص الأقرب: ');
  type('صد');
  await vi.waitFor(() => expect(links()).toEqual([]));
  expect(root.querySelector('[role=alert]')).toBeNull();
});

test('a text without a symptom says what to try', async () => {
  render(<SymptomFinder />, root);
  type('عندي من يومين');
  await vi.waitFor(() => expect(root.textContent).toContain('مفيش صفحة قريبة من كلامك.'));
});

test('on the home screen three pages show, and the way to the whole list', async () => {
  render(<SymptomFinder home />, root);
  type('حرقان في البول');
  await vi.waitFor(() => expect(links()).toHaveLength(3));
  expect(root.querySelector('a[href="#/ask"]')).toBeTruthy();
  expect(root.textContent).not.toContain('التخصص الأقرب');
});
