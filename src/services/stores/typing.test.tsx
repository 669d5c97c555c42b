// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fillStorage } from '../fakeDevice';
import { defineStore, useStore } from './store';
import { useTyping } from './typing';

type Note = { name: string; city: string };
const noteOf = (person: string) =>
  defineStore<Note>({
    key: `kirot-note${person}`,
    read: (json) => ({ name: '', city: '', ...(json as Partial<Note>) }),
  });
const note = noteOf('');
const otherNote = noteOf('-other');

let type = (_: Partial<Note>) => {};
function Form({ store = note, id }: { store?: typeof note; id?: string }) {
  const [stored, update] = useStore(store);
  const [shown, change] = useTyping(stored, update, id);
  type = (fields) => change((fresh) => ({ ...fresh, ...fields }));
  return <p>{shown.name}</p>;
}

const page = document.createElement('div');
const open = () => act(() => render(<Form />, page));
const close = () => act(() => render(null, page));

beforeEach(() => {
  localStorage.clear();
  vi.useFakeTimers();
});
afterEach(() => {
  close();
  vi.useRealTimers();
});

test('each letter is shown at once and saved when typing rests, beside what another tab wrote', () => {
  open();
  for (const name of ['م', 'من', 'منى']) act(() => type({ name }));
  expect([page.textContent, localStorage.getItem('kirot-note')]).toEqual(['منى', null]);
  localStorage.setItem('kirot-note', '{"city":"طنطا"}');
  act(() => void vi.advanceTimersByTime(1000));
  expect(note.load()).toEqual({ name: 'منى', city: 'طنطا' });
});

test.each([
  ['the field is left', () => window.dispatchEvent(new Event('focusout'))],
  ['the app is left', () => window.dispatchEvent(new Event('pagehide'))],
  ['the page is left', close],
])('nothing typed is lost when %s', (_, leave) => {
  open();
  act(() => type({ name: 'منى' }));
  act(() => void leave());
  expect(note.load().name).toBe('منى');
});

test('what was typed for one person is not saved for the next', () => {
  open();
  act(() => type({ name: 'منى' }));
  act(() => render(<Form store={otherNote} />, page));
  act(() => type({ city: 'طنطا' }));
  close();
  expect([note.load(), otherNote.load()]).toEqual([
    { name: 'منى', city: '' },
    { name: '', city: 'طنطا' },
  ]);
});

test('what the device refused stays on the screen and is saved with the next change', () => {
  open();
  const refused = fillStorage();
  act(() => type({ name: 'منى' }));
  act(() => void vi.advanceTimersByTime(1000));
  expect([refused.length, page.textContent]).toEqual([1, 'منى']);
  vi.unstubAllGlobals();
  act(() => type({ city: 'طنطا' }));
  act(() => void vi.advanceTimersByTime(1000));
  expect(note.load()).toEqual({ name: 'منى', city: 'طنطا' });
});

test('what the device refused waits while the page is away, and is saved when there is room', () => {
  const openAgain = () => act(() => render(<Form id="note" />, page));
  openAgain();
  fillStorage();
  act(() => type({ name: 'منى' }));
  close();
  openAgain();
  expect(page.textContent).toBe('منى');
  close();
  vi.unstubAllGlobals();
  openAgain();
  expect(note.load().name).toBe('منى');
});
