import { useEffect, useRef } from 'preact/hooks';
import { EntryForm } from '../../../kit/log/EntryForm';
import type { FieldTable } from '../../../kit/log/fieldTable';
import { RecordList } from '../../../kit/log/RecordList';
import { ReminderSwitch } from '../../../kit/log/ReminderSwitch';
import { UnreadableNote } from '../../../kit/log/UnreadableNote';
import { useHandOver } from '../../../kit/log/useHandOver';
import { PageTitle } from '../../../kit/PageTitle';
import { UserText } from '../../../kit/UserText';
import { useStore } from '../../../services/stores/store';
import { useEveryMinute } from '../../../services/useEveryMinute';
import { HomeDisclaimer } from '../HomeDisclaimer';
import { type CabinetItem, cabinet, cabinetForms, cabinetPlaces, newCabinetItem } from './cabinetStore';
import { cabinetCalendar, cabinetExpiryStatus, cabinetShelves, cabinetText } from './cupboard';
import '../home.css';

const asOptions = (texts: readonly string[]) => texts.map((text) => [text, text] as const);
const thisYear = new Date().getFullYear();

const fields = {
  name: {
    kind: 'text',
    label: 'اسم العلبة',
    placeholder: 'مثال: شراب فيتامين',
    maxLength: 60,
    required: 'اكتبي اسم العلبة الأول.',
  },
  exp: { kind: 'day', label: 'تاريخ الصلاحية', min: `${thisYear - 10}`, max: `${thisYear + 5}`, wholeMonth: true },
  form: { kind: 'list', label: 'الشكل', options: asOptions(cabinetForms), short: true },
  qty: { kind: 'text', label: 'الكمية', maxLength: 20, short: true },
  place: { kind: 'list', label: 'المكان', options: asOptions(cabinetPlaces) },
  note: { kind: 'text', label: 'ملاحظة', placeholder: 'ملاحظة (لمين العلبة مثلًا)', maxLength: 60 },
} satisfies FieldTable;

const shelves = [
  ['expired', 'لازم يتشال'],
  ['soon', 'قرب ينتهي'],
  ['undated', 'من غير تاريخ صلاحية'],
  ['valid', 'ساري'],
] as const;

/** Each opening of the form is a new one: what was left in the last one does not come back. */
let turn = 0;

function ItemForm({ item, onSaved }: { item: CabinetItem; onSaved: () => void }) {
  const place = useRef<HTMLDivElement>(null);
  const { id, ...from } = item;
  useEffect(() => {
    place.current?.scrollIntoView({ block: 'nearest' });
    place.current?.querySelector('input')?.focus({ preventScroll: true });
  }, []);
  return (
    <div ref={place}>
      <EntryForm
        fields={fields}
        who={String(turn)}
        from={from}
        save="احفظي"
        saved={() => {
          onSaved();
          return '';
        }}
        onType={(typed) => cabinet.update((fresh) => ({ ...fresh, draft: { ...(fresh.draft ?? item), ...typed } }))}
        onSave={(values) =>
          cabinet.update(({ items, ...fresh }) => {
            const saved = { ...item, ...values, id };
            const isKnown = items.some((other) => other.id === id);
            return {
              ...fresh,
              items: isKnown ? items.map((other) => (other.id === id ? saved : other)) : [...items, saved],
              open: false,
              draft: null,
            };
          })
        }
      />
    </div>
  );
}

export function MedicineCabinetPage() {
  useEveryMinute();
  const [{ items, open, draft, remind }, update] = useStore(cabinet);
  const groups = cabinetShelves(items);
  const { press, copy, save, said } = useHandOver('دولاب الدوا');

  const show = (item: CabinetItem | null) => {
    turn += 1;
    update((fresh) => ({ ...fresh, open: item !== null, draft: item }));
  };

  return (
    <>
      <PageTitle>دولاب الدوا</PageTitle>
      <p class="dz-wp">
        جرد لكل علبة في البيت بتاريخ صلاحيتها. بيعرفك اللي منتهي واللي قرب ينتهي قبل ما تحتاجيه. الجرد بس — الجرعات
        والوصف بتاعة الدكتور والصيدلية.
      </p>
      <p class="dz-small">
        الأدوية كلها مكانها عالي ومقفول، بعيد عن إيد الأطفال. القطرة والمضاد الحيوي الشراب بعد الفتح بيبوظوا قبل تاريخ
        العلبة: اسألي الصيدلي كام يوم.
      </p>
      <UnreadableNote of={[cabinet]} />
      <div class="dz-counts">
        <p class={groups.expired.length > 0 ? 'is-expired' : undefined}>
          <b>{groups.expired.length}</b>منتهي
        </p>
        <p class={groups.soon.length > 0 ? 'is-soon' : undefined}>
          <b>{groups.soon.length}</b>قرب ينتهي
        </p>
        <p>
          <b>{items.length}</b>إجمالي
        </p>
      </div>
      <div class="dz-actions">
        <button
          type="button"
          class={`dz-btn${open ? ' is-quiet' : ''}`}
          onClick={() => show(open ? null : newCabinetItem())}
        >
          {open ? 'إلغاء' : 'ضيفي علبة'}
        </button>
        {items.length > 0 && (
          <button
            type="button"
            class="dz-btn is-quiet"
            onClick={copy(
              () => cabinetText(cabinet.load().items),
              () => 'القايمة اتنسخت.',
            )}
          >
            انسخي القايمة
          </button>
        )}
        {groups.expired.length + groups.soon.length > 0 && (
          <button
            type="button"
            class="dz-btn is-quiet"
            onClick={save(
              () => new File([cabinetCalendar(cabinet.load().items)], 'dawlab-expiry.ics', { type: 'text/calendar' }),
            )}
          >
            ذكّرني على التقويم
          </button>
        )}
      </div>
      {said}
      {open && (
        <ItemForm key={turn} item={draft ?? newCabinetItem()} onSaved={press(async () => 'اتحفظ في الدولاب.')} />
      )}
      {items.length === 0 && !open && (
        <p class="dz-empty">
          الدولاب فاضي. اضغطي «ضيفي علبة» واكتبي الاسم وتاريخ الصلاحية اللي على العلبة، وهينبّهك قبل ما تخلص.
        </p>
      )}
      {shelves.map(([shelf, heading]) => (
        <section key={shelf} class="dz-shelf">
          <h2 class="dz-wh">{heading}</h2>
          <RecordList
            entries={groups[shelf]}
            update={(change) => update((fresh) => ({ ...fresh, items: change(fresh.items) }))}
            remove="امسحي"
            row={({ name, form, qty, place, note, exp }) => ({
              name,
              note: (
                <>
                  <UserText>{[form, qty, place, note].filter(Boolean).join('، ')}</UserText>
                  <b class="dz-expiry">{cabinetExpiryStatus(exp).t}</b>
                </>
              ),
              kind: cabinetExpiryStatus(exp).k,
            })}
            actions={(item, words) => (
              <button type="button" class="dz-do" aria-describedby={words} onClick={() => show(item)}>
                تعديل
              </button>
            )}
          />
        </section>
      ))}
      {items.length > 0 && (
        <section class="dz-sec">
          <h2>تنبيه قبل ما تنتهي</h2>
          <ReminderSwitch
            label="نبهيني قبل الصلاحية بشهر، ويومها"
            on={remind}
            onChange={(on) => update((fresh) => ({ ...fresh, remind: on }))}
          />
        </section>
      )}
      <HomeDisclaimer>
        الجرد ده عشان تعرفي عندك إيه وبينتهي إمتى. مفيش هنا أي جرعة ولا نصيحة دواء، ولو فيه دوا بتاخديه اسألي الدكتور أو
        الصيدلي.
      </HomeDisclaimer>
    </>
  );
}
