import rules from './data/spokenDangers.txt?raw';
import { tellings } from './data/tellings';
import type { Phrase } from './phrases';
import { readPhrase, readRules } from './plainWords';

/** The words as those of a text are compared. */
export default {
  rules: readRules(rules),
  tellings: Object.fromEntries(
    Object.entries(tellings).map(([name, words]) => [name, readPhrase(words, new Map())]),
  ) as Record<keyof typeof tellings, Phrase>,
};
