import { ChevronLeft, ChevronRight } from 'lucide-preact';
import { useState } from 'preact/hooks';
import { Callout, SourceLine } from '../../kit/blocks';
import { GuidePageFrame, GuideSourcesLine } from '../../kit/guide/GuideFrame';
import { GuideText } from '../../kit/guide/GuideText';
import { OutboundLink, PageChips } from '../../kit/links';
import { shortName } from '../../lib/appInfo';
import { daysBetween, localDateKey } from '../../lib/dates';
import { useEveryMinute } from '../../services/useEveryMinute';
import type { MinuteEpisode } from './episode';
import { minuteEpisodeLinks } from './episodeLinks';
import { MinuteEpisodeAudio } from './MinuteEpisodeAudio';
import './minute.css';

/** 1 on the first of January. */
export function dayOfYear(): number {
  const today = localDateKey();
  return daysBetween(`${today.slice(0, 4)}-01-01`, today) + 1;
}

function Episode({ episode: { n, title, text, src, url } }: { episode: MinuteEpisode }) {
  return (
    <article class="dz-card is-acc dz-minute">
      <h2>{title}</h2>
      <MinuteEpisodeAudio n={n} />
      <div class="dz-minute-text">
        {text.split('\n').map((line) => (
          <p key={line}>
            <GuideText>{line}</GuideText>
          </p>
        ))}
      </div>
      <SourceLine>
        المصدر: <OutboundLink href={url}>{src}</OutboundLink>
      </SourceLine>
    </article>
  );
}

const daily = ['/yomi', 'يومي'] as const;

/** One short text of health for each day, the same for everybody. */
export function HealthMinutePage({ data: minuteEpisodes }: { data: readonly MinuteEpisode[] }) {
  useEveryMinute();
  const count = minuteEpisodes.length;
  const todayPosition = dayOfYear() % count;
  const [selected, select] = useState(todayPosition);
  const episode = minuteEpisodes[selected] as MinuteEpisode;
  const related = minuteEpisodeLinks[episode.n];
  // A list says by itself what was chosen in it, these buttons do not.
  const [said, say] = useState('');
  const step = (by: number) => {
    const next = (selected + by) % count;
    select(next);
    say(minuteEpisodes[next]?.title ?? '');
  };
  return (
    <GuidePageFrame
      title={`دقيقة ${shortName}`}
      intro="٣٠ حلقة قصيرة، كل واحدة تتقرا أو تتسمع في دقيقة، ومعاها مصدرها. الحلقة بتتغير كل يوم، وتقدري تختاري أي حلقة."
    >
      <div class="dz-minute-steps">
        <button type="button" class="dz-btn is-quiet" aria-label="الحلقة اللي قبلها" onClick={() => step(count - 1)}>
          <ChevronRight aria-hidden="true" /> قبل
        </button>
        <label for="mn-sel">
          <span>
            الحلقة {episode.n} من {count}
          </span>
          {selected === todayPosition && (
            <>
              {' '}
              <span>(النهارده)</span>
            </>
          )}
        </label>
        <button type="button" class="dz-btn is-quiet" aria-label="الحلقة اللي بعدها" onClick={() => step(1)}>
          بعد <ChevronLeft aria-hidden="true" />
        </button>
      </div>
      <p class="dz-unseen" role="status">
        {said}
      </p>
      <select id="mn-sel" value={selected} onChange={(event) => select(Number(event.currentTarget.value))}>
        {minuteEpisodes.map(({ n, title }, position) => (
          <option key={n} value={position}>
            {n}. {title}
          </option>
        ))}
      </select>
      <Episode episode={episode} />
      <PageChips pages={related ? [related, daily] : [daily]} />
      <Callout title="ملحوظة" tone="note">
        معلومات عامة للتوعية من المصدر المكتوب، مش تشخيص ومش بديل عن دكتورك. النصوص متخزنة في التطبيق وبتشتغل من غير نت.
        الصوت بيظهر لما ملف الحلقة يكون موجود.
      </Callout>
      <GuideSourcesLine items={[[episode.url, episode.src]]} />
    </GuidePageFrame>
  );
}
