import { atClock, type DateKey, localDateKey } from '../../lib/dates';
import { madeAt } from '../../lib/ids';
import { parseDecimalInput, typedLower } from '../../lib/typedNumber';
import { fastingFollowUps } from '../../worship/fasting/followUp';
import type { AdultProfile } from '../adultRecord';
import { adultProfiles } from '../adults';
import { type ChildRecord, childNameOrDefault } from '../childRecord';
import { childRecords } from '../children';
import { weightTrend } from '../forMe/weightTrend';
import { newestFirst } from '../tools/newestFirst';
import { type PtoolsReading, type PtoolsSection, personalTools } from '../tools/personalTools';
import { inFull, type Reading, type ReadingKind, readingKindOrder, readings } from './readings';

/** The newest pressure, sugar and weight, wherever somebody noted them. */

export interface NotedReading {
  k: ReadingKind;
  a: number;
  /** The lower pressure. */
  b?: number;
  /** When sugar was measured. */
  tag?: string;
  /** '' where nobody knows the day. */
  d: DateKey | '';
  /** Whose it is: '' in the household's log, which names nobody, and of an adult who alone has a record. */
  who: string;
  /** Tells readings of one day apart, in epoch milliseconds. 0 where nobody knows it. */
  at: number;
  /** The page where it was noted, where the log knows nothing of it. */
  page?: string;
  /** The id of the child or the adult on whose card it stands. */
  child?: string;
  adult?: string;
}

interface Typed extends Pick<PtoolsReading, 'a' | 'date'> {
  b?: string;
  kind?: string;
  id?: string;
}

/** As people typed it. What is no number is no reading. */
function typed(k: ReadingKind, who: string, { a, b = '', kind = '', date, id = '' }: Typed): NotedReading[] {
  const { a: upper, b: lower } = inFull({ k, a: parseDecimalInput(a), b: parseDecimalInput(b) });
  if (!(upper > 0)) return [];
  return [{ k, a: upper, ...(lower > 0 && { b: lower }), ...(kind && { tag: kind }), d: date, who, at: madeAt(id) }];
}

type Choose = (list: readonly PtoolsReading[]) => readonly PtoolsReading[];

/** Of the last day, or of today where a day lies ahead: to read the numbers of years would hold up the start page. */
const lastOnes: Choose = (list) => {
  const last = newestFirst(list).find(({ a }) => parseDecimalInput(a) > 0);
  const today = localDateKey();
  return last ? list.filter(({ date }) => date >= last.date || date >= today) : [];
};

/** The doctor's report looks back ninety days, and no page further. */
const lately: Choose = (list) => newestFirst(list).slice(0, 1000);

function ofTools(personId: string, who: string, choose = lastOnes): NotedReading[] {
  const tools = personalTools.of(personId);
  return readingKindOrder.flatMap((kind) => choose(tools[kind]).flatMap((reading) => typed(kind, who, reading)));
}

/** With the last measurements that the card itself asks for. */
const readingsOfAdult = (p: AdultProfile, who = '', choose?: Choose): NotedReading[] => [
  // Somebody may still be filling these fields: there the upper number alone is half a pressure.
  ...(typedLower(p.bpDia) > 0 ? typed('bp', who, { a: p.bpSys, b: p.bpDia, date: p.lastBp }) : []),
  ...typed('sugar', who, { a: p.sugarVal, kind: p.sugarType, date: p.lastSugar }),
  ...ofTools(p.id, who, choose),
];

/** A child's weight is never that of whoever reads it: it names the child. */
function readingsOfChild({ id, name, growth }: ChildRecord): NotedReading[] {
  const who = childNameOrDefault(name);
  const weights = growth.flatMap(({ weight, ...entry }) => typed('weight', who, { ...entry, a: weight }));
  return [
    ...weights.map((noted) => ({ ...noted, page: '/child-card?at=growth', child: id })),
    ...ofTools(id, who).map((noted) => ({ ...noted, page: '/child-card?at=readings', child: id })),
  ];
}

/** Many people write a reading into the log as well. */
function beyondTheLog(list: readonly NotedReading[]): NotedReading[] {
  const said = ({ k, d, a }: Pick<Reading, 'k' | 'd' | 'a'>) => `${k} ${d} ${a}`;
  const log = new Set(readings.load().map(said));
  return list.filter((noted) => !log.has(said(noted)));
}

/** What somebody who fasts noted day by day. */
function ofFasts(): NotedReading[] {
  const ofFast = (mode: 'ram' | 'if', page: string) =>
    fastingFollowUps[mode]
      .load()
      .days.flatMap(({ date, sys, dia, sugar, weight }) => [
        ...typed('bp', '', { a: sys, b: dia, date }),
        ...typed('sugar', '', { a: sugar, date }),
        ...typed('weight', '', { a: weight, date }),
      ])
      .map((noted) => ({ ...noted, page }));
  return beyondTheLog([...ofFast('ram', '/fasting/ramadan'), ...ofFast('if', '/fasting/if')]);
}

/** A weight that was noted in quiet: the doctor sees it, and not whoever picks up the phone. */
const ofTrend = (): NotedReading[] =>
  beyondTheLog(
    weightTrend
      .load()
      .flatMap(({ id, date: d, w: a }) => (a ? [{ k: 'weight', a, d, who: '', at: Number(id) || 0 }] : [])),
  );

/** As they were noted: the clock may have been wrong at the time. */
const ofHousehold = (): NotedReading[] => [
  ...ofFasts(),
  ...readingKindOrder.flatMap((kind) => {
    const newest = readings
      .load()
      .filter(({ k }) => k === kind)
      .pop();
    return newest ? [{ ...newest, who: '' }] : [];
  }),
];

/** Only one person has a record here: what names nobody is theirs. */
export const livesAlone = (): boolean => adultProfiles.load().adults.length + childRecords.load().children.length < 2;

/** A day that lies ahead was typed by mistake, or comes from a wrong clock. */
function newest(list: readonly NotedReading[]): NotedReading | undefined {
  const today = localDateKey();
  const order = ({ d, at }: NotedReading) => `${d > today ? today : d} ${String(at).padStart(15, '0')}`;
  return list.reduce<NotedReading | undefined>(
    (last, reading) => (last && order(last) > order(reading) ? last : reading),
    undefined,
  );
}

/** Where several people have a record, a reading leads to the card of its person. */
const onCard = (adult: AdultProfile): NotedReading[] =>
  readingsOfAdult(adult, adult.name).map((noted) => ({
    ...noted,
    page: '/adult-card?at=readings',
    adult: adult.id,
  }));

/** Of all that the household noted, of one kind or of any. */
export function lastReading(kind?: ReadingKind): NotedReading | undefined {
  const ofAdult = livesAlone() ? (adult: AdultProfile) => readingsOfAdult(adult) : onCard;
  const all = [
    ...adultProfiles.load().adults.flatMap(ofAdult),
    ...childRecords.load().children.flatMap(readingsOfChild),
    ...ofHousehold(),
  ];
  return newest(kind ? all.filter(({ k }) => k === kind) : all);
}

export type LastReadings = Partial<Record<ReadingKind, NotedReading | undefined>>;

/** The newest of each kind that is known to be this adult's. */
export function lastReadingsOf(p: AdultProfile): LastReadings {
  const own = [...readingsOfAdult(p), ...(livesAlone() ? ofHousehold() : [])];
  const last = (kind: ReadingKind) => newest(own.filter(({ k }) => k === kind));
  return { bp: last('bp'), sugar: last('sugar'), weight: last('weight') };
}

/** Where several people live, a newer pressure or sugar in the household's log may be this adult's: nobody knows. */
export function mayBeInLog(p: AdultProfile): boolean {
  if (livesAlone()) return false;
  const own = readingsOfAdult(p);
  return ofHousehold().some(
    (noted) =>
      !noted.page && noted.k !== 'weight' && newest([...own.filter(({ k }) => k === noted.k), noted]) === noted,
  );
}

/** As the household's log holds it. Of an older day nobody typed the hour. */
const asInLog = ({ who, page, d, at, ...values }: NotedReading, place: number): Reading => ({
  ...values,
  id: `${values.k} ${d} ${place}`,
  d,
  at: localDateKey(new Date(at)) === d ? at : atClock(d, '12:00'),
});

/** The household's log, what stands beside it and, where only one adult lives here, all that they noted. The newest stands last. */
export function readingsOfHousehold(): Reading[] {
  const { adults } = adultProfiles.load();
  const own = livesAlone() ? adults.flatMap((adult) => readingsOfAdult(adult, '', lately)) : [];
  const elsewhere = [...ofFasts(), ...ofTrend(), ...own];
  if (elsewhere.length === 0) return readings.load();
  return [...readings.load(), ...elsewhere.filter(({ d }) => d).map(asInLog)].sort((one, other) => one.at - other.at);
}

/** What a person's summary tells the doctor: with the household's log where nobody else lives. */
export function withHouseholdLog(section: PtoolsSection): PtoolsSection {
  if (!livesAlone()) return section;
  const log = [...readings.load(), ...ofFasts().map(asInLog)];
  const ofLog = (kind: ReadingKind) =>
    log
      .filter(({ k }) => k === kind)
      .map(({ id, d, a, b = '', tag = '' }) => ({ id, date: d, a: String(a), b: String(b), kind: tag }))
      .reverse();
  return { ...section, bp: [...section.bp, ...ofLog('bp')], sugar: [...section.sugar, ...ofLog('sugar')] };
}
