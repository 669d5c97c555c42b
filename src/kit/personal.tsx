import { PageLink } from './links';

/** Looks of the personal pages, the lock screen and the safety page: classes of the kit. */
export const personalCardStyle = 'dz-card is-acc';
export const personalButtonStyle = 'dz-btn';
export const personalPlainButtonStyle = 'dz-btn is-quiet';
export const personalSmallTextStyle = 'dz-small';

/** Closes the pages that hold a person's own notes. */
export function PersonalNotebookDisclaimer() {
  return (
    <p class={personalSmallTextStyle}>
      الصفحة دي مفكرة ليكي على جهازك بس، مش تشخيص. لو في حاجة قلقاكي اسألي الدكتور أو الصيدلي. وفي الطوارئ افتحي{' '}
      <PageLink to="/emergency-numbers">أرقام الطوارئ</PageLink>.
    </p>
  );
}
