import { learntTraitsOf } from '../../words/learntTraits';
import { asMeant } from '../queryTokens';

/** What the words of a text are known by: the stem of each, and its first letters, which a slip further on leaves whole. */
export function piecesOf(text: string): readonly string[] {
  const { words, stems } = learntTraitsOf(asMeant(text));
  return [...new Set([...stems.map((stem) => `${stem}.`), ...words.map((word) => word.slice(0, 4))])];
}
