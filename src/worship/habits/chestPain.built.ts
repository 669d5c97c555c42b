import { seek } from '../../lib/danger/danger';

/** A heart attack and an asthma attack feel like fear to many, and so does the gas of a heater: no slow breathing may hold up the call. */
export default seek(
  'chest-pain-does-not-go',
  'panic-like-first-time',
  'cannot-finish-a-sentence',
  'asthma-inhaler-does-not-help',
  'panic-does-not-settle',
  ['faint-during-exercise-or-lying', 'الإغماء معاه ألم صدر أو دقات سريعة أو ضيق نفس'],
  'heater-fainted-or-confused',
);
