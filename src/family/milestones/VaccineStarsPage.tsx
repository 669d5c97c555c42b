import { useState } from 'preact/hooks';
import { DateSelect } from '../../kit/DateSelect';
import { PageLink } from '../../kit/links';
import { MascotSays } from '../../kit/Mascot';
import { PageTitle } from '../../kit/PageTitle';
import { UserText } from '../../kit/UserText';
import { counted } from '../../lib/counted';
import { daysBetween, localDateKey, parseDateKey } from '../../lib/dates';
import { type ChildRecord, childNameOrDefault, doseDate, isDoseGiven, withDose } from '../../records/childRecord';
import { useChildRecords } from '../../records/children';
import { routineVaccineDoses, type VaccineDose } from '../../records/data/vaccineSchedule';
import { childVaccineDueDate, likelyDoseDay } from '../../records/vaccines/vaccineDates';
import type { Update } from '../../services/stores/store';
import { CelebrationChildPicker, CelebrationDisclaimer, celebrate } from '../celebration';
import { useChosenChild } from '../keepsakes/useChosenChild';
import { CERT } from './VaccinationCertificate';
import { givenDay, unbroken, vaccineStars } from './vaccinationCertificate';
import './milestones.css';

function praise(count: number): string {
  if (count === routineVaccineDoses.length) return 'كل النجوم اتجمعت! إنتوا أهل رائعين، وطفلكم بطل.';
  if (count >= routineVaccineDoses.length / 2) return 'نص الطريق عدّى، كمّلوا يا أبطال!';
  return count > 0 ? 'بداية جميلة، كل نجمة هي طفلك محمي أكتر.' : 'أول نجمة في الطريق.';
}

/** The health unit has its own day of the week. */
const earlyDays = 7;

interface DoseProps {
  child: ChildRecord;
  dose: VaccineDose;
  /** The first dose without a star. */
  isNext: boolean;
  update: Update<ChildRecord>;
}

function Dose({ child, dose, isNext, update }: DoseProps) {
  const { number, vaccines, age } = dose;
  const [chosen, choose] = useState('');
  const offered = chosen || likelyDoseDay(child, dose);
  const isGiven = isDoseGiven(child, number);
  const day = givenDay(child, number);
  const due = childVaccineDueDate(child, age);

  // A star for a dose that is months away would stand in the record as given.
  const isEarly = due !== null && daysBetween(localDateKey(), due) > earlyDays;

  const take = () => {
    const kept = update((fresh) => withDose(fresh, number, offered));
    if (!kept) return;
    celebrate(
      <>
        نجمة جديدة لـ <UserText>{childNameOrDefault(child.name)}</UserText>
      </>,
      'vac',
    );
  };
  const giveBack = () => {
    // After a slip of the thumb the same day is offered again.
    const stored = doseDate(child, number);
    const kept = update((fresh) => {
      const { [number]: _, ...vac } = fresh.vac;
      return { ...fresh, vac };
    });
    if (kept) choose(parseDateKey(stored) ? stored.slice(0, 10) : '');
  };

  return (
    <li class="dz-card">
      <div class="dz-route">
        <span class={isGiven ? 'dz-star is-on' : 'dz-star'} aria-hidden="true" />
        <div class="dz-lt">
          <h2>{vaccines}</h2>
          <p class="dz-small">
            {age}
            {due && ` · ميعادها حوالي ${unbroken(due)}`}
          </p>
        </div>
      </div>
      {isGiven ? (
        <p class="dz-row">
          <span class="dz-small">
            {day ? (
              <>
                اتسجلت يوم <UserText>{day}</UserText>
              </>
            ) : (
              'اتسجلت'
            )}
          </span>
          <button type="button" class="dz-do" aria-label={`إلغاء التسجيل: ${vaccines}، ${age}`} onClick={giveBack}>
            إلغاء التسجيل
          </button>
        </p>
      ) : isEarly ? null : (
        <>
          <DateSelect
            aria-label="تاريخ التطعيم"
            value={offered}
            min={child.birth}
            max={localDateKey()}
            onChange={(change) => choose(change.target.value)}
          />
          <div class="dz-actions">
            <button type="button" class={isNext ? 'dz-btn' : 'dz-btn is-quiet'} onClick={take}>
              خدوا نجمة
            </button>
          </div>
        </>
      )}
    </li>
  );
}

function Stars({ child }: { child: ChildRecord }) {
  const { count, percent } = vaccineStars(child);
  return (
    <section class="dz-sec is-lit dz-end">
      <h2>
        <UserText>{childNameOrDefault(child.name)}</UserText>: {count} من{' '}
        {counted(routineVaccineDoses.length, 'نجمة', 'نجوم')}
      </h2>
      <div
        class="dz-bar is-stars"
        role="progressbar"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={percent}
        aria-label="نسبة التطعيمات المسجلة"
      >
        {/* Whole stars, not the rounded number */}
        <span style={{ inlineSize: `${(count / routineVaccineDoses.length) * 100}%` }} />
      </div>
      <p class="dz-small">{percent}٪ (من اللي سجلتيه أنتي)</p>
      <p>{praise(count)}</p>
    </section>
  );
}

/** Each vaccination that a family notes down is a star. It stands in the child's own record. */
export function VaccineStarsPage() {
  const [child, picker] = useChosenChild();
  const [, update] = useChildRecords();
  const next = child && routineVaccineDoses.find(({ number }) => !isDoseGiven(child, number));
  const updateChild: Update<ChildRecord> = (change) =>
    update((fresh) => ({
      ...fresh,
      children: fresh.children.map((one) => (one.id === child?.id ? change(one) : one)),
    }));

  return (
    <>
      <PageTitle>نجوم التطعيمات</PageTitle>
      {child && (
        <MascotSays
          say={
            <>
              أهلا بيكم يا أهل <UserText>{childNameOrDefault(child.name)}</UserText>! كل نجمة هنا بتعني{' '}
              <UserText>{childNameOrDefault(child.name)}</UserText> محمي أكتر. برافو عليكم!
            </>
          }
        />
      )}
      <p class="dz-wp">كل تطعيم بتسجليه بيحصل على نجمة. المواعيد من جدول التطعيمات اللي في التطبيق.</p>
      <CelebrationChildPicker {...picker} />
      {child && (
        <>
          <Stars child={child} />
          <CERT key={child.id} c={child} />
          {!parseDateKey(child.birth) && (
            <p class="dz-info">
              اكتبي تاريخ ميلاد الطفل في <PageLink to="/child-card">سجل الطفل</PageLink> عشان تظهر المواعيد.
            </p>
          )}
          <ol class="dz-doses">
            {routineVaccineDoses.map((dose) => (
              <Dose
                key={`${child.id} ${dose.number}`}
                child={child}
                dose={dose}
                isNext={dose === next}
                update={updateChild}
              />
            ))}
          </ol>
        </>
      )}
      <p class="dz-small">
        المصدر: جدول التطعيمات المعروض في التطبيق، في <PageLink to="/vaccines">صفحة التطعيمات</PageLink>.
      </p>
      <p class="dz-small">
        التسجيل ده بيتحفظ في سجل الطفل نفسه، وهو بيحدّث صفحة سجل الطفل. المواعيد بتتحسب من تاريخ الميلاد وهي تقريبية.
        أكدي الميعاد مع الوحدة الصحية.
      </p>
      <CelebrationDisclaimer />
    </>
  );
}
