import { PageLink } from '../../kit/links';

/** Whoever changes phones with a copy of some people alone would leave the rest behind. */
export const WholePhone = () => (
  <>
    {' '}
    هتغيري الموبايل؟ <PageLink to="/safety?at=backup">احفظي كل اللي عليه</PageLink>.
  </>
);

/** The backup itself, where the device neither downloads nor copies: it can be copied by hand. */
export function BackupText({ text }: { text: string }) {
  if (!text) return null;
  return (
    <textarea
      class="dz-ltr dz-small"
      aria-label="نص النسخة"
      readOnly
      rows={4}
      value={text}
      onFocus={(event) => event.currentTarget.select()}
    />
  );
}
