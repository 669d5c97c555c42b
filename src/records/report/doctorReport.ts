import { appName } from '../../lib/appInfo';
import { counted, spanOf } from '../../lib/counted';
import { localDateKey } from '../../lib/dates';
import { arabicMonthNames, parseDateParts } from '../../lib/dateText';
import { toArabicDigits } from '../../lib/digits';
import { isSugarOfEitherUnit, pressureValues } from '../../lib/measured';
import { ownWords } from '../../services/text/textPipeline';
import type { MedicineIntakeEntry } from '../medicines/intakes';
import { takenText } from '../medicines/medicineList';
import { inFull, type Reading, type ReadingKind } from '../readings/readings';
import { areOfTwoDays, heavierBefore, waterWeight } from './readingSigns';

/** The doctor's report: what the household noted in the last days, in numbers and words. It judges no illness. */

const dayMs = 86_400_000;

export interface DiaryNote {
  /** 'YYYY-MM-DD'. */
  d: string;
  note: string;
}

export interface ReportSource {
  readings: readonly Reading[];
  medicines: readonly { name: string; log: readonly MedicineIntakeEntry[] }[];
  /** The newest first. */
  diary: readonly DiaryNote[];
  days: 30 | 90;
  now: number;
  /** Several people live here: the records name nobody. */
  isShared?: boolean;
}

export interface ReadingStats {
  n: number;
  last: Reading;
  min: number;
  max: number;
  avg: number;
  /** Of the lower pressure, where it was noted. */
  avg2?: number;
  max2?: number;
}

export const inWindow = ({ readings, days, now }: Pick<ReportSource, 'readings' | 'days' | 'now'>) =>
  readings.filter(({ at }) => at >= now - days * dayMs);

const mean = (values: readonly number[]) => Math.round(values.reduce((sum, value) => sum + value, 0) / values.length);

export function doctorReportStats(kind: ReadingKind, readings: readonly Reading[]): ReadingStats | undefined {
  const own = readings.filter(({ k }) => k === kind).sort((one, other) => other.at - one.at);
  const [last] = own;
  if (!last) return undefined;
  const upper = own.map(({ a }) => a);
  const lower = own.flatMap(({ b }) => b || []);
  return {
    n: own.length,
    last,
    min: Math.min(...upper),
    max: Math.max(...upper),
    avg: mean(upper),
    ...(lower.length > 0 && { avg2: mean(lower), max2: Math.max(...lower) }),
  };
}

/** '2026-12-05' as ٥ ديسمبر. Any other text stays. */
export function dayMonth(day: string): string {
  const [, month, date] = parseDateParts(day);
  return date ? toArabicDigits(`${date} ${arabicMonthNames[Number(month) - 1]}`) : day;
}

export const dayMonthAt = (ms: number): string => dayMonth(localDateKey(new Date(ms)));

export const pressureText = ({ a, b }: Pick<Reading, 'a' | 'b'>): string =>
  toArabicDigits(pressureValues(a, b, ' على '));

/** What a doctor should see of the last seven days, whatever period the report covers. */
export function doctorReportFlags(source: Pick<ReportSource, 'readings' | 'now' | 'isShared'>): string[] {
  const { readings, now, isShared } = source;
  const recent = readings.filter(({ at }) => at >= now - 7 * dayMs).map(inFull);
  const pressure = recent.filter(({ k }) => k === 'bp');
  const sugar = recent.filter(({ k }) => k === 'sugar');
  const flags: string[] = [];

  const veryHigh = pressure.find(({ a, b = 0 }) => a >= 180 || b >= 110);
  const high = pressure.filter(({ a, b = 0 }) => a >= 140 || b >= 90);
  if (veryHigh) {
    const what = `${pressureText(veryHigh)} يوم ${dayMonthAt(veryHigh.at)}`;
    flags.push(`في قراية ضغط ${what} — دي عالية جدًا، ولو معاها صداع أو ضيق نفس أو ألم صدر دي طوارئ`);
  } else if (high.length >= 3 || areOfTwoDays(high)) {
    flags.push(`في ${toArabicDigits(spanOf(high.length, 'قراية', 'قرايات'))} ضغط فوق ١٤٠ على ٩٠ في آخر أسبوع`);
  }

  // Whoever reads «low» would treat the opposite.
  const unclear = sugar.find(({ a }) => isSugarOfEitherUnit(a));
  if (unclear) {
    const what = `${toArabicDigits(unclear.a)} يوم ${dayMonthAt(unclear.at)}`;
    flags.push(`في قراية سكر ${what} — واطية جدًا لو الجهاز كاتب mg/dL، وعالية جدًا لو كاتب mmol/L`);
  }
  // The text that is sent names no other low sugar: the worst must not hide behind the first.
  const [low] = sugar.filter(({ a }) => a <= 70 && !isSugarOfEitherUnit(a)).sort((one, other) => one.a - other.a);
  if (low) flags.push(`في قراية سكر ${toArabicDigits(low.a)} (واطية) يوم ${dayMonthAt(low.at)}`);
  const highSugar = sugar.filter(({ a }) => a >= 180).length;
  if (highSugar >= 2) flags.push(`في ${toArabicDigits(spanOf(highSugar, 'قراية', 'قرايات'))} سكر فوق ١٨٠ في آخر أسبوع`);
  const gain = recent.filter((reading) => waterWeight(reading, readings)).pop();
  if (gain) {
    const when = `لحد يوم ${dayMonthAt(gain.at)}`;
    flags.push(`الوزن زاد ٢ كيلو أو أكتر في ٣ أيام ${when} — ده ممكن يكون مية، ومريض القلب أو الصدر يكشف في نفس اليوم`);
  }
  // Few stand on the scale every week. Among several people the lighter one may be another.
  const weighed = readings.filter(({ k, at }) => k === 'weight' && at >= now - 30 * dayMs).pop();
  const heavier = weighed && !isShared && heavierBefore(weighed, readings);
  if (heavier) {
    const fall = toArabicDigits(`من ${heavier.a} لـ ${weighed.a} كجم`);
    flags.push(`الوزن نزل ${fall} من يوم ${dayMonthAt(heavier.at)}`);
  }
  return flags;
}

/** Each with how often it was taken lately, where somebody notes that. */
export const reportMedicines = ({ medicines, now }: Pick<ReportSource, 'medicines' | 'now'>) =>
  medicines
    .filter(({ name }) => name)
    .slice(0, 15)
    .map(({ name, log }) => ({ name, taken: takenText(log, now) }));

export const reportNotes = ({ diary, days, now }: Pick<ReportSource, 'diary' | 'days' | 'now'>): DiaryNote[] =>
  diary.filter(({ d }) => d && d >= localDateKey(new Date(now - days * dayMs))).slice(0, 6);

export const ofHousehold =
  'الأرقام والأدوية هنا بتاعة البيت كله، مش بتاعة فرد واحد. اللي متسجل في ملف كل فرد مش داخل هنا.';

const listed = (title: string, lines: readonly string[]) =>
  lines.length > 0 ? ['', title, ...lines.map((line) => `• ${line}`)] : [];

/** The report as one text to send. */
export function doctorReportText(source: ReportSource): string {
  const shown = inWindow(source);
  const bp = doctorReportStats('bp', shown);
  const sugar = doctorReportStats('sugar', shown);
  const weight = doctorReportStats('weight', shown);
  const missing = 'مفيش قرايات مسجلة';
  const pressure = bp && [
    counted(bp.n, 'قراية', 'قرايات'),
    `المتوسط ${bp.avg}${bp.avg2 ? ` على ${bp.avg2}` : ''}`,
    `أعلى انقباضي ${bp.max}`,
    ...(bp.max2 ? [`أعلى انبساطي ${bp.max2}`] : []),
    `آخر قراية ${pressureText(bp.last)} يوم ${dayMonthAt(bp.last.at)}`,
  ];
  const sugars = sugar && [
    counted(sugar.n, 'قراية', 'قرايات'),
    `المتوسط ${sugar.avg}`,
    `أعلى ${sugar.max}`,
    `آخر قراية ${dayMonthAt(sugar.last.at)}`,
  ];
  const notes = reportNotes(source).map(({ d, note }) => dayMonth(d) + (note && `: ${ownWords(note)}`));
  return toArabicDigits(
    [
      `تقرير آخر ${source.days} يوم — ${appName}`,
      ...(source.isShared ? [ofHousehold] : []),
      '',
      `الضغط: ${pressure?.join(' · ') ?? missing}`,
      `السكر: ${sugars?.join(' · ') ?? missing}`,
      ...(weight ? [`الوزن: آخر قياس ${weight.last.a} كجم يوم ${dayMonthAt(weight.last.at)}`] : []),
      ...listed('محتاجة تعرضيه على الدكتور:', doctorReportFlags(source)),
      ...listed(
        'الأدوية المسجلة:',
        reportMedicines(source).map(({ name, taken }) => ownWords(name) + (taken && `: ${taken}`)),
      ),
      ...listed('آخر ملاحظات:', notes),
      '',
      'ده ملخص من اللي سجلتيه في التطبيق، مش تشخيص ولا تقرير طبي.',
    ].join('\n'),
  );
}
