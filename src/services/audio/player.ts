import { useEffect, useState } from 'preact/hooks';
import { currentRoutePath } from '../route';

/**
 * The one player of the app. One voice at a time: who starts silences the others. A sound that has ended says nothing
 * more: no late error, no file that arrives afterwards.
 */

/** Why a sound did not play, or not to its end. */
export type SoundFailure =
  /** The site has no such recording. */
  | 'missing'
  | 'offline'
  /** The device is online, and no answer came. */
  | 'unreachable'
  | 'unplayable'
  /** The browser wants another press first. */
  | 'refused'
  /** A bedtime story or sleep music must not be disturbed. */
  | 'withheld';

export interface Sound {
  /** Whose sound it is: buttons show by it whether their own plays. */
  id: string;
  /** Played one after the other: addresses on this site, or recordings that people made here. */
  files: readonly (string | Blob)[];
  /** Brings its files, where they do not simply come from the site. */
  fetch?(file: string, abort: AbortController): Promise<Blob | SoundFailure>;
  /** Its one file begins anew until somebody stops it. */
  loop?: boolean;
  /** A bedtime story or sleep music: as long as it loads or plays, nothing else sounds. */
  story?: boolean;
  /** Ends when its page is left. The others go on, but not into an emergency page. */
  ofPage?: boolean;
  onStart?(): void;
  /** `at`: the place of the file that was the last. */
  onEnd?(ending: 'done' | 'stopped' | SoundFailure, at: number): void;
}

interface Attempt {
  readonly sound: Sound;
  at: number;
  /** Nothing can be heard yet. */
  starting: boolean;
  /** Lets go of what loads or plays. */
  leave(): void;
}

/** While it is on, everything but stories stays silent. A sound that is a `story` sets it; so may who prepares one. */
export const storyPlayback = { on: false };

let current: Attempt | undefined;

/** The sound that plays or is about to; nothing in silence. */
export const audioActivity = (): Readonly<Omit<Attempt, 'leave'>> | undefined => current;

const quietRoutes = ['/emergency', '/first-aid', '/emergency-numbers'];

/** Where seconds count, only what the reader asks for there may sound. */
export const isEmergencyAudioRoute = (path: string): boolean =>
  quietRoutes.some((quiet) => path === quiet || path.startsWith(`${quiet}/`));

const changeEvent = 'kirot-sound';
const fire = (event: string) => dispatchEvent(new Event(event));

/** Hosts answer for a missing file with the start page: only the content type tells. */
export const isRecording = (reply: Response): boolean =>
  reply.ok && (reply.headers.get('Content-Type') ?? '').toLowerCase().startsWith('audio');

/** How long the network may stay silent. A slow file has all the time that it needs. */
const patience = 15_000;

export interface RecordingRequest {
  cache?: RequestCache;
  /** Told how much has arrived, in per cent, where the site says how much it sends. */
  onProgress?(percent: number): void;
}

export async function fetchRecording(
  file: string,
  abort: AbortController,
  { cache = 'default', onProgress }: RecordingRequest = {},
): Promise<Blob | SoundFailure> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const heard = <T>(value: T) => {
    clearTimeout(timer);
    timer = setTimeout(() => abort.abort(), patience);
    return value;
  };
  try {
    heard(undefined);
    const reply = heard(await fetch(file, { signal: abort.signal, cache }));
    if (!isRecording(reply) || !reply.body) return 'missing';
    const parts: BlobPart[] = [];
    const size = Number(reply.headers.get('Content-Length'));
    let received = 0;
    const reader = reply.body.getReader();
    for (let part = await reader.read(); !part.done; part = heard(await reader.read())) {
      parts.push(part.value);
      received += part.value.length;
      if (size > 0) onProgress?.(Math.min(99, Math.round((received * 100) / size)));
    }
    return new Blob(parts, { type: reply.headers.get('Content-Type') ?? '' });
  } catch {
    return navigator.onLine ? 'unreachable' : 'offline';
  } finally {
    clearTimeout(timer);
  }
}

function end(attempt: Attempt, ending: 'done' | 'stopped' | SoundFailure): void {
  if (attempt !== current) return;
  current = undefined;
  if (attempt.sound.story) storyPlayback.on = false;
  attempt.leave();
  attempt.sound.onEnd?.(ending, attempt.at);
  fire('kirot-resume-auto');
  fire(changeEvent);
}

/** Plays the file whose turn it is, and from its end the next one. */
async function playFile(attempt: Attempt): Promise<void> {
  const file = attempt.sound.files[attempt.at];
  if (file === undefined) return end(attempt, 'done');
  const abort = new AbortController();
  attempt.leave = () => abort.abort();
  const recording = typeof file === 'string' ? await (attempt.sound.fetch ?? fetchRecording)(file, abort) : file;
  if (attempt !== current) return;
  if (typeof recording === 'string') return end(attempt, recording);

  const address = URL.createObjectURL(recording);
  const element = new Audio(address);
  element.loop = attempt.sound.loop ?? false;
  attempt.leave = () => {
    // The handlers first: an element that loses its source reports an error.
    element.onended = element.onerror = element.onpause = null;
    element.pause();
    element.removeAttribute('src');
    element.load();
    URL.revokeObjectURL(address);
  };
  element.onended = () => {
    attempt.leave();
    attempt.at++;
    void playFile(attempt);
  };
  element.onerror = () => end(attempt, 'unplayable');
  // A phone call or a pulled-out earphone pauses it.
  element.onpause = () => element.ended || end(attempt, 'stopped');
  try {
    await element.play();
  } catch (error) {
    return end(attempt, (error as Error).name === 'NotSupportedError' ? 'unplayable' : 'refused');
  }
  if (attempt !== current) return;
  if (attempt.starting) attempt.sound.onStart?.();
  attempt.starting = false;
  fire(changeEvent);
}

/** Silences whatever sounds, the device's own voice too. */
export function stopSound(): void {
  window.speechSynthesis?.cancel();
  if (current) end(current, 'stopped');
}

/** A second press while the same sound is still loading changes nothing. */
export function playSound(sound: Sound): void {
  if (current?.starting && current.sound.id === sound.id) return;
  if (storyPlayback.on && !sound.story) {
    sound.onEnd?.('withheld', 0);
    return;
  }
  fire('kirot-stop-auto');
  if (sound.story) storyPlayback.on = true;
  current = { sound, at: 0, starting: true, leave() {} };
  fire(changeEvent);
  void playFile(current);
}

/** Whoever starts a sound, here or with a player of its own, announces it. */
addEventListener('kirot-stop-auto', stopSound);
addEventListener('hashchange', () => {
  if (current?.sound.ofPage || isEmergencyAudioRoute(currentRoutePath())) stopSound();
});

/** `audioActivity`, always current. */
export function useAudioActivity(): ReturnType<typeof audioActivity> {
  const [, redraw] = useState(0);
  useEffect(() => {
    const read = () => redraw((times) => times + 1);
    read();
    addEventListener(changeEvent, read);
    return () => removeEventListener(changeEvent, read);
  }, []);
  return current;
}
