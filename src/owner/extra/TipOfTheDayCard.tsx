import { PageChips } from '../../kit/links';
import { extraPageRoute, publishedExtraPages, useExtraContentRefresh, withoutListMarks } from './extraContent';
import { ExtraPageSource, PlainWords } from './PlainWords';
import '../site.css';

/** Days of the calendar, whatever the clock of the place does. */
function dayNumber(today = new Date()): number {
  return Math.floor(Date.UTC(today.getFullYear(), today.getMonth(), today.getDate()) / 86_400_000);
}

/** Of the tips that the owner wrote, another one each day. */
export function TipOfTheDayCard() {
  useExtraContentRefresh();
  const tips = publishedExtraPages().filter(({ section }) => section === 'tips');
  const tip = tips[dayNumber() % tips.length];
  if (!tip) return null;
  return (
    <section class="dz-sec site-words" data-site>
      <h2 class="dz-sh">نصيحة اليوم: {tip.title}</h2>
      <p class="dz-wp site-lines">
        <PlainWords>{withoutListMarks(tip.body).trim().slice(0, 400)}</PlainWords>
      </p>
      <ExtraPageSource src={tip.src} />
      <PageChips pages={[[extraPageRoute(tip), 'اقري الباقي ←']]} />
    </section>
  );
}
