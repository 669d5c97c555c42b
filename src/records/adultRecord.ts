import { type LabResultEntry, labResultsOf } from '../kit/labResults';
import { birthdayIn, localDateKey, parseDateKey } from '../lib/dates';
import { newRecordId } from '../lib/ids';
import type { Fields } from '../services/stores/storage';
import { type Entry, entriesOf, fillTexts, personIdOf, textOf, textsOf } from '../services/stores/storedJson';
import { ageInMonths } from './childRecord';

/** One adult or teenager of the household. Every answer is text as it was typed, '' while it is not answered. */

/** 'girl' also stands for teenagers. Chosen by hand, never from the age. */
export type AdultKind = 'man' | 'woman' | 'girl';

const unanswered = {
  name: '',
  age: '',
  /** The day on which that age was true. */
  ageOn: '',
  birthYear: '',
  city: '',
  birthplace: '',
  /** 'married', 'single', 'widowed' or 'divorced'. */
  marital: '',
  hasKids: '',
  kids: '',
  weight: '',
  height: '',
  smoker: '',
  hasChronic: '',
  famOther: '',
  /** 'yes': the parents are related by blood, to the degree that follows. */
  parentsRel: '',
  parentsDeg: '',
  pastIll: '',
  allergies: '',
  surgeries: '',
  /** Illness in the family as the first card asked for it; read into `famOther`. */
  family: '',
  sleep: '',
  exercise: '',
  lastCheck: '',
  lastBp: '',
  bpSys: '',
  bpDia: '',
  lastSugar: '',
  sugarVal: '',
  sugarType: '',
  ask: '',
  lmp: '',
  regular: '',
  /** 'no', 'yes', or 'bf' while breastfeeding. */
  pregnant: '',
  births: '',
  fp: '',
  lastGyn: '',
  lastPap: '',
  lastBreast: '',
  menarche: '',
  blood: '',
  contactName: '',
  contactPhone: '',
  contact2Name: '',
  contact2Phone: '',
};

export const blankCondition = {
  disease: '',
  treatment: '',
  dose: '',
  years: '',
  every: '',
  next: '',
  last: '',
  hereditary: '',
};
const blankEvent = { date: '', what: '', med: '', dose: '', by: '', notes: '' };
const blankVaccine = { name: '', date: '' };
const blankAppointment = { date: '', what: '', place: '' };

/** `next` and `last` are dates, `every` is one of the check-up intervals. */
export type ChronicConditionEntry = Entry<typeof blankCondition>;
export type HealthTimelineEntry = Entry<typeof blankEvent>;
export type OwnVaccineEntry = Entry<typeof blankVaccine>;
export type AdultAppointment = Entry<typeof blankAppointment>;

/** By this the phone's calendar knows an appointment again that has no id. */
export const appointmentName = ({ date, what }: { date: string; what: string }): string => date + what;

export type AdultProfile = typeof unanswered & {
  id: string;
  v: number;
  kind: AdultKind;
  chronic: ChronicConditionEntry[];
  /** Relatives who have diabetes, high blood pressure, and the illness of `famOther`. */
  famDx: string[];
  famBp: string[];
  famOtherRel: string[];
  timeline: HealthTimelineEntry[];
  labs: LabResultEntry[];
  vacLog: OwnVaccineEntry[];
  appts: AdultAppointment[];
};

/** Every visit that the card knows of: also the next check-up that stands with an illness. */
export const visitsOf = ({ appts, chronic }: Pick<AdultProfile, 'appts' | 'chronic'>): AdultAppointment[] => [
  ...appts,
  ...chronic
    .filter(({ next }) => next)
    .map(({ id, disease, next }) => ({ id, date: next, what: `كشف ${disease || 'المتابعة'}`, place: '' })),
];

export const newAdultId = () => newRecordId();

/** Whole years since a day, 0 without one: so much older is whoever wrote down an age then. */
export const yearsSince = (day: string): number => Math.floor((ageInMonths(day) ?? 0) / 12);

/** The age as it is today, and since when. Where nobody knows when it was written down, the years count from now. */
function ageOfToday({ age, ageOn }: Pick<typeof unanswered, 'age' | 'ageOn'>) {
  if (!Number(age)) return { age, ageOn: '' };
  const since = parseDateKey(ageOn) ? ageOn : localDateKey();
  const years = yearsSince(since);
  if (years === 0) return { age, ageOn: since };
  return { age: String(Number(age) + years), ageOn: birthdayIn(Number(since.slice(0, 4)) + years, since) };
}

/** A sound profile from any record: gaps are filled, and a record without an id gets one. */
export function normalizeAdultProfile(stored: Fields): AdultProfile {
  const answers = fillTexts(unanswered, stored);
  return {
    ...answers,
    ...ageOfToday(answers),
    id: personIdOf(stored.id) || newAdultId(),
    v: typeof stored.v === 'number' ? stored.v : 1,
    kind: (textOf(stored.kind) || 'man') as AdultKind,
    famOther: answers.famOther || answers.family,
    chronic: entriesOf(stored.chronic, blankCondition),
    famDx: textsOf(stored.famDx),
    famBp: textsOf(stored.famBp),
    famOtherRel: textsOf(stored.famOtherRel),
    timeline: entriesOf(stored.timeline, blankEvent),
    labs: labResultsOf(stored.labs),
    vacLog: entriesOf(stored.vacLog, blankVaccine),
    appts: entriesOf(stored.appts, blankAppointment, appointmentName),
  };
}

export const newAdultProfile = (kind: AdultKind = 'man'): AdultProfile => normalizeAdultProfile({ kind });
