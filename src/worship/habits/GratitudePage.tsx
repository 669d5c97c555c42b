import { BulletList, Callout, Paragraph, SectionCard, SourceLine } from '../../kit/blocks';
import { deviceOnlyDataNote } from '../../kit/deviceOnly';
import { GuidePageFrame, GuideSourcesLine } from '../../kit/guide/GuideFrame';
import { AddLine } from '../../kit/log/AddLine';
import { RecordList } from '../../kit/log/RecordList';
import { UserText } from '../../kit/UserText';
import { localDateKey } from '../../lib/dates';
import { formatDate } from '../../lib/dateText';
import { useEveryMinute } from '../../services/useEveryMinute';
import { type DailyHabitRecord, updateTodayHabits, useDailyRecord } from './dailyRecord';

const mostNotes = 3;
const daysShown = 14;

/** False: there is no room for it, or the device did not keep it. */
function addNote(note: string): boolean {
  let added = false;
  const kept = updateTodayHabits((day) => {
    const notes = day.g ?? [];
    added = notes.length < mostNotes;
    return added ? { ...day, g: [...notes, note] } : day;
  });
  return kept && added;
}

const earlierDays = ({ days }: DailyHabitRecord) =>
  Object.entries(days)
    .flatMap(([day, { g = [] }]) => (day < localDateKey() && g.length > 0 ? [{ day, notes: g }] : []))
    .sort((one, other) => other.day.localeCompare(one.day))
    .slice(0, daysShown);

/** Up to three things a day to be thankful for. */
export function GratitudePage() {
  useEveryMinute();
  const [record, { g: notes = [] }] = useDailyRecord();
  const earlier = earlierDays(record);
  return (
    <GuidePageFrame
      intimate
      title="دفتر الحمد"
      intro="اكتبي لحد ٣ حاجات النهاردة بتحمدي ربنا عليها، حتى لو بسيطة. دقيقة واحدة."
    >
      <SectionCard title="النهاردة">
        <RecordList
          key={localDateKey()}
          entries={notes}
          update={(change) => updateTodayHabits((day) => ({ ...day, g: change([...(day.g ?? [])]) }))}
          row={(note) => ({ name: note })}
        />
        {notes.length < mostNotes ? (
          <AddLine
            name="gratitude"
            label="حاجة بحمد ربنا عليها"
            placeholder="الحمد لله على..."
            maxLength={140}
            onAdd={addNote}
          />
        ) : (
          <Paragraph>كفاية كده النهاردة. بكرة يوم جديد.</Paragraph>
        )}
      </SectionCard>
      {earlier.length > 0 && (
        <SectionCard title="الأيام اللي فاتت">
          {earlier.map(({ day, notes: written }) => (
            <div key={day} class="dz-card">
              <b class="dz-small">{formatDate(day)}</b>
              <BulletList items={written.map((note) => <UserText key={note}>{note}</UserText>)} />
            </div>
          ))}
        </SectionCard>
      )}
      <Callout title="إيه اللي بيقوله البحث؟">
        تحليل سنة ٢٠٢٥ جمع ١٤٥ دراسة، فيها ٢٤٨٠٤ مشارك من ٢٨ بلد، ولقى إن تمارين الامتنان بتحسن راحة البال بدرجة بسيطة
        (حجم الأثر ٠٫١٩). يعني بتساعد شوية. مش علاج، ومش بديل عن الدكتور.
      </Callout>
      <SourceLine>{deviceOnlyDataNote}</SourceLine>
      <GuideSourcesLine
        items={[['https://www.pnas.org/doi/10.1073/pnas.2425193122', 'PNAS ٢٠٢٥: تحليل شامل لتمارين الامتنان']]}
      />
    </GuidePageFrame>
  );
}
