import { registerReminders } from '../services/reminders/reminders';
import { householdMedicineReminders, wellbeingReminder } from './careReminders';
import { deskBreak, deskReminders } from './forMe/deskBreak';
import { migrateLegacyCards } from './migrateLegacyCards';
import { keepPapersApart } from './movePapers';
import { dailyReminder, scheduledMedicines } from './scheduledMedicines';
// The stores of this subject
import './emergencyCard/cardOptions';
import './familyFiles';
import './followUp';
import './forMe/beforeDoctor';
import './forMe/forMeProfile';
import './forMe/myNumbers';
import './forMe/travelChecklist';
import './forMe/weightTrend';
import './knowChild';
import './personalTools';
import './readings';
import './water';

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
