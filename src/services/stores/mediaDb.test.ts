// @vitest-environment happy-dom
import { afterEach, expect, test, vi } from 'vitest';
import { withPapers } from '../backup/backupFile';
import { defineMediaDb } from './mediaDb';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test('a phone whose databases do not answer still gives a backup, which says what is missing', async () => {
  vi.useFakeTimers();
  vi.stubGlobal('indexedDB', { databases: () => new Promise(() => {}) });
  const file = withPapers('{"data":{}}');
  await vi.runAllTimersAsync();
  expect(await file).toMatchObject({ parts: ['{"data":{}}'], said: expect.stringContaining('مش في النسخة المرة دي') });
});

test('a database that opens too late is closed again: nobody who wipes the device waits for it', async () => {
  vi.useFakeTimers();
  const request = { result: { close: vi.fn() }, onsuccess: () => {} };
  vi.stubGlobal('indexedDB', { open: () => request });
  const kept = expect(defineMediaDb('kirot-media-v1', ['photos']).getAll('photos')).rejects.toThrow('no answer');
  await vi.runAllTimersAsync();
  await kept;
  request.onsuccess();
  await vi.runAllTimersAsync();
  expect(request.result.close).toHaveBeenCalled();
});
