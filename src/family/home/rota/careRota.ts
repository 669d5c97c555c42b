import { type DateKey, weekStartKey } from '../../../lib/dates';
import { formatHomeDate } from '../homeText';
import { todaysPlace, weekdayNamesFromSaturday } from '../week';
import { careDuties } from './careDuties';
import type { CareRota, CareWeek } from './careRotaStore';

/** The week with one day of a duty given to somebody, or to nobody: ''. */
export function withCarer(week: CareWeek, duty: string, day: number, name: string): CareWeek {
  const { [day]: _, ...others } = week[duty] ?? {};
  return { ...week, [duty]: name ? { ...others, [day]: name } : others };
}

/** «زيارة النهاردة: منى» */
export const dutiesOn = (week: CareWeek, day: number): string[] =>
  careDuties.flatMap(({ id, title }) => {
    const name = week[id]?.[day];
    return name ? [`${title}: ${name}`] : [];
  });

const isShared = (week: CareWeek) => Object.values(week).some((days) => Object.keys(days).length > 0);

/** The last week that was shared out, for one that is still empty. */
export function weekToRepeat(plan: CareRota['plan'], week: DateKey): CareWeek | undefined {
  if (isShared(plan[week] ?? {})) return undefined;
  const before = Object.keys(plan).filter((key) => key < week && isShared(plan[key] ?? {}));
  return plan[before.sort().pop() ?? ''];
}

export const todaysRotaText = ({ person, plan }: CareRota): string => {
  const duties = dutiesOn(plan[weekStartKey()] ?? {}, todaysPlace());
  return [
    `مناوبة رعاية ${person}`,
    formatHomeDate(),
    ...(duties.length > 0 ? duties : ['مفيش نوبات متسجلة النهاردة']).map((line) => `• ${line}`),
    '',
    'لو حد مش قادر على نوبته يقول قبلها بيوم، عشان نلاقي بديل من غير زعل.',
  ].join('\n');
};

export const weeksRotaText = ({ person, plan }: CareRota): string => {
  const week = weekStartKey();
  return [
    `مناوبة رعاية ${person}`,
    `أسبوع ${formatHomeDate(week)}`,
    '',
    ...weekdayNamesFromSaturday.flatMap((name, day) => {
      const duties = dutiesOn(plan[week] ?? {}, day);
      return [name, ...(duties.length > 0 ? duties : ['فاضي']).map((line) => `  - ${line}`)];
    }),
    '',
    'لو حد مش قادر على نوبته يقول قبلها بيوم.',
  ].join('\n');
};
