import { weaningFoodGroups, weaningSourceUrl } from '../../guides/data/weaningFoods';
import { NumericField } from '../../kit/fields';
import { GuideLines } from '../../kit/guide/GuideText';
import { PageChips, PageLink } from '../../kit/links';
import { EntryForm } from '../../kit/log/EntryForm';
import { LongTextField, TextField } from '../../kit/log/fields';
import type { FieldTable } from '../../kit/log/fieldTable';
import { MascotSays } from '../../kit/Mascot';
import { PageTitle } from '../../kit/PageTitle';
import { UserText } from '../../kit/UserText';
import { localDateKey, parseDateKey } from '../../lib/dates';
import { formatDate } from '../../lib/dateText';
import { newRecordId } from '../../lib/ids';
import { typedChildKg, typedCm } from '../../lib/typedNumber';
import {
  ageInMonths,
  type ChildRecord,
  childNameOrDefault,
  type GrowthEntry,
  isDoseGiven,
} from '../../records/childRecord';
import { childRecords, useChildRecords } from '../../records/children';
import { laterVaccineDoses, routineVaccineDoses, type VaccineDose } from '../../records/data/vaccineSchedule';
import { childVaccineDueDate, lastDayOf, nextDose } from '../../records/vaccines/vaccineDates';
import { usePersonStore } from '../../services/people/personStore';
import type { Update } from '../../services/stores/store';
import { useTyping } from '../../services/stores/typing';
import { CelebrationChildPicker, CelebrationDisclaimer, CelebrationSource, celebrate } from '../celebration';
import { playChime } from '../chime';
import { useChosenChild } from '../keepsakes/useChosenChild';
import { beforeFirstFoods, firstFoodAdvice, firstFoodCount, foodBand, foodPraise } from './firstFoods';
import { type KnowChildEntry, knowChild } from './knowChild';
import { ageText, unbroken } from './vaccinationCertificate';
import './milestones.css';

const Name = ({ of }: { of: ChildRecord }) => <UserText>{childNameOrDefault(of.name)}</UserText>;

const measures = {
  weight: {
    kind: 'number',
    decimal: true,
    read: typedChildKg,
    label: 'الوزن بالكيلو',
    placeholder: 'الوزن (كجم)',
    short: true,
  },
  height: {
    kind: 'number',
    decimal: true,
    read: typedCm,
    label: 'الطول بالسنتيمتر',
    placeholder: 'الطول (سم)',
    short: true,
  },
  // Without its day it would count as the oldest one, and nobody would hear that a child has lost weight.
  date: { kind: 'day', label: 'تاريخ القياس', start: localDateKey, required: true },
} satisfies FieldTable;

const newestFirst = (growth: readonly GrowthEntry[]) =>
  [...growth].sort((one, other) => (one.date < other.date ? 1 : -1));

/** A child who has lost weight gets no party, and neither does the first measure: nobody knows what was before. */
function hasGrown(growth: readonly GrowthEntry[], now: GrowthEntry): boolean {
  const steps = (['weight', 'height'] as const).map((what) => {
    const before = newestFirst(growth).find((entry) => entry.id !== now.id && Number(entry[what]) > 0);
    return before && Number(now[what]) > 0 ? Number(now[what]) - Number(before[what]) : 0;
  });
  return steps.some((step) => step > 0) && steps.every((step) => step >= 0);
}

function Measures({ child }: { child: ChildRecord }) {
  const [, update] = useChildRecords();
  const newest = newestFirst(child.growth).slice(0, 4);
  return (
    <section class="dz-sec">
      <h2>
        قياسات <Name of={child} /> (أنتي بتكتبيها)
      </h2>
      <EntryForm
        lit={false}
        fields={measures}
        who={child.id}
        save="سجّلي القياس"
        check={({ weight, height }) =>
          !(Number(weight) > 0 || Number(height) > 0) && ['weight', 'اكتبي الوزن أو الطول الأول.']
        }
        onSave={(values) => {
          const entry = { id: newRecordId(), ...values };
          return update((fresh) => ({
            ...fresh,
            children: fresh.children.map((one) =>
              one.id === child.id ? { ...one, growth: [...one.growth, entry] } : one,
            ),
          }));
        }}
        saved={() => {
          const { growth = [] } = childRecords.load().children.find(({ id }) => id === child.id) ?? {};
          const noted = growth[growth.length - 1];
          if (noted && hasGrown(growth, noted)) celebrate('كبر كمان!');
          return 'اتسجلت على جهازك.';
        }}
      />
      {newest.length > 0 && (
        <ul class="dz-list">
          {newest.map(({ id, date, weight, height }) => (
            <li key={id}>
              {date && `${formatDate(date)}: `}
              <b>{[weight && `${weight} كجم`, height && `${height} سم`].filter(Boolean).join('، ')}</b>
            </li>
          ))}
        </ul>
      )}
      <p class="dz-small">
        الأرقام دي بتاعتك أنتي، التطبيق ما بيقيّمهاش. لمقارنتها بمنحنيات النمو الرسمية افتحي{' '}
        <PageLink to="/child-growth">منحنيات نمو WHO</PageLink>، وأي استفسار اسألي الدكتور.
      </p>
    </section>
  );
}

/** Those that nobody noted, in the order of the schedule. */
const notNoted = (child: ChildRecord, doses: readonly VaccineDose[]) =>
  doses
    .filter(({ number }) => !isDoseGiven(child, number))
    .flatMap((dose) => {
      const due = childVaccineDueDate(child, dose.age);
      return due ? [{ ...dose, due, isLate: lastDayOf(dose, due) < localDateKey() }] : [];
    });

/** After the doses up to 18 months come those of the school years, from the one that is next in the child's record. */
function laterDoses(child: ChildRecord) {
  const first = nextDose(child)?.d;
  return notNoted(child, first ? laterVaccineDoses.slice(laterVaccineDoses.indexOf(first)) : laterVaccineDoses);
}

function NextVaccinations({ child }: { child: ChildRecord }) {
  const early = notNoted(child, routineVaccineDoses);
  const next = (early.length > 0 ? early : laterDoses(child)).slice(0, 3);
  return (
    <section class="dz-sec">
      <h2>التطعيمات الجاية</h2>
      {next.length > 0 ? (
        <ul class="dz-list">
          {next.map(({ number, vaccines, age, due, isLate }) => (
            <li key={number}>
              <b>{vaccines}</b>{' '}
              <small>
                ({age}، {isLate ? 'فات ميعاده' : 'حوالي'} {unbroken(due)})
              </small>
            </li>
          ))}
        </ul>
      ) : (
        <p class="dz-wp">مفيش تطعيمات ناقصة في الجدول حسب اللي سجلتيه. ما شاء الله!</p>
      )}
      <PageChips pages={[['/vaccine-stars', 'افتحي نجوم التطعيمات']]} />
    </section>
  );
}

interface NotesProps {
  child: ChildRecord;
  notes: KnowChildEntry;
  update: Update<KnowChildEntry>;
}

function FirstFoods({ child, notes, update, months }: NotesProps & { months: number }) {
  const tried = Object.values(notes.foods).filter(Boolean).length;
  const tick = (food: string) => {
    const isNew = !notes.foods[food];
    const kept = update((fresh) => ({ ...fresh, foods: { ...fresh.foods, [food]: isNew } }));
    if (kept && isNew) playChime('win');
  };
  return (
    <>
      <section class="dz-sec">
        <h2>أكلات جديدة ({foodBand(months)})</h2>
        <div
          class="dz-bar is-gold"
          role="progressbar"
          aria-valuemin={0}
          aria-valuemax={firstFoodCount}
          aria-valuenow={tried}
          aria-label="الأكلات المجرّبة"
        >
          <span style={{ inlineSize: `${Math.min(1, tried / firstFoodCount) * 100}%` }} />
        </div>
        <p class="dz-wp">
          <Name of={child} />: <b>{tried}</b> من {firstFoodCount} أكلة في قايمة NHS. {foodPraise(tried)}
        </p>
        <ul class="dz-list">
          {firstFoodAdvice.map((line) => (
            <li key={line}>
              <GuideLines>{line}</GuideLines>
            </li>
          ))}
        </ul>
        <CelebrationSource
          t="NHS: Feeding your baby from around 6 months"
          u={`${weaningSourceUrl}from-around-6-months/`}
        />
        <CelebrationSource t="NHS: 7 to 9 months" u={`${weaningSourceUrl}7-to-9-months/`} />
        <CelebrationSource t="NHS: 10 to 12 months" u={`${weaningSourceUrl}10-to-12-months/`} />
      </section>
      {weaningFoodGroups.map(({ id, t, items }) => (
        <section key={id} class="dz-sec">
          <h2>{t}</h2>
          <div class="dz-foods">
            {items.map(([english, arabic]) => {
              const food = `${id}:${english}`;
              const isTried = Boolean(notes.foods[food]);
              return (
                <button key={food} type="button" class="dz-chip" aria-pressed={isTried} onClick={() => tick(food)}>
                  {arabic}
                </button>
              );
            })}
          </div>
        </section>
      ))}
      <p class="dz-small">
        الأسماء من قايمة NHS (ترجمتها للعربي من عندنا). الأكلة المتعلّم عليها يعني إنك أنتي جرّبتيها مع طفلك.
      </p>
    </>
  );
}

/** What a family notes about one child. */
function Notes({ child, months }: { child: ChildRecord; months: number }) {
  const [kept, update] = usePersonStore(knowChild, child.id);
  const [notes, type] = useTyping(kept, update, `know-child ${child.id}`);
  const typed = (name: 'teeth' | 'words' | 'note') => ({
    value: notes[name],
    onChange: (text: string) => type((fresh) => ({ ...fresh, [name]: text })),
  });
  return (
    <>
      {months < 6 ? (
        <section class="dz-sec">
          <h2>الأكل ({foodBand(months)})</h2>
          <p class="dz-wp">{beforeFirstFoods}</p>
          <CelebrationSource t="NHS: 6 months - Feeding your baby" u={`${weaningSourceUrl}from-around-6-months/`} />
        </section>
      ) : (
        <FirstFoods child={child} notes={notes} update={update} months={months} />
      )}
      {months >= 12 && (
        <section class="dz-sec">
          <h2>أسنان وكلام (بتكتبيه أنتي)</h2>
          <NumericField label="عدد الأسنان" placeholder="عدد الأسنان اللي طلعت" maxLength={2} {...typed('teeth')} />
          <TextField label="كلمات" placeholder="أول كلمات (اكتبيها)" maxLength={200} {...typed('words')} />
          <p class="dz-small">
            مفيش رقم "طبيعي" هنا لأني ما قريتش مصدر في الصفحة دي. لو قلقانة على الكلام أو الأسنان اسألي دكتور الأطفال.
          </p>
        </section>
      )}
      <section class="dz-sec">
        <h2>
          ملاحظة عن <Name of={child} />
        </h2>
        <LongTextField
          label="ملاحظة"
          placeholder="أي حاجة حلوة حصلت النهارده"
          maxLength={300}
          rows={3}
          {...typed('note')}
        />
        <PageChips pages={[['/certificates', 'اعملي شهادة إنجاز']]} />
      </section>
    </>
  );
}

/** One child as it grows: its age, its measures, what comes next and what was tried. */
export function KnowYourChildPage() {
  const [child, picker] = useChosenChild();
  const months = child ? ageInMonths(child.birth) : null;
  return (
    <>
      <PageTitle>اعرف طفلك</PageTitle>
      {child && (
        <MascotSays
          say={
            <>
              أهلا بيكم! <Name of={child} /> نجم البيت، وأنا موجود عشان نفرح بكل خطوة جديدة مع بعض.
            </>
          }
        />
      )}
      <p class="dz-wp">
        مكان بتتابعي فيه طفلك وهو بيكبر: قياساته اللي بتكتبيها، التطعيمات الجاية، والأكلات الجديدة. كل خطوة فرحة، وكل
        أكلة جديدة تستاهل احتفال.
      </p>
      <CelebrationChildPicker {...picker} />
      {child && !parseDateKey(child.birth) && (
        <p class="dz-info">
          اكتبي تاريخ الميلاد في <PageLink to="/child-card">سجل الطفل</PageLink> عشان نحسب عمره.
        </p>
      )}
      {child && months !== null && (
        <>
          <section class="dz-sec is-lit dz-end">
            <h2>
              <Name of={child} />: {ageText(months)}
            </h2>
            <p>
              ما شاء الله، بنحبك
              {child.name && (
                <>
                  {' '}
                  يا <UserText>{child.name}</UserText>
                </>
              )}
              !
            </p>
          </section>
          <Measures key={`measures ${child.id}`} child={child} />
          <NextVaccinations child={child} />
          <Notes key={`notes ${child.id}`} child={child} months={months} />
        </>
      )}
      <CelebrationDisclaimer />
    </>
  );
}
