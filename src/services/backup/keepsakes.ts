import { useEffect, useState } from 'preact/hooks';
import { keepsakes, mediaEvent, voiceStories } from '../stores/mediaDb';
import { isFields } from '../stores/storage';

/** Photographs and recordings, which no backup holds. Each is saved as a file on its own page. */

const places = {
  '/album': { words: 'صور الألبوم', keys: () => keepsakes.keys('photos') },
  '/voice-box': { words: 'الذكريات الصوتية', keys: () => keepsakes.keys('voice') },
  '/voice-stories': { words: 'القصص المسجلة', keys: () => voiceStories.keys('clips') },
};

type Place = keyof typeof places;
const allPlaces = Object.keys(places) as Place[];

/** How many there are, by their page. 0: nobody knows how many. */
export type Keepsakes = Partial<Record<Place, number>>;

/** A file from a version that did not count them, or a phone whose databases do not answer. */
const unknown: Keepsakes = { '/album': 0, '/voice-box': 0, '/voice-stories': 0 };

export async function countKeepsakes(): Promise<Keepsakes> {
  const counted = allPlaces.map(async (place) => {
    // An unfinished story is one, however many pieces it has.
    const ids = new Set((await places[place].keys()).map((key) => key.replace(/\.\d+$/, '')));
    return [place, ids.size] as const;
  });
  try {
    return Object.fromEntries((await Promise.all(counted)).filter(([, count]) => count > 0));
  } catch {
    return unknown;
  }
}

/** Undefined while they are counted. */
export function useKeepsakes(): Keepsakes | undefined {
  const [counted, setCounted] = useState<Keepsakes>();
  useEffect(() => {
    const count = () => void countKeepsakes().then(setCounted);
    count();
    addEventListener(mediaEvent, count);
    return () => removeEventListener(mediaEvent, count);
  }, []);
  return counted;
}

/** [page, «صور الألبوم (12)»] */
export const namesOf = (counted: Keepsakes): [page: string, name: string][] =>
  allPlaces.flatMap((place) => {
    const count = counted[place];
    return count === undefined ? [] : [[place, places[place].words + (count ? ` (${count})` : '')]];
  });

/** What the device that wrote a backup kept for itself, beyond what is here. `stays`: what the backup says of it. */
export function stayedBehind(stays: unknown, here: Keepsakes): Keepsakes {
  const there = isFields(stays) ? stays : unknown;
  const left = allPlaces.flatMap((place) => {
    const count = Number(there[place] ?? Number.NaN);
    return count >= 0 && (here[place] ?? 0) < Math.max(count, 1) ? [[place, count] as const] : [];
  });
  return Object.fromEntries(left);
}
