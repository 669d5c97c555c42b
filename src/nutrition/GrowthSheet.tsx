import { UserText } from '../kit/UserText';
import { monthsOf, yearsAndMonthsOf } from '../lib/counted';
import { formatDate } from '../lib/dateText';
import type { ChildRecord } from '../records/childRecord';
import type { GrowthSex } from './data/growthTables';
import { GrowthReferenceChart, GrowthStandardChart } from './GrowthChart';
import { valuesOf } from './GrowthPointCard';
import { pointsOf } from './GrowthReferenceSection';
import { type GrowthPoint, growthReferenceIndicators, growthResult, isUpToFive } from './sums/growthPoints';

interface GrowthSheetProps {
  sex: GrowthSex;
  child: Pick<ChildRecord, 'name' | 'birth'> | undefined;
  points: readonly GrowthPoint[];
}

/** The curves on paper, for the doctor or the child's folder. Without measurements they are a sheet to draw on. */
export function GrowthSheet({ sex, child, points }: GrowthSheetProps) {
  const small = points.filter(isUpToFive);
  const older = points.filter((point) => !isUpToFive(point));
  const place = ({ m, ...point }: GrowthPoint, measure: 'w' | 'h') => {
    const value = point[measure];
    if (value === undefined) return '-';
    return m < 61 ? `${value} (${growthResult(sex, measure, m, value).band})` : value;
  };
  return (
    <div class="dz-sheet dz-growth">
      <h1>منحنى نمو الطفل (WHO)</h1>
      <p>
        {child?.name && (
          <b>
            <UserText>{child.name}</UserText> ·{' '}
          </b>
        )}
        {sex === 'boy' ? 'ولد' : 'بنت'}
        {child?.birth && <> · تاريخ الميلاد: {formatDate(child.birth)}</>}
      </p>
      <p class="dz-small">
        الخطوط: ٣ و١٥ و٥٠ و٨٥ و٩٧ من جداول منظمة الصحة العالمية. النقط هي قياسات الطفل. ده مش تشخيص.
      </p>
      {(small.length > 0 || older.length === 0) && (
        <>
          <section>
            <h2>الوزن</h2>
            <GrowthStandardChart sex={sex} kind="w" points={valuesOf(small, 'w')} />
          </section>
          <section>
            <h2>الطول</h2>
            <GrowthStandardChart sex={sex} kind="h" points={valuesOf(small, 'h')} />
          </section>
        </>
      )}
      {growthReferenceIndicators.map((indicator) => {
        const own = pointsOf(indicator, older);
        return (
          own.length > 0 && (
            <section key={indicator.key}>
              <h2>{indicator.title}</h2>
              <GrowthReferenceChart sex={sex} indicator={indicator} points={own} />
            </section>
          )
        );
      })}
      {points.length > 0 && (
        <table class="dz-rev">
          <thead>
            <tr>
              <th scope="col">اليوم</th>
              <th scope="col">العمر</th>
              <th scope="col">الوزن (كجم)</th>
              <th scope="col">الطول (سم)</th>
            </tr>
          </thead>
          <tbody>
            {points.map((point, at) => (
              <tr key={at}>
                <td>{formatDate(point.note)}</td>
                <td>{isUpToFive(point) ? monthsOf(point.m) : yearsAndMonthsOf(point.m)}</td>
                <td>{place(point, 'w')}</td>
                <td>{place(point, 'h')}</td>
              </tr>
            ))}
          </tbody>
        </table>
      )}
    </div>
  );
}
