import { useState } from 'preact/hooks';
import { ChoiceRow } from '../../kit/fields';
import { GuideText } from '../../kit/guide/GuideText';
import { PageChips } from '../../kit/links';
import { AmountField, LongTextField } from '../../kit/log/fields';
import { toggled } from '../../kit/log/TickList';
import { useRestingText } from '../../services/useRestingText';
import {
  DoctorsLimitBox,
  FastingBoxes,
  FastingDangerBox,
  FastingNoteBox,
  FastingSourceLink,
  FastingWarningBox,
} from './boxes';
import { fastingSymptomOptions, fastKeptOptions, labelsOf } from './choices';
import { besideFast, caloriesOf, type FastingDay, type FastingSetup, ramadanCaloriesOn } from './followUp';
import { OptionChooser } from './OptionChooser';
import { PressureFields } from './PressureFields';
import {
  type FastingMode,
  fastingReadingWarnings,
  hasLimitedWater,
  isTooLittle,
  parseCalories,
  parseLooseNumber,
  pressureDanger,
  reachesLimit,
  sugarDanger,
  symptomDangers,
  unitNames,
  unitOfReading,
} from './warnings';

/** Cups a day. */
const waterGoals = { ram: 10, if: 6 } as const;

interface DayProps {
  mode: FastingMode;
  setup: FastingSetup;
  day: FastingDay;
}

interface FastingDayFormProps extends DayProps {
  lastDay: number;
  onDay: (n: number) => void;
  onChange: (changes: Partial<FastingDay>) => void;
  /** A cup is kept at once. */
  onWater: (cups: number) => void;
  onSave: () => void;
  status?: { tone: 'ok' | 'error' | 'none'; text: string } | undefined;
}

/** A number counts once it is typed whole: the «1» of «12» would open another day. A day beside the fast has none. */
function DayNumberField(props: { n: number | undefined } & Pick<FastingDayFormProps, 'lastDay' | 'onDay'>) {
  const { n, lastDay, onDay } = props;
  const [typed, setTyped] = useState(String(n ?? ''));
  const choose = () => {
    if (!typed && !n) return;
    const chosen = Math.min(Math.max(1, Math.round(parseLooseNumber(typed) || 1)), lastDay);
    setTyped(String(chosen));
    if (chosen !== n) onDay(chosen);
  };
  return (
    <form
      onFocusOut={choose}
      onSubmit={(event) => {
        event.preventDefault();
        choose();
      }}
    >
      <AmountField label="رقم اليوم" keys="numeric" value={typed} onChange={setTyped} />
    </form>
  );
}

function WaterCard({ mode, setup, day, onWater }: Pick<FastingDayFormProps, 'mode' | 'setup' | 'day' | 'onWater'>) {
  const goal = hasLimitedWater(setup.ill) ? undefined : waterGoals[mode];
  const { water } = day;
  return (
    <section class="dz-card is-lit">
      <p class="dz-fig" role="status">
        الميه النهارده (أكواب): <b>{water}</b>
        {goal && <> من {goal}</>}
      </p>
      {goal && (
        <div class={`dz-bar${water >= goal ? ' is-done' : ''}`}>
          <i style={{ inlineSize: `${Math.min(100, (water / goal) * 100)}%` }} />
        </div>
      )}
      <div class="dz-duo">
        <button type="button" class="dz-btn" onClick={() => onWater(water + 1)}>
          + كوباية
        </button>
        <button type="button" class="dz-btn is-quiet" onClick={() => onWater(Math.max(0, water - 1))}>
          - كوباية
        </button>
      </div>
    </section>
  );
}

/** The readings once the fingers rest: the «1» of «120» is no low sugar. */
function useReadings(day: FastingDay) {
  const typed = [day.sugar, day.sys, day.dia, day.kcal].join('\n');
  const [sugar = '', sys = '', dia = '', kcal = ''] = useRestingText(typed, 800).split('\n');
  return { sugar, sys, dia, kcal };
}

/** The readings of one day. What is dangerous is said right below its field. */
export function FastingDayForm(props: FastingDayFormProps) {
  const { mode, setup, day, lastDay, onDay, onChange, onWater, onSave, status } = props;
  const isRamadan = mode === 'ram';
  const n = besideFast(day.date, setup, mode) ? undefined : day.n;
  const { sugar, sys, dia } = useReadings(day);
  const value = parseLooseNumber(sugar);
  const unit = value === null ? setup.unit : unitOfReading(value, setup.unit);
  const danger = sugarDanger(sugar, setup.unit);
  const pressure = pressureDanger(sys, dia, setup.ill);
  return (
    <section class="dz-sec dz-fast">
      <h2>سجّل اليوم</h2>
      <DayNumberField key={n} n={n} lastDay={lastDay} onDay={onDay} />
      <AmountField
        label={`السكر (${unitNames[setup.unit]})`}
        value={day.sugar}
        onChange={(text) => onChange({ sugar: text })}
        hint={unit !== setup.unit && <GuideText>{`الرقم ده بوحدة ${unitNames[unit]}، وحسبناه بيها.`}</GuideText>}
      />
      {danger && <FastingDangerBox danger={danger} reading={String(value)} unit={unit} />}
      {!danger && reachesLimit(sugar, setup.unit, setup.highSugar) && <DoctorsLimitBox limit={setup.highSugar} />}
      <PressureFields title="الضغط: الانقباضي / الانبساطي" sys={day.sys} dia={day.dia} onChange={onChange} />
      {pressure && <FastingDangerBox danger={pressure} reading={[sys, dia].filter(Boolean).join('/')} />}
      <WaterCard mode={mode} setup={setup} day={day} onWater={onWater} />
      <AmountField
        label={
          isRamadan
            ? `السعرات اللي أكلتيها (سيبيها فاضية وهاخد من حاسبة رمضان: ${ramadanCaloriesOn(day.date)})`
            : 'السعرات اللي أكلتيها (اكتبيها، أو من الحاسبة)'
        }
        keys="numeric"
        value={day.kcal}
        onChange={(kcal) => onChange({ kcal })}
      />
      <PageChips pages={[[isRamadan ? '/ramadan' : '/meal-calc', 'افتحي حاسبة السعرات والأكل']]} />
      {!isRamadan && (
        <AmountField label="وزنك النهارده (اختياري)" value={day.weight} onChange={(weight) => onChange({ weight })} />
      )}
      <p class="dz-wp">صمتي النهارده؟</p>
      <ChoiceRow
        label="صمتي النهارده؟"
        options={fastKeptOptions}
        value={day.fast}
        onChange={(fast) => onChange({ fast })}
      />
      <p class="dz-wp">حسيتي بـ:</p>
      <OptionChooser
        label="حسيتي بـ:"
        items={fastingSymptomOptions}
        sel={day.sx}
        on={(id) => onChange({ sx: toggled(day.sx, id) })}
      />
      {symptomDangers(day.sx, setup.ill, day.sugar).map((one) => (
        <FastingDangerBox key={one} danger={one} />
      ))}
      <LongTextField label="ملاحظة" value={day.note} onChange={(note) => onChange({ note })} />
      <div class="dz-actions">
        <button type="button" class="dz-btn" onClick={onSave}>
          احفظي اليوم {n}
        </button>
      </div>
      <p class={`dz-status is-${status?.tone ?? 'none'}`} role="status">
        {status?.text}
      </p>
    </section>
  );
}

function WaterNote({ mode, setup, day: { water } }: DayProps) {
  const goal = waterGoals[mode];
  const isRamadan = mode === 'ram';
  if (hasLimitedWater(setup.ill)) {
    return (
      <FastingNoteBox>
        مع مرض القلب أو الكلى، المية الكتير ممكن تتجمع في الرئة. اسألي دكتورك تشربي قد إيه بين الفطار والسحور، وامشي على
        رقمه.
      </FastingNoteBox>
    );
  }
  if (water >= goal) return null;
  if (water > 0) {
    return (
      <FastingNoteBox src={[isRamadan ? 'who' : 'water']}>
        <GuideText>
          {isRamadan
            ? `ميه النهارده ${water} من 10: WHO EMRO بتنصح بـ10 أكواب على الأقل في رمضان، وتتجنبي المنبهات (قهوة وشاي وكولا) لأنها ممكن تزود التبول.`
            : `ميه النهارده ${water} من ${goal}: NHS بتقول 6 لـ8 أكواب سوائل في اليوم كدليل، وممكن تحتاجي أكتر لو حامل أو بتعرقي.`}
        </GuideText>
      </FastingNoteBox>
    );
  }
  return (
    <FastingNoteBox>
      <GuideText>{`لسه مسجلتيش ميه النهارده. ${isRamadan ? 'WHO EMRO: ١٠ أكواب على الأقل' : 'NHS: ٦ لـ٨ أكواب'} (`}</GuideText>
      <FastingSourceLink k={isRamadan ? 'who' : 'water'} />
      ).
    </FastingNoteBox>
  );
}

interface CalorieNoteProps {
  goal: number | null;
  eaten: number | null;
}

function CalorieNote({ goal, eaten }: CalorieNoteProps) {
  if (goal === null) {
    return (
      <FastingNoteBox>
        مفيش هدف سعرات مكتوب. المرجع العام: حوالي ٢٥٠٠ للرجالة و٢٠٠٠ للستات (
        <FastingSourceLink k="kcal" />
        ). اكتبي هدفك من "عدّلي البيانات الأولى".
      </FastingNoteBox>
    );
  }
  if (eaten === null || eaten <= goal) return null;
  return (
    <FastingNoteBox>{`السعرات المسجلة (${Math.round(eaten)}) أعلى من هدفك (${goal}). الهدف انتي كتبتيه، مش من مصدر.`}</FastingNoteBox>
  );
}

/** What the day's numbers mean, with the pages that say so. */
export function FastingDayWarnings(props: DayProps) {
  const { mode, setup, day } = props;
  const isRamadan = mode === 'ram';
  const { sugar, sys, dia, kcal } = useReadings(day);
  const goal = parseCalories(setup.kcal);
  const eaten = caloriesOf({ ...day, kcal }, mode);
  // In Ramadan the day's meals are added one by one.
  const isStarving = isTooLittle(goal) || (!isRamadan && isTooLittle(eaten));
  const found = fastingReadingWarnings(sugar, setup.unit, sys, dia, setup.highSugar, setup.ill.includes('dm'));
  const danger = sugarDanger(sugar, setup.unit);
  // Beside a sugar that is far too high nobody reads that no limit is known.
  const shown = danger === 'high' ? found.filter(({ isNote }) => !isNote) : found;
  return (
    <>
      <h2 class="dz-wh">تنبيهات من أرقامك</h2>
      {found.length === 0 && !danger && !isStarving && (
        <p class="dz-wp">مفيش تنبيه من الأرقام اللي سجلتيها في اليوم ده. لو الأرقام فاضية، التنبيهات مش بتشتغل.</p>
      )}
      <FastingBoxes of={shown} />
      {day.sx.length > 0 && (
        <FastingWarningBox src={isRamadan ? ['lowbp'] : ['mayo', 'lowbp']}>
          <GuideText>
            {`سجلتي أعراض (${labelsOf(fastingSymptomOptions, day.sx)}). ${isRamadan ? 'NHS بتقول لو الدوخة أو الإغماء بتتكرر روحي للدكتور.' : 'Mayo Clinic بتقول إن الصيام المتقطع ممكن يسبب تعب ودوخة وصداع. NHS بتقول لو الدوخة أو الإغماء بتتكرر روحي للدكتور.'} ده مش تشخيص.`}
          </GuideText>
        </FastingWarningBox>
      )}
      <WaterNote {...props} />
      {isStarving ? (
        <FastingWarningBox>أقل من ٨٠٠ سعر كل يوم خطر من غير متابعة دكتور.</FastingWarningBox>
      ) : (
        <CalorieNote goal={goal} eaten={eaten} />
      )}
      {isRamadan && (
        <FastingNoteBox src={['who']}>
          <GuideText>
            WHO EMRO في رمضان: وجبة فطار متوازنة، خضار كتير، تجنب الشمس لما الحرارة عالية، وحافظي على نشاطك. السعرات
            المقتبسة في حاسبة رمضان.
          </GuideText>
        </FastingNoteBox>
      )}
    </>
  );
}
