import { breakFast, seek } from '../../lib/danger/danger';

/** What ends the fast before a blood test, and what cannot wait after it, as the guide's table of dangers has it. */
export default {
  breakFast: breakFast(['fasting-sugar-under-70']),
  after: seek(
    'sugar-low-confused-or-not-rising',
    'faint-not-awake-in-a-minute',
    ['bleeding-ten-minutes', 'لسه بينزف بعد ١٠ دقايق ضغط'],
    'lab-calls-about-danger',
  ),
};
