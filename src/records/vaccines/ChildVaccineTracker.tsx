import { TriangleAlert } from 'lucide-preact';
import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { DateSelect } from '../../kit/DateSelect';
import { PageLink } from '../../kit/links';
import { DayField } from '../../kit/log/fields';
import { ReminderTruth, type ReminderTruthProps, usePermission } from '../../kit/log/ReminderSwitch';
import { counted, inDays } from '../../lib/counted';
import { addDays, daysBetween, localDateKey } from '../../lib/dates';
import { formatDate } from '../../lib/dateText';
import { playMascotSound } from '../../services/audio/mascotVoice';
import type { Update } from '../../services/stores/store';
import { useToday } from '../../services/useEveryMinute';
import { type ChildRecord, doseDate, isDoseGiven, withDose } from '../childRecord';
import { useActiveChild } from '../children';
import { laterVaccineDoses, routineVaccineDoses, type VaccineDose } from '../data/vaccineSchedule';
import { ChildSwitcher } from '../people/ChildSwitcher';
import {
  childVaccineDueDate,
  isTooSoon,
  lastDayOf,
  likelyDoseDay,
  nextDose,
  reminderAtDueDay,
  unnotedOldDoses,
  upcomingChildDoses,
} from './vaccineDates';

/** The next dose has this name in an address ('?at='). */
export const nextDoseId = 'next-dose';

/** The dates of doses that were unticked: a slip of the thumb erases none. Until the app is closed. */
const unticked = new Map<string, ChildRecord['vac'][string]>();

function withDoseTicked(child: ChildRecord, step: VaccineDose, given: boolean): ChildRecord {
  const dose = step.number;
  const slip = `${child.id} ${dose}`;
  const { [dose]: before, ...others } = child.vac;
  if (!given) {
    unticked.set(slip, before);
    return { ...child, vac: others };
  }
  const noted = withDose(child, dose, likelyDoseDay(child, step));
  const slipped = unticked.get(slip);
  return {
    ...noted,
    vac: slipped ? { ...others, [dose]: slipped } : noted.vac,
    remind: routineVaccineDoses.includes(step) ? { ...child.remind, [dose]: false } : child.remind,
  };
}

interface DoseProps {
  child: ChildRecord;
  update: Update<ChildRecord>;
  dose: VaccineDose;
  isNext?: boolean;
  icon?: ComponentChildren;
  /** The words of the dose. */
  children: ComponentChildren;
}

/** One step of the schedule. Only the ring ticks it: a scrolling thumb must not. */
function Dose({ child, update, dose, isNext, icon, children }: DoseProps) {
  const { number, vaccines, age } = dose;
  const given = isDoseGiven(child, number);
  const date = doseDate(child, number);
  // Whoever ticks it may want another day than today; later it is one line.
  const [wasGiven] = useState(given);
  const correct = (day: string) => update((fresh) => withDose(fresh, number, day));
  const tick = (on: boolean) => {
    const kept = update((fresh) => withDoseTicked(fresh, dose, on));
    if (kept && on && routineVaccineDoses.includes(dose)) playMascotSound('vac');
  };
  return (
    <li
      id={isNext ? nextDoseId : undefined}
      class={given ? 'is-done' : isNext ? 'is-lit' : undefined}
      aria-current={isNext ? 'step' : undefined}
    >
      <label class="dz-check">
        <input
          type="checkbox"
          checked={given}
          aria-label={`${vaccines}، ${age}`}
          onChange={({ currentTarget }) => {
            const on = currentTarget.checked;
            // It shows what is stored, also when the device says no.
            currentTarget.checked = given;
            tick(on);
          }}
        />
      </label>
      <div>
        {icon}
        {children}
        {given && (
          <details open={!wasGiven}>
            <summary>{date ? `تاريخ الأخذ ${formatDate(date)}` : 'اتاخد، ومن غير تاريخ'}</summary>
            <DateSelect
              aria-label={`تاريخ الأخذ: ${vaccines}، ${age}`}
              value={date}
              min={child.birth}
              max={localDateKey()}
              onChange={({ target }) => {
                // While a part of the date is missing the old one stays.
                if (target.value) correct(target.value);
              }}
            />
            {!date && (
              <button type="button" class="dz-do" onClick={() => correct(localDateKey())}>
                اتاخد النهارده
              </button>
            )}
          </details>
        )}
      </div>
    </li>
  );
}

/** A schoolchild's vaccinations of years ago, noted in one step and without dates that nobody looked up. */
function OldDoses({ child, update }: Pick<DoseProps, 'child' | 'update'>) {
  const [noted, setNoted] = useState<readonly VaccineDose[]>([]);
  const old = unnotedOldDoses(child);
  const tickAll = (doses: readonly VaccineDose[], given: boolean) => {
    if (update((fresh) => doses.reduce((next, dose) => withDoseTicked(next, dose, given), fresh)))
      setNoted(given ? doses : []);
  };
  if (noted.length > 0) {
    return (
      <div class="dz-card" role="status">
        <p>
          اتعلّم على {counted(noted.length, 'تطعيم', 'تطعيمات')} من غير تاريخ. التواريخ ممكن تتكتب تحت من كارت التطعيم.
        </p>
        <button type="button" class="dz-do" onClick={() => tickAll(noted, false)}>
          رجّعيهم زي ما كانوا
        </button>
      </div>
    );
  }
  if (old.length < 3) return null;
  return (
    <div class="dz-card">
      <p>
        <b>{counted(old.length, 'تطعيم', 'تطعيمات')} ميعادهم عدّى من زمان ولسه من غير علامة.</b> لو كارت التطعيم بيقول
        إنهم كلهم اتاخدوا، علّمي عليهم مرة واحدة. لو واحد منهم مش أكيد، علّمي على الباقي واحد واحد.
      </p>
      <div class="dz-actions">
        <button type="button" class="dz-btn is-quiet" onClick={() => tickAll(old, true)}>
          كلهم اتاخدوا
        </button>
      </div>
    </div>
  );
}

const clock = 'الساعة 9 الصبح';

interface WaitingProps extends Pick<DoseProps, 'child' | 'dose'> {
  due: string;
  /** The first whose day is not over, also behind one that was missed. */
  isComing: boolean;
}

/** When a dose is due, counted from today. */
function Waiting({ child, dose, due, isComing }: WaitingProps) {
  const today = localDateKey();
  const days = daysBetween(today, due);
  const willRing = reminderAtDueDay(due) > Date.now();
  return (
    <>
      {lastDayOf(dose, due) < today ? (
        <p class="dz-truth is-part">
          <TriangleAlert aria-hidden="true" />
          <span>عدّى ميعاد الجدول. اسألي وحدة الصحة.</span>
        </p>
      ) : (
        <p>
          <b class={isComing ? 'dz-value' : undefined}>{`ميعادها ${inDays(Math.max(0, days))}.`}</b>
          {isComing && ' (التطعيم الجاي)'}
        </p>
      )}
      {days >= 0 && isTooSoon(child, due) && (
        <p class="dz-truth is-part">
          <TriangleAlert aria-hidden="true" />
          <span>التطعيم اللي قبله اتاخد متأخر، فالميعاد ده بدري. اسألي وحدة الصحة عن ميعاده.</span>
        </p>
      )}
      {willRing && (
        <small>
          {`التذكير متظبط تلقائي: قبل الميعاد بـ3 أيام (${formatDate(addDays(due, -3))})، ويوم الميعاد ${formatDate(due)} — ${clock}.`}
        </small>
      )}
      {!willRing && days === 0 && <small>{`التذكير كان ${clock}، ومفيش تذكير جاي. كلمي وحدة الصحة.`}</small>}
    </>
  );
}

type Permitted = Pick<ReminderTruthProps, 'permission' | 'onAsk'>;

function PlannedReminders({ child, ...permitted }: Permitted & { child: ChildRecord }) {
  const upcoming = upcomingChildDoses(child);
  return (
    <div class="dz-card">
      <p>
        <b>التذكيرات المتظبطة: {counted(upcoming.length * 2, 'إشعار', 'إشعارات')}</b> — قبل كل جرعة بـ٣ أيام ويومها
        الساعة ٩ الصبح.
      </p>
      {upcoming.length > 0 && (
        <>
          <ReminderTruth on {...permitted} />
          <details>
            <summary>كل التذكيرات بتواريخها</summary>
            <ul class="dz-list">
              {upcoming.map(({ d, due }) => (
                <li key={d.number}>
                  {d.vaccines} ({d.age}): {formatDate(addDays(due, -3))} و{formatDate(due)}
                </li>
              ))}
            </ul>
          </details>
        </>
      )}
    </div>
  );
}

export interface ChildVaccineTrackerProps {
  /** A picture for each of the doses from birth to 18 months. */
  icon?: (dose: number, age: string) => ComponentChildren;
  /** Without its heading and the choice of the child: the page has them. */
  bare?: boolean;
}

/** The vaccinations of the chosen child: what was given, what comes next, and what will ring. */
export function ChildVaccineTracker({ icon, bare }: ChildVaccineTrackerProps) {
  const [child, update] = useActiveChild();
  const [permission, ask] = usePermission();
  const today = useToday();
  if (!child) return null;
  const dueOf = (dose: VaccineDose) => childVaccineDueDate(child, dose.age);
  const next = nextDose(child)?.d;
  const coming = routineVaccineDoses.find((dose) => {
    const due = dueOf(dose);
    return due && !isDoseGiven(child, dose.number) && lastDayOf(dose, due) >= today;
  });
  const steps = { child, update };

  return (
    <section class={bare ? undefined : 'dz-sec'}>
      {!bare && <h2>سجل تطعيمات طفلك</h2>}
      <p class="dz-wp">
        علّمي كل تطعيم اتاخد وتاريخه. المواعيد من الجدول اللي تحت في الصفحة دي (مصدره مكتوب في صفحة التطعيمات).{' '}
        <b>البيانات محفوظة على الجهاز ده بس</b>، ومفيش حساب ومش بتتبعت لأي حد.
      </p>
      {!bare && <ChildSwitcher />}
      <DayField
        label="تاريخ الميلاد"
        value={child.birth}
        onChange={(birth) => {
          if (update((fresh) => ({ ...fresh, birth })) && birth) void ask();
        }}
      />
      <DayField
        label="تاريخ أول تطعيم اتاخد"
        value={child.firstVac}
        onChange={(firstVac) => update((fresh) => ({ ...fresh, firstVac }))}
      />
      {child.birth && (
        <>
          <p class="dz-wp dz-small">
            كل جرعة محسوبة من تاريخ الميلاد بعمرها (شهرين، ٤ شهور، ٦، ٩، ١٢، ١٨)
            {child.firstVac && `، وأول تطعيم اتاخد في ${formatDate(child.firstVac)}`}. جنب كل جرعة: تاريخها المتوقع،
            والتاريخ اللي اتاخدت فيه فعلاً لو اتسجلت. التذكيرات بتتظبط لوحدها: قبلها بـ٣ أيام ويومها الساعة ٩ الصبح.
          </p>
          <PlannedReminders child={child} permission={permission} onAsk={() => void ask()} />
        </>
      )}
      <OldDoses key={child.id} {...steps} />
      <ol class="dz-track">
        {routineVaccineDoses.map((dose) => {
          const due = dueOf(dose);
          return (
            <Dose key={dose.number} {...steps} dose={dose} isNext={dose === next} icon={icon?.(dose.number, dose.age)}>
              {icon ? (
                <>
                  <b>{dose.age}</b>
                  <span class="dz-tell">
                    {dose.vaccines}. بتحمي من: {dose.protects}
                  </span>
                  {due && <small>{formatDate(due)}</small>}
                </>
              ) : (
                <>
                  <b>{dose.vaccines}</b>
                  <small>
                    {dose.age}
                    {due && ` — ${formatDate(due)}`}
                  </small>
                </>
              )}
              {due && !isDoseGiven(child, dose.number) && (
                <Waiting child={child} dose={dose} due={due} isComing={dose === coming} />
              )}
            </Dose>
          );
        })}
      </ol>
      {child.birth && (
        <>
          <h3 class="dz-sh">فيتامين أ وجدول المدرسة (٩ شهور – ١٥ سنة)</h3>
          <p class="dz-wp dz-small">
            من جدول يونيسف مصر «الجدول الزمني لتطعيمات الطفولة» (نفس مصدر الجدول فوق، اتقرا ٥ ديسمبر ٢٠٢٦): كبسولات
            فيتامين أ عند ٩ و١٢ و١٨ شهر، وجرعات المدرسة من ٤ سنين. بتتسجل زي أي تطعيم.
          </p>
          <ol class="dz-track">
            {laterVaccineDoses.map((dose) => {
              const due = dueOf(dose);
              const days = due ? daysBetween(today, due) : 0;
              return (
                <Dose key={dose.number} {...steps} dose={dose} isNext={dose === next}>
                  <b>{dose.vaccines}</b>
                  <small>
                    {dose.age}
                    {due && ` — ${formatDate(due)}`}
                    {due && !isDoseGiven(child, dose.number) && (
                      <>
                        <span class="dz-unseen"> · </span>
                        <br />
                        {days < 0 ? 'عدّى' : inDays(days)}
                      </>
                    )}
                  </small>
                </Dose>
              );
            })}
          </ol>
          <p class="dz-wp dz-small">
            مش مضاف هنا: تطعيم الإنفلونزا السنوي وتطعيم HPV — مفيش مصدر مصري رسمي واضح ليهم في الجدول اللي اتقرا، فاسألي
            الوحدة الصحية.
          </p>
        </>
      )}
      <p class="dz-small">
        الأداة دي للتنظيم بس ومش بديل عن كارت التطعيم ولا وحدة الصحة. المحتوى ما اتراجعش من طبيب.{' '}
        <PageLink to="/child-card">السجل الصحي الكامل للطفل</PageLink>
      </p>
    </section>
  );
}
