import { registerReminders } from '../services/reminders/planReminders';
import { cabinet, cabinetReminders } from './home/cupboard/cabinetStore';
import { settleOwners } from './home/whose';
// The stores of this subject
import './checkin/checkins';
import './home/calendar/familyCalendarStore';
import './home/chores/choresStore';
import './home/expenses/healthCostStore';
import './home/learning/eduGamesStore';
import './home/lunchbox/lunchboxStore';
import './home/memorising/hifzStore';
import './home/rota/careRotaStore';
import './home/screenFree/screenFreeStore';
import './home/stories/voiceStoriesStore';
import './keepsakes/childLetters';
import './keepsakes/media';
import './feelings/feelingsRecord';
import './milestones/knowChild';
import './sleep/sleepPlan';
import './study/studyPlan';
import './study/studyTimer';

/** What the family's pages do at every start of the app. */
export const familyStart: readonly (() => void)[] = [
  () => registerReminders('medicine-cupboard', () => cabinetReminders(cabinet.load()), cabinet),
  settleOwners,
];
