import { PageLink } from '../../kit/links';
import { daysBetween, localDateKey } from '../../lib/dates';
import { useEveryMinute } from '../../services/useEveryMinute';
import { pregnancyFile } from './pregnancyFile';

/** As it stood when the app was opened: nothing appears or goes above the page while she writes into her file. */
const { next, remind } = pregnancyFile.load();

const days = ['النهارده', 'بكرة', 'بعد يومين'];

/** Above every page during the last two days before a visit. */
export function PregnancyVisitBanner() {
  useEveryMinute();
  const when = remind && next && days[daysBetween(localDateKey(), next)];
  if (!when) return null;
  return (
    <p class="dz-card dz-due is-lit" role="status">
      <span>
        تذكير: ميعاد زيارة دكتور الحمل {when} (<bdi>{next}</bdi>).
      </span>{' '}
      <PageLink to="/pregnancy-care">ملف الحمل</PageLink>
    </p>
  );
}
