// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { audioActivity, playSound, type Sound, stopSound, storyPlayback } from './player';

test('an impatient second press neither starts a sound anew nor stops it', () => {
  const fetched = vi.spyOn(window, 'fetch').mockReturnValue(new Promise(() => {}));
  const ended = vi.fn();
  const lesson: Sound = { id: 'lesson', files: ['/audio/pages/c-cpr.ogg'], onEnd: ended };
  playSound(lesson);
  playSound(lesson);
  expect(fetched).toHaveBeenCalledTimes(1);
  expect(ended).not.toHaveBeenCalled();
  stopSound();
  expect(ended.mock.calls).toEqual([['stopped', 0]]);
});

test('a bedtime story is not disturbed, and silences what was playing when it begins', () => {
  vi.spyOn(window, 'fetch').mockReturnValue(new Promise(() => {}));
  const ended = vi.fn();
  playSound({ id: 'page', files: ['/audio/pages/home-1.ogg'], onEnd: ended });
  storyPlayback.on = true;
  dispatchEvent(new Event('kirot-stop-auto'));
  playSound({ id: 'mascot', files: ['/audio/mascot/win-1.ogg'], onEnd: ended });
  expect(ended.mock.calls).toEqual([
    ['stopped', 0],
    ['withheld', 0],
  ]);
  expect(audioActivity()).toBeUndefined();
  storyPlayback.on = false;
});

test('a story sounds alone until it ends, and one that the family recorded needs no network', async () => {
  const fetched = vi.spyOn(window, 'fetch').mockClear();
  const played: HTMLMediaElement[] = [];
  vi.spyOn(HTMLMediaElement.prototype, 'play').mockImplementation(async function (this: HTMLMediaElement) {
    played.push(this);
  });
  const ended = vi.fn();
  playSound({ id: 'story', files: [new Blob(['once'])], story: true, loop: true, onEnd: ended });
  playSound({ id: 'mascot', files: ['/audio/mascot/win-1.ogg'], onEnd: ended });
  expect(ended.mock.calls).toEqual([['withheld', 0]]);
  await vi.waitFor(() => expect(audioActivity()).toMatchObject({ sound: { id: 'story' }, starting: false }));
  expect(played.map(({ loop, src }) => [loop, src.slice(0, 5)])).toEqual([[true, 'blob:']]);
  expect(fetched).not.toHaveBeenCalled();

  playSound({ id: 'next story', files: [new Blob(['twice'])], story: true });
  expect(ended).toHaveBeenLastCalledWith('stopped', 0);
  expect(storyPlayback.on).toBe(true);
  stopSound();
  expect(storyPlayback.on).toBe(false);
});
