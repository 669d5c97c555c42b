import { toLatinDigits } from '../../lib/digits';
import { parseDecimalInput } from '../../lib/typedNumber';
import { isFields, parseJson, storageGet } from '../../services/stores/storage';
import { defineStore, useStore } from '../../services/stores/store';
import { fieldsOf, textOf, textsOf } from '../../services/stores/storedJson';
import { readGender } from '../../services/text/gender';
import { type AdultProfile, yearsSince } from '../adultRecord';
import { adultProfiles } from '../adults';

export interface ForMeProfile {
  /** Up to three digits, or ''. */
  age: string;
  sex: 'm' | 'f' | '';
  /** 'p' while pregnant, 'b' while breastfeeding or after birth. */
  preg: '' | 'p' | 'b';
  /** Codes of `forMeConditionChips`, in the order in which they were chosen. */
  cond: string[];
}

const oneOf = <Value extends string>(json: unknown, ...values: readonly Value[]): Value | '' =>
  values.find((value) => value === json) ?? '';

/** What the page was told. Nothing while nobody has changed anything. */
export const forMe = defineStore<ForMeProfile | undefined>({
  key: 'kirot-forme-v1',
  read(json) {
    if (json === undefined) return undefined;
    const { age, sex, preg, cond } = fieldsOf(json);
    return {
      age: toLatinDigits(textOf(age)).replace(/\D/g, '').slice(0, 3),
      sex: oneOf(sex, 'm', 'f'),
      preg: oneOf(preg, 'p', 'b'),
      cond: textsOf(cond),
    };
  },
});

const yearMs = 365.25 * 86_400_000;

/** From the registration: the date of birth, or else the age as it was typed. */
function registeredAge(): string {
  const registration = parseJson(storageGet('kirot-reg-v1'));
  if (!isFields(registration)) return '';
  const birth = textOf(registration.birth);
  const age = birth
    ? Math.floor((Date.now() - Date.parse(birth)) / yearMs)
    : Number.parseInt(toLatinDigits(textOf(registration.age)), 10) + yearsSince(textOf(registration.at));
  return age > 0 || (birth && age === 0) ? String(age) : '';
}

/** From the health file: the year of birth stays true, an age was true when it was typed. */
function recordedAge({ birthYear, age }: Pick<AdultProfile, 'birthYear' | 'age'>): string {
  const year = parseDecimalInput(birthYear);
  const years = year > 1900 ? new Date().getFullYear() - year : Math.floor(parseDecimalInput(age));
  return years > 0 ? String(years) : '';
}

const conditionWords: readonly (readonly [code: string, word: RegExp])[] = [
  ['dm', /سكر/],
  ['bp', /ضغط/],
  ['th', /درق/],
  ['an', /[أا]نيميا/],
];

/** What other pages know already. */
export function firstForMeProfile(): ForMeProfile {
  const { adults, active } = adultProfiles.load();
  const adult = adults.find(({ id }) => id === active) ?? adults[0];
  const illnesses = adult?.chronic.map(({ disease }) => disease).join(' ') ?? '';
  return {
    age: registeredAge() || (adult ? recordedAge(adult) : ''),
    sex: readGender(),
    preg: adult?.pregnant === 'yes' ? 'p' : adult?.pregnant === 'bf' ? 'b' : '',
    cond: [
      ...conditionWords.filter(([, word]) => word.test(illnesses)).map(([code]) => code),
      ...(adult?.smoker === 'yes' ? ['sm'] : []),
    ],
  };
}

/** [the profile, change some of it]. */
export function useForMe(): [ForMeProfile, (change: Partial<ForMeProfile>) => boolean] {
  const [stored, update] = useStore(forMe);
  return [
    stored ?? firstForMeProfile(),
    (change) => update((fresh) => ({ ...(fresh ?? firstForMeProfile()), ...change })),
  ];
}
