import { Fragment } from 'preact';
import { UrgentText } from '../../kit/guide/GuideText';
import { PageLink } from '../../kit/links';
import { ClockField } from '../../kit/log/fields';
import type { ShownPerson } from '../../kit/log/PersonSwitcher';
import { UnreadableNote } from '../../kit/log/UnreadableNote';
import { PageTitle } from '../../kit/PageTitle';
import { adultProfiles } from '../../records/adults';
import { childRecords } from '../../records/children';
import { usePersonStore } from '../../services/people/personStore';
import { useStore } from '../../services/stores/store';
import { useEveryMinute } from '../../services/useEveryMinute';
import { MemberName, NobodyYet, useMember } from '../household';
import { hasBothTimes, isAsleepAt, type SleepTimes, sleepClockTo12Hour, sleepPlan, sleepStretches } from './sleepPlan';
import signs from './sleepSigns.built';
import './sleep.css';

interface Sleeper {
  member: ShownPerson;
  times: SleepTimes;
}

const minuteOfDay = (now = new Date()) => now.getHours() * 60 + now.getMinutes();

/** Whether the others should be quiet. */
function AsleepNow({ sleepers }: { sleepers: readonly Sleeper[] }) {
  if (sleepers.length === 0) return null;
  const asleep = sleepers.filter(({ times }) => isAsleepAt(times, minuteOfDay()));
  return (
    <div class={`dz-card${asleep.length > 0 ? ' is-lit' : ''}`} role="status">
      {asleep.length > 0 ? (
        <>
          <b class="dz-name">
            دلوقتي نايم:{' '}
            {asleep.map(({ member }, at) => (
              <Fragment key={member.id}>
                {at > 0 && ' و '}
                <MemberName of={member} />
              </Fragment>
            ))}
          </b>
          <p>خففي الصوت لو سمحتي، في حد نايم.</p>
        </>
      ) : (
        <>
          <b class="dz-name">مفيش حد نايم دلوقتي</b>
          <p class="dz-small">حسب المواعيد المسجلة تحت.</p>
        </>
      )}
    </div>
  );
}

function MemberTimes({ member }: { member: ShownPerson }) {
  const [times, update] = usePersonStore(sleepPlan, member.id);
  const { bed, wake } = times;
  return (
    <section class="dz-sec">
      <h2>
        <MemberName of={member} />: المعتاد إيه؟
      </h2>
      <div class="dz-clocks">
        <ClockField label="بينام الساعة" value={bed} onChange={(bed) => update((fresh) => ({ ...fresh, bed }))} />
        <ClockField label="بيصحى الساعة" value={wake} onChange={(wake) => update((fresh) => ({ ...fresh, wake }))} />
      </div>
      {hasBothTimes(times) && (
        <p class="dz-wp">
          متسجل: ينام {sleepClockTo12Hour(bed)} ويصحى {sleepClockTo12Hour(wake)}.
        </p>
      )}
      {(bed || wake) && (
        <div class="dz-actions">
          <button type="button" class="dz-btn is-quiet" onClick={() => update(() => ({ bed: '', wake: '' }))}>
            <span>
              امسحي مواعيد <MemberName of={member} />
            </span>
          </button>
        </div>
      )}
    </section>
  );
}

const ofDay = (minute: number) => minute / (24 * 60);

function HouseholdChart({ sleepers }: { sleepers: readonly Sleeper[] }) {
  if (sleepers.length === 0) return null;
  return (
    <section class="dz-sec">
      <h2>مواعيد البيت (٢٤ ساعة)</h2>
      <p class="dz-small">
        الشريط الغامق وقت النوم. الخط الواقف علامة الوقت الحالي. اللي بيتداخل فوق بعضه معناه إن في أكتر من فرد نايم في
        الوقت ده.
      </p>
      <ul class="dz-bedtimes" style={{ '--now': ofDay(minuteOfDay()) }}>
        {sleepers.map(({ member, times }) => (
          <li key={member.id}>
            <div>
              <b>
                <MemberName of={member} />
              </b>
              <span>
                {sleepClockTo12Hour(times.bed)} - {sleepClockTo12Hour(times.wake)}
              </span>
            </div>
            <div class="dz-night" aria-hidden="true">
              {sleepStretches(times).map(([from, to]) => (
                <i key={from} style={{ '--from': ofDay(from), '--to': ofDay(to) }} />
              ))}
            </div>
          </li>
        ))}
      </ul>
      <div class="dz-hours" aria-hidden="true">
        {[0, 6, 12, 18, 24].map((hour) => (
          <span key={hour}>{hour}</span>
        ))}
      </div>
    </section>
  );
}

/** When everybody at home sleeps, and who sleeps now. */
export function SleepPlanPage() {
  useEveryMinute();
  const [plan] = useStore(sleepPlan);
  const [member, people, choice] = useMember();
  const sleepers = people.flatMap((member) => {
    const times = plan[member.id];
    return times && hasBothTimes(times) ? [{ member, times }] : [];
  });
  return (
    <>
      <PageTitle>جدول النوم</PageTitle>
      <p class="dz-wp">
        كل فرد يسجل وقت نومه وصحيانه المعتاد. الصفحة بتقول مين نايم دلوقتي عشان الباقي يخفف صوته، وبترسم مواعيد البيت
        جنب بعض. تنظيم بيتي بس: مش بنقول عدد ساعات مناسب ولا بنفسر النوم. على جهازك بس.
      </p>
      <UnreadableNote of={[adultProfiles, childRecords, sleepPlan]} />
      {member ? (
        <>
          <AsleepNow sleepers={sleepers} />
          {choice}
          <MemberTimes member={member} />
          <HouseholdChart sleepers={sleepers} />
          <p class="dz-wp">
            عايزة تسجلي نومك يوم بيوم؟ في <PageLink to="/sleep">سجل النوم</PageLink>.
          </p>
        </>
      ) : (
        <NobodyYet />
      )}
      <UrgentText>{signs.hardToWake}</UrgentText>
      <p class="dz-wp">لو الأرق مدايق حد في البيت، الكلام ده مش بديل للدكتور.</p>
    </>
  );
}
