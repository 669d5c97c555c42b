import type { ComponentChildren } from 'preact';
import { DayField, LongTextField, TextField } from '../../kit/log/fields';
import { LabResultsLog } from '../../kit/log/LabResultsLog';
import { RecordLog } from '../../kit/log/RecordLog';
import { PageTitle } from '../../kit/PageTitle';
import { UserText } from '../../kit/UserText';
import { formatDate, formatDateTime } from '../../lib/dateText';
import { playMascotSound } from '../../services/audio/mascotVoice';
import { useRoutePath } from '../../services/route';
import { useTyping } from '../../services/stores/typing';
import { ownWords, plainText } from '../../services/text/textPipeline';
import { useEveryMinute } from '../../services/useEveryMinute';
import type { ChildRecord, ChildTreatmentEntry } from '../childRecord';
import { useActiveChild } from '../children';
import { medicinesOfChild } from '../medicines/medicineList';
import { RoomNote } from '../RoomNote';
import { livesAlone } from '../readings/lastReadings';
import { PersonalToolsPanel } from '../tools/PersonalToolsPanel';
import { useHouseholdRecords } from '../useHouseholdRecords';
import { ChildVaccineTracker, nextDoseId } from '../vaccines/ChildVaccineTracker';
import { nextDose } from '../vaccines/vaccineDates';
import { addAdultFromChild } from './addAdultFromChild';
import { ChildGrowth } from './ChildGrowth';
import { ChildrenBackupSection } from './ChildrenBackupSection';
import { ChildSwitcher } from './ChildSwitcher';
import { ChildTreatments, type ChildTreatmentsProps } from './ChildTreatments';
import { childFactsForDoctor } from './factsForDoctor';
import { healthEventFields, healthEventRow, Stroke } from './healthEvents';
import { PapersOf } from './PapersOf';
import { RecordOwner, RecordSection } from './RecordSection';
import { eventLine, growthLine, labsLine, treatmentsLine, vaccinesLine } from './recordLines';
import { removePerson } from './removePerson';

/** Treatments are read among the events of their days. */
const treatmentRow = ({ id, date, disease, treatment, dose, taken }: ChildTreatmentEntry) => {
  const row = healthEventRow({ date, what: disease, med: treatment, dose, by: '', notes: '' });
  return {
    ...row,
    id,
    ...(!disease && { name: <>جرعة علاج</> }),
    ...(taken && {
      note: (
        <>
          {row.note}
          {(treatment || dose) && <Stroke />}
          آخر مرة اتاخدت: {formatDateTime(taken)}
        </>
      ),
    }),
  };
};

function growUp(child: ChildRecord): void {
  const question = `تحويل سجل ${ownWords(child.name || 'الطفل')} لملف بالغ؟ البيانات هتتنسخ (الاسم، الحساسية، الأمراض المزمنة، وسجل الأحداث) من غير إعادة كتابة، والسجل هيفضل موجود هنا كمان.`;
  if (!confirm(plainText(question))) return;
  // Where the device refuses, the notice above the page says so.
  if (!addAdultFromChild(child)) return;
  const made = 'اتعمل ملف بالغ بنفس البيانات. هتلاقيه في ملفاتي الصحية وملف الكبار.';
  // Two files have one name now, and somebody will delete the older one.
  const left = 'الأدوية والدكاترة والمواعيد والمستندات والتطعيمات لسه في سجل الطفل بس، فسيبيه مكانه.';
  alert(plainText(`${made} ${left}`));
}

function remove({ id, name }: ChildRecord): void {
  removePerson(id, `تمسحي سجل ${ownWords(name || 'الطفل')} نهائيًا؟`);
}

interface ChildSectionsProps extends ChildTreatmentsProps {
  tracker: ComponentChildren;
}

function ChildSections({ child: stored, update, tracker }: ChildSectionsProps) {
  const [child, type] = useTyping(stored, update, `child ${stored.id}`);
  const typed = (name: 'name' | 'birth' | 'allergies' | 'chronic') => ({
    value: child[name],
    onChange: (text: string) => type((fresh) => ({ ...fresh, [name]: text })),
  });
  // A medicine that was noted a moment ago stands in the doctor's summary too.
  useHouseholdRecords();
  useEveryMinute();
  const path = useRoutePath();
  const known = [child.chronic, child.allergies].filter((text) => text.trim());
  return (
    <>
      <nav class="dz-strip" aria-label="في الصفحة دي">
        {tracker && (
          <a class="dz-chip" href={`#${path}?at=${nextDose(child) ? nextDoseId : 'vaccinations'}`}>
            التطعيمات
          </a>
        )}
        <a class="dz-chip" href={`#${path}?at=treatments`}>
          سجل العلاج
        </a>
      </nav>
      {tracker !== true && <div id="vaccinations">{tracker}</div>}
      <section class="dz-sec dz-fold">
        <RecordSection
          title="بيانات"
          who={child.name.trim() ? <UserText>{child.name}</UserText> : 'الطفل'}
          line={formatDate(child.birth)}
        >
          <TextField label="الاسم" {...typed('name')} />
          <DayField label="تاريخ الميلاد" {...typed('birth')} />
        </RecordSection>
        <RecordOwner.Provider value={livesAlone() ? '' : child.name.trim()}>
          <RecordSection title="الطول والوزن (بالتواريخ)" id="growth" line={growthLine(child)}>
            <ChildGrowth child={child} update={update} />
          </RecordSection>
          <RecordSection title="أمراض مزمنة وحساسية" line={known.length > 0 && <UserText>{known.join('، ')}</UserText>}>
            <LongTextField label="أمراض مزمنة (لو فيه)" rows={2} {...typed('chronic')} />
            <LongTextField label="حساسية معروفة (أدوية أو أطعمة)" rows={2} {...typed('allergies')} />
          </RecordSection>
          <RecordSection title="سجل صحته بالتواريخ (من يوم ميلاده وطول عمره)" line={eventLine(child.illness)}>
            <p class="dz-wp dz-small">
              كل حدث بتاريخه: اتعب يوم كذا، أخد دوا كذا، عمل كذا، حتى لو الدوا اتشرى من الصيدلية أو اتاخد بالغلط. سجليها
              زي ما حصلت، من غير تقييم. التسجيل ده بيكمل معاه في ملف الكبار من غير ما تكتبيه تاني.
            </p>
            <RecordLog
              lit={false}
              fields={healthEventFields}
              long="health-event"
              who={child.id}
              save="إضافة للسجل"
              saved={() => {
                playMascotSound('sick');
                return 'اتسجلت على جهازك.';
              }}
              entries={child.illness}
              others={child.meds.map(treatmentRow)}
              update={(change) => update((fresh) => ({ ...fresh, illness: change(fresh.illness) }))}
              row={healthEventRow}
            />
          </RecordSection>
          <RecordSection title="التحاليل والأشعات" line={labsLine(child.labs)}>
            <PapersOf who={child.id} />
            <LabResultsLog
              who={child.id}
              labs={child.labs}
              onChange={(change) => update((fresh) => ({ ...fresh, labs: change(fresh.labs) }))}
            />
          </RecordSection>
          <PersonalToolsPanel
            pid={child.id}
            who={child.name}
            showReadings={false}
            extra={childFactsForDoctor(child)}
            medicines={medicinesOfChild(child)}
          />
          {tracker === true && (
            <RecordSection title="سجل تطعيمات طفلك" id="vaccinations" line={vaccinesLine(child)}>
              <ChildVaccineTracker bare />
            </RecordSection>
          )}
          <RecordSection title="ملاحظات: سجل العلاج" id="treatments" line={treatmentsLine(child)}>
            <ChildTreatments child={child} update={update} />
          </RecordSection>
        </RecordOwner.Provider>
      </section>
      <div class="dz-actions">
        <button type="button" class="dz-btn is-quiet" onClick={() => growUp(child)}>
          حوّل لملف بالغ (من غير إعادة كتابة)
        </button>
        <button type="button" class="dz-btn is-danger" onClick={() => remove(child)}>
          مسح هذا الطفل
        </button>
      </div>
    </>
  );
}

/** Whoever opens a child's record has read it: there it stands below. */
function Introduction() {
  return (
    <>
      <p class="dz-callout is-note">
        <b>
          كل البيانات دي محفوظة على الجهاز ده بس، ومفيش حساب ومش بتتبعت لأي حد. لو الموبايل ضاع أو اتمسح التطبيق هتضيع،
          فخدي نسخة احتياطية من تحت كل فترة.
        </b>
      </p>
      <p class="dz-wp">
        سجل صحي بيفضل مع الطفل من يوم ميلاده وطول عمره: الطول والوزن بتواريخهم، الأمراض المزمنة، الحساسية، سجل الأحداث
        الصحية بالتواريخ، والتطعيمات. تقدري تضيفي أكتر من طفل. الأداة للتنظيم بس: مش بتقيّم نمو الطفل ولا بتشخص ولا
        بتنصح، وما اتراجعتش من طبيب. أي قراءة للوزن والطول أو قرار علاجي يرجع للدكتور.
      </p>
    </>
  );
}

export interface ChildCardPageProps {
  /** True: the child's vaccinations. Another page that holds the card brings its own, and its own heading. */
  tracker?: ComponentChildren;
}

/** The health record of each child, from the day of birth on. */
export function ChildCardPage({ tracker = true }: ChildCardPageProps) {
  const [child, update] = useActiveChild();
  return (
    <>
      {tracker === true && <PageTitle>سجل صحة الطفل</PageTitle>}
      {!child && <Introduction />}
      <ChildSwitcher />
      <RoomNote />
      {child && <ChildSections key={child.id} child={child} update={update} tracker={tracker} />}
      {child && <Introduction />}
      <section class="dz-sec dz-fold">
        <RecordSection title="نسخة احتياطية وطباعة" open={!child}>
          <ChildrenBackupSection />
        </RecordSection>
      </section>
    </>
  );
}
