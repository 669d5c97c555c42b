import { ChoiceRow } from '../../kit/fields';
import { GuideText } from '../../kit/guide/GuideText';
import { AmountField, DayField, ListField, TextField } from '../../kit/log/fields';
import { toggled } from '../../kit/log/TickList';
import { addDays, localDateKey } from '../../lib/dates';
import { FastingBoxes, FastingNoteBox, FastingSourceLink, FastingWarningBox, WhenToStopIntermittent } from './boxes';
import { fastingGoals, fastingIllnessOptions, intermittentFastingPatterns } from './choices';
import type { FastingSetup } from './followUp';
import { OptionChooser } from './OptionChooser';
import { PressureFields } from './PressureFields';
import { type FastingMode, fastingConditionWarnings, parseCalories, parseLooseNumber, unitNames } from './warnings';

type Change = (changes: Partial<FastingSetup>) => void;

interface FastingSetupFormProps {
  mode: FastingMode;
  form: FastingSetup;
  onChange: Change;
  onStart: () => void;
}

/** What intermittent fasting asks besides: what for, how long, and in which pattern. */
function GoalFields({ form, change }: { form: FastingSetup; change: Change }) {
  const { goal, goalTxt, daysN, pattern, hours, typical } = form;
  const usual = parseCalories(typical);
  return (
    <>
      <p class="dz-wp">هدفك:</p>
      <ChoiceRow label="هدفك:" options={fastingGoals} value={goal} onChange={(id) => change({ goal: id })} />
      {goal === 'other' && (
        <TextField label="اكتبي هدفك" value={goalTxt} onChange={(text) => change({ goalTxt: text })} />
      )}
      <AmountField
        label="عدد الأيام اللي هتتابعيها"
        keys="numeric"
        value={daysN}
        onChange={(text) => change({ daysN: text })}
      />
      <p class="dz-wp">
        <GuideText>النمط (من أنماط وصفتها Mayo Clinic):</GuideText>
      </p>
      <ChoiceRow
        label="النمط (من أنماط وصفتها Mayo Clinic):"
        stack
        options={intermittentFastingPatterns.map(
          ([id, label]) => [id, <GuideText key={id}>{label}</GuideText>] as const,
        )}
        value={pattern}
        onChange={(id) => change({ pattern: id })}
      />
      <p class="dz-small">
        <GuideText>
          الصيام المتقطع مش للحامل والمرضعة، ولا لأقل من ١٨ سنة، ولا لحد وزنه قليل أو جاله اضطراب أكل. ودوا السكر من غير
          أكل ممكن يهبط السكر، فاسألي الدكتور الأول.
        </GuideText>
      </p>
      <WhenToStopIntermittent />
      <p class="dz-small">
        <GuideText>المية مسموحة طول الوقت في الصيام المتقطع. واليوم اللي من غير أكل مايجيش وراه يوم زيه.</GuideText>
      </p>
      {pattern === 'tre' && (
        <AmountField
          label="ساعات الصيام في اليوم (اكتبيها)"
          value={hours}
          onChange={(text) => change({ hours: text })}
        />
      )}
      {pattern === 'tre' && (parseLooseNumber(hours) ?? 0) > 16 && (
        <FastingWarningBox src={['mayo']}>
          <GuideText>
            Mayo Clinic بتذكر الصيام لحد ١٦ ساعة في اليوم. مفيش مصدر اتقرا عن أكتر من كده. وكمان بتقول إن بعض الأدلة
            بتشير إن دورة ١٦ ساعة صيام و٨ ساعات أكل ممكن تزود خطر القلب مقارنة بدورات تانية.
          </GuideText>
        </FastingWarningBox>
      )}
      {pattern === 'mod' && (
        <AmountField
          label="سعراتك المعتادة (اكتبيها) عشان أحسب ٢٥%"
          value={typical}
          onChange={(text) => change({ typical: text })}
        />
      )}
      {pattern === 'mod' && usual !== null && (
        <FastingNoteBox src={['mayo']}>
          <GuideText>{`وصف Mayo للنمط ده: حوالي ٢٥% من السعرات المعتادة في يوم الصيام. من رقمك: حوالي ${Math.round(usual * 0.25)} سعرة (حسبتها أنا). ده وصف مش توصية ليكي.`}</GuideText>
        </FastingNoteBox>
      )}
    </>
  );
}

/** Asked once, before the first day. */
export function FastingSetupForm({ mode, form, onChange: change, onStart }: FastingSetupFormProps) {
  const isIf = mode === 'if';
  const isReady = Boolean(form.age && form.weight && form.height && (!isIf || (form.goal && form.daysN)));
  return (
    <>
      <p class="dz-wp">أول مرة: بيانات سريعة. اللي اتكتب في ملفك الصحي اتملى لوحده، عدّليه براحتك. مش بيتبعت لأي حد.</p>
      <FastingBoxes of={fastingConditionWarnings(form.ill, mode, form)} />
      <section class="dz-sec dz-fast">
        <AmountField label="السن" keys="numeric" value={form.age} onChange={(age) => change({ age })} />
        <div class="dz-times">
          <AmountField label="الوزن (كجم)" value={form.weight} onChange={(weight) => change({ weight })} />
          <AmountField label="الطول (سم)" value={form.height} onChange={(height) => change({ height })} />
        </div>
        <div class="dz-times">
          <AmountField label="آخر قراءة سكر (اختياري)" value={form.sugar} onChange={(sugar) => change({ sugar })} />
          <ListField
            label="وحدة الجهاز"
            value={form.unit}
            options={Object.entries(unitNames)}
            onChange={(unit) => change({ unit: unit === 'mmol' ? 'mmol' : 'mg' })}
          />
        </div>
        <PressureFields
          title="آخر قراءة ضغط (اختياري): الانقباضي / الانبساطي"
          sys={form.sys}
          dia={form.dia}
          examples={['مثلا ١٢٠', 'مثلا ٨٠']}
          onChange={change}
        />
        <p class="dz-wp">أمراض عندك (اختاري):</p>
        <OptionChooser
          label="أمراض عندك (اختاري):"
          items={fastingIllnessOptions}
          sel={form.ill}
          on={(id) => change({ ill: toggled(form.ill, id) })}
        />
        <TextField
          label="تفاصيل أو أمراض تانية (اختياري)"
          value={form.illTxt}
          onChange={(illTxt) => change({ illTxt })}
        />
        <AmountField
          label="حد السكر العالي اللي دكتورك حدده لك (نفس الوحدة). لو سيبتيه فاضي، بننبهك فوق ٣٠٠ مجم"
          value={form.highSugar}
          onChange={(highSugar) => change({ highSugar })}
        />
        <AmountField
          label="هدف السعرات اليومي (اكتبيه انتي)"
          keys="numeric"
          value={form.kcal}
          onChange={(kcal) => change({ kcal })}
        />
        <p class="dz-small">
          <GuideText>مرجع عام من NHS: حوالي ٢٥٠٠ سعرة للرجالة و٢٠٠٠ للستات يوميا (</GuideText>
          <FastingSourceLink k="kcal" />، تاريخ مراجعة الصفحة عدّى). مش هدف ليكي. أقل من ٨٠٠ سعر كل يوم خطر من غير متابعة
          دكتور.
        </p>
        <DayField
          label="تاريخ أول يوم"
          value={form.start}
          min={addDays(localDateKey(), -400)}
          max={addDays(localDateKey(), 400)}
          onChange={(start) => change({ start })}
        />
        {isIf && <GoalFields form={form} change={change} />}
      </section>
      <div class="dz-actions">
        <button type="button" class="dz-btn" disabled={!isReady} onClick={onStart}>
          ابدأي المتابعة
        </button>
      </div>
      {!isReady && <p class="dz-small">{`املي السن والوزن والطول${isIf ? ' والهدف وعدد الأيام' : ''} الأول.`}</p>}
    </>
  );
}
