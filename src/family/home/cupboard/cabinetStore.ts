import { addDays, atClock, type DateKey, parseDateKey } from '../../../lib/dates';
import { newRecordId } from '../../../lib/ids';
import { notificationId } from '../../../services/reminders/notifications';
import type { Reminder } from '../../../services/reminders/planReminders';
import { isFields } from '../../../services/stores/storage';
import { defineStore } from '../../../services/stores/store';
import { type Entry, entriesOf, fieldsOf, listOf } from '../../../services/stores/storedJson';

export const cabinetForms = ['أقراص', 'شراب', 'قطرة', 'مرهم', 'كريم', 'لبوس', 'بخاخة', 'أمبول', 'حاجة تانية'] as const;

export const cabinetPlaces = ['دولاب المطبخ', 'رف الحمام', 'شنطة السفر', 'أوضة الأطفال', 'مكان تاني'] as const;

const blankItem = {
  name: '',
  form: cabinetForms[0] as string,
  qty: '',
  exp: '',
  place: cabinetPlaces[0] as string,
  note: '',
};

/** A box of medicine. `exp` is 'YYYY-MM-DD' or ''. */
export type CabinetItem = Entry<typeof blankItem>;

export interface MedicineCabinet {
  /** In the order in which they were added. */
  items: CabinetItem[];
  /** Whether the form is open, and what stands in it: also when the phone rings in the middle. */
  open: boolean;
  draft: CabinetItem | null;
  /** Whether the phone rings before a box expires. */
  remind: boolean;
}

export const newCabinetItem = (): CabinetItem => ({ id: newRecordId(4), ...blankItem });

export const cabinet = defineStore<MedicineCabinet>({
  key: 'kirot-dawlab-v1',
  read(json) {
    const { items, open, draft, remind } = fieldsOf(json);
    return {
      items: entriesOf(listOf(items), blankItem),
      open: open === true,
      draft: isFields(draft) ? (entriesOf([draft], blankItem)[0] ?? null) : null,
      remind: remind === true,
    };
  },
});

const warnDays = 30;

/** One ring a day, whatever the number of boxes. None names a medicine: anybody may see the screen. */
export function cabinetReminders({ items, remind }: MedicineCabinet): Reminder[] {
  if (!remind) return [];
  const days = Array.from(new Set(items.flatMap(({ exp }) => (parseDateKey(exp) ? [exp] : []))));
  const ring = (day: DateKey, slot: number, body: string): Reminder => ({
    id: notificationId(`dawlab ${day}`, slot),
    at: atClock(day, '09:00'),
    title: 'دولاب الدوا',
    body,
  });
  return days.flatMap((exp) => [
    ring(addDays(exp, -warnDays), 0, 'فيه علبة صلاحيتها هتنتهي بعد شهر. افتحي الدولاب وراجعي.'),
    ring(exp, 1, 'فيه علبة صلاحيتها بتنتهي النهارده. افتحي الدولاب وراجعي.'),
  ]);
}
