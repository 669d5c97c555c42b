// @vitest-environment happy-dom
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { isBackupKey } from '../services/backup/backup';
import { stores } from '../services/stores/store';
import './start';

const defines = /= define(Person)?Store\b|= definePeople\b/;

test('every store of the app is known after its start', async () => {
  const known = new Set(stores.keys());
  const source = join(import.meta.dirname, '..');
  for (const name of readdirSync(source, { recursive: true, encoding: 'utf8' })) {
    const file = join(source, name);
    if (/^(?!.*\.test\.).*\.tsx?$/.test(name) && defines.test(readFileSync(file, 'utf8'))) await import(file);
  }
  // One that is missing is not checked in a backup, outlives its person and does not ring: import its file in `start.ts`.
  expect([...stores.keys()].filter((key) => !known.has(key))).toEqual([]);
  expect(known.size).toBeGreaterThan(10);
  expect([...known].filter((key) => !isBackupKey(key))).toEqual([]);
});
