import { useState } from 'preact/hooks';
import type { LabResultEntry } from '../../kit/labResults';
import { PageLink } from '../../kit/links';
import { EntryForm } from '../../kit/log/EntryForm';
import type { FieldTable } from '../../kit/log/fieldTable';
import { NewMember, PersonButtons, type ShownPerson } from '../../kit/log/PersonSwitcher';
import { RecordLog } from '../../kit/log/RecordLog';
import { UnreadableNote } from '../../kit/log/UnreadableNote';
import { PageTitle } from '../../kit/PageTitle';
import { UserText } from '../../kit/UserText';
import { localDateKey } from '../../lib/dates';
import { formatDate } from '../../lib/dateText';
import { phonesIn, telLink } from '../../lib/phones';
import { usePersonStore } from '../../services/people/personStore';
import { navigate } from '../../services/route';
import type { Update } from '../../services/stores/store';
import type { AdultAppointment } from '../adultRecord';
import { adultProfiles, useAdultProfiles } from '../adults';
import { childRecords, useChildRecords } from '../children';
import { FamilyDocuments } from './FamilyDocuments';
import {
  type FamilyAppointment,
  type FamilyDoctor,
  type FamilyMemberFile,
  familyFiles,
  openedFile,
} from './familyFiles';

interface FamilyMember extends ShownPerson {
  sub: string;
  /** Appointments of the person's own card: they are read here, and changed there. */
  ownAppts: readonly AdultAppointment[];
  /** Photographed results of the card, which are papers too. */
  results: readonly LabResultEntry[];
  open: () => void;
  /** The appointments of an adult's card ring. */
  isAdult?: boolean;
}

const adultKinds: Partial<Record<string, string>> = { man: 'رجل', woman: 'امرأة' };

const photographed = (labs: readonly LabResultEntry[]) => labs.filter(({ img, hasPhoto }) => img || hasPhoto);

/** Everybody of the household, adults first. */
function useFamilyMembers(): FamilyMember[] {
  const [{ adults }] = useAdultProfiles();
  const [{ children }] = useChildRecords();
  return [
    ...adults.map(({ id, name, kind, appts, labs }) => {
      const sub = adultKinds[kind] ?? 'فتاة';
      const open = () => {
        adultProfiles.update((fresh) => ({ ...fresh, active: id }));
        navigate('/adult-card');
      };
      return {
        id,
        name: name.trim(),
        nameless: sub,
        sub,
        ownAppts: appts,
        results: photographed(labs),
        open,
        isAdult: true,
      };
    }),
    ...children.map(({ id, name, birth, labs }) => {
      const open = () => {
        childRecords.update((fresh) => ({ ...fresh, active: id }));
        navigate('/child-card');
      };
      const sub = birth ? `مولود ${formatDate(birth)}` : 'طفل';
      return {
        id,
        name: name.trim(),
        nameless: 'طفل',
        sub,
        ownAppts: [],
        results: photographed(labs),
        open,
      };
    }),
  ];
}

const doctorFields = {
  name: { kind: 'text', label: 'اسم الدكتور', required: 'اكتبي اسم الدكتور الأول.' },
  spec: { kind: 'text', label: 'التخصص' },
  clinic: { kind: 'text', label: 'العيادة أو المستشفى' },
  phone: { kind: 'phone', label: 'التليفون' },
} satisfies FieldTable;

const yearFromNow = (years: number) => String(new Date().getFullYear() + years);

const appointmentFields = {
  // The app may stay open over New Year.
  date: {
    kind: 'day',
    label: 'تاريخ الميعاد',
    start: localDateKey,
    required: 'اختاري تاريخ الميعاد الأول.',
    get min() {
      return yearFromNow(-10);
    },
    get max() {
      return yearFromNow(1);
    },
  },
  what: { kind: 'text', label: 'الميعاد إيه', placeholder: 'كشف، تحليل، متابعة' },
  place: { kind: 'text', label: 'فين' },
} satisfies FieldTable;

const noteFields = { note: { kind: 'long text', label: 'ملاحظة بعد الزيارة', rows: 2 } } satisfies FieldTable;

/** What the doctor said is known only after the visit. */
function VisitNote({ id, note, update }: FamilyAppointment & { update: Update<FamilyAppointment[]> }) {
  const [saves, setSaves] = useState(0);
  return (
    <details key={saves}>
      <summary>ملاحظة بعد الزيارة</summary>
      <EntryForm
        fields={noteFields}
        who={id}
        from={{ note }}
        lit={false}
        save="احفظي"
        saved=""
        onSave={(typed) => {
          const kept = update((fresh) => fresh.map((visit) => (visit.id === id ? { ...visit, ...typed } : visit)));
          if (kept) setSaves(saves + 1);
          return kept;
        }}
      />
    </details>
  );
}

const doctorRow = ({ name, spec, clinic }: FamilyDoctor) => ({
  name: (
    <UserText>
      {name}
      {spec && ` — ${spec}`}
    </UserText>
  ),
  note: clinic,
});

const appointmentRow = ({ date, what, place, note }: FamilyAppointment) => ({
  // The next one first, unlike what was noted.
  at: -Number(date.replace(/-/g, '')),
  time: '',
  name: (
    <>
      {formatDate(date)}
      {what && (
        <>
          {' — '}
          <UserText>{what}</UserText>
        </>
      )}
    </>
  ),
  note: (place || note) && (
    <>
      {place && <UserText>({place})</UserText>}
      {note && (
        <span class="dz-sentence">
          ملاحظة: <UserText>{note}</UserText>
        </span>
      )}
    </>
  ),
});

const ownAppointmentRow = ({ id, date, what, place }: AdultAppointment) => ({
  ...appointmentRow({ id, date, what, place, note: '' }),
  id: `own ${id}`,
  note: (
    <>
      {place && <UserText>({place})</UserText>} <span class="dz-sentence">من الملف الصحي الكامل</span>
    </>
  ),
});

function MemberFile({ id, name, nameless, sub, ownAppts, results, open, isAdult }: FamilyMember) {
  const [file, update] = usePersonStore(familyFiles, id);
  const shownName = name ? <UserText>{name}</UserText> : nameless;
  const updateOf =
    <List extends 'doctors' | 'appts' | 'docs'>(list: List): Update<FamilyMemberFile[List]> =>
    (change) =>
      update((fresh) => ({ ...fresh, [list]: change(fresh[list]) }));

  return (
    <>
      <section class="dz-sec">
        <h2>{shownName}</h2>
        <p class="dz-wp">{sub}</p>
        <div class="dz-strip">
          <button type="button" class="dz-back" onClick={open}>
            افتحي الملف الصحي الكامل ←
          </button>
          {file.docs.length + results.length > 0 && (
            <a class="dz-chip" href="#/family?at=papers">
              المستندات ({file.docs.length + results.length})
            </a>
          )}
        </div>
      </section>
      <section class="dz-sec">
        <h2>دكاترة {shownName}</h2>
        <RecordLog
          lit={false}
          fields={doctorFields}
          long="doctor"
          who={id}
          fold="دكتور جديد"
          save="إضافة دكتور"
          entries={file.doctors}
          update={updateOf('doctors')}
          empty="مفيش دكاترة متسجلين لسه."
          row={doctorRow}
          actions={({ phone }) =>
            phonesIn(phone).map((number) => (
              <a key={number.tel} class="dz-do dz-ltr" href={telLink(number)}>
                <code>{number.text}</code>
              </a>
            ))
          }
        />
      </section>
      <section class="dz-sec">
        <h2>المواعيد</h2>
        <p class="dz-wp dz-small">
          المواعيد دي للتسجيل بس، من غير تذكير.
          {isAdult && ' اللي بيرن قبلها بيوم هي المواعيد اللي في الملف الصحي الكامل.'}
        </p>
        <RecordLog
          lit={false}
          fields={appointmentFields}
          long="family-appointment"
          who={id}
          fold="ميعاد جديد"
          save="إضافة ميعاد"
          entries={file.appts.filter(({ date }) => date)}
          update={updateOf('appts')}
          // One without a date came from another device: it is kept, and has no place in the list.
          empty={file.appts.length === 0 && 'مفيش مواعيد مسجلة.'}
          make={(typed) => ({ ...typed, note: '' })}
          row={appointmentRow}
          below={(visit) => visit.date <= localDateKey() && <VisitNote {...visit} update={updateOf('appts')} />}
          others={ownAppts.map(ownAppointmentRow)}
        />
      </section>
      <section class="dz-sec">
        <h2>مستندات {shownName}</h2>
        <FamilyDocuments who={id} docs={file.docs} results={results} update={updateOf('docs')} />
      </section>
    </>
  );
}

/** Each person's doctors, appointments and papers. */
export function FamilyFilesPage() {
  const members = useFamilyMembers();
  const [chosen, setChosen] = useState(openedFile.of);
  const choose = (id: string) => {
    openedFile.of = id;
    setChosen(id);
  };
  const member = members.find(({ id }) => id === chosen) ?? members[0];
  return (
    <div class="dz-flow">
      <PageTitle>ملف العيلة</PageTitle>
      <div>
        <p class="dz-wp">
          كل فرد في البيت ليه ملفه: دكاترته، مواعيده، ومستنداته (صور التحاليل والأشعة والروشتات). كله محفوظ على الجهاز
          ده بس، ومفيش حاجة بتترفع على أي سيرفر.
        </p>
        <PersonButtons label="أفراد البيت" people={members} chosen={member?.id} onChoose={choose}>
          <NewMember />
        </PersonButtons>
        <UnreadableNote of={[adultProfiles, childRecords, familyFiles]} />
        {!member && (
          <p class="dz-wp">
            مفيش أفراد لسه. ابدأي من <PageLink to="/my-files?at=new">ملفاتي الصحية</PageLink> وتضيفي فرد، وبعدها هتلاقيه
            هنا.
          </p>
        )}
      </div>
      {member && <MemberFile key={member.id} {...member} />}
    </div>
  );
}
