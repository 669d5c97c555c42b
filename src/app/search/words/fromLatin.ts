import { latinReader } from './latinReader';
import waitedFor from './waitedFor.built';
import writtenWords from './writtenWords.built';

/** A word in Latin letters as people write it in Arabic ones, also where only a rule waits for it. */
export const fromLatin = latinReader({
  arabic: `${writtenWords.arabic} ${waitedFor.arabic}`,
  english: `${writtenWords.english} ${waitedFor.english}`,
});
