import { seek } from '../../lib/danger/danger';

/** What the guide's table of dangers says to a reading that needs a doctor, as the readings log says it too. */
export default {
  pressure: seek('pressure-180-with-signs', 'pressure-180-without-signs'),
  pregnantHigh: seek('pregnant-pressure-160'),
  pregnant: seek('pregnant-pressure-140'),
  sugarHigh: seek(
    'sugar-high-drowsy-or-confused',
    'sugar-high-with-vomiting-or-fast-breath',
    'lab-glucose-500',
    'sugar-above-300',
  ),
  pressureTwoDays: seek('pressure-140-two-days'),
  pregnantSugar: seek('pregnant-sugar-high'),
  pregnantFasting: seek(['lab-marked-abnormal', 'سكر الحامل وهي صايمة ٩٢ أو أكتر']),
  childSugar: seek('child-sugar-high'),
  sugarRaised: seek('sugar-high-first-time'),
  pressureLow: seek('pressure-low-with-signs', 'pressure-low-with-fever'),
  sugarLow: seek('sugar-low-confused-or-not-rising', 'sugar-low-often'),
};
