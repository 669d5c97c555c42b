import { Callout } from '../../kit/blocks';
import { UrgentText } from '../../kit/guide/GuideText';
import type { FieldTable } from '../../kit/log/fieldTable';
import { ReadingsChart } from '../../kit/log/ReadingsChart';
import { RecordLog } from '../../kit/log/RecordLog';
import { localDateKey } from '../../lib/dates';
import { typedChildKg, typedCm } from '../../lib/typedNumber';
import type { Update } from '../../services/stores/store';
import type { ChildRecord, GrowthEntry } from '../childRecord';
import signs from './growthSigns.built';

const fields = {
  date: { kind: 'day', label: 'التاريخ', start: localDateKey, required: true },
  weight: { kind: 'number', decimal: true, read: typedChildKg, label: 'الوزن (كجم)' },
  height: { kind: 'number', decimal: true, read: typedCm, label: 'الطول (سم)' },
} satisfies FieldTable;

const row = ({ date, weight, height }: GrowthEntry) => ({
  at: date,
  value: (
    <>
      <span class="dz-of-two">
        <small>الوزن</small> {weight || '-'}
      </span>{' '}
      <span class="dz-of-two">
        <small>الطول</small> {height || '-'}
      </span>
    </>
  ),
});

const pointsOf = (growth: readonly GrowthEntry[], what: 'weight' | 'height') =>
  growth.flatMap((entry) => (entry[what] ? [{ date: entry.date, v: Number(entry[what]) }] : []));

/** Whether the last weight is below the one before: children gain, slower or faster. */
export function hasLostWeight(growth: readonly GrowthEntry[]): boolean {
  const weights = [...growth]
    .filter(({ weight }) => Number(weight) > 0)
    .sort((one, other) => one.date.localeCompare(other.date))
    .map(({ weight }) => Number(weight));
  const [before = 0, last = 0] = weights.slice(-2);
  return weights.length > 1 && last < before;
}

/** A child's weight and height by their dates, and how they change. Only a weight that falls is spoken of. */
export function ChildGrowth({ child, update }: { child: ChildRecord; update: Update<ChildRecord> }) {
  const { growth } = child;
  return (
    <RecordLog
      lit={false}
      fields={fields}
      who={child.id}
      save="إضافة"
      check={({ weight, height }) => !weight && !height && ['weight', 'اكتبي الوزن أو الطول الأول.']}
      entries={growth}
      newestLast
      update={(change) => update((fresh) => ({ ...fresh, growth: change(fresh.growth) }))}
      row={row}
    >
      {hasLostWeight(growth) && (
        <Callout title="الوزن أقل من المرة اللي فاتت">
          <p>اوزنيه تاني على نفس الميزان ومن غير هدوم تقيلة. المولود بينزل شوية في أول أسبوع، وده عادي.</p>
          <UrgentText>{signs.weightFell}</UrgentText>
        </Callout>
      )}
      {growth.length > 1 && (
        <>
          <ReadingsChart label="الوزن" unit="كجم" color="#e07a5f" pts={pointsOf(growth, 'weight')} />
          <ReadingsChart label="الطول" unit="سم" color="#81b29a" pts={pointsOf(growth, 'height')} />
          <p class="dz-wp dz-small">الرسم للمتابعة بس: بيوضح التغير مع الوقت من غير حكم. تقييم النمو لدكتور الأطفال.</p>
        </>
      )}
    </RecordLog>
  );
}
