import spoken from '../data/spokenDangers.txt?raw';
import { normalizeArabicQuestion } from './questionText';
import writtenWords from './writtenWords.built';

const written = new Set(`${writtenWords.arabic} ${writtenWords.english}`.split(' '));
const words = new Set(
  normalizeArabicQuestion(spoken.slice(spoken.indexOf('\n\n')))
    .toLowerCase()
    .split(' '),
);
const rare = [...words].filter((word) => !written.has(word));

/** Words that the rules listen for, and that hardly anybody writes. Nothing is learnt from them. */
export default {
  arabic: rare.filter((word) => /^[ء-ي]{2,}$/.test(word)).join(' '),
  english: rare.filter((word) => /^[a-z]{2,}$/.test(word)).join(' '),
};
