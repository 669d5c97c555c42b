import { below, oneOf, type Random, shuffledCopy } from '../../lib/random';
import { spyWordPairs } from './words';

export type SpyPhase = 'setup' | 'pass' | 'reveal' | 'talk' | 'vote' | 'guess' | 'result' | 'end';

export interface Spy {
  phase: SpyPhase;
  count: number;
  /** Players count from 0. */
  current: number;
  spy: number;
  word: string;
  category: string;
  /** The near word, or nothing. */
  spyCard: string;
  vote: number | undefined;
  seconds: number;
  outcome: string;
  options: readonly string[];
}

export type SpyAction =
  | { count: number }
  | { vote: number }
  | { guess: string }
  | 'deal'
  | 'show'
  | 'hide'
  | 'second'
  | 'toVote'
  | 'uncover'
  | 'end'
  | 'again';

export const leastPlayers = 3;
export const mostPlayers = 12;

/** The word among three others from any category. */
function optionsFor(word: string, random: Random): string[] {
  const pool = spyWordPairs.flatMap(({ pairs }) => pairs.flat()).filter((other) => other !== word);
  const decoys = new Set<string>();
  while (decoys.size < 3) decoys.add(oneOf(pool, random));
  return shuffledCopy([word, ...decoys], random);
}

function deal(game: Spy, random: Random): Spy {
  const { cat, pairs } = oneOf(spyWordPairs, random);
  const [first, second] = oneOf(pairs, random);
  const [word, near] = random() < 0.5 ? [first, second] : [second, first];
  return {
    ...game,
    phase: 'pass',
    current: 0,
    spy: below(game.count, random),
    word,
    category: cat,
    spyCard: random() < 0.6 ? near : '',
    vote: undefined,
    seconds: 60,
    outcome: '',
    options: word === game.word ? game.options : optionsFor(word, random),
  };
}

const outcomeOf = ({ word }: Spy, guess: string) =>
  guess === word ? 'الجاسوس عرف الكلمة — الجاسوس كسب!' : `غلط! الكلمة كانت «${word}» — اللاعبين كسبوا.`;

/** What each button does, in the one phase that has it. */
const steps: Record<Extract<SpyAction, string>, [SpyPhase, (game: Spy, random: Random) => Spy]> = {
  deal: ['setup', deal],
  show: ['pass', (game) => ({ ...game, phase: 'reveal' })],
  hide: [
    'reveal',
    (game) =>
      game.current + 1 < game.count
        ? { ...game, phase: 'pass', current: game.current + 1 }
        : { ...game, phase: 'talk' },
  ],
  second: [
    'talk',
    (game) => (game.seconds > 1 ? { ...game, seconds: game.seconds - 1 } : { ...game, seconds: 0, phase: 'vote' }),
  ],
  toVote: ['talk', (game) => ({ ...game, phase: 'vote' })],
  uncover: [
    'vote',
    (game) => (game.vote === undefined ? game : { ...game, phase: game.vote === game.spy ? 'guess' : 'result' }),
  ],
  end: ['result', (game) => ({ ...game, phase: 'end' })],
  again: ['end', (game) => ({ ...game, phase: 'setup' })],
};

export const spy = {
  start: (): Spy => ({
    phase: 'setup',
    count: 4,
    current: 0,
    spy: 0,
    word: '',
    category: '',
    spyCard: '',
    vote: undefined,
    seconds: 60,
    outcome: '',
    options: [],
  }),

  play(game: Spy, action: SpyAction, random: Random): Spy {
    if (typeof action === 'string') {
      const [phase, step] = steps[action];
      return game.phase === phase ? step(game, random) : game;
    }
    if ('count' in action) return { ...game, count: action.count };
    if ('vote' in action) return { ...game, vote: action.vote };
    return { ...game, phase: 'end', outcome: outcomeOf(game, action.guess) };
  },

  covered: (game: Spy): Spy => (game.phase === 'reveal' ? { ...game, phase: 'pass' } : game),
};
