import { PageLink } from '../../kit/links';
import { UserText } from '../../kit/UserText';
import { pressureValues } from '../../lib/measured';
import { lastReading, readingsOfHousehold } from '../../records/readings/lastReadings';
import { type ReadingKind, readingKindInfo, readingKindOrder } from '../../records/readings/readings';
import { useHouseholdRecords } from '../../records/useHouseholdRecords';
import { pageExists } from '../../services/route';
import { sparklineBox, sparklinePath } from './sparkline';

const mostPoints = 10;

function ReadingRow({ kind }: { kind: ReadingKind }) {
  const { n: name, u: unit } = readingKindInfo[kind];
  const newest = lastReading(kind);
  if (!newest) {
    return (
      <p class="dz-reading">
        <b>{name}</b> <span class="dz-small">لسه مفيش قراءة مسجلة</span>
      </p>
    );
  }
  const { a, b, who } = newest;
  // As they were noted: the clock may have been wrong at the time. Of several people no line can be drawn.
  const values = who ? [] : readingsOfHousehold().filter(({ k }) => k === kind);
  return (
    <div class="dz-reading">
      <b>{name}</b>
      <span>
        {who && (
          <>
            <UserText>{who}</UserText>{' '}
          </>
        )}
        <bdi>{kind === 'bp' ? pressureValues(a, b) : a}</bdi> <small class="dz-small">{unit}</small>
      </span>
      {values.length > 0 && (
        <svg viewBox={sparklineBox} preserveAspectRatio="none" aria-hidden="true">
          <path d={sparklinePath(values.slice(-mostPoints).map(({ a }) => a))} />
        </svg>
      )}
    </div>
  );
}

/** The newest reading of each kind, with the way that the last ones went. */
export function RecentReadingsCard() {
  useHouseholdRecords();
  if (!lastReading() && !pageExists('/log')) return null;
  return (
    <section class="dz-sec">
      <div class="dz-row">
        <h2>آخر قراءاتك</h2>
        {pageExists('/log') && <PageLink to="/log">سجّلي قراءة</PageLink>}
      </div>
      {readingKindOrder.map((kind) => (
        <ReadingRow key={kind} kind={kind} />
      ))}
      <p class="dz-small">الأرقام دي اللي انتي كتبتيها. تفسيرها للدكتور.</p>
    </section>
  );
}
