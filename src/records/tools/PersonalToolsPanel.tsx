import type { ComponentChildren } from 'preact';
import { useMemo } from 'preact/hooks';
import { PageLink } from '../../kit/links';
import { LongTextField } from '../../kit/log/fields';
import type { FieldTable } from '../../kit/log/fieldTable';
import { PrintButton } from '../../kit/log/PrintButton';
import { RecordLog } from '../../kit/log/RecordLog';
import { UnreadableNote } from '../../kit/log/UnreadableNote';
import { usePrintSheet } from '../../kit/log/usePrintSheet';
import { SharePdfButton } from '../../kit/SharePdfButton';
import { UserText } from '../../kit/UserText';
import { localDateKey } from '../../lib/dates';
import { formatDate } from '../../lib/dateText';
import { readLockRecord } from '../../services/lock/lockRecord';
import { type Update, useStore } from '../../services/stores/store';
import { useTyping } from '../../services/stores/typing';
import { useEveryMinute } from '../../services/useEveryMinute';
import { RecordSection } from '../people/RecordSection';
import { readingsLine } from '../people/recordLines';
import { withHouseholdLog } from '../readings/lastReadings';
import { readingKindOrder, readings } from '../readings/readings';
import { EveningFollowUpCard } from './EveningFollowUpCard';
import { newestFirst } from './newestFirst';
import { PersonMedicines } from './PersonMedicines';
import { PtoolsReadingList, type PtoolsReadingListProps } from './PtoolsReadingList';
import { type PtoolsDiaryEntry, type PtoolsSection, personalTools, usePtoolsSection } from './personalTools';
import { SummaryShareButtons } from './SummaryShareButtons';
import { VisitQuestionPicker, withQuestion } from './VisitQuestionPicker';
import { VisitSheet, type VisitSheetProps } from './VisitSheet';
import { visitSummaryText } from './visitSummary';

const diaryFields = {
  date: { kind: 'day', label: 'التاريخ', start: localDateKey },
  text: { kind: 'long text', label: 'إيه اللي حسيتي بيه', rows: 2, required: 'اكتبي حسيتي بإيه الأول.' },
  sev: {
    kind: 'number',
    label: 'قد إيه مضايقك (من ١ لـ ١٠، من إحساسك أنتي)',
    wrong: (text) => (Number(text) < 1 || Number(text) > 10) && 'اكتبي رقم من ١ لـ ١٠.',
  },
} satisfies FieldTable;

const diaryRow = ({ date, text, sev }: PtoolsDiaryEntry) => ({
  at: date,
  name: text,
  note: sev && (
    <>
      (مضايقة <bdi>{sev}/10</bdi>)
    </>
  ),
});

interface ReadingsProps extends Pick<PtoolsReadingListProps, 'kind' | 'list' | 'who'> {
  update: Update<PtoolsSection>;
}

/** Drawn anew only when they change: years of readings would hold up whoever types a note further down. */
const Readings = ({ kind, list, who, update }: ReadingsProps) =>
  useMemo(
    () => (
      <PtoolsReadingList
        kind={kind}
        list={list}
        who={who}
        onChange={(change) => update((fresh) => ({ ...fresh, [kind]: change(fresh[kind]) }))}
      />
    ),
    [kind, list, who, update],
  );

export interface PersonalToolsPanelProps {
  /** The id of the adult or child. */
  pid: string;
  /** Their name, where they have one. */
  who: string;
  /** False: no pressure, sugar and weight. */
  showReadings?: boolean;
  /** Basic facts for the doctor's summary. */
  extra?: VisitSheetProps['extra'];
  /** What the person takes, where more of it is known than the list here. */
  medicines?: VisitSheetProps['medicines'];
  /** What the doctor's summary leaves out. */
  missing?: ComponentChildren;
}

/** What one person notes down for themselves and takes along to the doctor: more questions of their record. */
export function PersonalToolsPanel(props: PersonalToolsPanelProps) {
  const { pid, who, showReadings = true, extra = [], medicines, missing } = props;
  const [stored, update] = usePtoolsSection(pid);
  const [section, type] = useTyping(stored, update, `tools ${pid}`);
  useStore(readings);
  // What leaves a page that stood open overnight speaks of today.
  useEveryMinute();
  const forDoctor = withHouseholdLog(section);
  const sheet = { section: forDoctor, medicines: medicines ?? section.meds, who, extra, showReadings };
  const print = usePrintSheet(() => <VisitSheet {...sheet} />);
  const summary = () => visitSummaryText(forDoctor, sheet.medicines, who, extra, showReadings);

  const updateOf =
    <List extends 'meds' | 'diary'>(list: List): Update<PtoolsSection[List]> =>
    (change) =>
      update((fresh) => ({ ...fresh, [list]: change(fresh[list]) }));

  return (
    <>
      <UnreadableNote of={[personalTools]} />
      {showReadings && (
        <RecordSection title="قراءات الضغط والسكر والوزن مع الوقت" id="readings" line={readingsLine(section)}>
          <p class="dz-wp dz-small">سجلي كل قراءة بتاريخها، والموقع بيرسم المنحنى. التقييم لدكتورك.</p>
          {readingKindOrder.map((kind) => (
            <Readings key={`${pid} ${kind}`} kind={kind} list={section[kind]} who={pid} update={update} />
          ))}
        </RecordSection>
      )}
      <RecordSection
        title="قايمة الأدوية الحالية"
        id="medicines"
        line={section.meds.length > 0 && <UserText>{section.meds.map(({ name }) => name).join('، ')}</UserText>}
      >
        <p class="dz-wp dz-small">
          اكتبي الأدوية زي ما هي مكتوبة في روشتتك أو على علبتها. ده تسجيل للتنظيم بس، والموقع مش بيقول إن دوا صح أو غلط.
          لو في أي سؤال، اسألي دكتورك أو الصيدلي.
        </p>
        <PersonMedicines key={pid} meds={section.meds} update={updateOf('meds')} who={pid} />
        <EveningFollowUpCard key={`evening ${pid}`} pid={pid} who={who} meds={sheet.medicines} />
      </RecordSection>
      <RecordSection title="يوميات الأعراض" line={formatDate(newestFirst(section.diary)[0]?.date)}>
        <p class="dz-wp dz-small">
          اكتبي العرض كل يوم زي ما حسيتي بيه، عشان تفتكريه وتحكيه للدكتور. تسجيل بس، مش تشخيص.
        </p>
        {!readLockRecord() && (
          <p class="dz-wp dz-small">
            أي حد يفتح التطبيق على الموبايل ده يقدر يقرا اليوميات. لو مش عايزة كده، اقفلي التطبيق برقم سري من{' '}
            <PageLink to="/safety">صفحة الأمان</PageLink>.
          </p>
        )}
        <RecordLog
          lit={false}
          fields={diaryFields}
          long="symptoms"
          who={pid}
          save="إضافة لليوميات"
          entries={section.diary}
          update={updateOf('diary')}
          row={diaryRow}
          most={10}
        />
      </RecordSection>
      <RecordSection title="ملخص للدكتور وتجهيز الزيارة" id="visit">
        <p class="dz-wp dz-small">
          اكتبي الأعراض والأسئلة قبل الزيارة، وطبعيها أو احفظيها PDF مع ملخص الأدوية واليوميات.
        </p>
        <LongTextField
          label="الأعراض اللي عايزة أقولها"
          rows={3}
          value={section.vSymptoms}
          onChange={(vSymptoms) => type((fresh) => ({ ...fresh, vSymptoms }))}
        />
        <VisitQuestionPicker
          noted={section.vQuestions}
          onAdd={(question) => type((fresh) => ({ ...fresh, vQuestions: withQuestion(fresh.vQuestions, question) }))}
        />
        <LongTextField
          label="أسئلة عايزة أسألها"
          rows={3}
          value={section.vQuestions}
          onChange={(vQuestions) => type((fresh) => ({ ...fresh, vQuestions }))}
        />
        {missing}
        <div class="dz-actions">
          <PrintButton isMain onClick={print}>
            طباعة أو حفظ PDF: ملخص للدكتور
          </PrintButton>
        </div>
        <SummaryShareButtons text={summary()} />
        <SharePdfButton name="ملخص-للدكتور" title="ملخص للدكتور" text={summary} onPrint={print} />
      </RecordSection>
    </>
  );
}
