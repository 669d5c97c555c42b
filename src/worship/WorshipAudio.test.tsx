// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, expect, test, vi } from 'vitest';
import { audioActivity, stopSound } from '../services/audio/player';
import { setQuranMute } from './quran/recitation';
import { WorshipAudio } from './WorshipAudio';

afterEach(() => {
  act(() => render(null, document.body));
  stopSound();
  setQuranMute(false);
  location.hash = '';
  vi.useRealTimers();
});

test.each<[meanwhile: string, happen: () => void, plays: boolean]>([
  ['nothing happens', () => {}, true],
  ['an emergency page is opened', () => location.replace('#/emergency'), false],
  ['the Quran is muted', () => setQuranMute(true), false],
])('a recitation is due, and while the network is slow %s', async (_, happen, plays) => {
  vi.useFakeTimers();
  let answer = (_: Response) => {};
  const isRecorded = new Promise<Response>((resolve) => {
    answer = resolve;
  });
  vi.spyOn(window, 'fetch').mockImplementation(async (address, { method } = {}) => {
    if (address === '/audio/manifest.json') return Response.json({ '/': { f: 'home.ogg' } });
    return method === 'HEAD' ? isRecorded : new Promise(() => {});
  });
  act(() => render(<WorshipAudio />, document.body));
  await vi.advanceTimersByTimeAsync(300_000);
  happen();
  answer(new Response(null, { headers: { 'Content-Type': 'audio/mpeg' } }));
  await vi.advanceTimersByTimeAsync(0);
  expect(audioActivity()?.sound.id).toBe(plays ? 'quran-clip' : undefined);
});
