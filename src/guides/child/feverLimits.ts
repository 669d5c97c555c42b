/**
 * From which temperature on a child needs help, by its age. Under the arm, where most people measure, it reads half a degree
 * less. The page about fever, its log and the search's warning all read this.
 */
export const feverLimits = {
  under3Months: { armpit: 37.5, words: '٣٨ (تحت الباط ٣٧ ونص)' },
  under6Months: { armpit: 38.5, words: '٣٩ (تحت الباط ٣٨ ونص)' },
  anyAge: { armpit: 39.5, words: '٤٠ (تحت الباط ٣٩ ونص)' },
} as const;

/** How much lower a temperature reads under the arm. */
const underTheArm = 0.5;

export interface Fever {
  urgency: 'emergency' | 'today' | 'home';
  /** So little is too much only if it was measured under the arm. */
  ifArmpit: boolean;
}

/** What holds for a child of this age with this temperature. */
export function feverOf(months: number, degrees: number): Fever {
  const { under3Months, under6Months, anyAge } = feverLimits;
  const { armpit } = months < 3 ? under3Months : months < 6 ? under6Months : anyAge;
  if (degrees < armpit) return { urgency: 'home', ifArmpit: false };
  return { urgency: months < 3 ? 'emergency' : 'today', ifArmpit: degrees < armpit + underTheArm };
}
