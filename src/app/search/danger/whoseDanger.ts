import { plainWithNumbers } from '../words/plainWithNumbers';
import { traitsOf } from '../words/traits';
import type { Told } from '../words/traitsReader';
import { afterBirth, frailChild, newborn, somebodyElse, sugarIsHigh } from './redFlagRules';
import { isSaid, type Phrase, type Places, phraseEnds, placesOf } from './rules/phrases';
import spokenDangers from './rules/spokenDangers.built';
import type { Spoken } from './rules/spokenOf';
import { type ToldFever, toldFeverIn } from './toldFever';
import { type ToldSugar, toldSugarIn } from './toldSugar';

const { tellings } = spokenDangers;

const isChild = (places: Places): boolean => isSaid(tellings.child, places);

export const tellsOfChild = (text: string): boolean => isChild(placesOf(traitsOf(text)));

const firstOf = (phrase: Phrase, places: Places): number => Math.min(...phraseEnds(phrase, places));

/** How many words may stand before the one that says that it is a tale. */
const opening = 3;

export const isTale = (places: Places): boolean =>
  firstOf(tellings.tale, places) <= opening && !isSaid(tellings.awake, places);

const saysNothingBut = (phrase: Phrase) => {
  const its = new Set(phrase.flat(2));
  return (stems: readonly string[]): boolean => stems.every((stem) => its.has(stem) || /^\d/.test(stem));
};

const isFeverAlone = saysNothingBut(tellings.feverAlone);

/** She says how far her pregnancy is, and nothing else. */
export const isMonthAlone = saysNothingBut(tellings.monthAlone);

const isOwnWayAlone = saysNothingBut(tellings.ownWayAlone);

/** 'ابني مش بيرد على اسمه': who finds a child lifeless does not say it like this, and no more. */
export const isOwnWay = ({ stems }: Told, places: Places): boolean =>
  isChild(places) &&
  isOwnWayAlone(stems) &&
  (isSaid(tellings.notToItsName, places) || (isSaid(tellings.flaps, places) && !isSaid(tellings.noAnswer, places)));

/** Somebody else thinks of death: nobody speaks of herself before that is said, or a person comes first and she not at all. */
const isSomebodyElse = (places: Places): boolean =>
  firstOf(tellings.somebodyElse, places) < firstOf(tellings.herself, places) ||
  (firstOf(tellings.someone, places) === 0 && !isSaid(tellings.firstPerson, places));

/** Whether a text names an illness or a medicine with which no fever can wait, whatever the age. */
const isFrail = (description: string): boolean =>
  /منجل|[ثت]لاسيم|انيميا البحر|كيماو|طحال/.test(plainWithNumbers(description));

/** Whom a text speaks of, and what is known of them. */
export interface Person {
  /** Nobody speaks of a child: an age or a temperature says something else. */
  isGrownUp: boolean;
  /** A child's, whose age and temperature are told. */
  fever: ToldFever | undefined;
  /** Nothing is told besides a fever, whose it is and how long it has lasted. */
  hasFeverAlone: boolean;
  sugar: ToldSugar | undefined;
  /** In these special cases of a danger another act comes first. */
  cases: ReadonlySet<string>;
  /** What children and newborns lack who do not answer. */
  needsAir: boolean;
}

export function personIn(text: string, { stems }: Told, places: Places, spoken: readonly Spoken[]): Person {
  const isGrownUp = isSaid(tellings.grownUp, places) && !isChild(places);
  const sugar = toldSugarIn(text);
  const cases = new Set(spoken.flatMap(({ inCase }) => inCase ?? []));
  if (isSaid(tellings.afterBirth, places)) cases.add(afterBirth);
  if (isSomebodyElse(places)) cases.add(somebodyElse);
  if (isFrail(text)) cases.add(frailChild);
  if (sugar?.isHigh) cases.add(sugarIsHigh);
  return {
    isGrownUp,
    fever: isGrownUp ? undefined : toldFeverIn(text),
    hasFeverAlone: isFeverAlone(stems),
    sugar,
    cases,
    needsAir: isChild(places) || cases.has(newborn),
  };
}

/** Nothing but a fever, of a grown-up or of a child who can stay at home with it, is no danger. */
export const hasMereFever = ({ hasFeverAlone, isGrownUp, fever }: Person): boolean =>
  hasFeverAlone && (isGrownUp || fever?.urgency === 'home');
