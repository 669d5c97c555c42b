import { useEffect, useReducer } from 'preact/hooks';
import { PageLink } from '../../kit/links';
import { UserText } from '../../kit/UserText';
import { dateKey } from '../../lib/dates';
import { playMascotSound } from '../../services/audio/clips';
import { storageGet, storageSet } from '../../services/storage';
import { useAdultProfiles } from '../adults';
import { useChildRecords } from '../children';
import { dosesDue, dueDismissKey, vaccinationsDue } from './careDue';
import { adultCheckupNotices } from './checkupNotices';
import { withDoseTaken } from './treatments';
import '../../kit/log/log.css';
import './people.css';

/** Counts the minutes of an open page, and looks again when somebody comes back to it. */
function useMinutes(): () => void {
  const [, look] = useReducer((times: number) => times + 1, 0);
  useEffect(() => {
    const again = () => look(undefined);
    const timer = setInterval(again, 60_000);
    document.addEventListener('visibilitychange', again);
    return () => {
      clearInterval(timer);
      document.removeEventListener('visibilitychange', again);
    };
  }, []);
  return () => look(undefined);
}

/** What is due for somebody at home, above every page: a child's dose, a vaccination, a check-up. */
export function CareDueBanner() {
  const look = useMinutes();
  const [{ children }, update] = useChildRecords();
  useAdultProfiles();
  const doses = dosesDue(children);
  const isPutAway = storageGet(dueDismissKey) === dateKey();
  const days = isPutAway ? [] : [...vaccinationsDue(children), ...adultCheckupNotices()];
  if (doses.length + days.length === 0) return null;

  const take = (childId: string, entryId: string) => {
    const kept = update((fresh) => ({
      ...fresh,
      children: fresh.children.map((child) => (child.id === childId ? withDoseTaken(child, entryId) : child)),
    }));
    if (kept) playMascotSound('med');
  };

  return (
    // Read out once: what counts the minutes is silent, and of a change only what is new is said.
    <section class="dz-card dz-due is-lit" role="alert" aria-atomic="false" aria-relevant="additions">
      <ul class="dz-records">
        {doses.map(({ childId, entryId, when, clock, who, what }) => (
          <li key={entryId}>
            <b>
              <span aria-live="off">{when}</span> <bdi>({clock})</bdi> - <UserText>{who}</UserText>:{' '}
              <UserText>{what}</UserText>
            </b>
            <button type="button" class="dz-btn" onClick={() => take(childId, entryId)}>
              اتاخدت
            </button>
          </li>
        ))}
        {days.map((line) => (
          <li key={line}>
            <b data-user>{line}</b>
          </li>
        ))}
      </ul>
      <p class="dz-wp">
        راجعي كارت التطعيم واسألي وحدة الصحة عن الميعاد المظبوط. <PageLink to="/vaccines">جدول التطعيمات</PageLink>
      </p>
      <div class="dz-actions">
        <button
          type="button"
          class="dz-btn is-quiet"
          onClick={() => {
            storageSet(dueDismissKey, dateKey());
            look();
          }}
        >
          تمام
        </button>
      </div>
    </section>
  );
}
