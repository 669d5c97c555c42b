import { useState } from 'preact/hooks';
import diseaseNames from '../../catalogue/diseaseNames.built';
import { ChoiceRow, NumericField } from '../../kit/fields';
import { DayField, ListField, TextField } from '../../kit/log/fields';
import { TakeBack, useTakeOut } from '../../kit/log/TakeBack';
import { UserText } from '../../kit/UserText';
import { localDateKey } from '../../lib/dates';
import type { Update } from '../../services/stores/store';
import { blankCondition, type ChronicConditionEntry, newAdultId } from '../adultRecord';
import { checkupIntervalOptions, chronicConditionOptions } from '../data/adultOptions';
import { type AdultLists, type AdultPart, Question, yesNoOf } from './adultPart';
import { RecordSection } from './RecordSection';

const suggestionsId = 'ad-dis';

interface ConditionProps {
  condition: ChronicConditionEntry;
  set: (change: Partial<ChronicConditionEntry>) => void;
  onRemove: () => void;
  /** It was added a moment ago: its name is written next. */
  isNew: boolean;
}

const focusOn = (input: HTMLInputElement | null) => input?.focus();

function Condition({ condition, set, onRemove, isNew }: ConditionProps) {
  const text = (name: keyof typeof blankCondition) => ({
    value: condition[name],
    onChange: (value: string) => set({ [name]: value }),
  });
  return (
    <div class="dz-of">
      <label class="dz-field">
        <span>اسم المرض</span>
        <input
          ref={isNew ? focusOn : undefined}
          type="text"
          list={suggestionsId}
          autocomplete="off"
          value={condition.disease}
          onInput={({ currentTarget }) => set({ disease: currentTarget.value })}
        />
      </label>
      {condition.disease.trim() && (
        <>
          <TextField label="العلاج اللي بتاخديه (سجليه زي ما دكتورك قال)" {...text('treatment')} />
          <TextField label="الجرعة (من روشتتك أو علبتك)" {...text('dose')} />
          <DayField label="آخر مرة أخدتي العلاج أو آخر كشف" {...text('last')} />
          <NumericField label="بقالك كام سنة على العلاج (اختياري)" decimal {...text('years')} />
          <ListField label="بتزوري الدكتور كل قد إيه" options={checkupIntervalOptions} {...text('every')} />
          <DayField label="ميعاد الكشف الجاي" min={localDateKey()} max="9999" {...text('next')} />
          {condition.next && (
            <p class="dz-wp dz-small">
              هتظهر لك رسالة تنبيه في أول الصفحة يوم قبل الميعاد ويوم الميعاد، لما تفتحي الموقع أو التطبيق. مفيش إشعار
              لما التطبيق يبقى مقفول.
            </p>
          )}
          <div class="dz-field">
            <span>المرض ده موجود في العيلة (وراثي)؟</span>
            <ChoiceRow
              label="المرض ده موجود في العيلة (وراثي)؟"
              options={yesNoOf('أيوه', 'لا')}
              value={condition.hereditary === 'yes' || condition.hereditary === 'no' ? condition.hereditary : ''}
              onChange={(hereditary) => set({ hereditary })}
            />
          </div>
        </>
      )}
      <div class="dz-actions">
        <button type="button" class="dz-btn is-danger" onClick={onRemove}>
          مسح المرض ده
        </button>
      </div>
    </div>
  );
}

/** Illnesses that stay, each with its treatment and the next check-up. */
export function ChronicConditions({ update, ...part }: AdultPart & AdultLists) {
  const { p, set } = part;
  const updateList: Update<ChronicConditionEntry[]> = (by) =>
    update((fresh) => ({ ...fresh, chronic: by(fresh.chronic) }));
  const { last, takeOut, takeBack } = useTakeOut(updateList);
  const [added, setAdded] = useState('');
  const named = p.chronic.filter(({ disease }) => disease.trim());

  const add = () => {
    const condition = { ...blankCondition, id: newAdultId() };
    if (updateList((fresh) => [...fresh, condition])) setAdded(condition.id);
  };

  return (
    <RecordSection
      title="هل بتعاني من أمراض مزمنة؟"
      line={
        p.hasChronic === 'yes' &&
        named.length > 0 && <UserText>{named.map(({ disease }) => disease).join('، ')}</UserText>
      }
    >
      <Question {...part} unseen name="hasChronic" label="هل بتعاني من أمراض مزمنة؟" options={yesNoOf('بعاني', 'لا')} />
      {p.hasChronic === 'yes' && (
        <>
          <p class="dz-wp dz-small">
            أمثلة: {chronicConditionOptions.join('، ')}. اكتبي المرض أو ابحثي في أمراض الموقع.
          </p>
          <datalist id={suggestionsId}>
            {[...new Set([...chronicConditionOptions, ...diseaseNames])].map((name) => (
              <option key={name} value={name} />
            ))}
          </datalist>
          {p.chronic.map((condition, at) => (
            <Condition
              key={condition.id}
              condition={condition}
              set={(change) =>
                set((fresh) => ({
                  ...fresh,
                  chronic: fresh.chronic.map((one) => (one.id === condition.id ? { ...one, ...change } : one)),
                }))
              }
              onRemove={() => takeOut(condition, at)}
              isNew={condition.id === added}
            />
          ))}
          {last && <TakeBack gone="اتمسح المرض." onClick={takeBack} />}
          <div class="dz-actions">
            <button type="button" class="dz-btn is-quiet" onClick={add}>
              + إضافة مرض
            </button>
          </div>
        </>
      )}
    </RecordSection>
  );
}
