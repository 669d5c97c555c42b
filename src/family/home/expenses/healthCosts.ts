import { localDateKey } from '../../../lib/dates';
import { arabicMonthNames } from '../../../lib/dateText';
import { padTwoDigits, toArabicDigits } from '../../../lib/digits';
import { healthCostCategories } from './healthCostCategories';
import type { HealthCostRow } from './healthCostStore';

export const formatPounds = (amount: number): string =>
  `${toArabicDigits(amount.toLocaleString('en-US', { maximumFractionDigits: 2 }))} ج`;

export const categoryTitle = (id: string): string => healthCostCategories.find((cat) => cat.id === id)?.title ?? id;

export const sumOf = (rows: readonly HealthCostRow[]): number => rows.reduce((sum, { amount }) => sum + amount, 0);

/** Of a month 'YYYY-MM', or of a year 'YYYY'. */
export const rowsOf = (rows: readonly HealthCostRow[], period: string): HealthCostRow[] =>
  rows.filter(({ date }) => date.startsWith(period));

/** This year's months, then those of other years in which something was spent, the latest first. */
export function monthsToChoose(rows: readonly HealthCostRow[], year = localDateKey().slice(0, 4)): [string, string][] {
  const months = arabicMonthNames.map((_, at) => `${year}-${padTwoDigits(at + 1)}`);
  const others = new Set(rows.map(({ date }) => date.slice(0, 7)).filter((month) => !months.includes(month)));
  return [...months, ...Array.from(others).sort().reverse()].map((month) => [
    month,
    `${arabicMonthNames[Number(month.slice(5)) - 1] ?? ''} ${month.slice(0, 4)}`,
  ]);
}

/** Where the money went: by category, the largest sum first, and by person as they come. */
export function spending(rows: readonly HealthCostRow[]) {
  const total = sumOf(rows);
  const byCategory = healthCostCategories
    .map(({ id, title }) => ({ id, title, sum: sumOf(rows.filter(({ cat }) => cat === id)) }))
    .filter(({ sum }) => sum > 0)
    .map((one) => ({ ...one, pct: Math.round((one.sum / total) * 100) }))
    .sort((one, other) => other.sum - one.sum);
  const names = Array.from(new Set(rows.map(({ who }) => who.trim())));
  const byPerson = names.map((who) => ({ who, sum: sumOf(rows.filter((row) => row.who.trim() === who)) }));
  return { total, byCategory, byPerson };
}

/** What a person typed, as one cell of the table. */
const cell = (text: string) => text.replace(/,|[\r\n]+/g, ' ');

/** All rows for a spreadsheet: it reads Latin digits alone. */
export const spreadsheetText = (rows: readonly HealthCostRow[]): string =>
  [
    'التاريخ,لمين,النوع,المبلغ,ملاحظة',
    ...rows.map(({ date, who, cat, amount, note }) =>
      [date, cell(who) || 'البيت', cell(categoryTitle(cat)), amount, cell(note)].join(','),
    ),
  ].join('\n');

export const costsFile = (rows: readonly HealthCostRow[]): File =>
  new File([JSON.stringify({ v: 1, rows }, null, 1)], 'kirot-health-costs.json', { type: 'application/json' });
