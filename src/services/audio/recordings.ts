import { useEffect, useState } from 'preact/hooks';
import { siteJson } from '../site';
import { isRecording } from './player';

/** What the site has recorded. Without any recording nothing is asked for, and no button for sound is drawn. */

/** For a route the addresses of its recordings, in the order in which they are played. */
export type AudioManifest = Readonly<Record<string, readonly string[]>>;

/** The file's rows are `{ "/vaccines": { "f": "vaccines.ogg", "kb": 420 } }`; `f` may be a list. */
function readManifest(json: unknown): AudioManifest {
  const rows = Object.entries(json && typeof json === 'object' ? json : {}).map(([route, row]) => {
    const files: unknown[] = [(row as { f?: unknown } | null)?.f].flat();
    return [route, files.filter((file) => file && typeof file === 'string').map((file) => `/audio/${file}`)] as const;
  });
  return Object.fromEntries(rows.filter(([, files]) => files.length > 0));
}

let manifest: Promise<AudioManifest> | undefined;

/** Asked once; after a failure the next one who wants to know asks again. */
function loadManifest(): Promise<AudioManifest> {
  manifest ??= siteJson('/audio/manifest.json').then(({ ok, data }) => {
    if (!ok) manifest = undefined;
    return readManifest(data);
  });
  return manifest;
}

export function useAudioManifest(): AudioManifest {
  const [known, setKnown] = useState<AudioManifest>({});
  useEffect(() => {
    loadManifest().then(setKnown);
  }, []);
  return known;
}

const answers = new Map<string, Promise<boolean>>();

/** Without a network it may be there: pressing its button then tells. */
function askFor(address: string): Promise<boolean> {
  const answer = fetch(address, { method: 'HEAD' })
    .then(isRecording)
    .catch(() => {
      answers.delete(address);
      return true;
    });
  answers.set(address, answer);
  return answer;
}

/** Whether the site has a recording. */
export async function recordingExists(address: string): Promise<boolean> {
  if (Object.keys(await loadManifest()).length === 0) return false;
  return answers.get(address) ?? askFor(address);
}

/** True once the recording is known to be there: only then its button is drawn. */
export function useRecording(address: string): boolean {
  const [found, setFound] = useState('');
  useEffect(() => {
    let gone = false;
    recordingExists(address).then((exists) => exists && !gone && setFound(address));
    return () => {
      gone = true;
    };
  }, [address]);
  return found === address;
}
