import { useState } from 'preact/hooks';
import { GuidePageFrame } from '../../kit/guide/GuideFrame';
import { GuideText } from '../../kit/guide/GuideText';
import type { FieldProps } from '../../kit/log/fields';
import type { FieldTable, ValuesOf } from '../../kit/log/fieldTable';
import { RecordLog } from '../../kit/log/RecordLog';
import { PersonalNotebookDisclaimer } from '../../kit/personal';
import { localDateKey } from '../../lib/dates';
import { copyText } from '../../services/phone/files';
import { useStore } from '../../services/stores/store';
import {
  longestNote,
  type MoodDiaryEntry,
  moodDiary,
  moodName,
  moodNames,
  sharedEntries,
  textForDoctor,
  updateDiary,
} from './moodDiary';
import { MoodFace } from './moodFaces';
import urgent from './urgent.built';
import './notebooks.css';

/** A second tap on the chosen face takes it back. */
const MoodField = ({ label, value, onChange }: FieldProps) => (
  // biome-ignore lint/a11y/useSemanticElements: a fieldset cannot be laid out as a row everywhere
  <div class="dz-choice is-even" role="group" aria-label={label}>
    {moodNames.map((name, at) => {
      const mood = String(at + 1);
      return (
        <button
          key={name}
          type="button"
          aria-label={name}
          aria-pressed={value === mood}
          onClick={() => onChange(value === mood ? '' : mood)}
        >
          <MoodFace mood={at + 1} />
        </button>
      );
    })}
  </div>
);

const fields = {
  mood: { kind: MoodField, label: 'شعورك' },
  note: { kind: 'long text', label: 'ملاحظة', placeholder: 'اكتبي اللي حاسّة بيه (اختياري)', maxLength: longestNote },
  own: { kind: 'switch', label: 'ليا لوحدي: ما تظهرش في تقرير الدكتور' },
} satisfies FieldTable;

const entryOf = ({ mood, note, own }: ValuesOf<typeof fields>): MoodDiaryEntry => ({
  id: Date.now(),
  d: localDateKey(),
  mood: Number(mood),
  note: note.trim().slice(0, longestNote),
  ...(own && { own }),
});

const rowOf = ({ d, mood, note, own }: MoodDiaryEntry) => ({
  at: d,
  name: mood > 0 && (
    <span class="dz-mood">
      <MoodFace mood={mood} /> {moodName(mood)}
    </span>
  ),
  note: (
    <>
      {note && (
        <span class="dz-written" data-user>
          {note}
        </span>
      )}
      {own && 'ليا لوحدي'}
    </>
  ),
});

function CopyForDoctor({ diary }: { diary: readonly MoodDiaryEntry[] }) {
  const [said, say] = useState('');
  const copy = async () => say((await copyText(textForDoctor(diary))) ? 'اتنسخ آخر ٣٠ تسجيل' : 'النسخ مش شغال هنا');
  return (
    <>
      <div class="dz-actions">
        <button type="button" class="dz-btn is-quiet" onClick={copy}>
          انسخي للدكتور
        </button>
      </div>
      <p role="status">{said}</p>
    </>
  );
}

/** How the days felt, in the writer's own words. Nothing reads them but the writer. */
export function MoodDiaryPage() {
  const [diary] = useStore(moodDiary);
  const isSevere = diary[0]?.mood === 1 && diary[0].d === localDateKey();
  return (
    <GuidePageFrame
      intimate
      title="مفكرة الأعراض والمزاج"
      intro="سجلي يومك بكلامك: شعورك من ١ لـ ٥ وأي ملاحظة. التطبيق ما بيفسرش ولا بيشخّص. تقدري تنسخي التسجيلات وتورّيها للدكتور."
    >
      <RecordLog
        fields={fields}
        // Whoever keeps notes to herself is not asked again each day.
        from={{ own: diary[0]?.own ?? false }}
        lit={false}
        save="احفظي"
        saved="اتحفظ على الجهاز"
        check={({ mood, note }) => (mood || note.trim() ? undefined : ['mood', 'اختاري شعورك أو اكتبي ملاحظة'])}
        entries={diary}
        update={updateDiary}
        make={entryOf}
        most={60}
        remove="امسحي"
        row={rowOf}
      >
        {isSevere && (
          <div class="dz-callout is-note" role="status">
            <p>
              <GuideText>{urgent.selfHarm}</GuideText>
            </p>
          </div>
        )}
        {sharedEntries(diary).length > 0 && <CopyForDoctor diary={diary} />}
      </RecordLog>
      <p class="dz-small">
        <GuideText>
          ملاحظاتك بتظهر في [تقرير قبل ما تروح للدكتور](/report) على الموبايل ده، إلا اللي تختاري لها «ليا لوحدي». لو
          الموبايل بيمسكه حد غيرك، [اقفلي التطبيق برقم سري](/safety).
        </GuideText>
      </p>
      {!isSevere && (
        <p class="dz-small">
          <GuideText>{urgent.selfHarm}</GuideText>
        </p>
      )}
      <PersonalNotebookDisclaimer />
    </GuidePageFrame>
  );
}
