import { readGender } from '../../../services/text/gender';
import { normalizeArabicQuestion } from '../words/questionText';
import { tokenizeQuestion } from './questionStems';
import { bodyPartWords } from './questionWords';
import { questionBigrams, type SymptomIndexEntry, symptomPageIndex } from './symptomIndex';
import { withSynonyms } from './symptomSynonyms';

const bodyParts: ReadonlySet<string> = new Set(bodyPartWords.trim().split(/\s+/));

export interface SymptomMatch extends Pick<SymptomIndexEntry, 'route' | 'name' | 'cat' | 'doc'> {
  score: number;
  /** What the shared words weigh. It decides between equal scores. */
  w: number;
  /** Up to three symptoms of the page that share words with the description. */
  why: readonly string[];
}

/** A description, ready to be compared with every page. */
interface Asked {
  words: ReadonlySet<string>;
  weightOf: (word: string) => number;
  /** The weight of the typed words that any page holds. */
  whole: number;
  pairs: readonly string[];
  text: string;
}

function prepare(description: string): Asked | undefined {
  const { IDX, DF } = symptomPageIndex();
  const typed = tokenizeQuestion(description);
  const weightOf = (word: string) =>
    Math.log(1 + IDX.length / Math.max(1, DF.get(word) ?? 0)) * (bodyParts.has(word) ? 2 : 1);
  const whole = [...new Set(typed)].filter((word) => DF.has(word)).reduce((sum, word) => sum + weightOf(word), 0);
  if (whole <= 0) return undefined;
  return {
    words: withSynonyms(typed),
    weightOf,
    whole,
    pairs: questionBigrams(description),
    text: normalizeArabicQuestion(description),
  };
}

/** The symptoms of which more than a third of the words were described. */
function sharedSymptoms({ sym, symT }: SymptomIndexEntry, { words }: Asked): string[] {
  const isShared = (stems: readonly string[] = []) => {
    const shared = stems.filter((stem) => words.has(stem)).length;
    return shared > 0 && shared / stems.length >= 0.34;
  };
  return sym.filter((_, at) => isShared(symT[at])).slice(0, 3);
}

function nameBonus({ nameT }: SymptomIndexEntry, { text }: Asked): number {
  const found = [...nameT].filter((stem) => text.includes(stem)).length;
  return found > 0 ? 0.3 * Math.min(1, found / Math.max(1, nameT.size) + 0.4) : 0;
}

/** A page with enough in common, or nothing. */
function matchOf(entry: SymptomIndexEntry, asked: Asked): SymptomMatch | undefined {
  const shared = [...asked.words].filter((word) => entry.set.has(word));
  if (shared.length === 0) return undefined;
  const w = shared.reduce((sum, word) => sum + asked.weightOf(word), 0);
  const why = sharedSymptoms(entry, asked);
  const hasPair = asked.pairs.some((pair) => entry.bg.has(pair));
  const score = w / asked.whole + (hasPair ? 0.4 : 0) + nameBonus(entry, asked) + (why.length > 0 ? 0.1 : 0);
  const isSure = (shared.length >= 2 && score >= 0.3) || score >= 0.55;
  if (!isSure && score < 0.35) return undefined;
  const { route, name, cat, doc } = entry;
  return { route, name, cat, doc, score: isSure ? score : score * 0.9, w, why };
}

/** The pages whose symptoms come closest to a description, best first, at most six. It is no diagnosis. */
export function matchSymptoms(description: string): SymptomMatch[] {
  const asked = prepare(description);
  if (!asked) return [];
  const gender = readGender();
  return symptomPageIndex()
    .IDX.filter(({ g }) => !g || !gender || g === gender)
    .flatMap((entry) => matchOf(entry, asked) ?? [])
    .sort((a, b) => b.score - a.score || b.w - a.w || a.name.localeCompare(b.name))
    .slice(0, 6);
}
