import { LinkRow } from '../../kit/links';
import { daysInARow } from '../../lib/counted';
import { useEveryMinute } from '../../services/useEveryMinute';
import { habitStreak, useDailyRecord } from './dailyRecord';
import dailyHubArt from './habits.pictures.json';

/** The way from the guide's start to the habits of the day. */
export function DailyHubEntryCard() {
  useEveryMinute();
  const [record] = useDailyRecord();
  const streak = habitStreak(record);
  return (
    <LinkRow
      to="/yomi"
      name="يومي: راحتك النهاردة"
      line={`أذكار، حمد، تهدئة، صلة، روتين مساء${streak > 0 ? `، ${daysInARow(streak)}` : ''}`}
      picture={dailyHubArt.sun}
    />
  );
}
