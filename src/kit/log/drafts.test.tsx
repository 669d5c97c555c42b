// @vitest-environment happy-dom
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { restartApp } from '../../services/fakeDevice';
import type { FieldTable } from './fieldTable';

const root = document.createElement('div');
beforeEach(() => {
  sessionStorage.clear();
  localStorage.clear();
  document.body.append(root);
});
afterEach(() => root.replaceChildren());

/** The app is loaded anew, and shows a form. */
async function open(label = 'ملاحظة', whose: { who?: string; long?: string } = {}, id = 'note') {
  root.replaceChildren();
  restartApp();
  const { h, render } = await import('preact');
  const { act } = await import('preact/test-utils');
  const { EntryForm } = await import('./EntryForm');
  const fields: FieldTable = { [id]: { kind: 'text', label }, own: { kind: 'switch', label: 'ليا لوحدي' } };
  await act(() => render(h(EntryForm<FieldTable>, { fields, onSave: () => true, ...whose }), root));
  const note = root.querySelector('input') as HTMLInputElement;
  return {
    note,
    type: (text: string) =>
      act(() => {
        note.value = text;
        note.dispatchEvent(new Event('input', { bubbles: true }));
      }),
    save: () => act(() => root.querySelector<HTMLButtonElement>('[type="submit"]')?.click()),
    empty: () => act(() => root.querySelector<HTMLButtonElement>('.dz-actions [type="button"]')?.click()),
  };
}

test('what is half typed outlives a reload, until it is saved', async () => {
  const first = await open();
  await first.type('الواد سخن ٣٨٫٥');
  expect((await open('ملاحظة', {}, 'medicine')).note.value).toBe('');
  const second = await open();
  expect(second.note.value).toBe('الواد سخن ٣٨٫٥');
  await second.save();
  expect((await open()).note.value).toBe('');
});

test('a new build may word a label otherwise: what is half typed stays', async () => {
  await (await open('اكتبي بكلامك')).type('تعبانة من امبارح');
  expect((await open('بكلامك')).note.value).toBe('تعبانة من امبارح');
});

test('a photo is too large to wait, and leaves no older draft behind', async () => {
  const { type } = await open();
  await type('قديم');
  await type('ص'.repeat(200_000));
  expect((await open()).note.value).toBe('');
});

describe('a form that takes long to fill', () => {
  /** The phone closes the app, and somebody opens it again. */
  const reopen = (who: string, long?: string) => {
    sessionStorage.clear();
    return open('ملاحظة', { who, long });
  };

  test('outlives the closed app, for the person it was filled for', async () => {
    await (await reopen('mona', 'visit')).type('تحليل صورة دم');
    expect((await reopen('omar', 'visit')).note.value).toBe('');
    expect((await reopen('mona', 'other')).note.value).toBe('');
    const found = await reopen('mona', 'visit');
    expect(found.note.value).toBe('تحليل صورة دم');
    await found.save();
    expect((await reopen('mona', 'visit')).note.value).toBe('');
    expect(localStorage).toHaveLength(0);
  });

  test('takes nothing from what is half typed in another tab', async () => {
    const [first, second] = [await reopen('mona', 'visit'), await reopen('omar', 'visit')];
    await first.type('كشف');
    await second.type('تطعيم');
    await first.type('كشف نظر');
    expect((await reopen('mona', 'visit')).note.value).toBe('كشف نظر');
    expect((await reopen('omar', 'visit')).note.value).toBe('تطعيم');
  });

  test('is emptied with one tap by whoever no longer needs it', async () => {
    await (await reopen('mona', 'visit')).type('ميعاد اتلغى');
    const found = await reopen('mona', 'visit');
    await found.empty();
    expect(found.note.value).toBe('');
    expect((await reopen('mona', 'visit')).note.value).toBe('');
  });

  test('is forgotten with its person, and without a name at once', async () => {
    await (await reopen('mona', 'visit')).type('كشف');
    await (await reopen('omar')).type('سر');
    await reopen('mona', 'visit');
    const { forgetPerson } = await import('../../services/people/personStore');
    forgetPerson('mona');
    expect(localStorage).toHaveLength(0);
    expect((await open('ملاحظة', { who: 'mona', long: 'visit' })).note.value).toBe('');
  });
});
