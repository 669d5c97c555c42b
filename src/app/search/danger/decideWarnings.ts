import { traitsOf } from '../words/traits';
import type { Heard } from './learnt/listen';
import { drowning, feverInChild, type RedFlagRule, redFlagRules, sugarDanger, thoughtsOfDeath } from './redFlagRules';
import { placesOf } from './rules/phrases';
import spokenDangers from './rules/spokenDangers.built';
import { type Spoken, spokenOf } from './rules/spokenOf';
import { warningsFor } from './sayWarnings';
import { hasMereFever, isMonthAlone, isOwnWay, isTale, type Person, personIn } from './whoseDanger';

/** What a text tells, in its words and to the ear. Each danger is called by the title of its warning. */
interface Telling extends Pick<Heard, 'danger' | 'kinds'> {
  person: Person;
  /** The dangers whose words it has. */
  spoken: readonly Spoken[];
  /** Somebody wants an ambulance, whatever has happened. */
  asksForHelp: boolean;
  /** It may be no more than a call, a subject or the name of a medicine. */
  isShort: boolean;
}

const someDanger = redFlagRules.filter(({ unsure }) => unsure).map(({ t }) => t);

/** So many words are a short text. */
const few = 2;

/** A text with the very words of a danger is everyday talk only below this: 'دم كتير في الفيلم'. */
const everyday = 0.2;

function tellingOf(text: string, heard: Heard): Telling {
  const places = placesOf(heard);
  const said = spokenOf(heard, places);
  const spoken = said.filter(({ isNot }) => !isNot);
  const ruledOut = said.filter(({ isNot, sure }) => isNot && sure).map(({ title }) => title);
  return {
    person: personIn(text, heard, places, spoken),
    spoken,
    asksForHelp: spoken.some(({ title, sure }) => sure && someDanger.includes(title)),
    isShort: heard.stems.length <= few,
    danger: isTale(places) ? Math.min(heard.danger, everyday) : heard.danger,
    kinds: heard.kinds.filter(([title]) => !ruledOut.includes(title)),
  };
}

/** The dangers that the very words name, whatever else is said. */
function namedByWords({ spoken, person: { fever, sugar } }: Telling): readonly string[] {
  return [
    ...spoken.filter(({ sure }) => sure).map(({ title }) => title),
    ...(fever && fever.urgency !== 'home' ? [feverInChild] : []),
    ...(sugar?.isUrgent ? [sugarDanger] : []),
  ];
}

/** The dangers whose words everyday talk has too, unless this is such talk. */
const perhapsNamedByWords = ({ spoken, danger }: Telling): readonly string[] =>
  danger < everyday ? [] : spoken.map(({ title }) => title);

/** From here on a text sounds like danger. Any lower, the warning would frighten many who tell of everyday life. */
const alarm = 0.66;

/** A danger is named where it is as likely as all others together. */
const likely = 0.5;

/** Another is named beside it where it is nearly as likely. */
const alsoLikely = 0.3;

/** The dangers that are at least so likely, if it is one, the likeliest first. */
const likelierThan = (least: number, { kinds }: Telling): readonly string[] =>
  kinds.filter(([, likelihood]) => likelihood >= least).map(([title]) => title);

/** The dangers that the ear names, the likeliest first. */
function namedByEar(telling: Telling): readonly string[] {
  const { danger, person, asksForHelp, isShort } = telling;
  // Two words that call an ambulance don't say for what.
  if (asksForHelp && isShort) return [];
  if (danger < alarm || likelierThan(likely, telling).length === 0) return [];
  return person.hasFeverAlone ? [feverInChild] : likelierThan(alsoLikely, telling);
}

/** The order of the headings in spokenDangers.txt. What has none there can wait longest. */
const mostUrgent = [...new Set(spokenDangers.rules.map(({ title }) => title))].reverse();

/** The act that cannot wait stands first. Whoever speaks of death before all else is answered first. */
function byUrgency(titles: readonly string[]): readonly string[] {
  const urgencyOf = (title: string) =>
    title === thoughtsOfDeath && title === titles[0] ? mostUrgent.length : mostUrgent.indexOf(title);
  return [...titles].sort((one, other) => urgencyOf(other) - urgencyOf(one));
}

/** Only so likely a danger that the ear names may come before those that the very words name. */
const clear = 0.9;

/** All dangers that are named, in the order in which they stand. */
function namedIn(telling: Telling): readonly string[] {
  const byEar = namedByEar(telling);
  const clearest = likelierThan(clear, telling).length > 0 ? byEar.slice(0, 1) : [];
  const first = byUrgency([...namedByWords(telling), ...clearest]);
  const others = byEar.length > 0 ? byEar : perhapsNamedByWords(telling);
  return [...new Set([...first, ...others])].filter((title) => !someDanger.includes(title));
}

interface Decision {
  /** It may be a danger, and none is named. */
  doubtful: boolean;
  dangers: readonly RedFlagRule[];
}

const noDanger: Decision = { doubtful: false, dangers: [] };

/** So likely a text may tell of danger, though not enough to frighten anybody. Hardly one everyday question in thirty does. */
const doubt = 0.4;

/** Not likely enough to be named, a danger stands from here on under the warning that there may be one. */
const nearlyLikely = 0.4;

/** No danger is named, but it may sound like one, or somebody asks for help. */
function decideUnnamed(telling: Telling): Decision {
  const { danger, person, asksForHelp, isShort } = telling;
  const isAlarming = danger >= alarm && !isShort;
  if (!isAlarming && !asksForHelp) return { doubtful: danger >= doubt, dangers: [] };
  const alsoMeant = isAlarming ? byUrgency(likelierThan(nearlyLikely, telling)) : [];
  return { doubtful: true, dangers: warningsFor(person, [...someDanger, ...alsoMeant]) };
}

/** Whom a text speaks of, which dangers it names, and how those are said to them. */
function decide(text: string, heard: Heard): Decision {
  if (isMonthAlone(heard.stems)) return noDanger;
  if (isOwnWay(heard, placesOf(heard))) return { doubtful: true, dangers: [] };
  const telling = tellingOf(text, heard);
  const { person } = telling;
  if (hasMereFever(person)) return noDanger;
  const named = namedIn(telling);
  const needsAir = person.needsAir || named.includes(drowning);
  const dangers = warningsFor({ ...person, needsAir }, named);
  return dangers.length > 0 ? { doubtful: false, dangers } : decideUnnamed(telling);
}

/** What needs no ear: where a text has the words of a rule, that warns whatever else is learnt. */
const byWordsAlone = (text: string): Heard => ({ ...traitsOf(text), danger: 0, kinds: [] });

/** The warnings for what somebody tells. An ear only ever adds to those that the rules give without one. */
export function warningsBy(listen = byWordsAlone) {
  let last: { text: string; decision: Decision } | undefined;

  /** The warning and the order of the answers ask the same with every letter. */
  function decisionOn(text: string): Decision {
    if (last?.text !== text) last = { text, decision: decide(text, listen(text)) };
    return last.decision;
  }

  return {
    /** Whether a text may tell of a danger that is not likely enough, or not clear enough, to be named. */
    mayBeDanger: (text: string): boolean => decisionOn(text).doubtful,
    /** The emergencies that a text may mean, in the order in which they stand. */
    matchRedFlags: (text: string): readonly RedFlagRule[] => decisionOn(text).dangers,
  };
}

export type Warnings = ReturnType<typeof warningsBy>;
