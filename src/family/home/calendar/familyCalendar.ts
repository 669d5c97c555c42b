import { addDays, birthdayIn, type DateKey, daysInMonth, localDateKey, parseDateKey } from '../../../lib/dates';
import { padTwoDigits } from '../../../lib/digits';
import { type AdultProfile, visitsOf } from '../../../records/adultRecord';
import { type ChildRecord, doseDate, isDoseGiven } from '../../../records/childRecord';
import { childVaccineSchedule } from '../../../records/data/vaccineSchedule';
import type { FamilyFilesStore } from '../../../records/family/familyFiles';
import { childVaccineDueDate } from '../../../records/vaccines/vaccineDates';
import { calendarOf } from '../homeText';
import { namedChildren } from '../whose';
import type { FamilyCalendarEvent } from './familyCalendarStore';
import { familyEventTypes } from './familyEventTypes';

/** Everything that has a date in this house, from wherever it is noted. */
export interface CalendarEntry {
  id: string;
  date: DateKey;
  title: string;
  type: string;
  who: string;
  place?: string;
  /** 'manual': noted in the calendar itself, where it can be deleted. */
  src: 'child' | 'family' | 'manual';
}

export interface Household {
  children: readonly ChildRecord[];
  adults: readonly AdultProfile[];
  files: FamilyFilesStore;
  events: readonly FamilyCalendarEvent[];
}

const lastType = familyEventTypes[familyEventTypes.length - 1] as (typeof familyEventTypes)[number];

/** An id that older or newer versions stored is «حاجة تانية». */
export const familyEventType = (id: string) => familyEventTypes.find((type) => type.id === id) ?? lastType;

function ofChild(child: ChildRecord, years: readonly number[]): CalendarEntry[] {
  const name = child.name.trim();
  const thisYear = new Date().getFullYear();
  const vaccine = (dose: number, date: string): CalendarEntry => ({
    id: `vac-${child.id}-${dose}`,
    date,
    // Before and after it is given, it has one name.
    title: `تطعيم: ${childVaccineSchedule.find(({ number }) => number === dose)?.vaccines ?? dose}`,
    type: 'vaccine',
    who: name,
    src: 'child',
  });
  const ahead = childVaccineSchedule.flatMap(({ number, age }) => {
    const due = isDoseGiven(child, number) ? null : childVaccineDueDate(child, age);
    return due && due >= localDateKey() ? [vaccine(number, due)] : [];
  });
  return [
    // Nobody has a birthday before the day of birth.
    ...years
      .filter((year) => `${year}` >= child.birth.slice(0, 4))
      .map(
        (year): CalendarEntry => ({
          id: `bd-${child.id}${year === thisYear ? '' : `-${year}`}`,
          date: birthdayIn(year, child.birth),
          title: `عيد ميلاد ${name}`,
          type: 'birthday',
          who: name,
          src: 'child',
        }),
      ),
    ...Object.keys(child.vac).map((dose) => vaccine(Number(dose), doseDate(child, Number(dose)))),
    ...ahead,
  ];
}

function appointments({ children, adults, files }: Household): CalendarEntry[] {
  const names = new Map([...adults, ...children].map(({ id, name }) => [id, name.trim()]));
  const entry = (id: string, person: string, { date, what, place }: { date: string; what: string; place: string }) => ({
    id,
    date,
    title: what || 'ميعاد',
    type: 'doctor',
    who: names.get(person) ?? '',
    place,
    src: 'family' as const,
  });
  return [
    ...Object.entries(files).flatMap(([person, file]) =>
      (file?.appts ?? []).map((appt) => entry(`fa-${person}-${appt.id}`, person, appt)),
    ),
    ...adults.flatMap((adult) => visitsOf(adult).map((visit) => entry(`ad-${adult.id}-${visit.id}`, adult.id, visit))),
  ];
}

/** All dates of the house: the children's, the appointments, then the family's own. Birthdays stand in these years. */
export const calendarEntries = (house: Household, ...years: readonly number[]): CalendarEntry[] =>
  [
    ...namedChildren(house).flatMap((child) => ofChild(child, Array.from(new Set(years)))),
    ...appointments(house),
    ...house.events.map((event) => ({ ...event, src: 'manual' as const })),
  ].filter(({ date }) => parseDateKey(date));

/** So far ahead the next year's birthdays are already worth a thought. */
const birthdayNearDays = 60;

/** What comes next, from today on. Equal dates keep their order. */
export function comingUp(house: Household, most = 6): CalendarEntry[] {
  const today = localDateKey();
  const years = [today, addDays(today, birthdayNearDays)].map((day) => Number(day.slice(0, 4)));
  return calendarEntries(house, ...years)
    .filter(({ date }) => date >= today)
    .sort((one, other) => (one.date === other.date ? 0 : one.date < other.date ? -1 : 1))
    .slice(0, most);
}

export interface Month {
  year: number;
  /** 1 to 12 */
  month: number;
}

const monthKey = ({ year, month }: Month): string => `${year}-${padTwoDigits(month)}`;

export const monthOf = (day: DateKey): Month => ({ year: Number(day.slice(0, 4)), month: Number(day.slice(5, 7)) });

export const stepMonth = ({ year, month }: Month, by: 1 | -1): Month =>
  monthOf(localDateKey(new Date(year, month - 1 + by, 1, 12)));

/** The days of a month, and the empty places before the first one: a week begins on Saturday. */
export function monthGrid({ year, month }: Month): { before: number; days: DateKey[] } {
  const days = Array.from(
    { length: daysInMonth(year, month) },
    (_, at) => `${monthKey({ year, month })}-${padTwoDigits(at + 1)}`,
  );
  return { before: (new Date(year, month - 1, 1, 12).getDay() + 1) % 7, days };
}

/** The month for the phone's own calendar: whole days. Where they are not all one person's, each says whose it is. */
export function monthCalendar(house: Household, month: Month): string {
  const entries = calendarEntries(house, month.year).filter(({ date }) => date.startsWith(monthKey(month)));
  const isShared = new Set(entries.flatMap(({ who }) => who || [])).size > 1;
  return calendarOf(
    'FamilyCal',
    entries.flatMap(({ id, date, title, who }) => {
      const day = date.slice(0, 10).replace(/-/g, '');
      return [
        'BEGIN:VEVENT',
        `UID:${id}@kirot`,
        `DTSTAMP:${day}T090000`,
        `DTSTART;VALUE=DATE:${day}`,
        `SUMMARY:${title}${isShared && who && !title.includes(who) ? ` (${who})` : ''}`,
        'END:VEVENT',
      ];
    }),
  );
}
