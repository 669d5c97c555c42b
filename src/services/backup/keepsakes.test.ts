import { expect, test, vi } from 'vitest';
import { countKeepsakes, namesOf, stayedBehind } from './keepsakes';

const disk = vi.hoisted(() => ({
  photos: ['yusuf:0', 'yusuf:1'],
  voice: [] as string[],
  clips: ['s1', 's2.000001', 's2.000002'],
}));
vi.mock('../stores/mediaDb', () => {
  const db = { keys: async (store: keyof typeof disk) => disk[store] };
  return { keepsakes: db, voiceStories: db };
});

const all = { '/album': 0, '/voice-box': 0, '/voice-stories': 0 };

test('photographs and recordings are counted where they are, an unfinished story as one', async () => {
  expect(await countKeepsakes()).toEqual({ '/album': 2, '/voice-stories': 2 });
  disk.voice = null as never;
  expect(await countKeepsakes()).toEqual(all);
  expect(namesOf(all)).toHaveLength(3);
});

test.each([
  ['an empty phone', { '/album': 12, '/voice-box': 0 }, {}, { '/album': 12, '/voice-box': 0 }],
  ['the phone that wrote it', { '/album': 12 }, { '/album': 12 }, {}],
  ['a phone with some of them', { '/album': 12 }, { '/album': 3 }, { '/album': 12 }],
  ['an empty phone, from an older version,', undefined, {}, all],
  [
    'the phone that wrote it, with an older version,',
    undefined,
    { '/album': 2 },
    { '/voice-box': 0, '/voice-stories': 0 },
  ],
  ['a phone, damaged on the way,', { '/album': 'x', '/voice-box': -1, '/other': 4 }, {}, {}],
])('a backup on %s names what it left behind', (_, stays, here, left) => {
  expect(stayedBehind(stays, here)).toEqual(left);
});
