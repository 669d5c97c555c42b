import { useState } from 'preact/hooks';
import { ChoiceRow } from '../../../kit/fields';
import { UnreadableNote } from '../../../kit/log/UnreadableNote';
import { PageTitle } from '../../../kit/PageTitle';
import { counted, minutesOf } from '../../../lib/counted';
import { useStore } from '../../../services/stores/store';
import { HomeDisclaimer } from '../HomeDisclaimer';
import { type ScreenFreeActivity, screenFreeActivities, screenFreeNote } from './activities';
import { screenFreeAgeLabels, screenFreeAges, screenFreeTags } from './screenFreeKinds';
import { type ScreenFreePrefs, screenFree } from './screenFreeStore';
import '../home.css';

const agesOf = ({ age }: ScreenFreeActivity) => age.map((id) => screenFreeAgeLabels[id]).join(' / ');

/** What somebody wants to know first. A range such as ٩–١٢ stays on one line. */
const Facts = ({ facts }: { facts: readonly string[] }) => (
  <p class="dz-sub dz-brief">
    {facts.filter(Boolean).map((fact) => (
      <span key={fact}>{fact}</span>
    ))}
  </p>
);

const toggled = (ids: readonly number[], id: number) =>
  ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];

const activitiesFor = ({ age, tag }: Pick<ScreenFreePrefs, 'age' | 'tag'>) =>
  screenFreeActivities.filter((activity) => (!age || activity.age.includes(age)) && (!tag || activity.tag === tag));

/** Another one than the last, wherever there is another. */
function suggest(from: readonly ScreenFreeActivity[], last?: ScreenFreeActivity): ScreenFreeActivity | undefined {
  const some = from.length > 0 ? from : screenFreeActivities;
  const others = some.filter((activity) => activity !== last);
  return others[Math.floor(Math.random() * others.length)] ?? last;
}

interface ActivityProps {
  activity: ScreenFreeActivity;
  isDone: boolean;
  isFavourite: boolean;
  onMark: (list: 'favs' | 'done') => void;
}

function Activity({ activity, isDone, isFavourite, onMark }: ActivityProps) {
  const { title, mins, tools, steps } = activity;
  return (
    <article class={`dz-card dz-activity${isDone ? ' is-done' : ''}`}>
      <div class="dz-row">
        <h3>{title}</h3>
        <span>{mins} د</span>
      </div>
      <Facts facts={[activity.tag, agesOf(activity), tools.join('، ')]} />
      <p>{steps}</p>
      <div class="dz-strip">
        <button
          type="button"
          class="dz-chip"
          aria-pressed={isDone}
          aria-label={`عملناه: ${title}`}
          onClick={() => onMark('done')}
        >
          {isDone ? 'عملناه ✓' : 'عملناه'}
        </button>
        <button
          type="button"
          class="dz-chip"
          aria-pressed={isFavourite}
          aria-label={`في المفضلة: ${title}`}
          onClick={() => onMark('favs')}
        >
          {isFavourite ? '★' : '☆'}
        </button>
      </div>
    </article>
  );
}

/** More than these at once nobody reads through. */
const shownAtFirst = 6;

export function ScreenFreePage() {
  const [prefs, update] = useStore(screenFree);
  const [suggested, setSuggested] = useState<ScreenFreeActivity>();
  const { age, tag, favs, done } = prefs;
  const shown = activitiesFor(prefs);
  const favourites = screenFreeActivities.filter(({ id }) => favs.includes(id));
  const mark = (list: 'favs' | 'done', { id }: ScreenFreeActivity) =>
    update((fresh) => ({ ...fresh, [list]: toggled(fresh[list], id) }));
  const cards = shown.map((activity) => (
    <Activity
      key={activity.id}
      activity={activity}
      isDone={done.includes(activity.id)}
      isFavourite={favs.includes(activity.id)}
      onMark={(list) => mark(list, activity)}
    />
  ));

  return (
    <>
      <PageTitle>أنشطة من غير شاشة</PageTitle>
      <p class="dz-wp">
        {screenFreeActivities.length} نشاط في البيت من غير موبايل ولا تليفيزيون، بالخطوات والأدوات. كل حاجة مكتوبة تحت
        بعضها.
      </p>
      <UnreadableNote of={[screenFree]} />
      <section class="dz-sec">
        <h2>السن</h2>
        <ChoiceRow
          label="السن"
          options={[['all', 'الكل'] as const, ...screenFreeAges.map(({ id, label }) => [id, label] as const)]}
          value={age || 'all'}
          onChange={(next) => update((fresh) => ({ ...fresh, age: next === 'all' ? '' : next }))}
        />
        {/* biome-ignore lint/a11y/useSemanticElements: a fieldset cannot be laid out as a row everywhere */}
        <div class="dz-strip" role="group" aria-label="النوع">
          {(['', ...screenFreeTags] as const).map((kind) => (
            <button
              key={kind}
              type="button"
              class="dz-chip"
              aria-pressed={kind === tag}
              onClick={() => update((fresh) => ({ ...fresh, tag: kind }))}
            >
              {kind || 'كل الأنواع'}
            </button>
          ))}
        </div>
      </section>
      <div class="dz-actions">
        <button type="button" class="dz-btn" onClick={() => setSuggested(suggest(shown, suggested))}>
          اقترحي نشاط دلوقتي
        </button>
      </div>
      <p class="dz-small">{counted(shown.length, 'نشاط', 'أنشطة')} بالفلتر ده</p>

      {/* It stands there before it speaks. */}
      <section class={suggested ? 'dz-sec is-lit' : 'dz-unseen'} aria-live="polite">
        {suggested && (
          <>
            <h2>{suggested.title}</h2>
            <Facts facts={[suggested.tag, minutesOf(suggested.mins), agesOf(suggested)]} />
            <p class="dz-wp">{suggested.steps}</p>
            <p>{suggested.tools.length > 0 ? `محتاجة: ${suggested.tools.join('، ')}` : 'مش محتاجة حاجة.'}</p>
            <div class="dz-actions">
              <button type="button" class="dz-btn is-quiet" onClick={() => setSuggested(suggest(shown, suggested))}>
                غيّري
              </button>
              <button type="button" class="dz-btn is-quiet" onClick={() => mark('favs', suggested)}>
                {favs.includes(suggested.id) ? '★ في المفضلة' : '☆ ضيفي للمفضلة'}
              </button>
            </div>
          </>
        )}
      </section>

      {favourites.length > 0 && (
        <section class="dz-sec">
          <h2>المفضلة</h2>
          <ul class="dz-rows">
            {favourites.map(({ id, title, steps }) => (
              <li key={id}>
                <b>{title}</b>
                <br />
                {steps}
              </li>
            ))}
          </ul>
        </section>
      )}

      <h2 class="dz-wh">كل الأنشطة</h2>
      {cards.slice(0, shownAtFirst)}
      {cards.length > shownAtFirst && (
        <details class="dz-fold">
          <summary>باقي الأنشطة ({cards.length - shownAtFirst})</summary>
          <div>{cards.slice(shownAtFirst)}</div>
        </details>
      )}
      <HomeDisclaimer>{screenFreeNote}</HomeDisclaimer>
    </>
  );
}
