import { traitsOf } from '../words/traits';
import { isSaid, type Phrase, type Places, phraseEnds, placesOf } from './rules/phrases';
import spokenDangers from './rules/spokenDangers.built';

const { tale, awake, grownUp, child, feverAlone, monthAlone, herself, someone, firstPerson, somebodyElse, afterBirth } =
  spokenDangers.tellings;

export const isChild = (places: Places): boolean => isSaid(child, places);

export const tellsOfChild = (text: string): boolean => isChild(placesOf(traitsOf(text)));

export const isAfterBirth = (places: Places): boolean => isSaid(afterBirth, places);

const firstOf = (phrase: Phrase, places: Places): number => Math.min(...phraseEnds(phrase, places));

/** How many words may stand before the one that says that it is a tale. */
const opening = 3;

export const isTale = (places: Places): boolean => firstOf(tale, places) <= opening && !isSaid(awake, places);

/** An age or a temperature of somebody who is no child. */
export const isGrownUp = (places: Places): boolean => isSaid(grownUp, places) && !isChild(places);

const saysNothingBut = (phrase: Phrase) => {
  const its = new Set(phrase.flat(2));
  return (stems: readonly string[]): boolean => stems.every((stem) => its.has(stem) || /^\d/.test(stem));
};

/** Nothing is told besides a fever, whose it is and how long it has lasted. */
export const isFeverAlone = saysNothingBut(feverAlone);

/** She says how far her pregnancy is, and nothing else. */
export const isMonthAlone = saysNothingBut(monthAlone);

/** Somebody else thinks of death: nobody speaks of herself before that is said, or a person comes first and she not at all. */
export const isSomebodyElse = (places: Places): boolean =>
  firstOf(somebodyElse, places) < firstOf(herself, places) ||
  (firstOf(someone, places) === 0 && !isSaid(firstPerson, places));
