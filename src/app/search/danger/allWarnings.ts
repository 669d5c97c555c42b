import { warningsBy } from './decideWarnings';
import dangerEar from './learnt/dangerEar.built';
import { listenWith } from './learnt/listen';

/** What the rules warn of, and what the search has learnt to hear besides. */
export const { matchRedFlags, mayBeDanger } = warningsBy(listenWith(dangerEar));
