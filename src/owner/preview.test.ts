// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fakeBridge, fillStorage, restartApp } from '../services/fakeDevice';
import { databaseNow } from '../services/stores/mediaDb';
import { isPreviewActive } from '../services/stores/preview';
import { restoreFromPreview, startPreview } from './preview';

vi.mock('../services/stores/otherTabs', () => ({ startAnew: vi.fn(), startOtherTabsAnew: vi.fn() }));

const device = {
  'kirot-meds-v1': '[1]',
  'kirot-note': '',
  'kirot_draft forms': '{"half":1}',
  'kirot-lock-v1': 'lock',
  'kirot-bio-v1': 'finger',
  kirot_tok: 'token',
};
const stored = () => ({ ...localStorage }) as Record<string, string>;

beforeEach(() => {
  localStorage.clear();
  Object.assign(localStorage, device);
});
afterEach(() => vi.unstubAllGlobals());

test('the records are put aside and come back, and what locks the app never leaves', () => {
  expect(startPreview()).toBe(true);
  const { 'owner-stash': stash, ...rest } = stored();
  expect(rest).toEqual({ 'kirot-lock-v1': 'lock', 'kirot-bio-v1': 'finger', kirot_tok: 'token' });
  localStorage.setItem('kirot-gender-v1', 'm');
  sessionStorage.setItem('kirot_draft texts', 'a visitor types');
  expect(databaseNow('kirot-media-v1')).not.toBe('kirot-media-v1');
  // A second press puts nothing of the visitor aside.
  expect(startPreview()).toBe(true);
  expect(localStorage.getItem('owner-stash')).toBe(stash);
  expect(restoreFromPreview()).toBe(true);
  expect(stored()).toEqual(device);
  expect({ ...sessionStorage }).toEqual({});
  expect(databaseNow('kirot-media-v1')).toBe('kirot-media-v1');
});

test('a full device changes nothing, and coming back can be tried again', () => {
  fillStorage();
  expect(startPreview()).toBe(false);
  vi.unstubAllGlobals();
  expect(stored()).toEqual(device);

  startPreview();
  fillStorage();
  expect(restoreFromPreview()).toBe(false);
  vi.unstubAllGlobals();
  expect(isPreviewActive()).toBe(true);
  expect(restoreFromPreview()).toBe(true);
  expect(stored()).toEqual(device);
});

test('a preview neither plans nor silences what the phone rings for', async () => {
  const pending = fakeBridge();
  const start = async () => {
    restartApp();
    const { defineStore } = await import('../services/stores/store');
    const { registerReminders } = await import('../services/reminders/planReminders');
    const doses = defineStore<number[]>({ key: 'kirot-meds-v1', read: (json) => (Array.isArray(json) ? json : []) });
    const plan = () => doses.load().map((id) => ({ id, at: Date.now() + 60_000, title: '', body: '' }));
    registerReminders('doses', plan, doses);
    return doses;
  };
  await start();
  startPreview();
  const visitors = await start();
  visitors.save([7]);
  expect([...pending.keys()]).toEqual([1]);
  restoreFromPreview();
  await start();
  expect([...pending.keys()]).toEqual([1]);
  delete window.KirotNative;
});
