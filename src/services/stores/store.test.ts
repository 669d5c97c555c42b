// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { defineStore, saveRefusedEvent } from './store';

const texts = (json: unknown) => (Array.isArray(json) ? json.filter((entry) => typeof entry === 'string') : []);
const notes = defineStore<string[]>({ key: 'kirot-notes', event: 'kirot-notes', read: texts });

beforeEach(() => localStorage.clear());
afterEach(() => vi.unstubAllGlobals());

test('damaged text and damaged entries never reach a page', () => {
  localStorage.setItem('kirot-notes', '["a", null, 5, "b"]');
  expect(notes.load()).toEqual(['a', 'b']);
  localStorage.setItem('kirot-notes', '{"half');
  expect(notes.load()).toEqual([]);
});

test('a change starts from what is stored now, also when another tab wrote it', () => {
  notes.save(['mine']);
  notes.load();
  localStorage.setItem('kirot-notes', '["mine", "other tab"]');
  notes.update((fresh) => [...fresh, 'new']);
  expect(notes.load()).toEqual(['mine', 'other tab', 'new']);
});

test('a full device is told to the caller and to the person, and loses nothing', () => {
  vi.stubGlobal('localStorage', {
    getItem: () => '["kept"]',
    setItem() {
      throw new DOMException('full', 'QuotaExceededError');
    },
  });
  const refused = vi.fn();
  addEventListener(saveRefusedEvent, refused);
  expect(notes.update((fresh) => [...fresh, 'lost'])).toBe(false);
  expect(refused).toHaveBeenCalledOnce();
  expect(notes.load()).toEqual(['kept']);
});

test('a value that is nested too deeply to be written is refused like any other', () => {
  const deep = JSON.parse(`${'['.repeat(50_000)}${']'.repeat(50_000)}`);
  notes.save(['kept']);
  expect(notes.save(deep)).toBe(false);
  expect(notes.load()).toEqual(['kept']);
  expect(notes.accepts('["a"]')).toBe(true);
});

test('an older key is read only while the new one is missing', () => {
  const store = defineStore<string[]>({ key: 'kirot-new', read: texts, legacy: () => ['old'] });
  expect(store.load()).toEqual(['old']);
  store.save([]);
  expect(store.load()).toEqual([]);
});
