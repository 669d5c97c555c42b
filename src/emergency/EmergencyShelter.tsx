import type { JSX } from 'preact';
import { OpenAnew } from '../kit/OpenAnew';
import { Safe } from '../kit/Safe';
import { useRoutePath } from '../services/route';
import { EmergencyNumbersPage } from './EmergencyNumbersPage';
import { EmergencyPage } from './EmergencyPage';
import { FirstAidPage } from './FirstAidPage';
import { StepsInReserve } from './StepsInReserve';

const pages: Record<string, () => JSX.Element> = { '/emergency': EmergencyPage, '/first-aid': FirstAidPage };

/** What remains when the frame of the app itself has failed: the call, the numbers and first aid. */
export function EmergencyShelter() {
  const Page = pages[useRoutePath()] ?? EmergencyNumbersPage;
  return (
    <div class="dz-app" lang="ar" dir="rtl">
      <main class="dz-page">
        <p class="dz-wp">التطبيق حصل فيه عطل. أرقام الطوارئ والإسعافات الأولية شغالين.</p>
        <div class="dz-actions">
          <a class="dz-btn is-quiet" href="#/emergency-numbers">
            أرقام الطوارئ
          </a>
          <a class="dz-btn is-quiet" href="#/first-aid">
            إسعافات أولية
          </a>
        </div>
        <OpenAnew isBroken />
        <Safe fallback={<StepsInReserve />}>
          <Page />
        </Safe>
      </main>
    </div>
  );
}
