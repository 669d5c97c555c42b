import { addTo } from '../../../lib/addTo';
import { inArabicLetters, likeLetters, vowelsApart } from './soundKey';

/** A word without what Latin letters may lack: its vowels, but for the first letter, and an 'ه' at its end. */
const consonantsOf = (arabic: string): string => arabic.charAt(0) + arabic.slice(1).replace(/[اويء]|ه$/g, '');

/** Vowels that differ so much are another word's. */
const tooFar = 2;

/** Fewer of them are shared by too many words. */
const leastConsonants = 2;

/** "The", "and", "in", "with", "to" and "will" stand before a word without a blank. */
const joined = /^(?:el|ha|[wfblh])(?=..)/;

/** Small words that sound like longer ones. */
const small = new Map(
  'ana:انا 3ala:علي fe:في fi:في la:لا la2:لا wala:ولا ya:يا eh:ايه 7ad:حد 3en:عين beda:بيضتي elbeda:بيضتي'
    .split(' ')
    .map((pair) => pair.split(':') as [latin: string, arabic: string]),
);

/** What people write, the most frequent words first. */
export interface WrittenWords {
  arabic: string;
  english: string;
}

function byConsonants(words: string): ReadonlyMap<string, readonly string[]> {
  const found = new Map<string, string[]>();
  for (const word of words.split(' ')) addTo(found, consonantsOf(likeLetters(word)), word);
  return found;
}

/** Reads words in Latin letters as people write them in Arabic ones: 'gedo' is 'جدو' and 'nar' 'نار'. English ones stay. */
export function latinReader({ arabic, english }: WrittenWords): (latin: string) => string {
  const isEnglish = new Set(english.split(' '));
  let written: ReadonlyMap<string, readonly string[]> | undefined;

  /** The word whose vowels are nearest. Of several it is the one that people write most. */
  function writtenAs(latin: string): string | undefined {
    // Only who types Latin letters waits for it.
    written ??= byConsonants(arabic);
    const consonants = consonantsOf(likeLetters(inArabicLetters(latin)));
    let nearest: string | undefined;
    let least = tooFar;
    for (const word of consonants.length < leastConsonants ? [] : (written.get(consonants) ?? [])) {
      const apart = vowelsApart(latin, word);
      if (apart < least) [nearest, least] = [word, apart];
    }
    return nearest;
  }

  // 'th' may be two letters: 'sa3etha'.
  const known = (word: string) => small.get(word) ?? writtenAs(word) ?? writtenAs(word.replace('th', 't7'));
  return (latin) => {
    if (isEnglish.has(latin)) return latin;
    const whole = known(latin);
    if (whole) return whole;
    const [before = ''] = joined.exec(latin) ?? [];
    const rest = before && known(latin.slice(before.length));
    return rest ? inArabicLetters(before.replace('ha', 'h')) + rest : inArabicLetters(latin);
  };
}
