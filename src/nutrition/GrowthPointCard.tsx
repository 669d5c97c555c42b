import { monthsOf } from '../lib/counted';
import type { GrowthMeasure, GrowthSex } from './data/growthTables';
import type { ChartedPoint } from './GrowthChart';
import { amongChildren, type GrowthPoint, growthResult } from './sums/growthPoints';

export const valuesOf = (points: readonly GrowthPoint[], measure: GrowthMeasure): ChartedPoint[] =>
  points.flatMap(({ m, [measure]: v, typed }) => (v === undefined ? [] : [{ m, v, typed }]));

/** The minus sign and the digits keep their order. */
export const ZScore = ({ z }: { z: number }) => (
  <span class="dz-zscore" dir="ltr">
    z = {z.toFixed(2)}
  </span>
);

const words = { w: ['وزن', 'كجم'], h: ['طول', 'سم'] } as const;

/** One measurement: between which lines it lies. The newest says also what that means. */
export function GrowthPointCard({ sex, point, newest }: { sex: GrowthSex; point: GrowthPoint; newest: boolean }) {
  const results = (['w', 'h'] as const).flatMap((measure) => {
    const value = point[measure];
    return value === undefined ? [] : [{ measure, value, ...growthResult(sex, measure, point.m, value) }];
  });
  const isLow = results.some(({ percentile }) => percentile < 3);
  return (
    <section class={`dz-card${newest ? ' is-lit' : ''}`}>
      <b>عمر {monthsOf(point.m)}</b> <small class="dz-small">({point.note})</small>
      {results.map(({ measure, value, band, middle, percentile, z }) => {
        const [name, unit] = words[measure];
        return (
          <div key={measure} class={newest ? 'dz-said' : undefined}>
            <p>
              {name} {value} {unit}: <b>{band}</b>{' '}
              <small class="dz-small">
                (خط ٥٠ = {middle} {unit} · النسبة المئوية ≈ {percentile}% · <ZScore z={z} />)
              </small>
            </p>
            {newest && <p>{amongChildren(sex, measure, percentile)}</p>}
          </div>
        );
      })}
      {/* The record counts from the birth. */}
      {newest && isLow && !point.typed && point.m < 24 && (
        <p>لو اتولد بدري، احسبي سنه من الميعاد اللي كان المفروض يتولد فيه، واكتبي القياس ده فوق بالسن ده.</p>
      )}
    </section>
  );
}
