import { useState } from 'preact/hooks';
import { ListField } from '../../../kit/log/fields';
import type { FieldTable } from '../../../kit/log/fieldTable';
import { RecordLog } from '../../../kit/log/RecordLog';
import { UnreadableNote } from '../../../kit/log/UnreadableNote';
import { useHandOver } from '../../../kit/log/useHandOver';
import { PageTitle } from '../../../kit/PageTitle';
import { StaticSvg } from '../../../kit/StaticSvg';
import { UserText } from '../../../kit/UserText';
import { localDateKey } from '../../../lib/dates';
import { formatDate } from '../../../lib/dateText';
import { amountOf } from '../../../lib/typedNumber';
import { useStore } from '../../../services/stores/store';
import { useToday } from '../../../services/useEveryMinute';
import { HomeDisclaimer } from '../HomeDisclaimer';
import { HomeProgressBar } from '../HomeProgressBar';
import { whoField } from '../whose';
import drawn from './expenses.pictures.json';
import { healthCostCategories } from './healthCostCategories';
import { type HealthCostRow, healthCosts } from './healthCostStore';
import {
  categoryTitle,
  costsFile,
  formatPounds,
  monthsToChoose,
  rowsOf,
  spending,
  spreadsheetText,
  sumOf,
} from './healthCosts';
import '../home.css';

const pictures: Readonly<Record<string, string>> = drawn;

const fields = {
  amount: {
    kind: 'number',
    decimal: true,
    read: amountOf,
    label: 'المبلغ',
    placeholder: 'بالجنيه',
    required: 'اكتبي المبلغ الأول.',
    wrong: (amount) => Number(amount) <= 0 && 'المبلغ لازم يكون أكبر من صفر.',
  },
  cat: {
    kind: 'list',
    label: 'النوع',
    options: healthCostCategories.map(({ id, title }) => [id, title] as const),
    start: 'meds',
    short: true,
  },
  who: whoField('kirot-people-costs'),
  date: { kind: 'day', label: 'التاريخ', start: localDateKey, required: true },
  note: { kind: 'text', label: 'ملاحظة', placeholder: 'ملاحظة (صيدلية، معمل...)', maxLength: 60 },
} satisfies FieldTable;

const Category = ({ id }: { id: string }) => (
  <>
    <StaticSvg class="dz-mark" markup={pictures[id] ?? ''} /> {categoryTitle(id)}
  </>
);

function WhereItWent({ rows }: { rows: readonly HealthCostRow[] }) {
  const { byCategory, byPerson } = spending(rows);
  if (byCategory.length === 0) return null;
  return (
    <section class="dz-sec">
      <h2>فلوس الشهر راحت فين</h2>
      {byCategory.map(({ id, title, sum, pct }) => (
        <div key={id} class="dz-spent">
          <p class="dz-row">
            <span>
              <Category id={id} />
            </span>
            <b>{formatPounds(sum)}</b>
          </p>
          <HomeProgressBar pct={pct} label={title} />
        </div>
      ))}
      <ul class="dz-vals">
        {byPerson.map(({ who, sum }) => (
          <li key={who}>
            {who ? <UserText>{who}</UserText> : 'البيت كله'} <b>{formatPounds(sum)}</b>
          </li>
        ))}
      </ul>
    </section>
  );
}

export function HealthExpensesPage() {
  const [{ rows }, update] = useStore(healthCosts);
  const thisMonth = useToday().slice(0, 7);
  const [month = thisMonth, setMonth] = useState<string>();
  const shown = rowsOf(rows, month);
  const { copy, save, said } = useHandOver('دفتر مصاريف الصحة');

  return (
    <>
      <PageTitle>دفتر مصاريف الصحة</PageTitle>
      <p class="dz-wp">سجّلي كل جنيه اتصرف على دوا أو دكتور أو تحاليل، ولمين. الإجمالي الشهري والسنوي قدامك على طول.</p>
      <UnreadableNote of={[healthCosts]} />
      <ListField label="الشهر" options={monthsToChoose(rows)} value={month} onChange={setMonth} />
      <div class="dz-counts is-two">
        <p>
          <b>{formatPounds(sumOf(shown))}</b>الشهر ده
        </p>
        <p>
          <b>{formatPounds(sumOf(rowsOf(rows, month.slice(0, 4))))}</b>السنة كلها
        </p>
      </div>

      <h2 class="dz-wh">ضيفي مصروف</h2>
      <RecordLog
        fields={fields}
        stays={['date', 'cat', 'who']}
        save="سجّلي"
        saved={() => {
          // What was just noted is seen, also when it belongs to another month.
          const [noted] = healthCosts.load().rows.slice(-1);
          if (noted) setMonth(noted.date.slice(0, 7));
          return 'اتسجل.';
        }}
        newestLast
        make={({ id, date, who, cat, amount, note }): HealthCostRow => ({
          date,
          who: who.trim(),
          cat,
          amount: Number(amount),
          note: note.trim(),
          id,
        })}
        title="المصروفات"
        entries={shown}
        update={(change) => update((fresh) => ({ ...fresh, rows: change(fresh.rows) }))}
        remove="امسحي"
        empty="مفيش مصاريف مسجلة الشهر ده."
        row={({ date, who, cat, amount, note }) => ({
          at: date,
          time: formatDate(date),
          name: <Category id={cat} />,
          value: <>{formatPounds(amount)}</>,
          note: [who, note].filter(Boolean).join(' · '),
        })}
      >
        <WhereItWent rows={shown} />
      </RecordLog>

      {rows.length > 0 && (
        <>
          <div class="dz-actions">
            <button
              type="button"
              class="dz-btn is-quiet"
              onClick={copy(
                () => spreadsheetText(healthCosts.load().rows),
                () => 'الجدول اتنسخ.',
              )}
            >
              انسخي جدول للاكسل
            </button>
            <button type="button" class="dz-btn is-quiet" onClick={save(() => costsFile(healthCosts.load().rows))}>
              نزّلي ملف
            </button>
          </div>
          {said}
        </>
      )}
      <HomeDisclaimer>
        الدفتر ده ليكي إنتي، بيتحفظ على الجهاز بس. مفيش أي ربط بحساب بنك، وبلاش تكتبي أي أرقام كروت.
      </HomeDisclaimer>
    </>
  );
}
