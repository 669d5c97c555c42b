import { lunchboxAgeBands } from '../../../guides/data/lunchboxBands';
import { BulletList } from '../../../kit/blocks';
import { ChoiceRow } from '../../../kit/fields';
import { UrgentText } from '../../../kit/guide/GuideText';
import { PrintButton } from '../../../kit/log/PrintButton';
import { UnreadableNote } from '../../../kit/log/UnreadableNote';
import { useHandOver } from '../../../kit/log/useHandOver';
import { usePrintSheet } from '../../../kit/log/usePrintSheet';
import { PageTitle } from '../../../kit/PageTitle';
import { UserText } from '../../../kit/UserText';
import { counted } from '../../../lib/counted';
import { useChildRecords } from '../../../records/children';
import { useStore } from '../../../services/stores/store';
import { useEveryMinute } from '../../../services/useEveryMinute';
import { ChildNamePicker } from '../ChildNamePicker';
import { HomeDisclaimer } from '../HomeDisclaimer';
import { todaysPlace, weekdayNamesFromSaturday } from '../week';
import { chosenOwner, monthsSince, namedChildren } from '../whose';
import {
  boxKey,
  type LunchboxBandId,
  lunchboxBand,
  lunchboxBandForMonths,
  lunchboxBandLabel,
  lunchboxTips,
  shoppingList,
  shoppingText,
} from './lunchbox';
import signs from './lunchboxSigns.built';
import { lunchbox } from './lunchboxStore';
import { lunchboxItems, lunchboxPlans } from './lunchboxTables';
import '../home.css';

/** Honey is dangerous for a baby, and nobody under three carries a school bag. */
const youngestPupilMonths = 36;
const isOfSchoolAge = (birth: string) => (monthsSince(birth) ?? youngestPupilMonths) >= youngestPupilMonths;

const namesOf = (box: readonly (keyof typeof lunchboxItems)[]) => box.map((id) => lunchboxItems[id].name).join('، ');

function ShoppingList({ band }: { band: LunchboxBandId }) {
  return (
    <ul class="dz-shopping">
      {shoppingList(band).map(({ id, name, amount, days }) => (
        <li key={id}>
          {name}: <b>{amount}</b> <small>({counted(days, 'يوم', 'أيام')} في الأسبوع)</small>
        </li>
      ))}
    </ul>
  );
}

/** For the door of the fridge: the week and what to buy for it. */
const Sheet = ({ band, who }: { band: LunchboxBandId; who: string }) => (
  <>
    <h1>
      لانش بوكس المدرسة {who && <UserText>{who}</UserText>} ({lunchboxBandLabel(band)})
    </h1>
    <dl class="dz-facts">
      {lunchboxPlans[band].map((box, day) => (
        <div key={weekdayNamesFromSaturday[day]}>
          <dt>{weekdayNamesFromSaturday[day]}</dt>
          <dd>{namesOf(box)}</dd>
        </div>
      ))}
    </dl>
    <h2>قايمة المشتريات</h2>
    <ShoppingList band={band} />
  </>
);

export function LunchboxPage() {
  useEveryMinute();
  const [state, update] = useStore(lunchbox);
  const { band, done } = state;
  const pupils = namedChildren(useChildRecords()[0]).filter(({ birth }) => isOfSchoolAge(birth));
  const owner = chosenOwner(state, pupils);
  const name = owner?.name ?? '';
  const { id, note } = lunchboxBand(band);
  const boxes = lunchboxPlans[id];
  const isReady = (day: number) => done[boxKey(band, day)] === true;
  const ready = boxes.filter((_, day) => isReady(day)).length;
  const { copy, said } = useHandOver('قايمة المشتريات');
  const print = usePrintSheet(() => <Sheet band={id} who={name} />);
  const today = todaysPlace();

  return (
    <>
      <PageTitle>لانش بوكس المدرسة</PageTitle>
      <p class="dz-wp">
        خطة أكل أسبوعية بأكل مصري بسيط لكل سن، وبتطلع منها قايمة مشتريات جاهزة تنسخيها أو تطبعيها. كل حاجة على جهازك.
      </p>
      <UnreadableNote of={[lunchbox]} />
      <ChildNamePicker
        title="لمين؟"
        among={pupils}
        owner={owner}
        typed={state.who}
        onChoose={(whose, child) =>
          update((fresh) => ({
            ...fresh,
            ...whose,
            band: child ? lunchboxBandForMonths(monthsSince(child.birth)) : fresh.band,
          }))
        }
        beside={({ birth }) => birth && `، ${lunchboxBandLabel(lunchboxBandForMonths(monthsSince(birth)))}`}
      >
        <ChoiceRow
          label="السن"
          options={lunchboxAgeBands.map((option) => [option.id, option.label] as const)}
          value={band as LunchboxBandId}
          onChange={(next) => update((fresh) => ({ ...fresh, band: next, done: {} }))}
        />
        <p class="dz-small">{note}</p>
      </ChildNamePicker>

      <h2 class="dz-wh">
        الأسبوع ({ready} من {boxes.length} أيام اتجهزت)
      </h2>
      {boxes.map((box, day) => (
        <section
          key={weekdayNamesFromSaturday[day]}
          class={`dz-card dz-box${isReady(day) ? ' is-ready' : ''}`}
          aria-current={day === today ? 'date' : undefined}
        >
          <div class="dz-row">
            <h3>{weekdayNamesFromSaturday[day]}</h3>
            <button
              type="button"
              class="dz-chip"
              aria-pressed={isReady(day)}
              aria-label={`${weekdayNamesFromSaturday[day]}: ${isReady(day) ? 'اتجهّز' : 'لسه'}`}
              onClick={() =>
                update((fresh) => {
                  const key = boxKey(fresh.band, day);
                  return { ...fresh, done: { ...fresh.done, [key]: !fresh.done[key] } };
                })
              }
            >
              {isReady(day) ? 'اتجهّز ✓' : 'لسه'}
            </button>
          </div>
          <p>{namesOf(box)}</p>
        </section>
      ))}

      {ready > 0 && (
        <div class="dz-actions">
          <button type="button" class="dz-btn is-quiet" onClick={() => update((fresh) => ({ ...fresh, done: {} }))}>
            أسبوع جديد
          </button>
        </div>
      )}

      <section class="dz-sec is-lit">
        <h2>قايمة المشتريات</h2>
        <ShoppingList band={id} />
        <div class="dz-actions">
          <button
            type="button"
            class="dz-btn"
            onClick={copy(
              () => shoppingText(lunchbox.load().band, name),
              () => 'القايمة اتنسخت.',
            )}
          >
            انسخي القايمة
          </button>
          <PrintButton onClick={print}>اطبعي</PrintButton>
        </div>
        {said}
      </section>

      <section class="dz-sec">
        <h2>نصايح عملية</h2>
        <BulletList items={lunchboxTips} />
        <p>اللي عنده أنيميا الفول مايقربش من الفول ولا الطعمية.</p>
        <UrgentText>{signs.beans}</UrgentText>
      </section>
      <HomeDisclaimer>
        الخطة دي أكل بيتي عادي، مش وصفة ولا نظام غذائي. لو الطفل عنده حساسية من حاجة معروفة عندكم، شيليها من يومه.
      </HomeDisclaimer>
    </>
  );
}
