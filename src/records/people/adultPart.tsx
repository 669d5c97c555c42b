import { ChoiceRow } from '../../kit/fields';
import type { Update } from '../../services/stores/store';
import type { AdultProfile } from '../adultRecord';

/** What each part of an adult's card gets. */
export interface AdultPart {
  p: AdultProfile;
  /** For what is typed or chosen: shown at once, and saved when typing rests. */
  set: (change: (fresh: AdultProfile) => AdultProfile) => void;
}

/** For lists: it tells whether the device kept the change. */
export interface AdultLists {
  p: AdultProfile;
  update: Update<AdultProfile>;
}

/** The answers that are one text each. */
export type Answer = {
  [Name in keyof AdultProfile]: AdultProfile[Name] extends string ? Name : never;
}[Exclude<keyof AdultProfile, 'id' | 'kind'>];

export const answer = ({ p, set }: AdultPart, name: Answer) => ({
  value: p[name],
  onChange: (text: string) => set((fresh) => ({ ...fresh, [name]: text })),
});

export interface QuestionProps extends AdultPart {
  name: Answer;
  label: string;
  options?: readonly (readonly [value: string, label: string])[];
  /** The section's heading asks already. */
  unseen?: boolean;
}

const yesOrNo = [
  ['yes', 'أيوه'],
  ['no', 'لا'],
] as const;

/** A question with a few short answers. */
export function Question({ name, label, options = yesOrNo, unseen, ...part }: QuestionProps) {
  return (
    <div class="dz-field">
      {!unseen && <span>{label}</span>}
      <ChoiceRow label={label} options={options} {...answer(part, name)} />
    </div>
  );
}

/** «مدخن» or «مدخنة»: the answers follow the person on the card, not the reader. */
export const yesNoOf = (yes: string, no: string) =>
  [
    ['yes', yes],
    ['no', no],
  ] as const;
