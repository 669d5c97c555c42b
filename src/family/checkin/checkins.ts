import { addDays, type DateKey, localDateKey } from '../../lib/dates';
import { isFields } from '../../services/stores/storage';
import { defineStore } from '../../services/stores/store';
import { listOf, textOf } from '../../services/stores/storedJson';

/** How somebody said they are, once a day. */

export interface CheckinEntry {
  /** 'YYYY-MM-DD'. */
  d: DateKey;
  /** The button, as a man reads it. */
  a: string;
}

/** Each has its recording: checkin-1 to checkin-3. */
export const checkinQuestions = [
  'إزيك النهاردة؟ عاملة إيه؟',
  'مطمن عليكي؟ إيه أخبارك النهاردة؟',
  'وحشتني، أخبارك إيه النهاردة؟',
] as const;

/** `k` is stored, `ack` names the recording that answers. */
export const checkinAnswers = [
  { k: 'الحمد لله', words: 'الحمد لله', ack: 1 },
  { k: 'تعبان', words: 'تعبانة', ack: 2 },
  { k: 'مشغول', words: 'مشغولة', ack: 3 },
] as const;

export const wordsOfAnswer = (a: string): string => checkinAnswers.find(({ k }) => k === a)?.words ?? a;

export const notNow = 'بعدين';

const mostCheckins = 90;

/** One entry a day, the oldest first. */
export const checkins = defineStore<CheckinEntry[]>({
  key: 'kirot-checkin-v1',
  read: (json) =>
    listOf(json)
      .filter(isFields)
      .flatMap(({ d, a, ...others }) => (typeof d === 'string' ? [{ ...others, d, a: textOf(a) }] : [])),
});

/** An answer that the device refused to keep counts until the app is closed: nobody is asked again and again. */
let answeredOn: DateKey | undefined;

/** The last answer of a day takes the place of the one before. False: the device did not keep it. */
export function answerCheckin(a: string): boolean {
  const today = localDateKey();
  answeredOn = today;
  return checkins.update((fresh) => [...fresh.filter(({ d }) => d !== today), { d: today, a }].slice(-mostCheckins));
}

const restDays = 7;

/** Once a day. Whoever has put it off three times running is left alone for a week. */
export function isCheckinDue(today: DateKey = localDateKey()): boolean {
  const entries = checkins.load();
  if (answeredOn === today || entries.some(({ d }) => d === today)) return false;
  const last = entries.slice(-3);
  const since = last[2]?.d;
  return !(since && last.every(({ a }) => a === notNow) && since <= today && today <= addDays(since, restDays));
}

/** It changes with the day of universal time. Nobody was missed before the first answer. */
export const questionOfNow = (now = Date.now()): number =>
  checkins.load().length > 0 ? Math.floor(now / 86_400_000) % checkinQuestions.length : 0;

/** '2026-12-30' as 30/12/26. */
export const checkinShortDate = (day: DateKey): string => day.slice(2).split('-').reverse().join('/');
