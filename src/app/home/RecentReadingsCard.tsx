import { PageLink } from '../../kit/links';
import { type Reading, type ReadingKind, readingKindInfo, readingKindOrder, readings } from '../../records/readings';
import { pageExists } from '../../services/route';
import { useStore } from '../../services/store';
import { sparklineBox, sparklinePath } from './sparkline';

const mostPoints = 10;

/** As they were noted: the clock may have been wrong at the time. */
const newestOf = (list: readonly Reading[], kind: ReadingKind) => list.filter(({ k }) => k === kind).slice(-mostPoints);

function ReadingRow({ name, unit, values }: { name: string; unit: string; values: readonly Reading[] }) {
  const newest = values[values.length - 1];
  if (!newest) {
    return (
      <p class="dz-reading">
        <b>{name}</b> <span class="dz-small">لسه مفيش قراءة مسجلة</span>
      </p>
    );
  }
  return (
    <div class="dz-reading">
      <b>{name}</b>
      <span>
        <bdi>{newest.k === 'bp' ? `${newest.a}/${newest.b ?? 0}` : newest.a}</bdi>{' '}
        <small class="dz-small">{unit}</small>
      </span>
      <svg viewBox={sparklineBox} preserveAspectRatio="none" aria-hidden="true">
        <path d={sparklinePath(values.map(({ a }) => a))} />
      </svg>
    </div>
  );
}

/** The newest reading of each kind, with the way that the last ones went. */
export function RecentReadingsCard() {
  const [list] = useStore(readings);
  if (list.length === 0 && !pageExists('/log')) return null;
  return (
    <section class="dz-sec">
      <div class="dz-row">
        <h2>آخر قراءاتك</h2>
        {pageExists('/log') && <PageLink to="/log">سجّلي قراءة</PageLink>}
      </div>
      {readingKindOrder.map((kind) => (
        <ReadingRow
          key={kind}
          name={readingKindInfo[kind].n}
          unit={readingKindInfo[kind].u}
          values={newestOf(list, kind)}
        />
      ))}
      <p class="dz-small">الأرقام دي اللي انتي كتبتيها. تفسيرها للدكتور.</p>
    </section>
  );
}
