import { traitsOf } from '../words/traits';
import type { Heard as Told } from './learnt/listen';
import {
  adviceInFever,
  afterBirth,
  drowning,
  feverInChild,
  frailChild,
  ifChildGivesNoAnswer,
  ifNoAnswer,
  newborn,
  type RedFlagRule,
  redFlagRules,
  somebodyElse,
  sugarDanger,
  sugarIsHigh,
  thoughtsOfDeath,
} from './redFlagRules';
import { placesOf } from './rules/phrases';
import spokenDangers from './rules/spokenDangers.built';
import { spokenOf } from './rules/spokenOf';
import { isFrail, type ToldFever, toldFeverIn } from './toldFever';
import { toldSugarIn } from './toldSugar';
import { isAfterBirth, isChild, isFeverAlone, isGrownUp, isMonthAlone, isSomebodyElse, isTale } from './whoseDanger';

/** From here on a text sounds like danger. Any lower, the warning would frighten many who tell of everyday life. */
const alarm = 0.76;

/** So likely a text may tell of danger, though not enough to frighten anybody. Hardly one everyday question in thirty does. */
const doubt = 0.4;

/** A text with the very words of a danger is everyday talk only below this: 'دم كتير في الفيلم'. */
const spokenAlarm = 0.2;

/** A danger is named where it is as likely as all others together. */
const sure = 0.5;

/** Only so likely it may come before what the very words say. */
const clear = 0.8;

/** Somewhat less likely, it stands under the warning that there may be a danger. */
const nearlySure = 0.4;

/** Another is named beside it where it is nearly as likely. */
const alsoLikely = 0.3;

/** So many words that sound like danger, but like none of them, are a subject or the name of a medicine. */
const few = 2;

const someDanger = redFlagRules.filter(({ unsure }) => unsure).map(({ t }) => t);
const rules = new Map(redFlagRules.map((rule) => [rule.t, rule]));

/** The order of the headings in spokenDangers.txt. What has none there can wait longest. */
const mostUrgent = [...new Set(spokenDangers.rules.map(({ title }) => title))].reverse();

/** The act that cannot wait stands first. Whoever speaks of death before all else is answered first. */
function byUrgency(titles: readonly string[]): readonly string[] {
  const urgencyOf = (title: string) =>
    title === thoughtsOfDeath && title === titles[0] ? mostUrgent.length : mostUrgent.indexOf(title);
  return [...titles].sort((one, other) => urgencyOf(other) - urgencyOf(one));
}

interface Heard {
  /** It may be a danger, and none is named. */
  doubtful: boolean;
  dangers: readonly RedFlagRule[];
}

/** What is told besides the danger itself. */
interface Telling {
  /** The special cases of dangers that it names. */
  cases: ReadonlySet<string | undefined>;
  fever: ToldFever | undefined;
  isFeverAlone: boolean;
  /** Whoever does not answer is a child, or has drowned. */
  needsAir: boolean;
}

/** The warning as it suits whom the text speaks of. */
function fitted(rule: RedFlagRule, { cases, fever, isFeverAlone: isAlone, needsAir }: Telling): RedFlagRule {
  if (rule.t === feverInChild && !cases.has(frailChild)) {
    const s = fever ? adviceInFever(fever, isAlone) : rule.s;
    return { ...rule, s, mayWait: isAlone && fever?.urgency !== 'emergency' };
  }
  const found = Object.entries(rule.inCase ?? {}).find(([name]) => cases.has(name));
  const { s, ...others } = { ...rule, ...found?.[1] };
  return { ...others, s: needsAir ? s.replace(ifNoAnswer, ifChildGivesNoAnswer) : s };
}

const wayToHelp = ({ s }: RedFlagRule): string =>
  [ifNoAnswer, ifChildGivesNoAnswer].find((way) => s.includes(way)) ?? '';

/** What several warnings say of somebody who does not answer is said by the first. */
function saidOnce(warnings: readonly RedFlagRule[]): readonly RedFlagRule[] {
  const first = warnings.find(wayToHelp);
  const rest = (rule: RedFlagRule) => rule.s.replace(wayToHelp(rule), '').replace(/ +/g, ' ').trim();
  return warnings.map((rule) => (rule === first ? rule : { ...rule, s: rest(rule) }));
}

function heardIn(told: Told, description: string): Heard {
  const { danger: likelihood, stems } = told;
  if (isMonthAlone(stems)) return { doubtful: false, dangers: [] };
  const places = placesOf(told);
  const danger = isTale(places) ? Math.min(likelihood, spokenAlarm) : likelihood;
  const heard = spokenOf(told, places);
  const spoken = heard.filter(({ isNot }) => !isNot);
  const kinds = told.kinds.filter(([kind]) => !heard.some(({ title, isNot, sure }) => isNot && sure && title === kind));
  const asksForHelp = spoken.some(({ title, sure }) => sure && someDanger.includes(title));
  // Two words that call an ambulance don't say for what.
  const saysWhat = !asksForHelp || stems.length > few;
  const isNamed = saysWhat && danger >= alarm && (kinds[0]?.[1] ?? 0) >= sure;
  const isForGrownUp = isGrownUp(places);
  const fever = isForGrownUp ? undefined : toldFeverIn(description);
  const sugar = toldSugarIn(description);
  const isAlone = isFeverAlone(stems);
  const likelierThan = (least: number) => kinds.flatMap(([title, likely]) => (likely >= least ? [title] : []));
  const [likeliest = '', ...others] = isAlone ? [feverInChild] : likelierThan(alsoLikely);
  if ((isForGrownUp || fever?.urgency === 'home') && isAlone) return { doubtful: false, dangers: [] };
  const titles = new Set([
    ...byUrgency([
      ...spoken.filter((one) => one.sure).map(({ title }) => title),
      ...(fever && fever.urgency !== 'home' ? [feverInChild] : []),
      ...(sugar?.isUrgent ? [sugarDanger] : []),
      ...(isNamed && (kinds[0]?.[1] ?? 0) >= clear ? [likeliest] : []),
    ]),
    ...(isNamed ? [likeliest, ...others] : []),
    ...(isNamed || danger < spokenAlarm ? [] : spoken.map(({ title }) => title)),
  ]);
  const cases = new Set(spoken.map(({ inCase }) => inCase));
  if (isAfterBirth(places)) cases.add(afterBirth);
  if (sugar?.isHigh) cases.add(sugarIsHigh);
  if (isSomebodyElse(places)) cases.add(somebodyElse);
  if (isFrail(description)) cases.add(frailChild);
  const telling = {
    cases,
    fever,
    isFeverAlone: isAlone,
    needsAir: isChild(places) || titles.has(drowning) || cases.has(newborn),
  };
  const suits = (title: string) => !isForGrownUp || title !== feverInChild;
  const warningsOf = (named: readonly string[]) =>
    saidOnce(
      named
        .filter(suits)
        .flatMap((title) => rules.get(title) ?? [])
        .map((rule) => fitted(rule, telling)),
    );
  const dangers = warningsOf([...titles].filter((title) => !someDanger.includes(title)));
  if (dangers.length > 0) return { doubtful: false, dangers };
  const isAlarming = danger >= alarm && stems.length > few;
  if (!isAlarming && !asksForHelp) return { doubtful: danger >= doubt, dangers: [] };
  const alsoMeant = isAlarming ? byUrgency(likelierThan(nearlySure)) : [];
  return { doubtful: true, dangers: warningsOf([...someDanger, ...alsoMeant]) };
}

/** What needs no ear: where a text has the words of a rule, that warns whatever else is learnt. */
const byWordsAlone = (description: string): Told => ({ ...traitsOf(description), danger: 0, kinds: [] });

/** The warnings for what somebody tells. An ear only ever adds to those that the rules give without one. */
export function warningsBy(listen = byWordsAlone) {
  let last: { description: string; heard: Heard } | undefined;

  /** The warning and the order of the answers ask the same with every letter. */
  function hear(description: string): Heard {
    if (last?.description !== description) last = { description, heard: heardIn(listen(description), description) };
    return last.heard;
  }

  return {
    /** Whether a text may tell of a danger that is not likely enough, or not clear enough, to be named. */
    mayBeDanger: (description: string): boolean => hear(description).doubtful,
    /** The emergencies that a description may mean, the likeliest first. */
    matchRedFlags: (description: string): readonly RedFlagRule[] => hear(description).dangers,
  };
}

export type Warnings = ReturnType<typeof warningsBy>;
