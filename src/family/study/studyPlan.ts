import { daysOf, hoursOf } from '../../lib/counted';
import { addDays, type DateKey, daysBetween, localDateKey, parseDateKey } from '../../lib/dates';
import { arabicMonthNames } from '../../lib/dateText';
import { isFields } from '../../services/stores/storage';
import { defineStore } from '../../services/stores/store';
import { fieldsOf, textOf } from '../../services/stores/storedJson';
import { studyExamChecklistItems, studyWeekdayNames } from './studyLists';

/** How a student's hours are shared out among the subjects until the exams. */

/** 1 easy, 2 medium, 3 hard. */
export type StudyLevel = 1 | 2 | 3;

export interface StudySubject {
  id: string;
  name: string;
  level: StudyLevel;
  /** The day of its exam, or ''. */
  exam: string;
}

export interface ExamCheck {
  id: string;
  t: string;
  done: boolean;
}

export interface StudyPlan {
  student: string;
  /** Hours of study a day, 1 to 10. */
  hours: number;
  subjects: StudySubject[];
  checks: ExamCheck[];
  /** The first exam, while no subject has a date of its own. */
  examStart: string;
}

export const studyPlanDefaults = (): StudyPlan => ({
  student: '',
  hours: 4,
  subjects: [],
  checks: studyExamChecklistItems.map((t, at) => ({ id: `c${at}`, t, done: false })),
  examStart: '',
});

const records = (json: unknown) => (Array.isArray(json) ? json.filter(isFields) : undefined);
const levelOf = (json: unknown): StudyLevel => (json === 1 || json === 3 ? json : 2);

export const studyPlan = defineStore<StudyPlan>({
  key: 'kirot-study-v1',
  read(json) {
    const stored = fieldsOf(json);
    const blank = studyPlanDefaults();
    const hours = Math.round(Number(stored.hours));
    return {
      ...stored,
      student: textOf(stored.student),
      hours: hours >= 1 && hours <= 10 ? hours : blank.hours,
      subjects: (records(stored.subjects) ?? []).map((subject) => ({
        id: textOf(subject.id) || `s ${textOf(subject.name)}`,
        name: textOf(subject.name),
        level: levelOf(subject.level),
        exam: textOf(subject.exam),
      })),
      checks:
        records(stored.checks)?.map((check) => ({
          id: textOf(check.id) || `c ${textOf(check.t)}`,
          t: textOf(check.t),
          done: check.done === true,
        })) ?? blank.checks,
      examStart: textOf(stored.examStart),
    };
  },
});

const isDay = (text: string) => parseDateKey(text) !== null;

/** «الأربع 30 ديسمبر». */
export function studyDayLabel(day: DateKey): string {
  const date = parseDateKey(day);
  return date ? `${studyWeekdayNames[date.getDay()]} ${date.getDate()} ${arabicMonthNames[date.getMonth()]}` : day;
}

/** Half an hour and more, in half hours. */
export function hoursInWords(hours: number): string {
  const whole = Math.floor(hours);
  if (whole === 0) return 'نص ساعة';
  return hours === whole ? hoursOf(whole) : `${hoursOf(whole)} ونص`;
}

/** How much a near exam counts: one of tomorrow eleven times, one of next month hardly more than none. */
const urgency = (daysLeft: number) => 1 + 10 / daysLeft;
const daysWithoutDate = 30;

export interface StudyShare {
  name: string;
  hours: number;
}

/** The hours of one day. A nearer and a harder exam gets more; a subject is done with after the day of its exam. */
export function studyHoursSplit(
  { subjects, hours }: Pick<StudyPlan, 'subjects' | 'hours'>,
  day: DateKey,
): StudyShare[] {
  const weighed = subjects.flatMap(({ name, level, exam }) => {
    const left = isDay(exam) ? daysBetween(day, exam) : daysWithoutDate;
    return left < 0 ? [] : [{ name, weight: level * urgency(Math.max(1, left)) }];
  });
  const all = weighed.reduce((sum, { weight }) => sum + weight, 0);
  const halves = hours * 2;
  const shares = weighed.map(({ name, weight }) => {
    const exact = (weight / all) * halves;
    return { name, halves: Math.floor(exact), rest: exact % 1 };
  });
  const given = shares.reduce((sum, share) => sum + share.halves, 0);
  const nearest = [...shares].sort((one, other) => other.rest - one.rest);
  for (const share of nearest.slice(0, halves - given)) share.halves++;
  return shares.filter((share) => share.halves > 0).map((share) => ({ name: share.name, hours: share.halves / 2 }));
}

/** The days until the first exam, or undefined when none is to come. */
export function daysToFirstExam(
  { subjects, examStart }: StudyPlan,
  today: DateKey = localDateKey(),
): number | undefined {
  const ahead = (days: readonly string[]) => days.filter((day) => isDay(day) && daysBetween(today, day) >= 0).sort();
  const first = ahead(subjects.map(({ exam }) => exam))[0] ?? ahead([examStart])[0];
  return first === undefined ? undefined : daysBetween(today, first);
}

export const studyWeek = (today: DateKey = localDateKey()): DateKey[] =>
  Array.from({ length: 7 }, (_, days) => addDays(today, days));

export const examsInOrder = ({ subjects }: StudyPlan): StudySubject[] =>
  subjects.filter(({ exam }) => isDay(exam)).sort((one, other) => daysBetween(other.exam, one.exam));

export const studentOf = ({ student }: StudyPlan): string => student.trim() || 'الطالب';

/** Why a day has no hours. */
export const nothingToStudy = ({ subjects }: StudyPlan): string =>
  subjects.length === 0 ? 'لسه مفيش مواد مضافة' : 'مفيش مواد متبقية';

export const firstExamText = (days: number): string =>
  days === 0 ? 'أول امتحان النهارده.' : `فاضل ${daysOf(days)} على أول امتحان.`;

/** What the family sends to each other, with Latin digits: it leaves the app as it stands here. */
export function studyShareText(plan: StudyPlan, today: DateKey = localDateKey()): string {
  const days = daysToFirstExam(plan, today);
  const shares = studyHoursSplit(plan, today);
  return [
    `جدول مذاكرة ${studentOf(plan)}`,
    ...(days === undefined ? [] : [firstExamText(days)]),
    `النهارده (${studyDayLabel(today)}):`,
    ...shares.map(({ name, hours }) => `- ${name}: ${hoursInWords(hours)}`),
    ...(shares.length === 0 ? [`- ${nothingToStudy(plan)}`] : []),
    '',
    'اتبعت من تطبيق بيلان كيروت.',
  ].join('\n');
}
