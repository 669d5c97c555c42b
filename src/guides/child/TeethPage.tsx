import { useState } from 'preact/hooks';
import { DateSelect } from '../../kit/DateSelect';
import type { Guide } from '../../kit/guide/blocks';
import { GuidePage } from '../../kit/guide/GuidePage';
import { PageLink } from '../../kit/links';
import { localDateKey } from '../../lib/dates';
import { childRecords } from '../../records/children';
import { useStore } from '../../services/stores/store';
import { primaryTeethByEruption, primaryTeethTypes } from './teeth';
import { isBirthDate, milestonesOf, teethAlerts } from './teethDates';
import './child.css';

/** From one end of a jaw to the other. */
const row = [4, 3, 2, 1, 0, 0, 1, 2, 3, 4];
const widths = [22, 22, 22, 28, 32];
const heights = [34, 32, 36, 26, 26];
const gap = 3;

/** Ten milk teeth: the upper ones stand on a line, the lower ones hang from one. */
function JawRowDrawing({ upper }: { upper: boolean }) {
  let x = (320 - row.reduce((sum, type) => sum + (widths[type] ?? 0) + gap, 0)) / 2;
  return (
    <g stroke="#f4f0ff" stroke-width="1.5">
      {row.map((type, at) => {
        const [width = 0, height = 0, left] = [widths[type], heights[type], x];
        x += width + gap;
        const y = upper ? 58 - height : 66;
        return (
          <rect
            key={at}
            x={left}
            y={y}
            width={width}
            height={height}
            rx={type > 2 ? 7 : 9}
            fill={primaryTeethTypes[type]?.color}
          />
        );
      })}
    </g>
  );
}

const Jaws = () => (
  <svg
    class="dz-jaws"
    viewBox="0 0 320 124"
    role="img"
    aria-label="رسم لقوس الأسنان العلوي والسفلي، ١٠ أسنان لبنية في كل قوس، ملونة حسب النوع"
  >
    <JawRowDrawing upper />
    <JawRowDrawing upper={false} />
    <text x="160" y="118" text-anchor="middle" font-size="11" fill="#f4f0ff">
      الفك العلوي فوق والسفلي تحت
    </text>
  </svg>
);

const Swatch = ({ color }: { color: string }) => <i class="dz-swatch" style={{ background: color }} />;

const Legend = () => (
  <p class="dz-legend">
    {primaryTeethByEruption.map(({ id, name, color }) => (
      <span key={id}>
        <Swatch color={color} /> {name}
      </span>
    ))}
  </p>
);

const EruptionTable = () => (
  <div class="dz-scroll">
    <table class="dz-table">
      <thead>
        <tr>
          {['السن', 'يظهر (فوق)', 'يظهر (تحت)', 'يتبدل (فوق)', 'يتبدل (تحت)'].map((head) => (
            <th key={head} scope="col">
              {head}
            </th>
          ))}
        </tr>
      </thead>
      <tbody>
        {primaryTeethByEruption.map(({ id, name, color, erupts, replaced }) => (
          <tr key={id}>
            <th scope="row">
              <Swatch color={color} /> {name}
            </th>
            {[...erupts, ...replaced].map((age, at) => (
              <td key={at}>{age}</td>
            ))}
          </tr>
        ))}
      </tbody>
    </table>
  </div>
);

const teethMonthYear = (day: string) =>
  new Date(`${day}T12:00`).toLocaleDateString('ar-EG', { month: 'long', year: 'numeric' });

function Milestones({ birth }: { birth: string }) {
  const today = localDateKey();
  return (
    <div>
      {milestonesOf(birth).map(({ title, note, from, to }) => (
        <div key={title} class="dz-vrow">
          <span class="dz-name">
            {title}
            {to < today ? ' (عدّى)' : from <= today && ' (دلوقتي)'}
          </span>
          <span class="dz-sub">
            {' '}
            من {teethMonthYear(from)} لـ {teethMonthYear(to)}. {note}
          </span>
        </div>
      ))}
    </div>
  );
}

function AlertSwitch({ id }: { id: string }) {
  const [wanted, update] = useStore(teethAlerts);
  return (
    <>
      <label class="dz-toggle">
        نبّهني قبل كل مرحلة بأسبوع (بتظهر لما تفتحي الموقع)
        <input
          type="checkbox"
          data-tick
          checked={wanted[id] === true}
          onChange={({ currentTarget: box }) => {
            // Where the device keeps nothing, the box shows it.
            if (!update((fresh) => ({ ...fresh, [id]: box.checked }))) box.checked = wanted[id] === true;
          }}
        />
      </label>
      <p class="dz-wp dz-small">التنبيه بيظهر جوه الموقع لما تفتحيه بس، مش إشعار على الموبايل. وبيتسجل على جهازك بس.</p>
    </>
  );
}

function Dates() {
  const [children] = useState(() => childRecords.load().children.filter(({ birth }) => isBirthDate(birth)));
  const [chosen, choose] = useState(children[0]?.id);
  const [typed, setTyped] = useState('');
  const child = children.find(({ id }) => id === chosen);
  const birth = child?.birth ?? typed;
  return (
    <>
      {child ? (
        <label class="dz-field">
          <span>اختاري الطفل</span>
          <select value={chosen} onChange={(event) => choose(event.currentTarget.value)}>
            {children.map(({ id, name }) => (
              <option key={id} value={id} data-user>
                {name || 'طفل'}
              </option>
            ))}
          </select>
        </label>
      ) : (
        <>
          <p class="dz-wp">
            مفيش طفل متسجل على الجهاز ده. ادخلي تاريخ الميلاد هنا بس عشان تشوفي المواعيد (مش بيتحفظ)، أو سجلي طفلك في{' '}
            <PageLink to="/child-card">سجل الطفل</PageLink> وتفعّلي التنبيهات.
          </p>
          <DateSelect
            aria-label="تاريخ ميلاد الطفل"
            value={typed}
            max={localDateKey()}
            onChange={(change) => setTyped(change.target.value)}
          />
        </>
      )}
      {birth && <Milestones birth={birth} />}
      {child && <AlertSwitch key={child.id} id={child.id} />}
    </>
  );
}

const tools = { jaws: Jaws, legend: Legend, table: EruptionTable, dates: Dates };

export const TeethPage = ({ data }: { data: Guide }) => <GuidePage data={data} tools={tools} />;
