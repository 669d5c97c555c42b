import { toLatinDigits } from '../../lib/digits';

/** Milk teeth from the middle of the mouth outwards, as the American Dental Association's chart has them. */
export const primaryTeethTypes = [
  {
    id: 'c',
    name: 'القاطع الأمامي',
    color: '#b79cf2',
    erupts: ['٨-١٢ شهر', '٦-١٠ شهر'],
    replaced: ['٦-٧ سنين', '٦-٧ سنين'],
  },
  {
    id: 'l',
    name: 'القاطع الجانبي',
    color: '#5fb7a5',
    erupts: ['٩-١٣ شهر', '١٠-١٦ شهر'],
    replaced: ['٧-٨ سنين', '٧-٨ سنين'],
  },
  { id: 'k', name: 'الناب', color: '#e0a24a', erupts: ['١٦-٢٢ شهر', '١٧-٢٣ شهر'], replaced: ['١٠-١٢ سنة', '٩-١٢ سنة'] },
  {
    id: 'm1',
    name: 'الضرس الأول',
    color: '#e27a7a',
    erupts: ['١٣-١٩ شهر', '١٤-١٨ شهر'],
    replaced: ['٩-١١ سنة', '٩-١١ سنة'],
  },
  {
    id: 'm2',
    name: 'الضرس التاني',
    color: '#6aa8e8',
    erupts: ['٢٥-٣٣ شهر', '٢٣-٣١ شهر'],
    replaced: ['١٠-١٢ سنة', '١٠-١٢ سنة'],
  },
] as const;

/** Permanent teeth: when they come, above and below. */
const permanentTeethTable: readonly (readonly [name: string, above: string, below: string])[] = [
  ['القاطع الأمامي', '٧-٨ سنين', '٦-٧ سنين'],
  ['القاطع الجانبي', '٨-٩ سنين', '٧-٨ سنين'],
  ['الناب', '١١-١٢ سنة', '٩-١٠ سنين'],
  ['الضرس الصغير الأول', '١٠-١١ سنة', '١٠-١٢ سنة'],
  ['الضرس الصغير التاني', '١٠-١٢ سنة', '١١-١٢ سنة'],
  ['الضرس الأول (ضرس السادسة)', '٦-٧ سنين', '٦-٧ سنين'],
  ['الضرس التاني', '١٢-١٣ سنة', '١١-١٣ سنة'],
  ['ضرس العقل', '١٧-٢١ سنة', '١٧-٢١ سنة'],
];

/** '١٣-١٩ شهر' begins with 13. */
const firstNumber = (age: string) => Number.parseInt(toLatinDigits(age), 10);

export const primaryTeethByEruption = [...primaryTeethTypes].sort(
  ({ erupts: [one] }, { erupts: [other] }) => firstNumber(one) - firstNumber(other),
);
export const permanentTeethByEruption = [...permanentTeethTable].sort(
  ([, one], [, other]) => firstNumber(one) - firstNumber(other),
);
