import { PageLink } from '../../kit/links';
import { UserText } from '../../kit/UserText';
import { pressureValues } from '../../lib/measured';
import { adultProfiles } from '../../records/adults';
import { childRecords } from '../../records/children';
import { lastReading, type NotedReading } from '../../records/readings/lastReadings';
import { readingKindInfo } from '../../records/readings/readings';
import { useHouseholdRecords } from '../../records/useHouseholdRecords';
import { pageExists } from '../../services/route';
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
      {readingKindInfo[k].n} <bdi>{k === 'bp' ? pressureValues(a, b) : a}</bdi> {readingKindInfo[k].u}
      {tag && ` (${tag})`}
      {day && `، ${day}`}
    </>
  );
}

/** The reading that was noted last, of any kind and of anybody. */
export function LastReadingCard() {
  useHouseholdRecords();
  const newest = lastReading();
  if (newest) {
    const { adult, child, page = `/log?at=${newest.k}` } = newest;
    const choose = () => {
      if (adult) adultProfiles.update((fresh) => ({ ...fresh, active: adult }));
      if (child) childRecords.update((fresh) => ({ ...fresh, active: child }));
    };
    return (
      <InfoLine label="آخر قراية:" to={page} onOpen={choose}>
        <ReadingText {...newest} />
      </InfoLine>
    );
  }
  if (!pageExists('/log')) return null;
  return (
    <InfoLine label="آخر قراية:">
      لسه مسجلتيش ضغط ولا سكر. <PageLink to="/log">سجّلي</PageLink>
    </InfoLine>
  );
}
