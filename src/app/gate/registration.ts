import { siteAddress } from '../../lib/settings';
import { siteJson } from '../../services/site';
import { isPreviewActive } from '../../services/stores/preview';
import { storageSet } from '../../services/stores/storage';
import { readGender, setGender } from '../../services/text/gender';
import { registrationStorageKey } from './registered';

/** The optional sign-up: what is asked, kept and, with consent, sent. */
export interface RegistrationRecord {
  address: string;
  n1: string;
  n2: string;
  n3: string;
  gov: string;
  city: string;
  job: string;
  age: string;
  birth: string;
  weight: string;
  height: string;
  conds: readonly string[];
  other: string;
  gender: '' | 'm' | 'f';
  consent: boolean;
  page: '' | 'register' | 'register-local';
  at: string;
}

export const registerApiUrl = `${siteAddress}/api/register`;

export const blankRegistration: RegistrationRecord = {
  address: '',
  n1: '',
  n2: '',
  n3: '',
  gov: '',
  city: '',
  job: '',
  age: '',
  birth: '',
  weight: '',
  height: '',
  conds: [],
  other: '',
  gender: '',
  consent: false,
  page: '',
  at: '',
};

/** The name, the city and the consent are needed to register; everything else is optional. */
export const isComplete = ({ n1, n2, n3, city, consent }: RegistrationRecord): boolean =>
  consent && [n1, n2, n3, city].every((text) => text.trim());

/** Prayer times for the place that was typed, as far as it is known. */
async function presetPrayerPlace({ city, gov }: RegistrationRecord, onlyByName: boolean): Promise<void> {
  const { presetPrayerCityIfUnset, setPrayerCityFromName } = await import('../../worship/prayerSettings');
  if (setPrayerCityFromName(city, gov) || onlyByName) return;
  if (!presetPrayerCityIfUnset(city)) presetPrayerCityIfUnset(gov);
}

function keep(record: RegistrationRecord, page: RegistrationRecord['page'], onlyByName = false): void {
  storageSet(registrationStorageKey, JSON.stringify({ ...record, page, at: new Date().toISOString() }));
  // Whoever has said it here is not asked again.
  if (record.gender && !readGender()) setGender(record.gender);
  presetPrayerPlace(record, onlyByName).catch(() => {});
}

/** Nothing goes to the network, whatever has been typed. */
export const enterWithoutRegistering = (record: RegistrationRecord): void => keep(record, 'register-local');

/** False when the site did not take it: then nothing is stored, and the person can try again. */
export async function sendRegistration(record: RegistrationRecord): Promise<boolean> {
  // The owner looks at the app as a new visitor would.
  if (isPreviewActive()) {
    keep(record, 'register', true);
    return true;
  }
  const { n1, n2, n3, gov, city, address, job, age, birth, weight, height, gender, conds, other, consent } = record;
  const name = [n1, n2, n3].map((part) => part.trim()).join(' ');
  const { data } = await siteJson(registerApiUrl, {
    body: {
      name,
      gov,
      city,
      address,
      job,
      age,
      birth,
      weight,
      height,
      gender,
      conds: conds.join(' / '),
      other,
      consent,
    },
  });
  if ((data as { ok?: unknown } | undefined)?.ok !== true) return false;
  keep(record, 'register');
  return true;
}
