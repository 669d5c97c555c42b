import type { ComponentChildren } from 'preact';
import { Callout } from '../kit/blocks';

/** Tells when the sources were read, and that no doctor has reviewed the page. */
export function ReviewNote({ children }: { children: ComponentChildren }) {
  return <Callout title="مراجعة مصادر — آخر تحديث ١٩ ديسمبر ٢٠٢٦">{children}</Callout>;
}

export const SourceReviewNote = () => (
  <ReviewNote>
    مراجعة مصادر، مش مراجعة طبية: المعلومات للتوعية فقط، والدكتور هو اللي يحدد التشخيص والدوا والجرعة، ومتوقفيش أو تغيّري
    دوا من نفسك.
  </ReviewNote>
);
