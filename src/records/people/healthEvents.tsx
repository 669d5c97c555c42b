import { Fragment } from 'preact';
import type { FieldTable, ValuesOf } from '../../kit/log/fieldTable';
import type { Row } from '../../kit/log/RecordList';
import { UserText } from '../../kit/UserText';

/** The dated log of a person's health, which a child takes along when it grows up. */

const advisers = [
  ['دكتور', 'دكتور'],
  ['صيدلي', 'صيدلي'],
  ['من نفسي', 'من نفسي'],
] as const;

export const healthEventFields = {
  date: { kind: 'day', label: 'التاريخ' },
  what: { kind: 'text', label: 'إيه اللي حصل أو العرض', required: true },
  med: { kind: 'text', label: 'الدوا (لو فيه)' },
  dose: { kind: 'text', label: 'الجرعة' },
  by: { kind: 'list', label: 'مين نصح بيه', options: advisers, empty: 'اختاري' },
  notes: { kind: 'long text', label: 'ملاحظات (اختياري)' },
} satisfies FieldTable;

/** Between two facts, each in a line of its own. The stroke is for the ear: beside Arabic figures it reads as a one. */
export const Stroke = () => (
  <>
    <span class="dz-unseen"> | </span>
    <br />
  </>
);

export const healthEventRow = ({ date, what, med, dose, by, notes }: ValuesOf<typeof healthEventFields>): Row => ({
  at: date,
  name: what,
  note: [
    ['الدوا: ', med],
    ['الجرعة: ', dose],
    ['بنصيحة: ', by],
    ['', notes],
  ]
    .filter(([, typed]) => typed)
    .map(([words, typed], at) => (
      <Fragment key={words}>
        {at > 0 && <Stroke />}
        {words}
        <UserText>{typed}</UserText>
      </Fragment>
    )),
});
