import {
  photoKeyOverrides,
  photoTopicHomeRoutes,
  routeBeginnings,
  routeTopics,
  topicKeywords,
  topicPhotoAliases,
} from '../data/photoTopics';

/** A photo with what its licence asks to be told. */
export interface PhotoCredit {
  src: string;
  alt: string;
  artist: string;
  license: string;
  /** Empty where the licence has no page of its own: `source` then tells it. */
  licenseUrl: string;
  source: string;
  /** What was done to the photo, where it was more than making it smaller. */
  note?: string;
}

/** Who drew the pictures that stand where there is no photo. */
export const drawnPictureCredits: readonly Omit<PhotoCredit, 'src' | 'alt'>[] = [
  {
    artist: 'Health Icons, Resolve to Save Lives',
    license: 'MIT',
    licenseUrl: 'https://github.com/resolvetosavelives/healthicons/blob/main/LICENSE',
    source: 'https://github.com/resolvetosavelives/healthicons',
    note: 'رسومات جاهزة، والألوان من عندنا.',
  },
  {
    artist: 'Lucide Contributors',
    license: 'ISC',
    licenseUrl: 'https://github.com/lucide-icons/lucide/blob/main/LICENSE',
    source: 'https://github.com/lucide-icons/lucide',
    note: 'رسومات جاهزة، والألوان من عندنا.',
  },
];

/** The photos of the guide by key. A key without an entry has no photo: pages then show a drawn picture. */
export const topicPhotos: Readonly<Record<string, PhotoCredit>> = {};

export function photoTopicByKeywords(text: string): string | undefined {
  return topicKeywords.find(([words]) => words.test(text))?.[1];
}

export function photoTopicForRoute(route: string, label = ''): string | undefined {
  if (route in routeTopics) return routeTopics[route];
  const rule = routeBeginnings.find(([beginning]) => beginning.test(route));
  return rule ? rule[1] : photoTopicByKeywords(`${label} ${route}`);
}

/** The key of the photo that belongs to a page or to a condition. */
export function photoKeyFor(target: string, label = ''): string | undefined {
  const own = photoKeyOverrides[target];
  if (own) return own;
  const topic = photoTopicForRoute(target, label);
  return topic && photoTopicHomeRoutes[topic] === target ? topic : undefined;
}

/** The photo of a page, a condition or a topic word. Where there is none, a drawn picture takes its place. */
export function photoOf(topic: string, label = ''): PhotoCredit | undefined {
  const key = photoKeyFor(topic, label) ?? (topicPhotos[topic] ? topic : topicPhotoAliases[topic]);
  return key ? topicPhotos[key] : undefined;
}

/** The positions of tiles whose photo stands on an earlier tile already. */
export function findRepeatedPhotoTopics(tiles: readonly { to: string; label: string }[]): Set<number> {
  const seen = new Set<string>();
  const repeated = new Set<number>();
  tiles.forEach(({ to, label }, at) => {
    const key = photoKeyFor(to, label);
    if (key && seen.has(key)) repeated.add(at);
    if (key) seen.add(key);
  });
  return repeated;
}
