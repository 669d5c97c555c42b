import { ChevronLeft, ChevronRight } from 'lucide-preact';
import { useState } from 'preact/hooks';
import { fetusSizeWeeks } from '../../guides/data/fetusSizes';
import { useLastPeriod } from '../../guides/women/pregnancyLmp';
import { UrgentText } from '../../kit/guide/GuideText';
import { LinkRow } from '../../kit/links';
import { PartnerNote } from '../../kit/Mascot';
import { PageTitle } from '../../kit/PageTitle';
import { StaticSvg } from '../../kit/StaticSvg';
import { addDays, pregnancyDays } from '../../lib/dates';
import { storageGet } from '../../services/stores/storage';
import { CelebrationDisclaimer, CelebrationSource } from '../celebration';
import { playChime } from '../chime';
import { dueCountdownKey, expectedDay } from './dueCountdown';
import sizePictures from './fetusSizes.pictures.json';
import { firstWeek, isShownWeek, lastWeek, trimesterOf, weeksSince } from './fetusWeek';
import './keepsakes.css';
import signs from './pregnancySigns.built';

const pictures: Readonly<Record<string, string>> = sizePictures;

function startNote(weeks: number | undefined, isPicked: boolean): string {
  if (isPicked && weeks !== undefined && isShownWeek(weeks))
    return `بدأت على أسبوع ${weeks} من ميعاد الولادة اللي سجلتيه.`;
  if (weeks === undefined) return 'لو سجلتي تاريخ آخر دورة في صفحة متابعة الحمل بنبدأ من أسبوعك.';
  return isShownWeek(weeks)
    ? `بدأت على أسبوع ${weeks} من تاريخ آخر دورة اللي سجلتيه.`
    : 'تاريخ آخر دورة المسجل بيطلع أسبوع خارج ٤ لـ ٤٠، فبدأت من ١٢.';
}

export function FetusSizePage() {
  const [lastPeriod] = useLastPeriod();
  // The countdown leads here: both know the same week.
  const { due, isPicked, hasEnded } = expectedDay(storageGet(dueCountdownKey), lastPeriod);
  const weeks = due ? weeksSince(addDays(due, -pregnancyDays)) : undefined;
  const [week, setWeek] = useState(() => (weeks !== undefined && isShownWeek(weeks) ? weeks : 12));
  const choose = (next: number) => {
    setWeek(Math.min(lastWeek, Math.max(firstWeek, next)));
    playChime('pop');
  };

  const size = fetusSizeWeeks.find((row) => row.week === week) ?? fetusSizeWeeks[0];
  const { name: trimester, source } = trimesterOf(week);
  return (
    <>
      <PageTitle intimate>حجم الجنين بالأسبوع</PageTitle>
      <PartnerNote>
        <p>الحجم بيتغير كل أسبوع، فتابعوه سوا. اسألها ميعاد السونار الجاي إمتى، ولو تقدر روح معاها.</p>
      </PartnerNote>
      <p class="dz-wp">كل أسبوع في الحمل له حكاية. حرّكي الأسبوع وشوفي حجم حبيبك الصغير دلوقتي.</p>
      <section class="dz-sec is-lit dz-fetus">
        <p>{trimester}</p>
        <h2>الأسبوع {week}</h2>
        <div class="dz-fruit" style={{ '--size': `${30 + (week - firstWeek) * 3.2}px` }}>
          <StaticSvg markup={pictures[week] ?? ''} />
        </div>
        <div aria-live="polite">
          <p class="dz-name">
            {size?.byLength ? 'طوله تقريبا زي ' : 'حجمه تقريبا زي '}
            <b>{size?.arabic}</b>
          </p>
          <p>
            الطول حوالي <b>{size?.length}</b> <small class="dz-ltr">({size?.english})</small>
          </p>
        </div>
        <p class="dz-small">الأرقام والمقارنة من NHS. الرسمة تقريبية (إيموجي)، مش صورة حقيقية.</p>
      </section>
      <input
        class="dz-range"
        type="range"
        aria-label="الأسبوع"
        min={firstWeek}
        max={lastWeek}
        value={week}
        onInput={(event) => choose(Number(event.currentTarget.value))}
      />
      <div class="dz-duo dz-weeks">
        <button type="button" class="dz-btn is-quiet" onClick={() => choose(week - 1)}>
          <ChevronRight aria-hidden="true" />
          الأسبوع اللي قبله
        </button>
        <button type="button" class="dz-btn is-quiet" onClick={() => choose(week + 1)}>
          الأسبوع اللي بعده
          <ChevronLeft aria-hidden="true" />
        </button>
      </div>
      {!hasEnded && <p class="dz-small">{startNote(weeks, isPicked)}</p>}
      <CelebrationSource t={`NHS Best Start in Life: week ${week}`} u={source} />
      <p class="dz-small">
        الأسبوع هنا بيتحسب زي ما NHS بيحسبه. أي قلق على الجنين أو حركته كلّمي دكتورك أو الطوارئ، ومتستنيش.
      </p>
      <UrgentText>{signs.waiting}</UrgentText>
      <LinkRow to="/pregnancy-follow" name="متابعة الحمل" picture={pictures.calendar} />
      <CelebrationDisclaimer />
    </>
  );
}
