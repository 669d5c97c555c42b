import { shuffledCopy } from '../../../lib/random';
import {
  type LearnGameId,
  type LearnLetter,
  learnColours,
  learnEnglishWords,
  learnLetters,
  learnShapes,
} from './learnTables';

/** Questions for small children, made anew each time. Whoever cannot read yet finds the answer by picture or sound. */

/** What stands on a button, or large above the buttons. */
export interface LearnCard {
  /** Two cards with one id are the same answer. */
  id: string;
  text?: string;
  picture?: string;
  /** The colour of a round spot. */
  hex?: string;
  /** So many dots stand below the text, to be counted. */
  dots?: number;
  /** What a card without a text shows. */
  name?: string;
  /** The text is a word of this language. */
  lang?: 'en';
}

export interface LearnQuestion {
  q: string;
  big: readonly LearnCard[];
  opts: readonly LearnCard[];
  /** The id of the right card. */
  ans: string;
  /** What the listen button says; '' where there is nothing to hear. */
  say: string;
  lang?: 'en';
}

/** So many different ones, in random order. */
export const randomSample = <T>(list: readonly T[], n: number): T[] => shuffledCopy(list).slice(0, n);

const upTo = (most: number) => 1 + Math.floor(Math.random() * most);

type Four<T> = [T, T, T, T];

const four = <T>(list: readonly T[]) => randomSample(list, 4) as Four<T>;

/** Two letters have the same animal: never both of them in one question. */
function fourLetters(): Four<LearnLetter> {
  const mixed = shuffledCopy(learnLetters);
  return mixed
    .filter(({ picture }, at) => mixed.findIndex((other) => other.picture === picture) === at)
    .slice(0, 4) as Four<LearnLetter>;
}

const numberCard = (value: number): LearnCard => ({ id: String(value), text: String(value) });
/** Alone, the last letter of «وجه» looks like a five. */
const written = (l: string) => (l === 'ه' ? 'هـ' : l);
const letterCard = ({ l }: LearnLetter): LearnCard => ({ id: l, text: written(l) });
const wordCard = ({ l, word, picture }: LearnLetter): LearnCard => ({ id: l, text: word, picture });
const pictureCard = ({ word, picture }: LearnLetter): LearnCard => ({ id: picture, picture, name: word });
const colourCard = ({ name, hex }: (typeof learnColours)[number]): LearnCard => ({ id: name, text: name, hex });
const shapeCard = ({ name, picture }: (typeof learnShapes)[number]): LearnCard => ({ id: name, text: name, picture });

export const learnQuestionMakers: Readonly<Record<LearnGameId, () => LearnQuestion>> = {
  letters() {
    const rows = fourLetters();
    const [{ l, word }] = rows;
    const opts = shuffledCopy(rows).map(letterCard);
    return { q: `${word} — بتبدأ بحرف إيه؟`, big: [wordCard(rows[0])], opts, ans: l, say: word };
  },
  letters2() {
    const rows = fourLetters();
    const [{ l }] = rows;
    const opts = shuffledCopy(rows).map(wordCard);
    return { q: `فين الصورة اللي بتبدأ بحرف «${written(l)}»؟`, big: [letterCard(rows[0])], opts, ans: l, say: l };
  },
  count() {
    const n = upTo(6);
    const [row] = fourLetters();
    const drawn = four([1, 2, 3, 4, 5, 6, 7, 8, 9]);
    const numbers = drawn.includes(n) ? drawn : [n, ...drawn.slice(1)];
    const big = Array<LearnCard>(n).fill(pictureCard(row));
    return { q: 'فيه كام صورة؟', big, opts: shuffledCopy(numbers).map(numberCard), ans: String(n), say: String(n) };
  },
  numbers() {
    const first = upTo(6);
    const hidden = first + upTo(2);
    const sequence = [first, first + 1, first + 2, first + 3];
    return {
      q: 'الرقم الناقص إيه؟',
      big: sequence.map((value) => (value === hidden ? { id: '', text: '؟' } : numberCard(value))),
      opts: shuffledCopy([hidden, hidden + 1, hidden - 1, hidden + 2]).map(numberCard),
      ans: String(hidden),
      say: String(hidden),
    };
  },
  colors() {
    const rows = four(learnColours);
    const [{ name }] = rows;
    const opts = shuffledCopy(rows).map(colourCard);
    return { q: `دوس على اللون ${name}`, big: [{ id: name, text: name }], opts, ans: name, say: name };
  },
  shapes() {
    const rows = four(learnShapes);
    const [{ name, picture }] = rows;
    const opts = shuffledCopy(rows).map(shapeCard);
    return { q: 'الشكل ده اسمه إيه؟', big: [{ id: name, picture }], opts, ans: name, say: name };
  },
  english() {
    const rows = four(learnEnglishWords);
    const [{ en }] = rows;
    const opts = shuffledCopy(rows).map(({ en: id, ar, picture }) => ({ id, text: ar, picture }));
    return { q: `«${en}» معناها إيه؟`, big: [{ id: en, text: en, lang: 'en' }], opts, ans: en, say: en, lang: 'en' };
  },
  order() {
    const rising = randomSample([1, 2, 3, 4, 5, 6, 7, 8, 9], 3).sort((one, other) => one - other);
    const least = String(rising[0]);
    const opts = shuffledCopy(rising).map((value) => ({ ...numberCard(value), dots: value }));
    return { q: 'دوس على الأصغر رقم', big: rising.map(numberCard), opts, ans: least, say: least };
  },
  same() {
    const rows = fourLetters();
    const opts = shuffledCopy(rows).map(pictureCard);
    return { q: 'فين الشكل اللي زي اللي فوق؟', big: [pictureCard(rows[0])], opts, ans: rows[0].picture, say: '' };
  },
  odd() {
    const [usual, odd] = fourLetters();
    const opts = shuffledCopy([usual, usual, usual, odd]).map(pictureCard);
    return { q: 'مين الغريب؟', big: [], opts, ans: odd.picture, say: '' };
  },
};

export const roundLength = 8;

/** The questions of a round. A child who sees the same one twice in a row thinks that its tap was lost. */
export function newRound(game: LearnGameId): LearnQuestion[] {
  const round: LearnQuestion[] = [];
  for (let tries = 0; round.length < roundLength; tries++) {
    const question = learnQuestionMakers[game]();
    if (question.ans !== round[round.length - 1]?.ans || tries > 50) round.push(question);
  }
  return round;
}
