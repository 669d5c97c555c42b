import { toMasculine } from './masculineWords';

/**
 * What was ticked is kept as the text of its line. Lines that speak to her by now were kept as a man still reads them: the
 * tick goes along.
 */
export const inWordsOfToday = (texts: string[], lines: readonly string[]): string[] =>
  texts.map((text) => lines.find((line) => toMasculine(line) === text) ?? text);
