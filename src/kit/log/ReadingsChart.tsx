import { spanOf } from '../../lib/counted';
import { formatDate } from '../../lib/dateText';
import './log.css';

export interface ChartPoint {
  /** 'YYYY-MM-DD'. */
  date: string;
  /** One value, or one for each line; NaN where a line has none. */
  v: number | readonly number[];
}

export interface ReadingsChartProps {
  pts: readonly ChartPoint[];
  label: string;
  unit: string;
  /** The lines by name, where there are two. */
  lines?: readonly string[];
  color?: string;
}

/** Reaches a little beyond the values: a curve that touches the edges frightens. */
export function scaleOf(values: readonly number[]): { low: number; high: number; marks: number[] } {
  const [min, max] = [Math.min(...values), Math.max(...values)];
  // A line that stays where it is needs one figure.
  if (min === max) return { low: min - 1, high: max + 1, marks: [min] };
  const room = (max - min) * 0.15;
  const [low, high] = [min - room, max + room];
  const power = 10 ** Math.floor(Math.log10(high - low));
  // Two to four round figures at the side
  const steps = [0.2, 0.25, 0.5, 1, 2, 2.5, 5].map((step) => step * power);
  const marksOf = (step: number) => {
    const first = Math.ceil(low / step);
    return Array.from({ length: Math.floor(high / step) - first + 1 }, (_, at) => +((first + at) * step).toFixed(4));
  };
  return { low, high, marks: steps.map(marksOf).find(({ length }) => length <= 4) ?? [] };
}

const valuesOf = ({ v }: ChartPoint) => (typeof v === 'number' ? [v] : v);

/** So many dots stand apart on a phone. */
const mostDots = 60;

function mean(values: readonly number[]): number {
  const known = values.filter(Number.isFinite);
  return known.reduce((sum, value) => sum + value, 0) / known.length;
}

/** The values of each dot. Of months and years one dot is the mean of several readings, the newest in the last. */
function dotsOf(values: readonly (readonly number[])[], each: number): number[][] {
  const starts = Array.from({ length: Math.ceil(values.length / each) }, (_, at) => values.length - each * (at + 1));
  return starts.reverse().map((start) => {
    const own = values.slice(Math.max(0, start), start + each);
    return own[0]?.map((_, line) => mean(own.map((reading) => reading[line] ?? Number.NaN))) ?? [];
  });
}

/** The way of a line in words, for whoever does not see it. */
function wayOf(values: readonly number[]): string {
  const known = values.filter(Number.isFinite);
  if (known.length === 0) return 'مفيش قرايات.';
  return `أول قراية ${known[0]}، والأقل ${Math.min(...known)}، والأعلى ${Math.max(...known)}.`;
}

/** Dated values as one or two calm lines, with the last of them in large. It shows and judges nothing. */
export function ReadingsChart({ pts, label, unit, lines = ['آخر قراية'], color }: ReadingsChartProps) {
  const points = pts
    .filter((point) => point.date && valuesOf(point).some(Number.isFinite))
    .sort((one, other) => one.date.localeCompare(other.date));
  const [first, last] = [points[0], points[points.length - 1]];
  if (!first || !last || points.length < 2) {
    return <p class="dz-wp dz-small">{label}: ضيفي قراءتين على الأقل بتواريخ مختلفة عشان يظهر المنحنى.</p>;
  }

  const each = Math.ceil(points.length / mostDots);
  const dots = dotsOf(points.map(valuesOf), each);
  const { low, high, marks } = scaleOf(dots.flat().filter(Number.isFinite));
  const x = (at: number) => +(12 + (at * 86) / (dots.length - 1)).toFixed(1);
  const y = (value: number) => +((100 * (high - value)) / (high - low)).toFixed(1);

  const curves = lines.map((name, line) => {
    const places = dots.flatMap((values, at) => {
      const value = values[line];
      return value !== undefined && Number.isFinite(value) ? [`${x(at)} ${y(value)}`] : [];
    });
    // An older lower pressure beside a new upper one would read as one measurement.
    const now = valuesOf(last)[line];
    return { name, look: line > 0 ? 'is-second' : '', places, now: Number.isFinite(now) ? now : '' };
  });

  return (
    <figure class="dz-curve" style={color && { '--acc': color }}>
      <figcaption class="dz-key">
        <p class="dz-small">
          {label} (<bdi>{unit}</bdi>)
          <span class="dz-unseen">
            : من {formatDate(first.date)} لـ {formatDate(last.date)}
          </span>
        </p>
        {curves.map(({ name, look, now }) => (
          <span key={name} class={look}>
            {name}
            <b>
              <bdi>{now}</bdi>
              {lines.length === 1 && <small> {unit}</small>}
            </b>
          </span>
        ))}
      </figcaption>
      <div class="dz-plot" role="img" aria-label={`${label} مع الوقت`}>
        <svg viewBox="0 0 100 100" preserveAspectRatio="none" aria-hidden="true">
          <path class="is-grid" d={marks.map((mark) => `M0 ${y(mark)}H100`).join('')} />
          {curves.map(({ name, look, places }) => (
            <g key={name}>
              <path class={look} d={places.length > 1 ? `M${places.join('L')}` : ''} />
              {/* A line of no length at all would be a wide blot on iPhones. */}
              <path class={`is-dots ${look}`} d={places.map((place) => `M${place}h.01`).join('')} />
            </g>
          ))}
        </svg>
        {marks.map((mark) => (
          <span key={mark} style={{ '--y': y(mark) }}>
            {mark}
          </span>
        ))}
      </div>
      {lines.map((name, line) => (
        <p key={name} class="dz-unseen">
          {lines.length > 1 && `${name}: `}
          {wayOf(points.map((point) => valuesOf(point)[line] ?? Number.NaN))}
        </p>
      ))}
      <p class="dz-ends" aria-hidden="true">
        <span>{formatDate(first.date)}</span>
        <span>{formatDate(last.date)}</span>
      </p>
      {each > 1 && <p class="dz-small">كل نقطة متوسط {spanOf(each, 'قراية', 'قرايات')}.</p>}
    </figure>
  );
}
