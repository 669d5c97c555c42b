import { registerReminders } from '../services/reminders/planReminders';
import { takePlaceOfRegistration } from './prayer/PrayerPrompt';
import { schedulePrayerNotifications } from './prayer/reminders';
import { ramadanReminders, ramadanTimesSource } from './ramadan/ramadanReminders';
// The stores of this subject
import './circle/callCircle';
import './fasting/followUp';
import './fasting/foodLog';
import './habits/calmPlan';
import './habits/dailyRecord';
import './habits/eveningItems';
import './notebooks/moodDiary';
import './notebooks/sleepLog';
import './prayerSettings';
import './quran/wird';
import './ramadan/customFoods';
import './ramadan/ramadanLog';
import './week/sevenDays';

/** What the pages of worship do at every start of the app. */
export const worshipStart: readonly (() => void)[] = [
  takePlaceOfRegistration,
  schedulePrayerNotifications,
  () => registerReminders('ramadan', ramadanReminders, ramadanTimesSource),
];
