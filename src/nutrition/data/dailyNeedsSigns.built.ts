import { seek } from '../../lib/danger/danger';

/** Weight that goes by itself is no success of a diet. */
export default {
  weight: seek(
    'thirsty-and-vomits-or-pants',
    ['thirst-urine-weight-loss', 'العطش والبول زادوا من غير سبب'],
    ['weight-loss-or-night-sweats', 'الوزن بينزل من غير رجيم'],
  ),
};
