import { seek } from '../../lib/danger/danger';

/** Who listens when it becomes too much, also to a child. */
export default {
  despair: `${seek('thoughts-of-self-harm')} ولو سنك أقل من ١٨ سنة، نجدة الطفل ١٦٠٠٠ كمان بتسمعك.`,
};
