import { latinReader } from './latinReader';
import { traitsReader } from './traitsReader';
import writtenWords from './writtenWords.built';

/** What a text is known by to whatever is learnt from sentences: a word that only a rule waits for changes nothing there. */
export const learntTraitsOf = traitsReader(latinReader(writtenWords));
