import { normalizeSearchText } from '../lib/searchText';
import { isFields, parseJson, storageGet, storageSet } from '../services/stores/storage';
import { defineStore } from '../services/stores/store';
import { fieldsOf } from '../services/stores/storedJson';
import { egyptPrayerCities, worldPrayerCities } from './data/prayerCities';
import type { PrayerId } from './data/prayerMethods';

/** Where the user prays, and how the times are found. */
export interface PrayerSettings {
  /** '' is no place yet; else the name of a city, or `devicePlaceName`. */
  city: string;
  lat: number;
  lon: number;
  /** The place keeps Egyptian time. Read only without `tz`. */
  egypt: boolean;
  method?: string;
  tz?: string;
  mode: 'calc' | 'manual';
  /** Times that the user typed, as typed. */
  manual: Partial<Record<PrayerId, string>>;
  /** The zone of the device at that time. */
  typedIn?: string;
  alerts: boolean;
  sound: boolean;
}

export const devicePlaceName = 'موقع جهازك';
/** Holds '1' once the user was asked for a place, or has one. */
export const prayerAskedKey = 'kirot-prayer-asked';

export const defaultPrayerSettings: PrayerSettings = {
  city: '',
  lat: 0,
  lon: 0,
  egypt: true,
  mode: 'calc',
  manual: {},
  alerts: true,
  sound: false,
};

/** Its event `kirot-prayer` tells the call to prayer to plan again. */
export const prayerStore = defineStore<PrayerSettings | null>({
  key: 'kirot-prayer-v1',
  event: 'kirot-prayer',
  read(json) {
    if (json === undefined) return null;
    const stored = fieldsOf(json);
    return {
      ...defaultPrayerSettings,
      ...stored,
      mode: stored.mode === 'manual' ? 'manual' : 'calc',
      manual: isFields(stored.manual) ? stored.manual : {},
    };
  },
});

export const loadPrayerSettings = (): PrayerSettings | null => prayerStore.load();
export const savePrayerSettings = (settings: PrayerSettings): boolean => prayerStore.save(settings);

/** Without a place or times of the user's own nothing is shown or announced. */
export const isPrayerConfigured = (settings: PrayerSettings | null): settings is PrayerSettings =>
  settings !== null && (settings.mode === 'manual' || settings.city !== '');

export type PrayerPlace = Required<Pick<PrayerSettings, 'city' | 'lat' | 'lon' | 'egypt' | 'method' | 'tz' | 'mode'>>;

/** Every city, Egypt's first: the order of all searches. */
const places: readonly PrayerPlace[] = [
  ...egyptPrayerCities.map(([city, lat, lon]) => ({ city, lat, lon, method: 'egypt', tz: 'Africa/Cairo' })),
  ...worldPrayerCities.map(([city, lat, lon, method, tz]) => ({ city, lat, lon, method, tz })),
].map((place) => ({ ...place, egypt: place.method === 'egypt', mode: 'calc' }));

export const prayerSettingsForCity = (name: string): PrayerPlace | null =>
  places.find((place) => place.city === name) ?? null;

/** The city that somebody means: its name, a part of it, or its name inside a longer text, however its letters are typed. */
export function findPrayerCity(typed: string): PrayerPlace | undefined {
  const text = normalizeSearchText(typed);
  if (!text) return undefined;
  // Whole names: القناطر is not قنا, where the sun sets earlier, and كفر الدوار not كفر الشيخ.
  const isNamed = ({ city }: PrayerPlace) =>
    new RegExp(`(?:^| )[بوف]?${normalizeSearchText(city.split(' (')[0])}(?: |$)`).test(text);
  return (
    places.find(({ city }) => normalizeSearchText(city) === text) ??
    places.find(({ city }) => normalizeSearchText(city).includes(text)) ??
    places.find(isNamed)
  );
}

/** False when the device did not keep it. */
function choose(place: PrayerPlace): boolean {
  const kept = prayerStore.update((stored) => ({ ...(stored ?? defaultPrayerSettings), ...place }));
  if (kept) storageSet(prayerAskedKey, '1');
  return kept;
}

/** Takes the place of a registration. The user's own times and the device's position stay. */
export function setPrayerCityFromName(city: string, governorate: string): boolean {
  const stored = loadPrayerSettings();
  if (stored?.mode === 'manual' || stored?.city === devicePlaceName) return false;
  const place = findPrayerCity(city.trim() || governorate);
  return place !== undefined && choose(place);
}

/** Takes a typed place only while there is none. */
export function presetPrayerCityIfUnset(typed: string): boolean {
  if (isPrayerConfigured(loadPrayerSettings())) return false;
  const place = findPrayerCity(typed);
  return place !== undefined && choose(place);
}

export function presetPrayerCityFromRegistration(): boolean {
  if (isPrayerConfigured(loadPrayerSettings())) return false;
  const registration = parseJson(storageGet('kirot-reg-v1'));
  if (!isFields(registration) || typeof registration.city !== 'string' || !registration.city) return false;
  return setPrayerCityFromName(registration.city, typeof registration.gov === 'string' ? registration.gov : '');
}

/** The groups of every select of cities. */
export const prayerCityOptions = [
  { label: 'مصر', names: egyptPrayerCities.map(([name]) => name) },
  { label: 'العالم', names: worldPrayerCities.map(([name]) => name) },
] as const;

export const isInsideEgypt = (latitude: number, longitude: number): boolean =>
  latitude > 21 && latitude < 32 && longitude > 24 && longitude < 37;
