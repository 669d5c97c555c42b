import { PageLink } from '../../kit/links';
import { UserText } from '../../kit/UserText';
import { adultProfiles } from '../../records/adults';
import { childRecords } from '../../records/children';
import { lastReading, type NotedReading } from '../../records/lastReadings';
import { personalTools } from '../../records/personalTools';
import { readingKindInfo, readings } from '../../records/readings';
import { pageExists } from '../../services/route';
import { useStore } from '../../services/store';
import { dayText, InfoLine } from './InfoLine';

function ReadingText({ k, a, b, tag, d, who }: NotedReading) {
  const day = dayText(d);
  return (
    <>
      {who && (
        <>
          <UserText>{who}</UserText>،{' '}
        </>
      )}
      {readingKindInfo[k].n} <bdi>{k === 'bp' ? `${a}/${b ?? 0}` : a}</bdi> {readingKindInfo[k].u}
      {tag && ` (${tag})`}
      {day && `، ${day}`}
    </>
  );
}

/** The reading that was noted last, of any kind and of anybody. */
export function LastReadingCard() {
  useStore(readings);
  useStore(personalTools);
  useStore(adultProfiles);
  useStore(childRecords);
  const newest = lastReading();
  if (newest) {
    return (
      <InfoLine label="آخر قراية:" to={newest.page ?? `/log?at=${newest.k}`}>
        <ReadingText {...newest} />
      </InfoLine>
    );
  }
  if (!pageExists('/log')) return null;
  return (
    <InfoLine label="آخر قراية:">
      لسه مسجلتيش ضغط ولا سكر ولا وزن. <PageLink to="/log">سجّلي</PageLink>
    </InfoLine>
  );
}
