import type { ComponentChildren } from 'preact';
import { useEffect, useRef, useState } from 'preact/hooks';
import { PageLink } from '../../kit/links';
import { LabResultsLog } from '../../kit/log/LabResultsLog';
import { RecordLog } from '../../kit/log/RecordLog';
import { UnreadableNote } from '../../kit/log/UnreadableNote';
import { PageTitle } from '../../kit/PageTitle';
import { updateCardWidget } from '../../services/phone/cardWidget';
import { useTyping } from '../../services/stores/typing';
import { ownWords } from '../../services/text/textPipeline';
import type { AdultKind, AdultProfile } from '../adultRecord';
import { adultProfiles, useActiveAdult } from '../adults';
import { EmergencyCardSection } from '../emergencyCard/EmergencyCardSection';
import { HouseholdListsNote } from '../HouseholdListsNote';
import { medicinesForDoctor } from '../medicines/medicineList';
import { RoomNote } from '../RoomNote';
import { livesAlone } from '../readings/lastReadings';
import { PersonalToolsPanel } from '../tools/PersonalToolsPanel';
import { useHouseholdRecords } from '../useHouseholdRecords';
import { AboutAdult } from './AboutAdult';
import { AdultSwitcher } from './AdultSwitcher';
import { AdultsBackupBlock } from './AdultsBackupBlock';
import type { AdultLists } from './adultPart';
import { ChronicConditions } from './ChronicConditions';
import { FamilyHistory } from './FamilyHistory';
import { factsForDoctor } from './factsForDoctor';
import { GeneralHealth, LastMeasurements, PastIllness } from './GeneralHealth';
import { healthEventFields, healthEventRow } from './healthEvents';
import { wasJustAdded } from './newPeople';
import { OwnQuestions } from './OwnQuestions';
import { OwnVaccinesAndAppointments } from './OwnVaccinesAndAppointments';
import { PapersOf } from './PapersOf';
import { RecordOwner, RecordSection } from './RecordSection';
import { eventLine, labsLine } from './recordLines';
import { removePerson } from './removePerson';

const mentalPages: Record<AdultKind, string> = {
  man: '/adult-mental',
  woman: '/women-mental',
  girl: '/youth-mental',
};

function remove({ id, name }: AdultProfile): void {
  removePerson(id, `تمسحي ملف ${ownWords(name || 'الشخص ده')} من الجهاز نهائيا؟`);
}

function AdultSections({ p: stored, update }: AdultLists) {
  const [p, set] = useTyping(stored, update, `adult ${stored.id}`);
  // A medicine or reading that was noted a moment ago stands in the doctor's summary too.
  useHouseholdRecords();
  const part = { p, set };
  const card = useRef<HTMLElement>(null);
  useEffect(() => {
    if (wasJustAdded(stored.id)) card.current?.querySelector('input')?.focus();
  }, [stored.id]);
  return (
    <>
      <section ref={card} class="dz-sec dz-fold">
        <AboutAdult {...part} />
        <RecordOwner.Provider value={livesAlone() ? '' : p.name.trim()}>
          {/* Whatever else stays unanswered: an illness that is noted must be seen. */}
          <ChronicConditions {...part} update={update} />
          {p.hasChronic && <FamilyHistory {...part} />}
          {p.parentsRel && <PastIllness {...part} />}
          <GeneralHealth {...part} />
          {p.kind !== 'girl' && <LastMeasurements {...part} />}
          <OwnQuestions {...part} />
          <RecordSection title="التحاليل والأشعات" line={labsLine(p.labs)}>
            <PapersOf who={p.id} />
            <LabResultsLog
              who={p.id}
              labs={p.labs}
              onChange={(change) => update((fresh) => ({ ...fresh, labs: change(fresh.labs) }))}
            />
          </RecordSection>
          <RecordSection title="سجل صحتك بالتواريخ (طول عمرك)" line={eventLine(p.timeline)}>
            <p class="dz-wp dz-small">
              كل حدث بتاريخه: اتعبتي يوم كذا، أخدتي دوا كذا (حتى لو من الصيدلية أو بالغلط)، عملتي كذا. تسجيل بس، من غير
              تقييم ولا نصيحة. سجل الطفل بينتقل هنا بزرار واحد من سجل الطفل، من غير إعادة كتابة.
            </p>
            <RecordLog
              lit={false}
              fields={healthEventFields}
              long="health-event"
              who={p.id}
              save="إضافة للسجل"
              entries={p.timeline}
              update={(change) => update((fresh) => ({ ...fresh, timeline: change(fresh.timeline) }))}
              row={healthEventRow}
            />
          </RecordSection>
          <OwnVaccinesAndAppointments p={p} update={update} />
          <PersonalToolsPanel
            pid={p.id}
            who={p.name}
            extra={factsForDoctor(p)}
            medicines={medicinesForDoctor(p)}
            missing={<HouseholdListsNote p={p} medicines />}
          />
          <EmergencyCardSection {...part} />
        </RecordOwner.Provider>
      </section>
      <p class="dz-wp">
        الصحة النفسية ليها صفحات منفصلة وهادية:{' '}
        <PageLink to={mentalPages[p.kind] ?? mentalPages.girl}>افتحي الصفحة</PageLink>. مفيش أي سؤال نفسي هنا.
      </p>
    </>
  );
}

function NobodyYet() {
  return (
    <>
      <p class="dz-callout is-note">كل البيانات دي محفوظة على الجهاز ده بس، ومفيش حساب ومش بتتبعت لأي حد.</p>
      <UnreadableNote of={[adultProfiles]} />
      {!adultProfiles.isDamaged() && (
        <p class="dz-wp">
          لسه مفيش ملف لشخص بالغ أو مراهق على الجهاز ده. ابدأي ملف جديد، أو افتحي{' '}
          <PageLink to="/my-files">ملفاتي الصحية</PageLink> عشان تشوفي كل أفراد البيت.
        </p>
      )}
    </>
  );
}

/** Whoever opens a record has read it: it stands below. */
function Introduction() {
  return (
    <>
      <p class="dz-callout is-note">
        كل البيانات دي محفوظة على الجهاز ده بس، ومفيش حساب ومش بتتبعت لأي حد. كل الأسئلة اختيارية، وتقدري تسيبي أي سؤال
        فاضي. لو الموبايل ضاع أو اتمسح التطبيق هتضيع، فخدي نسخة احتياطية من تحت.
      </p>
      <p class="dz-wp">
        ده دليل متابعة ورعاية لصحتك وصحة طفلك. الموقع مش بيقيّم حالتك، ومش بيشخّص، ومش بيقول إن دوا صح أو غلط، ومش بيوجّهك
        لدكتور معين. أي قرار علاجي بيرجع لدكتورك. المحتوى ما اتراجعش من طبيب.
      </p>
    </>
  );
}

/** The health record of each adult of the household, with the emergency card. */
export function AdultCardPage() {
  const [active, update] = useActiveAdult();
  const isEmpty = !active;
  /** Who came from a copy. */
  const [came, setCame] = useState<ComponentChildren>();
  useEffect(() => {
    // The phone's home screen shows nobody who was removed.
    if (isEmpty) updateCardWidget({});
  }, [isEmpty]);
  return (
    <>
      <PageTitle>ملفي الصحي وكارت الطوارئ</PageTitle>
      {!active && <NobodyYet />}
      <AdultSwitcher />
      <div role="status">{came && <p class="dz-status is-ok">{came}</p>}</div>
      <RoomNote />
      {active && (
        <div class="dz-strip">
          <a class="dz-chip" href="#/adult-card?at=card-form">
            كارت الطوارئ
          </a>
          <a class="dz-chip" href="#/adult-card?at=medicines">
            الأدوية
          </a>
          <a class="dz-chip" href="#/adult-card?at=appointments">
            المواعيد
          </a>
          <PageLink to="/my-files" class="dz-chip">
            ملفاتي الصحية: كل أفراد البيت
          </PageLink>
        </div>
      )}
      {active && <AdultSections key={active.id} p={active} update={update} />}
      {active && <Introduction />}
      <section class="dz-sec dz-fold">
        <RecordSection title="نسخة احتياطية" open={isEmpty}>
          <AdultsBackupBlock announce={isEmpty ? setCame : undefined} />
        </RecordSection>
      </section>
      {active && (
        <>
          <div class="dz-actions">
            <button type="button" class="dz-btn is-danger" onClick={() => remove(active)}>
              <span>
                مسح ملف <bdi data-user>{active.name || 'الشخص ده'}</bdi>
              </span>
            </button>
          </div>
          <p class="dz-small">للتنظيم والمتابعة بس. مش بديل عن الدكتور. المحتوى ما اتراجعش من طبيب.</p>
        </>
      )}
    </>
  );
}
