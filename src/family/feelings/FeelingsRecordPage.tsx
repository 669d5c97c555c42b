import { ChoiceRow } from '../../kit/fields';
import { GuideText } from '../../kit/guide/GuideText';
import { PageLink } from '../../kit/links';
import type { FieldProps } from '../../kit/log/fields';
import type { FieldTable } from '../../kit/log/fieldTable';
import type { ShownPerson } from '../../kit/log/PersonSwitcher';
import { PrintButton } from '../../kit/log/PrintButton';
import { RecordLog } from '../../kit/log/RecordLog';
import { UnreadableNote } from '../../kit/log/UnreadableNote';
import { usePrintSheet } from '../../kit/log/usePrintSheet';
import { PageTitle } from '../../kit/PageTitle';
import { SharePdfButton } from '../../kit/SharePdfButton';
import { UserText } from '../../kit/UserText';
import { localDateKey } from '../../lib/dates';
import { formatDate } from '../../lib/dateText';
import { adultProfiles } from '../../records/adults';
import { childRecords } from '../../records/children';
import { usePersonStore } from '../../services/people/personStore';
import { callOf, MemberName, NobodyYet, useMember } from '../household';
import signs from '../study/studySigns.built';
import {
  aboutFeeling,
  type FeelingsEntry,
  feelingsLevelNames,
  feelingsRecord,
  feelingsSinceOptions,
  feelingsText,
  newestFeelings,
} from './feelingsRecord';
import './feelings.css';

const levels = feelingsLevelNames.slice(1).map((name, at) => [`${at + 1}`, name] as const);

const worst = levels.length;

/** Pressed once more, an answer is taken back: nobody has to weigh what they feel. */
const LevelField = ({ label, value, onChange }: FieldProps) => (
  <div class="dz-field">
    <span>{label}</span>
    <ChoiceRow
      label={label}
      options={levels}
      value={value}
      onChange={(level) => onChange(level === value ? '' : level)}
    />
  </div>
);

const fields = {
  text: { kind: 'long text', label: 'اكتبي بكلامك', rows: 4, required: true },
  since: {
    kind: 'list',
    label: 'من إمتى؟ (اختياري)',
    empty: feelingsLevelNames[0],
    options: feelingsSinceOptions.map((since) => [since, since] as const),
  },
  level: { kind: LevelField, label: 'قد إيه مضايقك؟ (اختياري، من عندك)' },
} satisfies FieldTable;

const OwnText = ({ children }: { children: string }) => (
  <p class="dz-own">
    <UserText>{children}</UserText>
  </p>
);

/** What one person wrote, on paper for the doctor. */
function FeelingsSheet({ member, entries }: { member: ShownPerson; entries: readonly FeelingsEntry[] }) {
  return (
    <>
      <h1>
        ورقة للدكتور: <MemberName of={member} />
      </h1>
      <p>
        اللي كتبه <MemberName of={member} /> بكلامه، من الأحدث للأقدم. مكتوب على التطبيق وقت الإحساس، من غير تفسير.
        تاريخ الطباعة: {formatDate(localDateKey())}. الورقة كلام الشخص نفسه وليست تشخيصا.
      </p>
      {newestFeelings(entries).map((entry) => (
        <div key={entry.id} class="dz-feeling">
          <b>{formatDate(entry.date)}</b>
          {/* Beside Arabic digits a dot reads as a zero. */}
          {aboutFeeling(entry) && <span class="dz-unseen"> · </span>}
          {aboutFeeling(entry)}
          <OwnText>{entry.text}</OwnText>
        </div>
      ))}
    </>
  );
}

function MemberFeelings({ member }: { member: ShownPerson }) {
  const [entries, update] = usePersonStore(feelingsRecord, member.id);
  const [last] = newestFeelings(entries);
  const print = usePrintSheet(() => <FeelingsSheet member={member} entries={entries} />);
  return (
    <>
      <h2 class="dz-wh">
        <MemberName of={member} />: حاسس بإيه؟
      </h2>
      <RecordLog
        fields={fields}
        who={member.id}
        make={({ id, text, since, level }) => ({
          id,
          date: localDateKey(),
          text: text.trim(),
          since,
          level: Number(level),
        })}
        entries={entries}
        update={update}
        newestLast
        title={`اللي اتسجل (${entries.length})`}
        empty="لسه مفيش حاجة مسجلة."
        remove="احذفي"
        row={(entry) => ({ at: entry.date, note: <>{aboutFeeling(entry)}</> })}
        below={({ text }) => <OwnText>{text}</OwnText>}
      >
        {last?.level === worst && last.date === localDateKey() && (
          <div class="dz-callout is-note" role="status">
            <p>
              <GuideText>{signs.despair}</GuideText>
            </p>
          </div>
        )}
      </RecordLog>
      <div class="dz-actions">
        <PrintButton isMain disabled={entries.length === 0} onClick={print}>
          ورقة للدكتور: طباعة أو حفظ PDF
        </PrintButton>
        <SharePdfButton
          name={`ورقة-${callOf(member)}`}
          title="ورقة للدكتور"
          text={() => feelingsText(callOf(member), entries)}
          onPrint={print}
        />
      </div>
      <p class="dz-small">الورقة بتطلع من جهازك مباشرة (طباعة أو حفظ PDF). مفيش رابط ولا رفع.</p>
    </>
  );
}

/** A notebook for everybody at home, and one sheet of it for the doctor. */
export function FeelingsRecordPage() {
  const [member, , choice] = useMember();
  return (
    <>
      <PageTitle intimate>كشكول الإحساس</PageTitle>
      <p class="dz-wp">
        كل فرد في البيت يكتب بكلامه حاسس بإيه، ويتسجل بتاريخه. وقت الكشف تفتحي «ورقة للدكتور» وتوريها. الصفحة بتحفظ
        كلامك زي ما كتبتيه، مش بتفسره ولا بتشخص ولا بتقول علاج. على جهازك بس.
      </p>
      <UnreadableNote of={[adultProfiles, childRecords, feelingsRecord]} />
      {member ? (
        <>
          {choice}
          <p class="dz-small">
            اللي بيفتح التطبيق على الموبايل ده يقدر يقرا المكتوب هنا. التطبيق كله ممكن يتقفل{' '}
            <PageLink to="/safety">برقم سري</PageLink>.
          </p>
          <MemberFeelings member={member} />
        </>
      ) : (
        <NobodyYet />
      )}
      <div class="dz-card">
        <p>
          <GuideText>الكشكول مش بديل للدكتور. لو الإحساس شديد أو مفاجئ أو معاه خطر، اتصلي بالإسعاف ١٢٣.</GuideText>
        </p>
        <p>
          <GuideText>{signs.despair}</GuideText>
        </p>
      </div>
    </>
  );
}
