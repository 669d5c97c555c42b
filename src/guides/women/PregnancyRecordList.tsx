import { EntryForm } from '../../kit/log/EntryForm';
import type { FieldTable } from '../../kit/log/fieldTable';
import { RecordList } from '../../kit/log/RecordList';
import { newRecordId } from '../../lib/ids';
import type { PregnancyDatedEntry } from './pregnancyFile';

const fieldsWith = (placeholder: string) =>
  ({
    d: { kind: 'day', label: 'التاريخ' },
    t: { kind: 'long text', label: 'ملاحظة', placeholder, rows: 2 },
  }) satisfies FieldTable;
type Fields = ReturnType<typeof fieldsWith>;

/** Made once each: what is half typed is known by its table. */
const tables = new Map<string, Fields>();
function tableOf(placeholder: string): Fields {
  const table = tables.get(placeholder) ?? fieldsWith(placeholder);
  tables.set(placeholder, table);
  return table;
}

interface PregnancyRecordListProps {
  title: string;
  placeholder: string;
  items: readonly PregnancyDatedEntry[];
  update: (change: (fresh: PregnancyDatedEntry[]) => PregnancyDatedEntry[]) => boolean;
}

/** What has happened, the latest first, and below it the fields for one more. */
export function PregnancyRecordList({ title, placeholder, items, update }: PregnancyRecordListProps) {
  return (
    <section>
      <h3 class="dz-sh">{title}</h3>
      <RecordList
        entries={items}
        newestLast
        update={update}
        row={({ d, t }) => ({ at: d, time: d, note: t && <bdi data-user>{t}</bdi> })}
      />
      <EntryForm
        fields={tableOf(placeholder)}
        who={title}
        lit={false}
        save="إضافة"
        check={({ d, t }) => !d && !t.trim() && ['t', 'اكتبي التاريخ أو الملاحظة الأول.']}
        onSave={({ d, t }) => update((fresh) => [...fresh, { id: newRecordId(), d, t: t.trim() }])}
      />
    </section>
  );
}
