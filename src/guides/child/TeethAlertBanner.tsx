import { PageLink } from '../../kit/links';
import { UserText } from '../../kit/UserText';
import { childRecords } from '../../records/children';
import { useEveryMinute } from '../../services/useEveryMinute';
import { teethAlerts, teethMessages } from './teethDates';
import '../../kit/log/log.css';

/** As they stood when the app was opened: nothing appears above the page while somebody ticks a box in it. */
const { children } = childRecords.load();
const wanted = teethAlerts.load();

/** Above every page in the week before a new stage of a child's teeth. */
export function TeethAlertBanner() {
  useEveryMinute();
  const messages = teethMessages(children, wanted);
  if (messages.length === 0) return null;
  return (
    <section class="dz-card dz-due" role="status">
      {messages.map(({ name, text }) => (
        <p key={name + text} class="dz-wp">
          {name ? <UserText>{name}</UserText> : 'طفلك'}: {text} <PageLink to="/teeth">افتحي أداة الأسنان</PageLink>
        </p>
      ))}
    </section>
  );
}
