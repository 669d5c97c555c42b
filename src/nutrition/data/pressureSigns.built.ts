import { adviceOf, seek } from '../../lib/danger/danger';

/** What the guide's table of dangers says about a reading: of a high one always in one line, and whole when it is high or low. */
export default {
  line: seek('pressure-180-with-signs'),
  low: adviceOf([
    'pressure-low-with-signs',
    'pressure-low-with-fever',
    'faint-old-or-heart-patient',
    'pregnant-fainted',
    'faint-recovered',
  ]),
  high: adviceOf([
    'pressure-180-with-signs',
    'pregnant-pressure-160',
    'pressure-180-without-signs',
    'pregnant-pressure-140',
    'pressure-140-two-days',
  ]),
};
