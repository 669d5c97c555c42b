import { addTo } from '../../../lib/addTo';
import { inArabicLetters, likeLetters, vowelsApart } from './soundKey';
import writtenWords from './writtenWords.built';

/** A word without what Latin letters may lack: its vowels, but for the first letter, and an 'ه' at its end. */
const consonantsOf = (arabic: string): string => arabic.charAt(0) + arabic.slice(1).replace(/[اويء]|ه$/g, '');

/** Vowels that differ so much are another word's. */
const tooFar = 2;

/** Fewer of them are shared by too many words. */
const leastConsonants = 2;

const english = new Set(writtenWords.english.split(' '));

let written: ReadonlyMap<string, readonly string[]> | undefined;

/** By their consonants. Only who types Latin letters waits for it. */
function arabicWords() {
  if (written) return written;
  const words = new Map<string, string[]>();
  for (const word of writtenWords.arabic.split(' ')) addTo(words, consonantsOf(likeLetters(word)), word);
  written = words;
  return words;
}

/** The word whose vowels are nearest. Of several it is the one that people write most. */
function writtenAs(latin: string): string | undefined {
  const consonants = consonantsOf(likeLetters(inArabicLetters(latin)));
  let nearest: string | undefined;
  let least = tooFar;
  for (const word of consonants.length < leastConsonants ? [] : (arabicWords().get(consonants) ?? [])) {
    const apart = vowelsApart(latin, word);
    if (apart < least) [nearest, least] = [word, apart];
  }
  return nearest;
}

/** "The", "and", "in", "with", "to" and "will" stand before a word without a blank. */
const joined = /^(?:el|ha|[wfblh])(?=..)/;

/** Small words that sound like longer ones. */
const small = new Map(
  'ana:انا 3ala:علي fe:في fi:في la:لا la2:لا wala:ولا ya:يا eh:ايه 7ad:حد 3en:عين beda:بيضتي elbeda:بيضتي'
    .split(' ')
    .map((pair) => pair.split(':') as [latin: string, arabic: string]),
);

/** A word in Latin letters as people write it in Arabic ones: 'gedo' is 'جدو' and 'nar' 'نار'. English words stay as they are. */
export function fromLatin(latin: string): string {
  if (english.has(latin)) return latin;
  // 'th' may be two letters: 'sa3etha'.
  const known = (word: string) => small.get(word) ?? writtenAs(word) ?? writtenAs(word.replace('th', 't7'));
  const whole = known(latin);
  if (whole) return whole;
  const [before = ''] = joined.exec(latin) ?? [];
  const rest = before && known(latin.slice(before.length));
  return rest ? inArabicLetters(before.replace('ha', 'h')) + rest : inArabicLetters(latin);
}
