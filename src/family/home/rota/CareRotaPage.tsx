import { X } from 'lucide-preact';
import { useState } from 'preact/hooks';
import { TextField } from '../../../kit/log/fields';
import { UnreadableNote } from '../../../kit/log/UnreadableNote';
import { useHandOver } from '../../../kit/log/useHandOver';
import { PageTitle } from '../../../kit/PageTitle';
import { StaticSvg } from '../../../kit/StaticSvg';
import { UserText } from '../../../kit/UserText';
import { weekStartKey } from '../../../lib/dates';
import { useStore } from '../../../services/stores/store';
import { useEveryMinute } from '../../../services/useEveryMinute';
import { HomeDisclaimer } from '../HomeDisclaimer';
import { todaysPlace, WeekdayLegend, weekdayInitials, weekdayNamesFromSaturday } from '../week';
import { careDuties } from './careDuties';
import { dutiesOn, todaysRotaText, weeksRotaText, weekToRepeat, withCarer } from './careRota';
import { careRota } from './careRotaStore';
import pictures from './rota.pictures.json';
import '../../../kit/log/log.css';
import '../home.css';

function CareRotaAddPersonForm({ onAdd }: { onAdd: (name: string) => boolean }) {
  const [typed, setTyped] = useState('');
  const add = (event: Event) => {
    event.preventDefault();
    if (typed.trim() && onAdd(typed.trim())) setTyped('');
  };
  return (
    <form class="dz-entry" onSubmit={add}>
      <div>
        <TextField
          label="اسم واحد من الأخوات"
          placeholder="اكتبي اسم واحد واضغطي ضيفي"
          maxLength={30}
          value={typed}
          onChange={setTyped}
        />
      </div>
      <button type="submit" class="dz-btn">
        ضيفي
      </button>
    </form>
  );
}

export function CareRotaPage() {
  useEveryMinute();
  const [{ person, people, plan }, update] = useStore(careRota);
  const week = weekStartKey();
  const today = todaysPlace();
  const shared = plan[week] ?? {};
  const duties = dutiesOn(shared, today);
  const before = weekToRepeat(plan, week);
  const { copy, said } = useHandOver('مناوبة رعاية الوالدين');
  // Written once: from then on the page begins with today.
  const [isNew] = useState(people.length === 0);

  return (
    <>
      <PageTitle>مناوبة رعاية الوالدين</PageTitle>
      <p class="dz-wp">
        مين هيزور النهاردة، مين هياخد للدكتور، مين هيجيب الدوا. التقسيم بيتكتب مرة ويفضل قدام الكل، والنص الجاهز تبعتيه
        لأخواتك بنفسك.
      </p>
      <UnreadableNote of={[careRota]} />
      <details open={isNew}>
        <summary>مين بنراعي، ومين بيشارك</summary>
        <div>
          <TextField
            label="مين بنراعي؟"
            placeholder="الوالدة، الوالد، الجدة..."
            maxLength={40}
            value={person}
            onChange={(name) => update((fresh) => ({ ...fresh, person: name }))}
          />
          {people.length > 0 && (
            <ul class="dz-strip dz-carers">
              {people.map((name) => (
                <li key={name} class="dz-chip">
                  <UserText>{name}</UserText>
                  <button
                    type="button"
                    aria-label={`امسحي ${name}`}
                    onClick={() =>
                      update((fresh) => ({ ...fresh, people: fresh.people.filter((one) => one !== name) }))
                    }
                  >
                    <X aria-hidden="true" />
                  </button>
                </li>
              ))}
            </ul>
          )}
          <CareRotaAddPersonForm
            onAdd={(name) => update((fresh) => ({ ...fresh, people: Array.from(new Set([...fresh.people, name])) }))}
          />
          <p class="dz-small">أسماء بس — مفيش أرقام تليفون ولا إيميل، وكل حاجة على الجهاز.</p>
        </div>
      </details>

      <section class="dz-sec is-lit">
        <h2>النهاردة</h2>
        {duties.length > 0 ? (
          <ul class="dz-list">
            {duties.map((line) => (
              <li key={line}>
                <UserText>{line}</UserText>
              </li>
            ))}
          </ul>
        ) : (
          <p>مفيش نوبات متسجلة النهاردة. اختاري من الجدول تحت.</p>
        )}
        <div class="dz-actions">
          <button
            type="button"
            class="dz-btn"
            onClick={copy(
              () => todaysRotaText(careRota.load()),
              () => 'النص اتنسخ.',
            )}
          >
            انسخي نص النهاردة
          </button>
          <button
            type="button"
            class="dz-btn is-quiet"
            onClick={copy(
              () => weeksRotaText(careRota.load()),
              () => 'الأسبوع اتنسخ.',
            )}
          >
            انسخي الأسبوع كله
          </button>
        </div>
        {said}
      </section>

      <h2 class="dz-wh">الجدول</h2>
      <WeekdayLegend />
      {before && (
        <div class="dz-actions">
          <button
            type="button"
            class="dz-btn is-quiet"
            onClick={() => update((fresh) => ({ ...fresh, plan: { ...fresh.plan, [week]: before } }))}
          >
            كرري تقسيم آخر أسبوع
          </button>
        </div>
      )}
      {careDuties.map(({ id, title }) => (
        <section key={id} class="dz-card">
          <h3>
            <StaticSvg class="dz-mark" markup={pictures[id]} /> {title}
          </h3>
          <div class="dz-shifts">
            {weekdayInitials.map((initial, day) => {
              const carer = shared[id]?.[day] ?? '';
              return (
                <div key={initial} data-day={carer && initial} aria-current={day === today ? 'date' : undefined}>
                  <select
                    aria-label={`${title} ${weekdayNamesFromSaturday[day]}`}
                    value={carer}
                    onChange={({ currentTarget }) =>
                      update((fresh) => ({
                        ...fresh,
                        plan: {
                          ...fresh.plan,
                          [week]: withCarer(fresh.plan[week] ?? {}, id, day, currentTarget.value),
                        },
                      }))
                    }
                  >
                    <option value="">{initial}</option>
                    {Array.from(new Set([...people, ...(carer ? [carer] : [])])).map((name) => (
                      <option key={name} value={name} data-user>
                        {name}
                      </option>
                    ))}
                  </select>
                </div>
              );
            })}
          </div>
        </section>
      ))}
      <HomeDisclaimer>
        التطبيق بيسهّل الاتفاق ومش بيبعت حاجة لحد لوحده. التقسيم بين الأخوات بالاتفاق، ولو حد مش قادر يقول قبلها بيوم.
      </HomeDisclaimer>
    </>
  );
}
