import { familyStart } from '../family/start';
import { womenStart } from '../guides/women/start';
import { fetchExtraContent } from '../owner/extra/extraContent';
import { recordsStart } from '../records/start';
import { planPeopleReminders } from '../services/people/personStore';
import { backClosesDialogs } from '../services/phone/backButton';
import { keepRemindersCurrent } from '../services/reminders/planReminders';
import { worshipStart } from '../worship/start';
import { keepPlace } from './shell/keepPlace';
import { attempt } from './startup';
// The stores of the guides, of the reference shelf and of the frame
import '../guides/child/start';
import '../guides/health/start';
import '../kit/log/formDrafts';
import '../kit/log/usedLogs';
import '../nutrition/start';
import '../reference/start';
import './home/water';
import './season/seasons';
import './shell/favourites';
import './today/dailyQuestion';

/**
 * Runs at every start, after the first page stands. From then on every store of the app is known: for backups, for
 * damage, for reminders, and when somebody is removed.
 */
export const start = () =>
  attempt(
    ...recordsStart,
    ...worshipStart,
    ...womenStart,
    ...familyStart,
    planPeopleReminders,
    keepRemindersCurrent,
    backClosesDialogs,
    fetchExtraContent,
    keepPlace,
  );
