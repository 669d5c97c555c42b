import { type ComponentChildren, Fragment } from 'preact';
import { useState } from 'preact/hooks';
import { ChoiceRow } from '../../kit/fields';
import { UrgentText } from '../../kit/guide/GuideText';
import { DayField, ListField, TextField } from '../../kit/log/fields';
import { RecordList } from '../../kit/log/RecordList';
import { UnreadableNote } from '../../kit/log/UnreadableNote';
import { PageTitle } from '../../kit/PageTitle';
import { UserText } from '../../kit/UserText';
import { localDateKey } from '../../lib/dates';
import { newRecordId } from '../../lib/ids';
import { whatsappUrl } from '../../lib/whatsapp';
import { type Update, useStore } from '../../services/stores/store';
import { useTyping } from '../../services/stores/typing';
import { useEveryMinute } from '../../services/useEveryMinute';
import { StudyTimer } from './StudyTimer';
import { studyExamChecklistItems, studySubjectNames } from './studyLists';
import {
  daysToFirstExam,
  examsInOrder,
  firstExamText,
  hoursInWords,
  nothingToStudy,
  type StudyLevel,
  type StudyPlan,
  type StudySubject,
  studentOf,
  studyDayLabel,
  studyHoursSplit,
  studyPlan,
  studyShareText,
  studyWeek,
} from './studyPlan';
import signs from './studySigns.built';

interface PartProps {
  plan: StudyPlan;
  update: Update<StudyPlan>;
}

const inList = (list: readonly string[], text: string) => list.includes(text);

/** A name from the app's own lists is its word; any other was typed. */
const SubjectName = ({ children }: { children: string }) =>
  inList(studySubjectNames, children) ? <>{children}</> : <UserText>{children}</UserText>;

interface AddRowProps {
  label: string;
  placeholder: string;
  /** False: the device did not keep it, and the words stay in the field. */
  onAdd: (text: string) => boolean;
}

/** One more of a list, in its owner's words. */
function AddRow({ label, placeholder, onAdd }: AddRowProps) {
  const [text, setText] = useState('');
  return (
    <form
      class="dz-entry"
      onSubmit={(event) => {
        event.preventDefault();
        if (text.trim() && onAdd(text.trim())) setText('');
      }}
    >
      <div>
        <TextField label={label} placeholder={placeholder} value={text} onChange={setText} />
      </div>
      <button type="submit" class="dz-btn is-quiet">
        ضيفي
      </button>
    </form>
  );
}

/** The days that an exam can have: this year and the next two. */
function examDays() {
  const year = new Date().getFullYear();
  return { min: `${year}-01-01`, max: `${year + 2}-12-31` };
}

const levels = [
  ['1', 'سهلة'],
  ['2', 'متوسطة'],
  ['3', 'صعبة'],
] as const;

function Subjects({ plan, update }: PartProps) {
  const { subjects } = plan;
  /** Whose date and difficulty stand open. */
  const [open, setOpen] = useState('');

  const add = (name: string) => {
    // The same subject once more changes nothing.
    if (subjects.some((subject) => subject.name === name)) return true;
    const id = `s${newRecordId()}`;
    const kept = update((fresh) => ({
      ...fresh,
      subjects: [...fresh.subjects, { id, name, level: 2, exam: '' }],
    }));
    if (kept) setOpen(id);
    return kept;
  };
  const change = (id: string, part: Partial<StudySubject>) =>
    update((fresh) => ({
      ...fresh,
      subjects: fresh.subjects.map((subject) => (subject.id === id ? { ...subject, ...part } : subject)),
    }));

  const free = studySubjectNames.filter((name) => !subjects.some((subject) => subject.name === name));
  return (
    <section class="dz-sec">
      <h2>المواد ({subjects.length})</h2>
      <ListField
        label="ضيفي مادة"
        empty="اختاري مادة..."
        value=""
        options={free.map((name) => [name, name] as const)}
        onChange={(name) => name && add(name)}
      />
      <AddRow label="اسم مادة" placeholder="أو اكتبي اسم مادة" onAdd={add} />
      <RecordList
        entries={subjects}
        update={(by) => update((fresh) => ({ ...fresh, subjects: by(fresh.subjects) }))}
        remove="احذفي"
        row={({ name, level, exam }) => ({
          name: <SubjectName>{name}</SubjectName>,
          note: (
            <>
              {exam && `${studyDayLabel(exam)}، `}
              {levels[level - 1]?.[1]}
            </>
          ),
        })}
        actions={({ id, name }) => (
          <button
            type="button"
            class="dz-do"
            aria-label={`${open === id ? 'تمام' : 'تعديل'}: ${name}`}
            aria-expanded={open === id}
            onClick={() => setOpen(open === id ? '' : id)}
          >
            {open === id ? 'تمام' : 'تعديل'}
          </button>
        )}
        below={({ id, name, level, exam }) =>
          open === id && (
            <>
              <DayField
                label="ميعاد الامتحان"
                value={exam}
                {...examDays()}
                onChange={(day) => change(id, { exam: day })}
              />
              <div class="dz-field">
                <span>صعوبتها بالنسبة له</span>
                <ChoiceRow
                  label={`صعوبتها بالنسبة له: ${name}`}
                  options={levels}
                  value={`${level}`}
                  onChange={(value) => change(id, { level: Number(value) as StudyLevel })}
                />
              </div>
            </>
          )
        }
      />
    </section>
  );
}

/** What is to be studied on one day. */
function Shares({ plan, day }: { plan: StudyPlan; day: string }) {
  const shares = studyHoursSplit(plan, day);
  if (shares.length === 0) return <p class="dz-small">{nothingToStudy(plan)}</p>;
  return (
    <ul class="dz-vals">
      {shares.map(({ name, hours }) => (
        <li key={name}>
          <span>
            <SubjectName>{name}</SubjectName>:
          </span>
          <b>{hoursInWords(hours)}</b>
        </li>
      ))}
    </ul>
  );
}

function NextWeek({ plan }: { plan: StudyPlan }) {
  return (
    <section class="dz-sec">
      <h2>الأسبوع الجاي</h2>
      {plan.subjects.length === 0 ? (
        <p class="dz-empty">ضيفي مادة واحدة على الأقل وهيظهر الجدول.</p>
      ) : (
        studyWeek().map((day, at) => (
          <div key={day} class={`dz-card${at === 0 ? ' is-lit' : ''}`}>
            <h3>{studyDayLabel(day)}</h3>
            <Shares plan={plan} day={day} />
          </div>
        ))
      )}
    </section>
  );
}

const hours = Array.from({ length: 10 }, (_, at) => [`${at + 1}`, hoursInWords(at + 1)] as const);

function StudentTab({ plan, update, onStudent }: PartProps & { onStudent: (name: string) => void }) {
  return (
    <>
      <section class="dz-sec">
        <TextField label="اسم الطالب (اختياري)" value={plan.student} onChange={onStudent} />
        <ListField
          label="كام ساعة مذاكرة في اليوم؟"
          value={`${plan.hours}`}
          options={hours}
          onChange={(value) => update((fresh) => ({ ...fresh, hours: Number(value) }))}
        />
        <DayField
          label="أول يوم امتحان (لو لسه مفيش ميعاد لكل مادة)"
          value={plan.examStart}
          {...examDays()}
          onChange={(day) => update((fresh) => ({ ...fresh, examStart: day }))}
        />
      </section>
      <Subjects plan={plan} update={update} />
      <NextWeek plan={plan} />
    </>
  );
}

function countdown(days: number | undefined): string {
  if (days === undefined) return 'لسه مفيش ميعاد امتحان مكتوب.';
  return firstExamText(days);
}

function ParentsTab({ plan }: PartProps) {
  const today = localDateKey();
  const exams = examsInOrder(plan);
  return (
    <>
      <section class="dz-sec">
        <h2>{plan.student.trim() ? <UserText>{plan.student.trim()}</UserText> : studentOf(plan)}</h2>
        <p class="dz-wp">
          <b>{countdown(daysToFirstExam(plan, today))}</b>
        </p>
        <h3 class="dz-sh">النهارده ({studyDayLabel(today)})</h3>
        {plan.subjects.length === 0 ? (
          <p class="dz-small">مفيش مواد في الجدول لسه.</p>
        ) : (
          <Shares plan={plan} day={today} />
        )}
        {exams.length > 0 && (
          <>
            <h3 class="dz-sh">مواعيد الامتحانات</h3>
            <ul class="dz-vals">
              {exams.map(({ id, name, exam }) => (
                <li key={id}>
                  <span>
                    <SubjectName>{name}</SubjectName>:
                  </span>
                  <b>{studyDayLabel(exam)}</b>
                </li>
              ))}
            </ul>
          </>
        )}
      </section>
      <div class="dz-actions">
        <a class="dz-btn" href={whatsappUrl(studyShareText(plan, today))} target="_blank" rel="noopener noreferrer">
          افتحي واتساب بالنص جاهز
        </a>
      </div>
      <p class="dz-small">
        الزر بيفتح واتساب والنص مكتوب، وإنتي اللي بتختاري الشخص وتضغطي إرسال. التطبيق مبيبعتش حاجة لوحده.
      </p>
    </>
  );
}

function ExamWeekTab({ plan: { checks }, update }: PartProps) {
  const updateChecks = (by: (fresh: StudyPlan['checks']) => StudyPlan['checks']) =>
    update((fresh) => ({ ...fresh, checks: by(fresh.checks) }));
  const toggle = (id: string) =>
    updateChecks((fresh) => fresh.map((check) => (check.id === id ? { ...check, done: !check.done } : check)));
  const words = (t: string): ComponentChildren =>
    inList(studyExamChecklistItems, t) ? <Fragment>{t}</Fragment> : <UserText>{t}</UserText>;
  return (
    <section class="dz-sec">
      <h2>
        قايمة أسبوع الامتحانات ({checks.filter(({ done }) => done).length} من {checks.length})
      </h2>
      <p class="dz-wp">القايمة دي بتاعتكم: عدّلوا فيها زي ما تحبوا.</p>
      <RecordList
        entries={checks}
        update={updateChecks}
        remove="احذفي"
        row={({ t, done }) => ({ name: done ? <s>{words(t)}</s> : words(t) })}
        actions={({ id, t, done }) => (
          <button type="button" class="dz-do" aria-label={`${done ? 'اتعمل' : 'لسه'}: ${t}`} onClick={() => toggle(id)}>
            {done ? 'تم' : 'لسه'}
          </button>
        )}
      />
      <AddRow
        label="بند جديد"
        placeholder="ضيفي بند للقايمة"
        onAdd={(t) => updateChecks((fresh) => [...fresh, { id: `c${newRecordId()}`, t, done: false }])}
      />
    </section>
  );
}

const tabs = [
  ['plan', 'جدول الطالب'],
  ['parents', 'صفحة ولي الأمر'],
  ['exam', 'أسبوع الامتحانات'],
] as const;

/** A student's hours until the exams, a page for the parents, and what the house gets ready. */
export function StudyPlannerPage() {
  useEveryMinute();
  const [stored, update] = useStore(studyPlan);
  const [plan, type] = useTyping(stored, update, 'study');
  const [tab, setTab] = useState<(typeof tabs)[number][0]>('plan');
  return (
    <>
      <PageTitle>جدول المذاكرة (الثانوية العامة)</PageTitle>
      <p class="dz-wp">
        اكتبي المواد وميعاد كل امتحان، والصفحة توزع ساعات المذاكرة على الأيام: الأقرب امتحانا والأصعب ياخد وقت أكتر. ده
        حساب بسيط من اللي بتدخليه، مش خطة تعليمية معتمدة. كله على جهازك بس.
      </p>
      <UnreadableNote of={[studyPlan]} />
      <StudyTimer />
      <div class="dz-tabs">
        {tabs.map(([id, name]) => (
          <button key={id} type="button" aria-pressed={tab === id} onClick={() => setTab(id)}>
            {name}
          </button>
        ))}
      </div>
      {tab === 'plan' && (
        <StudentTab plan={plan} update={update} onStudent={(student) => type((fresh) => ({ ...fresh, student }))} />
      )}
      {tab === 'parents' && <ParentsTab plan={plan} update={update} />}
      {tab === 'exam' && <ExamWeekTab plan={plan} update={update} />}
      <p class="dz-small dz-end">مفيش هنا نصايح صحية. لو الطالب تعبان أو القلق مأثر عليه، كلموا دكتور.</p>
      <UrgentText>{signs.despair}</UrgentText>
    </>
  );
}
