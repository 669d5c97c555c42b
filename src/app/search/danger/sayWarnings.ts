import {
  adviceInFever,
  feverInChild,
  frailChild,
  ifChildGivesNoAnswer,
  ifNoAnswer,
  type RedFlagRule,
  redFlagRules,
} from './redFlagRules';
import type { Person } from './whoseDanger';

const rules = new Map(redFlagRules.map((rule) => [rule.t, rule]));

/** By the child's age and temperature, where a text tells them. */
function saidOfFever(rule: RedFlagRule, { fever, hasFeverAlone }: Person): RedFlagRule {
  const s = fever ? adviceInFever(fever, hasFeverAlone) : rule.s;
  return { ...rule, s, mayWait: hasFeverAlone && fever?.urgency !== 'emergency' };
}

/** The warning as it suits whom the text speaks of. */
function saidTo(person: Person, rule: RedFlagRule): RedFlagRule {
  const { cases, needsAir } = person;
  if (rule.t === feverInChild && !cases.has(frailChild)) return saidOfFever(rule, person);
  const [, special] = Object.entries(rule.inCase ?? {}).find(([name]) => cases.has(name)) ?? [];
  const said = { ...rule, ...special };
  return needsAir ? { ...said, s: said.s.replace(ifNoAnswer, ifChildGivesNoAnswer) } : said;
}

const wayToHelp = ({ s }: RedFlagRule): string =>
  [ifNoAnswer, ifChildGivesNoAnswer].find((way) => s.includes(way)) ?? '';

/** What several warnings say of somebody who does not answer is said by the first. */
function saidOnce(warnings: readonly RedFlagRule[]): readonly RedFlagRule[] {
  const first = warnings.find(wayToHelp);
  const rest = (rule: RedFlagRule) => rule.s.replace(wayToHelp(rule), '').replace(/ +/g, ' ').trim();
  return warnings.map((rule) => (rule === first ? rule : { ...rule, s: rest(rule) }));
}

/** The warnings of these dangers, in their order, as they are said to this person. */
export function warningsFor(person: Person, dangers: readonly string[]): readonly RedFlagRule[] {
  const suiting = dangers.filter((title) => !person.isGrownUp || title !== feverInChild);
  return saidOnce(suiting.flatMap((title) => rules.get(title) ?? []).map((rule) => saidTo(person, rule)));
}
