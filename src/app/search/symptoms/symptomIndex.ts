import { tokenizeQuestion } from './questionStems';
import symptomPages, { type SexFlag, type SymptomPage } from './symptomPages.built';

/** A page that lists symptoms. */
export interface SymptomIndexEntry {
  g?: SexFlag | undefined;
  route: string;
  name: string;
  /** Its audience, or the caption of its section. */
  cat: string;
  /** The kind of doctor who usually sees such a complaint. */
  doc: string;
  sym: readonly string[];
  /** The stems of each of them. */
  symT: readonly (readonly string[])[];
  /** The stems of its symptoms and its name. */
  set: ReadonlySet<string>;
  /** The stems of its name alone. */
  nameT: ReadonlySet<string>;
  /** The pairs of neighbouring stems in each symptom and in the name. */
  bg: ReadonlySet<string>;
}

const pairsOf = (stems: readonly string[]) => stems.slice(1).map((stem, at) => `${stems[at]} ${stem}`);

/** Each two neighbouring stems of a text. */
export const questionBigrams = (text: string): string[] => pairsOf(tokenizeQuestion(text));

function entryOf({ route, name, cat = '', doc, symptoms, g }: SymptomPage): SymptomIndexEntry {
  const sym = symptoms.filter(Boolean);
  const symT = sym.map(tokenizeQuestion);
  const nameStems = tokenizeQuestion(name);
  return {
    g,
    route,
    name: name.trim(),
    cat: cat.trim(),
    doc,
    sym,
    symT,
    set: new Set([...symT.flat(), ...nameStems]),
    nameT: new Set(nameStems),
    bg: new Set([...symT, nameStems].flatMap(pairsOf)),
  };
}

export interface SymptomIndex {
  IDX: readonly SymptomIndexEntry[];
  /** For each stem the number of pages that hold it. */
  DF: ReadonlyMap<string, number>;
}

let built: SymptomIndex | undefined;

/** The index with the frequency of its stems, built when it is first asked for. */
export function symptomPageIndex(): SymptomIndex {
  if (built) return built;
  const IDX = symptomPages.map(entryOf);
  const DF = new Map<string, number>();
  for (const { set } of IDX) for (const stem of set) DF.set(stem, (DF.get(stem) ?? 0) + 1);
  built = { IDX, DF };
  return built;
}
