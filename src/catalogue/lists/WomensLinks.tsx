import { SectionCard } from '../../kit/blocks';
import { TileGrid } from '../../kit/links';
import { PictureBadge } from '../../kit/StaticSvg';
import { pageExists } from '../../services/route';
import { PhotoCredits } from '../pictures/TopicPhoto';
import type { AudiencePageData } from './audiencePages.built';

/** The sub-hubs of women's health. */
export function WomensTopics({ tiles }: { tiles: AudiencePageData['topics'] }) {
  return (
    <SectionCard label="صحة النساء" heading="أقسام حسب الموضوع">
      <TileGrid label="أقسام حسب الموضوع" tiles={tiles} />
      <PhotoCredits keys={tiles.map(({ photo }) => photo)} />
    </SectionCard>
  );
}

const drawing = (shapes: string) =>
  `<svg viewBox="0 0 48 48" fill="none" stroke="currentColor" stroke-width="2.2">${shapes}</svg>`;

const womensChips = [
  {
    to: '/contraception',
    label: 'وسائل منع الحمل',
    picture: drawing(
      '<rect x="6" y="14" width="36" height="20" rx="10" transform="rotate(-30 24 24)"/><path d="M17 31 31 17"/>',
    ),
  },
  {
    to: '/menstrual-symptoms',
    label: 'أعراض الدورة الشهرية',
    picture: drawing('<path d="M24 7C18 16 13 22 13 29a11 11 0 0 0 22 0c0-7-5-13-11-22z"/>'),
  },
];

/** Pages that stand among the stages of life. */
export const WomensChips = () => (
  <>
    {womensChips
      .filter(({ to }) => pageExists(to))
      .map(({ to, label, picture }) => (
        <a key={to} href={`#${to}`} class="dz-chip">
          <PictureBadge picture={picture} />
          {label}
        </a>
      ))}
  </>
);
