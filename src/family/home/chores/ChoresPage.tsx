import { ChoiceRow } from '../../../kit/fields';
import { UnreadableNote } from '../../../kit/log/UnreadableNote';
import { useHandOver } from '../../../kit/log/useHandOver';
import { PageTitle } from '../../../kit/PageTitle';
import { UserText } from '../../../kit/UserText';
import { counted } from '../../../lib/counted';
import { addDays, weekStartKey } from '../../../lib/dates';
import { formatDate } from '../../../lib/dateText';
import { useChildRecords } from '../../../records/children';
import { useStore } from '../../../services/stores/store';
import { useEveryMinute } from '../../../services/useEveryMinute';
import { ChildNamePicker } from '../ChildNamePicker';
import { cheer } from '../cheer';
import { HomeDisclaimer } from '../HomeDisclaimer';
import { HomeProgressBar } from '../HomeProgressBar';
import { todaysPlace, WeekdayLegend, weekdayInitials, weekdayNamesFromSaturday } from '../week';
import { keyIn, monthsSince, namedChildren, ownerOf, takeOver } from '../whose';
import {
  type ChoreWeek,
  certificateLine,
  certificateText,
  choreBand,
  choreBandForMonths,
  choreWeek,
  withTick,
} from './chores';
import { chores } from './choresStore';
import { choreBands, choreRewards } from './choreTables';
import '../home.css';

function Certificate({ name, week, earned }: { name: string; week: string; earned: ChoreWeek }) {
  const { copy, said } = useHandOver('شهادة شكر');
  const { total, reward } = earned;
  const isOver = week !== weekStartKey();
  return (
    <section class="dz-sec">
      <h2>شهادة شكر</h2>
      <p class="dz-wp">
        <UserText>{name}</UserText> {certificateLine(total, week)}
        {isOver && reward && ` — خد: ${reward.text}`}
      </p>
      <p class="dz-small">{formatDate(week)}</p>
      <div class="dz-actions">
        <button
          type="button"
          class="dz-btn"
          onClick={copy(() => certificateText(name, week, earned), cheer('الشهادة اتنسخت'))}
        >
          انسخي الشهادة
        </button>
      </div>
      {said}
    </section>
  );
}

export function ChoresPage() {
  useEveryMinute();
  const [kept, update] = useStore(chores);
  const named = namedChildren(useChildRecords()[0]);
  const owner = ownerOf(kept, named);
  const { name, birth } = owner;
  const band = kept.band || choreBandForMonths(monthsSince(birth));
  const week = weekStartKey();
  const today = todaysPlace();
  const log = takeOver(kept.log, named);
  const key = keyIn(log, owner);
  const weeks = log[key];
  const { tasks, total, most, reward } = choreWeek(weeks, week, band);

  const tick = (task: string, day: number) =>
    update((fresh) => ({
      child: owner.child,
      who: owner.who,
      band,
      log: withTick(takeOver(fresh.log, named), key, week, task, day),
    }));

  return (
    <>
      <PageTitle>مهام البيت للأطفال</PageTitle>
      <p class="dz-wp">
        جدول مهام على قد السن، وكل مهمة من نجمة لـ ٣ نجوم. آخر الأسبوع بتطلع شهادة بالنجوم اللي جمعها.
      </p>
      <UnreadableNote of={[chores]} />
      <ChildNamePicker
        title="مين؟"
        among={named}
        owner={owner}
        typed={kept.who}
        onChoose={(whose, child) =>
          update((fresh) => ({
            ...fresh,
            ...whose,
            band: child ? choreBandForMonths(monthsSince(child.birth)) : fresh.band,
          }))
        }
      >
        <ChoiceRow
          label="السن"
          options={choreBands.map(({ id, label }) => [id, label] as const)}
          value={choreBand(band).id}
          onChange={(next) => update((fresh) => ({ ...fresh, band: next }))}
        />
      </ChildNamePicker>

      <section class="dz-sec is-lit">
        <p class="dz-earned">
          <b>★ {total}</b> من {counted(most, 'نجمة', 'نجوم')}
          {reward && ` — خد: ${reward.text}`}
        </p>
        <HomeProgressBar pct={Math.round((total / most) * 100)} label="نجوم الأسبوع" />
        <p class="dz-sub">المكافآت:</p>
        <ul class="dz-list">
          {choreRewards.map(({ stars, text }) => (
            <li key={stars}>
              {counted(stars, 'نجمة', 'نجوم')} = {text}
            </li>
          ))}
        </ul>
      </section>

      <h2 class="dz-wh">الجدول — دوسي على اليوم اللي خلّص فيه</h2>
      <WeekdayLegend />
      {!name && <p class="dz-info">اختاري اسم الطفل الأول.</p>}
      {tasks.map(({ id, title, days, earned }) => (
        <section key={id} class="dz-card">
          <div class="dz-row">
            <h3>{title}</h3>
            <b>★ {earned}</b>
          </div>
          <div class="dz-days is-ticks">
            {weekdayInitials.map((initial, day) => (
              <button
                key={initial}
                type="button"
                aria-pressed={day in days}
                aria-label={`${title} ${weekdayNamesFromSaturday[day]}`}
                aria-current={day === today ? 'date' : undefined}
                title={weekdayNamesFromSaturday[day]}
                onClick={() => tick(id, day)}
              >
                {initial}
              </button>
            ))}
          </div>
        </section>
      ))}

      {/* On Saturday the stars begin anew, and the thanks for the week before are still due. */}
      {[week, addDays(week, -7)].map((from) => {
        const earned = choreWeek(weeks, from, band);
        return name && earned.total > 0 && <Certificate key={from} name={name} week={from} earned={earned} />;
      })}
      <HomeDisclaimer>
        النجوم أداة تشجيع، مش فلوس ولا عقاب. لو يوم فات من غير مهمة، عادي — الجدول بيفضل موجود.
      </HomeDisclaimer>
    </>
  );
}
