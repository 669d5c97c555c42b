import { addDays, type DateKey, daysBetween, localDateKey, parseDateKey } from '../../lib/dates';
import { pressureInFull } from '../../lib/typedNumber';
import { adultProfiles } from '../../records/adults';
import { isPregnancyNoted } from '../../records/readings/pregnancyAtHome';
import { keepDrafts } from '../../services/stores/drafts';
import { type Fields, isFields } from '../../services/stores/storage';
import { defineStore, type Update, useStore } from '../../services/stores/store';
import { fieldsOf, fillTexts, textsOf } from '../../services/stores/storedJson';
import { fastedDay, ramadanLog } from '../ramadan/ramadanLog';
import { type FastingMode, parseCalories, parseLooseNumber, type SugarUnit } from './warnings';

/** What somebody told about themselves before the first day. Every number is text as it was typed. */
const blankSetup = {
  age: '',
  weight: '',
  height: '',
  sugar: '',
  sys: '',
  dia: '',
  illTxt: '',
  /** The limit that their doctor set, in `unit`. */
  highSugar: '',
  /** The goal of calories a day. */
  kcal: '',
  start: '',
  goal: '',
  goalTxt: '',
  pattern: '',
  hours: '',
  daysN: '',
  typical: '',
};

export type FastingSetup = typeof blankSetup & {
  /** Of `sugar`, `highSugar` and the sugar of every day. */
  unit: SugarUnit;
  /** Ids of `fastingIllnessOptions`. */
  ill: readonly string[];
};

const blankReadings = { sugar: '', sys: '', dia: '', kcal: '', fast: '', weight: '', note: '' };

export type FastingDay = typeof blankReadings & {
  /** The first day is 1. */
  n: number;
  date: DateKey;
  /** Cups. */
  water: number;
  /** Ids of `fastingSymptomOptions`. */
  sx: readonly string[];
};

export interface FastingFollowUp {
  /** null before the first day, and after everything was cleared. */
  setup: FastingSetup | null;
  /** By ascending number. */
  days: readonly FastingDay[];
}

export const fastingSetupDefaults = (): FastingSetup => ({ ...blankSetup, unit: 'mg', ill: [], start: localDateKey() });

function readSetup(stored: Fields): FastingSetup {
  const texts = fillTexts({ ...blankSetup, start: localDateKey() }, stored);
  return { ...texts, unit: stored.unit === 'mmol' ? 'mmol' : 'mg', ill: textsOf(stored.ill) };
}

function readDay(stored: Fields): FastingDay[] {
  const n = Number(stored.n);
  if (!(n >= 1)) return [];
  const texts = fillTexts({ ...blankReadings, date: '' }, stored);
  return [{ ...texts, n, water: Math.max(0, Math.round(Number(stored.water)) || 0), sx: textsOf(stored.sx) }];
}

const followUpStore = (mode: FastingMode) =>
  defineStore<FastingFollowUp>({
    key: `kirot-fast-${mode}`,
    read(json) {
      const { setup, days = [] } = fieldsOf(json);
      if (!Array.isArray(days)) throw new TypeError('no days');
      return { setup: isFields(setup) ? readSetup(setup) : null, days: days.filter(isFields).flatMap(readDay) };
    },
  });

/** The month of Ramadan and intermittent fasting share nothing. */
export const fastingFollowUps = { ram: followUpStore('ram'), if: followUpStore('if') } as const;

export const useFastingFollowUp = (mode: FastingMode): [FastingFollowUp, Update<FastingFollowUp>] =>
  useStore(fastingFollowUps[mode]);

const illnessWords = [
  ['dm', /سكر|diab/i],
  ['bp', /ضغط|hyper/i],
  ['heart', /قلب|heart/i],
  ['kidney', /كلى|كلي|kidney/i],
] as const;

/** What the chosen adult's health file knows already. */
export function fastingSetupFromFamilyRecord(): Partial<FastingSetup> {
  const { active, adults } = adultProfiles.load();
  const adult = adults.find(({ id }) => id === active) ?? adults[0];
  if (!adult) return {};
  const { kind, age, weight, height, sugarVal: sugar, pregnant } = adult;
  const [sys, dia] = pressureInFull(adult.bpSys, adult.bpDia);
  const illTxt = adult.chronic.map(({ disease }) => disease).join(' ');
  const ill: string[] = illnessWords.filter(([, words]) => words.test(illTxt)).map(([id]) => id);
  if (pregnant === 'yes' || pregnant === 'bf' || (kind === 'woman' && isPregnancyNoted())) ill.push('preg');
  return { age, weight, height, sys, dia, sugar, illTxt, ill };
}

/** What is half typed: the answers before the first day, and days by their number. */
export const typedSetups = keepDrafts('fasting', (json) => (isFields(json) ? readSetup(json) : undefined));
const typedDaysOf = (mode: FastingMode) =>
  keepDrafts(`fasting ${mode}`, (json) => (isFields(json) ? readDay(json)[0] : undefined));
export const typedDays = { ram: typedDaysOf('ram'), if: typedDaysOf('if') } as const;

/** How many days are followed. */
export const lastDay = ({ daysN }: FastingSetup, mode: FastingMode): number =>
  mode === 'ram' ? 30 : Math.max(1, Math.floor(parseLooseNumber(daysN) || 30));

const todayOf = (mode: FastingMode): DateKey => (mode === 'ram' ? fastedDay() : localDateKey());

/** A date's day of the fast: the first one also stands for those before it, the last one for those after it. */
function numberOf(date: DateKey, setup: FastingSetup, mode: FastingMode): number {
  const day = parseDateKey(setup.start) ? daysBetween(setup.start, date) + 1 : 1;
  return Math.min(Math.max(1, day), lastDay(setup, mode));
}

export const dayOfToday = (setup: FastingSetup, mode: FastingMode): number => numberOf(todayOf(mode), setup, mode);

/** The noted days after the first day was set right. */
export const renumbered = (days: readonly FastingDay[], setup: FastingSetup, mode: FastingMode): FastingDay[] =>
  days
    .map((day) => (parseDateKey(day.date) ? { ...day, n: numberOf(day.date, setup, mode) } : day))
    .sort((one, other) => one.n - other.n);

/** Today, or the day of a number, before anything is noted. */
export function newFastingDay(setup: FastingSetup, mode: FastingMode, n?: number): FastingDay {
  const date = n === undefined || !parseDateKey(setup.start) ? todayOf(mode) : addDays(setup.start, n - 1);
  return { ...blankReadings, n: n ?? dayOfToday(setup, mode), date, water: 0, sx: [] };
}

/** What a day before or after the fast is called; '' is a day of the fast. */
export function besideFast(date: DateKey, setup: FastingSetup, mode: FastingMode): string {
  if (!date || !parseDateKey(setup.start)) return '';
  if (date < setup.start) return 'قبل أول يوم';
  return date > addDays(setup.start, lastDay(setup, mode) - 1) ? 'بعد آخر يوم' : '';
}

/** What was noted today, or for the day of a number. */
export function notedDay(
  days: readonly FastingDay[],
  setup: FastingSetup,
  mode: FastingMode,
  n?: number,
): FastingDay | undefined {
  const today = todayOf(mode);
  const isBeside = n === undefined && besideFast(today, setup, mode) !== '';
  const number = n ?? dayOfToday(setup, mode);
  return days.find((day) => day.n === number && (isBeside ? day.date === today : !besideFast(day.date, setup, mode)));
}

/** What was eaten on a day, as the Ramadan page counts it. */
export const ramadanCaloriesOn = (day: DateKey): number =>
  Math.round((ramadanLog.load()[day] ?? []).reduce((sum, { k }) => sum + k, 0));

/** The calories that somebody noted for a day, or those of the Ramadan page. */
export const caloriesOf = ({ kcal, date }: FastingDay, mode: FastingMode): number | null =>
  parseCalories(kcal) ?? ((mode === 'ram' && ramadanCaloriesOn(date)) || null);

/** The cups of today, in the follow-up that has more of them. */
export const fastingCupsToday = (): number =>
  Math.max(
    ...(['ram', 'if'] as const).map(
      (mode) => fastingFollowUps[mode].load().days.find(({ date }) => date === todayOf(mode))?.water ?? 0,
    ),
  );
