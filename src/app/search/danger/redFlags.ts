import dangerEar from './ear/dangerEar.built';
import { listenWith } from './ear/listen';
import { warningsBy } from './warnings';

/** What the rules warn of, and what the search has learnt to hear besides. */
export const { matchRedFlags, mayBeDanger } = warningsBy(listenWith(dangerEar));
