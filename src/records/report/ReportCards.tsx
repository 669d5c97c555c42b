import type { ComponentChildren } from 'preact';
import { GuideText, UrgentText } from '../../kit/guide/GuideText';
import { ReadingsChart } from '../../kit/log/ReadingsChart';
import { UserText } from '../../kit/UserText';
import { localDateKey } from '../../lib/dates';
import { toArabicDigits } from '../../lib/digits';
import { type Reading, type ReadingKind, readingKindInfo } from '../readings/readings';
import {
  dayMonth,
  dayMonthAt,
  doctorReportFlags,
  doctorReportStats,
  inWindow,
  pressureText,
  type ReportSource,
  reportMedicines,
  reportNotes,
} from './doctorReport';
import { hasRaisedPressure, type InTheHouse, type ReadingSign, signsOf } from './readingSigns';

type Fact = readonly [name: string, value: ComponentChildren];

function Facts({ facts }: { facts: readonly (Fact | false)[] }) {
  return (
    <dl class="dz-facts">
      {facts.map(
        (fact) =>
          fact && (
            <div key={fact[0]}>
              <dt>{fact[0]}</dt>
              <dd>{fact[1]}</dd>
            </div>
          ),
      )}
    </dl>
  );
}

const Dated = ({ at, children }: { at: number; children: ComponentChildren }) => (
  <>
    {children}
    <span class="dz-unseen"> · </span>
    <small>{dayMonthAt(at)}</small>
  </>
);

/** The same days as a calm line. One value is no line. */
function Curve({ kind, readings }: { kind: ReadingKind; readings: readonly Reading[] }) {
  const own = readings.filter(({ k }) => k === kind).sort((one, other) => one.at - other.at);
  if (own.length < 2) return null;
  const isPressure = kind === 'bp' && own.some(({ b }) => b);
  return (
    <ReadingsChart
      pts={own.map(({ at, a, b }) => ({ date: localDateKey(new Date(at)), v: isPressure ? [a, b || Number.NaN] : a }))}
      label={readingKindInfo[kind].n}
      unit={readingKindInfo[kind].u}
      lines={isPressure ? ['الكبير', 'الصغير'] : undefined}
    />
  );
}

const Average = ({ children }: { children: string }) => (
  <p>
    <b class="dz-value is-large">{children}</b>
    <small class="dz-small">المتوسط</small>
  </p>
);

function Pressure({ readings }: { readings: readonly Reading[] }) {
  const stats = doctorReportStats('bp', readings);
  if (!stats) return <p class="dz-wp">مفيش قرايات ضغط مسجلة في الفترة دي.</p>;
  const { n, last, max, max2, avg, avg2 } = stats;
  return (
    <>
      <Average>{toArabicDigits(avg2 ? `${avg} على ${avg2}` : avg)}</Average>
      <Facts
        facts={[
          ['عدد القرايات', n],
          ['أعلى انقباضي', max],
          Boolean(max2) && ['أعلى انبساطي', max2],
          ['آخر قراية', <Dated at={last.at}>{pressureText(last)}</Dated>],
        ]}
      />
      <Curve kind="bp" readings={readings} />
    </>
  );
}

function Sugar({ readings }: { readings: readonly Reading[] }) {
  const stats = doctorReportStats('sugar', readings);
  if (!stats) return <p class="dz-wp">مفيش قرايات سكر مسجلة في الفترة دي.</p>;
  const { n, last, max, avg } = stats;
  return (
    <>
      <Average>{toArabicDigits(avg)}</Average>
      <Facts
        facts={[
          ['عدد القرايات', n],
          ['أعلى قراية', max],
          [
            'آخر قراية',
            <Dated at={last.at}>
              {last.a}
              {last.tag && ` (${last.tag})`}
            </Dated>,
          ],
        ]}
      />
      <Curve kind="sugar" readings={readings} />
    </>
  );
}

function Weight({ readings }: { readings: readonly Reading[] }) {
  const stats = doctorReportStats('weight', readings);
  if (!stats) return <p class="dz-wp">مفيش قياسات وزن في الفترة دي.</p>;
  const { last, min, max } = stats;
  return (
    <>
      <Facts
        facts={[
          ['آخر قياس', `${last.a} كجم`],
          ['التاريخ', dayMonthAt(last.at)],
          ['أقل قياس', `${min} كجم`],
          ['أعلى قياس', `${max} كجم`],
        ]}
      />
      <Curve kind="weight" readings={readings} />
    </>
  );
}

interface SignOfReadingProps extends ReadingSign {
  /** The advice above is about the same reading. */
  goesOn: boolean;
}

function SignOfReading({ reading, advice, goesOn }: SignOfReadingProps) {
  const { k, a, at } = reading;
  return (
    <>
      {!goesOn && (
        <p class="dz-sentence is-level">
          {readingKindInfo[k].n} {k === 'bp' ? pressureText(reading) : toArabicDigits(a)} يوم {dayMonthAt(at)}
        </p>
      )}
      <UrgentText>{advice}</UrgentText>
    </>
  );
}

export interface ReportCardsProps {
  source: ReportSource;
  house: InTheHouse;
}

/** What the report says, on the page and on paper. */
export function ReportCards({ source, house }: ReportCardsProps) {
  const readings = inWindow(source);
  const flags = doctorReportFlags(source);
  const signs = signsOf(readings, house);
  const medicines = reportMedicines(source);
  const notes = reportNotes(source);
  const classOf = (kind: ReadingKind) => `dz-sec${readings.some(({ k }) => k === kind) ? '' : ' is-none'}`;
  const isCalm = flags.length + signs.length === 0;
  return (
    <>
      <div class="dz-columns">
        <section class={classOf('bp')}>
          <h2>الضغط</h2>
          <Pressure readings={readings} />
        </section>
        <section class={classOf('sugar')}>
          <h2>السكر</h2>
          <Sugar readings={readings} />
        </section>
        <section class={classOf('weight')}>
          <h2>الوزن</h2>
          <Weight readings={readings} />
        </section>
      </div>
      <section class={isCalm ? 'dz-sec' : 'dz-callout is-note'}>
        <h2>اللي محتاجة تعرضيه على الدكتور</h2>
        {isCalm && readings.length > 0 && (
          <p class="dz-wp">
            {hasRaisedPressure(readings)
              ? 'في يوم واحد الضغط طلع أعلى من العادي. القياس يتكرر في يوم تاني.'
              : 'مفيش حاجة لافتة في الأرقام اللي سجلتيها في الفترة دي.'}
          </p>
        )}
        {flags.length > 0 && (
          <ul class="dz-list">
            {flags.map((flag) => (
              <li key={flag}>{flag}</li>
            ))}
          </ul>
        )}
        {signs.map((sign, at) => {
          const above = signs[at - 1]?.reading;
          const goesOn = above?.k === sign.reading.k && above.at === sign.reading.at;
          return <SignOfReading key={sign.advice} {...sign} goesOn={goesOn} />;
        })}
        <p class="dz-small">
          <GuideText>
            دي ملاحظات على الأرقام اللي انتي كتبتيها، مش تشخيص. ولو في خطر دلوقتي اتصلي بالإسعاف ١٢٣.
          </GuideText>
        </p>
      </section>
      <div class="dz-columns">
        {medicines.length > 0 && (
          <section class="dz-sec">
            <h2>الأدوية المسجلة</h2>
            <ul class="dz-list">
              {medicines.map(({ name, taken }, at) => (
                <li key={at}>
                  <UserText>{name}</UserText>
                  {taken && `: ${taken}`}
                </li>
              ))}
            </ul>
          </section>
        )}
        {notes.length > 0 && (
          <section class="dz-sec">
            <h2>آخر ملاحظاتك</h2>
            <ul class="dz-list">
              {notes.map(({ d, note }, at) => (
                <li key={at}>
                  {dayMonth(d)}
                  {note && (
                    <>
                      : <UserText>{note}</UserText>
                    </>
                  )}
                </li>
              ))}
            </ul>
          </section>
        )}
      </div>
    </>
  );
}
