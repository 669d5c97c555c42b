import { defineBelongings } from '../../services/people/personStore';
import { currentRoutePath } from '../../services/route';
import { type Drafts, keepDrafts } from '../../services/stores/drafts';
import { isFields, storageGet, storageRemove, storageSet } from '../../services/stores/storage';
import type { FieldTable } from './fieldTable';

/** What is half typed in forms, by whom it is about: never shown in the form of somebody else. */

export type Typed = Record<string, string | boolean>;

/** A photo is chosen anew more quickly than it is written at every key press. */
const longestText = 10_000;

const readTyped = (json: unknown): Typed | undefined =>
  isFields(json)
    ? Object.fromEntries(
        Object.entries(json).flatMap(([name, value]) =>
          typeof value === 'string' || typeof value === 'boolean' ? [[name, value]] : [],
        ),
      )
    : undefined;

const withoutPhotos = (typed: Typed): Typed =>
  Object.fromEntries(Object.entries(typed).filter(([, value]) => String(value).length <= longestText));

const readForms = (json: unknown): Record<string, Typed> =>
  Object.fromEntries(
    Object.entries(isFields(json) ? json : {}).flatMap(([form, typed]) => {
      const sound = readTyped(typed);
      return sound ? [[form, sound]] : [];
    }),
  );

/** Forms that take a while to fill, by person and by the form's name. They outlive the closed app, not their person. */
const longForms = keepDrafts('forms', readForms, { get: storageGet, set: storageSet, remove: storageRemove });

const drafts = new WeakMap<FieldTable, Drafts<Typed>>();
const opened: Drafts<Typed>[] = [];

defineBelongings({
  key: 'half-typed-forms',
  forget(personId) {
    for (const kept of [longForms, ...opened]) kept.delete(personId);
  },
  subscribe: () => () => {},
  isDamaged: () => false,
});

function keepLong(form: string, who: string, typed?: Typed): void {
  const { [form]: before, ...others } = longForms.get(who) ?? {};
  if (typed) longForms.set(who, { ...others, [form]: withoutPhotos(typed) });
  else if (before && Object.keys(others).length > 0) longForms.set(who, others);
  else if (before) longForms.delete(who);
}

function draftsOf(fields: FieldTable): Drafts<Typed> {
  const known = drafts.get(fields);
  if (known) return known;
  // Nothing else tells one form from another when the app is loaded anew. A new build may word the labels otherwise.
  const kept = keepDrafts([currentRoutePath(), ...Object.keys(fields)].join(' '), readTyped);
  drafts.set(fields, kept);
  opened.push(kept);
  return kept;
}

export interface DraftedForm {
  fields: FieldTable;
  /** Whose notebook it is: what was typed for one person never ends up with another. */
  who?: string | undefined;
  /**
   * Names a form that takes more than half a minute to fill: what is typed there outlives even the closed app. Never for
   * what is secret.
   */
  long?: string | undefined;
}

export const draftOf = ({ fields, who = '', long }: DraftedForm): Typed | undefined =>
  draftsOf(fields).get(who) ?? (long ? longForms.get(who)?.[long] : undefined);

/** Without anything typed the draft is gone. */
export function keepDraft({ fields, who = '', long }: DraftedForm, typed?: Typed): void {
  if (typed) draftsOf(fields).set(who, typed);
  else draftsOf(fields).delete(who);
  if (long) keepLong(long, who, typed);
}
