import { seek } from '../../lib/danger/danger';

/** Who listens when the exams become too much. */
export default {
  despair: `${seek('thoughts-of-self-harm')} ولو سنك أقل من ١٨ سنة، نجدة الطفل ١٦٠٠٠ كمان بتسمعك.`,
};
