import { ImageGallery, SourceLine } from '../../kit/blocks';
import { OutboundLink } from '../../kit/links';
import { drawnPictureCredits, type PhotoCredit, photoOf, topicPhotos } from './photos';

type Credit = Omit<PhotoCredit, 'src' | 'alt'>;

const noteOf = ({ note = 'تم التصغير فقط.' }: Credit) => note;

function CreditLinks({ artist, source, license, licenseUrl }: Credit) {
  return (
    <>
      <bdi>{artist}</bdi> · <OutboundLink href={source}>المصدر</OutboundLink> ·{' '}
      <OutboundLink href={licenseUrl || source}>
        <bdi>{license}</bdi>
      </OutboundLink>
    </>
  );
}

/** The photo of a page, a condition or a topic word, with its credit; nothing where there is none. */
export function TopicPhoto({ topic, label = '' }: { topic: string; label?: string }) {
  const photo = photoOf(topic, label);
  if (!photo) return null;
  return (
    <>
      <ImageGallery label="صورة تعليمية" items={[{ src: photo.src, alt: photo.alt, fit: 'contain' }]} />
      <SourceLine>
        {photo.alt}. للتوضيح العام، مش صورة لتشخيص الحالة. <CreditLinks {...photo} />. {noteOf(photo)}
      </SourceLine>
    </>
  );
}

/** Who made the pictures of a grid of tiles, by the photo keys of the tiles. */
export function PhotoCredits({ keys }: { keys: readonly (string | undefined)[] }) {
  const named = [...new Set(keys)].filter((key): key is string => Boolean(key));
  if (named.length === 0) return null;
  const photos = named.flatMap((key) => topicPhotos[key] ?? []);
  return (
    <details>
      <summary>مصادر الصور وتراخيصها</summary>
      {[...photos, ...drawnPictureCredits].map((credit) => (
        <SourceLine key={credit.source}>
          <CreditLinks {...credit} /> · {noteOf(credit)}
        </SourceLine>
      ))}
    </details>
  );
}
