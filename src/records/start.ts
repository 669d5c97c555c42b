import { registerReminders } from '../services/reminders/planReminders';
import { householdMedicineReminders, wellbeingReminder } from './careReminders';
import { keepPapersApart } from './family/movePapers';
import { deskBreak, deskReminders } from './forMe/deskBreak';
import { dailyReminder, scheduledMedicines } from './medicines/scheduledMedicines';
import { migrateLegacyCards } from './migrateLegacyCards';
// The stores of this subject
import './emergencyCard/cardOptions';
import './family/familyFiles';
import './tools/followUp';
import './forMe/beforeDoctor';
import './forMe/forMeProfile';
import './forMe/myNumbers';
import './forMe/travelChecklist';
import './forMe/weightTrend';
import './tools/personalTools';
import './readings/readings';

function remindHousehold(): void {
  registerReminders(
    'household-medicines',
    () => scheduledMedicines.load().flatMap(householdMedicineReminders),
    scheduledMedicines,
  );
  registerReminders('wellbeing', () => wellbeingReminder(dailyReminder.load()), dailyReminder);
  registerReminders('desk-break', () => deskReminders(deskBreak.load()), deskBreak);
}

/** What the records do at every start of the app, in this order. Pages may be open already. */
export const recordsStart: readonly (() => void)[] = [migrateLegacyCards, remindHousehold, keepPapersApart];
