import { traitsOf } from '../../words/traits';
import { asMeant } from '../queryTokens';

/** Each word of a text in pieces of so many letters, where it begins and ends too: a slip of the finger leaves most whole. */
export const pieceLength = 4;

export function piecesOf(text: string): readonly string[] {
  const pieces = new Set<string>();
  for (const word of traitsOf(asMeant(text)).words) {
    const whole = `<${word}>`;
    for (let end = pieceLength; end <= whole.length; end++) pieces.add(whole.slice(end - pieceLength, end));
  }
  return [...pieces];
}
