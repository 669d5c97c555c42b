import { useState } from 'preact/hooks';
import { PageLink } from '../../kit/links';
import { localDateKey } from '../../lib/dates';
import { useRoutePath } from '../../services/route';
import { storageGet, storageSet } from '../../services/stores/storage';
import { useEveryMinute } from '../../services/useEveryMinute';
import { useAdultProfiles } from '../adults';
import { useChildRecords } from '../children';
import { DoseRow, useDoseRows } from '../medicines/DoseRow';
import { isDue, treatmentDoses } from '../medicines/doses';
import { dueDismissKey, vaccinationsDue } from './careDue';
import { adultCheckupNotices } from './checkupNotices';
import './people.css';

/** What is due for somebody at home, above every page: a child's dose, a vaccination, a check-up. */
export function CareDueBanner() {
  useEveryMinute();
  const [, look] = useState({});
  const [household] = useChildRecords();
  useAdultProfiles();
  // The start page names every medicine that is due.
  const isStart = ['/', '/today'].includes(useRoutePath());
  const [doses, setDone] = useDoseRows(isStart ? [] : treatmentDoses(household).filter((dose) => isDue(dose)));
  const isPutAway = storageGet(dueDismissKey) === localDateKey();
  const vaccinations = isPutAway ? [] : vaccinationsDue(household.children);
  const days = isPutAway ? [] : [...vaccinations, ...adultCheckupNotices()];
  if (doses.length + days.length === 0) return null;

  return (
    // Read out once: what counts the minutes is silent, and of a change only what is new is said.
    <section class="dz-card dz-due is-lit" role="alert" aria-atomic="false" aria-relevant="additions">
      <ul class="dz-records">
        {doses.map((row) => (
          <DoseRow key={row.dose.id} {...row} onDone={setDone} />
        ))}
        {days.map((line) => (
          <li key={line}>
            <b data-user>{line}</b>
          </li>
        ))}
      </ul>
      {vaccinations.length > 0 && (
        <p class="dz-wp">
          راجعي كارت التطعيم واسألي وحدة الصحة عن الميعاد المظبوط. <PageLink to="/vaccines">جدول التطعيمات</PageLink>
        </p>
      )}
      {days.length > 0 && (
        <div class="dz-actions">
          <button
            type="button"
            class="dz-btn is-quiet"
            onClick={() => {
              storageSet(dueDismissKey, localDateKey());
              look({});
            }}
          >
            تمام
          </button>
        </div>
      )}
    </section>
  );
}
