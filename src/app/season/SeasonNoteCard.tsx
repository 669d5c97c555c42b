import { Leaf } from 'lucide-preact';
import { BulletList, SectionCard, SourceLine } from '../../kit/blocks';
import { OutboundLink } from '../../kit/links';
import type { OccasionId } from './occasions';
import { seasonNotes } from './seasonNotes';

/** Short advice that fits the occasion of the day. */
export function SeasonNoteCard({ occ }: { occ: OccasionId | null }) {
  const note = occ && seasonNotes[occ];
  if (!note) return null;
  const { title, bullets, src, url } = note;
  return (
    <SectionCard
      title={
        <>
          <Leaf size={18} color="var(--success)" aria-hidden="true" /> {title}
        </>
      }
    >
      <BulletList items={bullets} />
      <SourceLine>
        المصدر: <OutboundLink href={url}>{src}</OutboundLink>
      </SourceLine>
    </SectionCard>
  );
}
