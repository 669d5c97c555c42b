import { ChevronLeft, ChevronRight } from 'lucide-preact';
import { useState } from 'preact/hooks';
import { EntryForm } from '../../../kit/log/EntryForm';
import type { FieldTable } from '../../../kit/log/fieldTable';
import { RecordList, type Row } from '../../../kit/log/RecordList';
import { UnreadableNote } from '../../../kit/log/UnreadableNote';
import { useHandOver } from '../../../kit/log/useHandOver';
import { PageTitle } from '../../../kit/PageTitle';
import { UserText } from '../../../kit/UserText';
import { type DateKey, localDateKey } from '../../../lib/dates';
import { arabicMonthNames, formatDate } from '../../../lib/dateText';
import { toArabicDigits } from '../../../lib/digits';
import { newRecordId } from '../../../lib/ids';
import { adultProfiles, useAdultProfiles } from '../../../records/adults';
import { childRecords, useChildRecords } from '../../../records/children';
import { familyFiles, useFamilyFiles } from '../../../records/family/familyFiles';
import { useStore } from '../../../services/stores/store';
import { useToday } from '../../../services/useEveryMinute';
import { HomeDisclaimer } from '../HomeDisclaimer';
import { weekdayInitials, weekdayNamesFromSaturday } from '../week';
import { whoField } from '../whose';
import {
  type CalendarEntry,
  calendarEntries,
  comingUp,
  familyEventType,
  type Household,
  type Month,
  monthCalendar,
  monthGrid,
  monthOf,
  stepMonth,
} from './familyCalendar';
import { type FamilyCalendarEvent, familyCalendar } from './familyCalendarStore';
import { familyEventTypes } from './familyEventTypes';
import '../home.css';

const fields = {
  title: {
    kind: 'text',
    label: 'الميعاد',
    placeholder: 'الميعاد إيه؟ (امتحان عربي، دكتور سنان...)',
    maxLength: 60,
    required: 'اكتبي الميعاد إيه الأول.',
  },
  date: {
    kind: 'day',
    label: 'التاريخ',
    start: localDateKey,
    get max() {
      return `${new Date().getFullYear() + 5}`;
    },
    required: true,
  },
  type: {
    kind: 'list',
    label: 'النوع',
    options: familyEventTypes.map(({ id, label }) => [id, label] as const),
    start: 'event',
    short: true,
  },
  who: whoField('kirot-people-calendar'),
} satisfies FieldTable;

const entryRow = ({ date, title, who, place, type }: Omit<CalendarEntry, 'src'>): Row => ({
  at: date,
  time: formatDate(date),
  name: title,
  note: (
    <>
      {[who, place].map((words) => words && [<UserText key={words}>{words}</UserText>, ' · '])}
      {familyEventType(type).label}
    </>
  ),
  kind: familyEventType(type).id,
});

function useHousehold(): Household {
  const [{ children }] = useChildRecords();
  const [{ adults }] = useAdultProfiles();
  const [files] = useFamilyFiles();
  const [{ events }] = useStore(familyCalendar);
  return { children, adults, files, events };
}

/** The row of something that is changed where it belongs. */
const otherRow = (entry: CalendarEntry) => ({ ...entryRow(entry), id: entry.id });

/** What the eye sees of a day: the weekday by its column, what is on by its dots. */
const dayLabel = (day: DateKey, column: number, entries: readonly CalendarEntry[]) => {
  const kinds = entries.map(({ type }) => familyEventType(type).label);
  return toArabicDigits([formatDate(day), weekdayNamesFromSaturday[column % 7], ...kinds].join('، '));
};

export function FamilyCalendarPage() {
  const house = useHousehold();
  const today = useToday();
  const [month = monthOf(today), setMonth] = useState<Month>();
  const [chosen = today, setChosen] = useState<DateKey>();
  const choose = (day: DateKey) => setChosen(day === today ? undefined : day);
  const { before, days } = monthGrid(month);
  const entries = calendarEntries(house, month.year, monthOf(chosen).year);
  const on = (day: string) => entries.filter(({ date }) => date.startsWith(day));
  const isOwn = ({ date }: FamilyCalendarEvent) => date.startsWith(chosen);
  const { save, said } = useHandOver('تقويم العيلة');
  const update = (change: (fresh: FamilyCalendarEvent[]) => FamilyCalendarEvent[]) =>
    familyCalendar.update(({ events, ...fresh }) => ({ ...fresh, events: change(events) }));

  return (
    <>
      <PageTitle>تقويم العيلة</PageTitle>
      <p class="dz-wp">
        التطعيمات ومواعيد الدكاترة والامتحانات وأعياد الميلاد في شاشة شهر واحدة. اللي بيتضاف هنا بيفضل على جهازك.
      </p>
      <UnreadableNote of={[familyCalendar, childRecords, adultProfiles, familyFiles]} />
      <section class="dz-sec">
        <div class="dz-row">
          <button
            type="button"
            class="dz-round"
            aria-label="الشهر اللي فات"
            onClick={() => setMonth(stepMonth(month, -1))}
          >
            <ChevronRight aria-hidden="true" />
          </button>
          <h2 aria-live="polite">
            {arabicMonthNames[month.month - 1]} {month.year}
          </h2>
          <button type="button" class="dz-round" aria-label="الشهر الجاي" onClick={() => setMonth(stepMonth(month, 1))}>
            <ChevronLeft aria-hidden="true" />
          </button>
        </div>
        <div class="dz-days is-month">
          {weekdayInitials.map((initial) => (
            <span key={initial} class="dz-small" aria-hidden="true">
              {initial}
            </span>
          ))}
          {days.map((day, at) => (
            <button
              key={day}
              type="button"
              style={at === 0 ? { gridColumnStart: before + 1 } : undefined}
              aria-label={dayLabel(day, before + at, on(day))}
              aria-current={day === today ? 'date' : undefined}
              aria-pressed={day === chosen}
              onClick={() => choose(day)}
            >
              {at + 1}
              <span>
                {on(day)
                  .slice(0, 3)
                  .map(({ id, type }) => (
                    <i key={id} data-kind={familyEventType(type).id} />
                  ))}
              </span>
            </button>
          ))}
        </div>
        <div class="dz-actions">
          <button
            type="button"
            class="dz-btn is-quiet"
            onClick={save(
              () => new File([monthCalendar(house, month)], 'kirot-calendar.ics', { type: 'text/calendar' }),
            )}
          >
            نزّلي الشهر على التقويم
          </button>
          <button type="button" class="dz-btn is-quiet" onClick={() => choose(today)}>
            النهاردة
          </button>
        </div>
        {said}
      </section>

      <section class="dz-sec">
        <h2>{chosen === today ? 'النهاردة' : formatDate(chosen)}</h2>
        <div class="dz-dated">
          <RecordList
            key={chosen}
            entries={house.events.filter(isOwn)}
            others={on(chosen)
              .filter(({ src }) => src !== 'manual')
              .map(otherRow)}
            update={update}
            remove="امسحي"
            empty="مفيش حاجة في اليوم ده."
            row={entryRow}
          />
        </div>
        <details>
          <summary>ضيفي ميعاد</summary>
          <EntryForm
            fields={fields}
            long="calendar"
            lit={false}
            from={{ date: chosen }}
            stays={['type']}
            save="ضيفي"
            saved="الميعاد اتضاف."
            onSave={(values) => {
              const kept = update((fresh) => [...fresh, { ...values, id: newRecordId(4) }]);
              if (kept) {
                choose(values.date);
                setMonth(monthOf(values.date));
              }
              return kept;
            }}
          />
        </details>
      </section>

      <section class="dz-sec">
        <h2>اللي جاي</h2>
        <div class="dz-dated">
          <RecordList
            entries={[]}
            others={comingUp(house).map(otherRow)}
            update={() => false}
            soonestFirst
            empty="مفيش مواعيد جاية مسجلة."
            row={entryRow}
          />
        </div>
      </section>
      <HomeDisclaimer>
        التطعيمات والمواعيد اللي جوه ملف كل فرد بتظهر هنا لوحدها. اللي بتضيفيه بنفسك بيتحفظ على الجهاز، ومفيش أي حاجة
        بتتبعت لأي مكان.
      </HomeDisclaimer>
    </>
  );
}
