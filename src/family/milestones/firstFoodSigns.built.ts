import { seek } from '../../lib/danger/danger';

/** What a first taste can do. */
export default {
  allergy: seek('throat-or-tongue-swelling', 'allergy-rash-with-vomiting-or-dizziness', [
    'allergy-dizzy-or-hoarse-without-rash',
    'خلال ساعة من أكلة حصلت كحة مش بتقف أو صفير',
  ]),
  beans: seek('after-beans-pale-and-dark-urine'),
};
