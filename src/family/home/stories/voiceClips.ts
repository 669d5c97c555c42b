import { localDateKey } from '../../../lib/dates';
import { newRecordId } from '../../../lib/ids';
import { voiceStories as database } from '../../../services/stores/mediaDb';
import { saveRefusedEvent } from '../../../services/stores/store';
import type { Take } from '../../useRecorder';

/** The stories that the family reads aloud for its children. */

export interface VoiceStoryClip {
  id: string;
  title: string;
  /** Who reads it. */
  who: string;
  /** The day on which it was saved. */
  at: string;
  /** In whole seconds; 0 where nobody counted them. */
  dur: number;
  blob: Blob;
}

/**
 * The next few seconds of a recording that is not finished. A story lasts many minutes: writing all of it anew every few
 * seconds would wear a cheap phone out. The finished one takes the place of its pieces.
 */
interface Piece extends VoiceStoryClip {
  /** The id of the story. Its own id is that one, a point and its number. */
  of: string;
}

export const openVoiceStoriesDb = database.open;

const piecesOf = (id: string) => IDBKeyRange.bound(`${id}.`, `${id}.~`);

const pieceOf = (clip: VoiceStoryClip, number: number): Piece => ({
  ...clip,
  of: clip.id,
  id: `${clip.id}.${String(number).padStart(6, '0')}`,
});

/** Stories whose recording was cut off are whole up to that moment. */
export async function listVoiceStoryClips(): Promise<VoiceStoryClip[]> {
  const whole = new Map<string, VoiceStoryClip>();
  const unfinished = new Map<string, Piece[]>();
  for (const record of await database.getAll<VoiceStoryClip | Piece>('clips')) {
    if (!('of' in record)) whole.set(record.id, record);
    else unfinished.set(record.of, [...(unfinished.get(record.of) ?? []), record]);
  }
  for (const [id, pieces] of unfinished) {
    const last = pieces[pieces.length - 1];
    if (!last || whole.has(id)) continue;
    const { of: _, ...story } = last;
    const sounds = pieces.map(({ blob }) => blob);
    whole.set(id, { ...story, id, blob: new Blob(sounds, { type: last.blob.type }) });
  }
  return Array.from(whole.values());
}

/** Rejects when the device has no room. */
export async function saveVoiceStoryClip(clip: VoiceStoryClip): Promise<void> {
  await database.put('clips', clip);
  await database.remove('clips', piecesOf(clip.id)).catch(() => {});
}

export const deleteVoiceStoryClip = (id: string): Promise<void> => database.remove('clips', id, piecesOf(id));

/** A full phone may have no room for a story beside its pieces, but for the last of them. */
async function savePiecesLeft(clip: VoiceStoryClip): Promise<void> {
  const records = await database.getAll<VoiceStoryClip | Piece>('clips');
  const pieces = records.filter((record) => 'of' in record && record.of === clip.id);
  if (pieces.length === 0) throw new Error('nothing of it is kept');
  const written = pieces.reduce((sum, { blob }) => sum + blob.size, 0);
  const blob = clip.blob.slice(written, clip.blob.size, clip.blob.type);
  await database.put('clips', pieceOf({ ...clip, blob }, pieces.length));
}

/** Recordings that the device refused. They wait for another try until the app is closed. */
export const refusedStories = new Map<string, VoiceStoryClip>();

/** False when the device has no room: the story then waits among the refused ones. */
export async function keepStory(clip: VoiceStoryClip): Promise<boolean> {
  try {
    await saveVoiceStoryClip(clip).catch(() => savePiecesLeft(clip));
    refusedStories.delete(clip.id);
    return true;
  } catch {
    refusedStories.set(clip.id, clip);
    dispatchEvent(new Event(saveRefusedEvent));
    return false;
  }
}

/**
 * A recording that is stored from its first seconds on: a tab that closes in the middle costs the last few.
 * `describe` is asked each time: the title may be typed while somebody reads. `onKept` learns whether the whole was kept.
 */
export function storyTake(
  describe: () => Pick<VoiceStoryClip, 'title' | 'who' | 'dur'>,
  onKept: (kept: boolean) => void,
): Take & { id: string } {
  const id = newRecordId(4);
  const at = localDateKey();
  let written = 0;
  let pieces = 0;
  let writing: Promise<void> | undefined;

  const writePiece = async (soFar: Blob) => {
    const blob = soFar.slice(written, soFar.size, soFar.type);
    await database.put('clips', pieceOf({ id, at, ...describe(), blob }, pieces));
    written = soFar.size;
    pieces++;
  };

  return {
    id,
    onPart(soFar) {
      // A slow phone, or one without room, skips a piece: the next one holds it as well.
      writing ??= writePiece(soFar)
        .catch(() => {})
        .finally(() => {
          writing = undefined;
        });
    },
    async onEnd(blob) {
      const story = { id, at, ...describe(), blob };
      await writing;
      onKept(await keepStory(story));
    },
  };
}

/** The title of a story that came as a file and got no other: «Bedtime.MP3» is «Bedtime». */
export const titleOfFile = (name: string): string => name.replace(/\.[a-z\d]+$/i, '').slice(0, 60);
