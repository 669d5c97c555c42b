import { useState } from 'preact/hooks';
import { BulletList, Callout } from '../../kit/blocks';
import { ChoiceRow } from '../../kit/fields';
import { PageLink } from '../../kit/links';
import { MascotSays } from '../../kit/Mascot';
import { PageTitle } from '../../kit/PageTitle';
import { minutesOf } from '../../lib/counted';
import { useRecording } from '../../services/audio/recordings';
import { pageExists } from '../../services/route';
import { KeepsakeDisclaimer } from '../celebration';
import { BedtimeDock } from './BedtimeDock';
import { bedtimeStoryTracks } from './bedtimeStories';
import { fetchStoryAudio, storyAddress } from './storyAudio';
import { type BedtimeRoom, useBedtimeSound } from './useBedtimeSound';

const folder = '/audio/stories/';
const firstStory = 'story-1.ogg';

const noSound = 'الصوت مش متاح دلوقتي. جربي تاني.';
const words: BedtimeRoom['words'] = {
  done: 'القصة خلصت. تصبحوا على خير',
  time: 'الوقت خلص والقصة وقفت لوحدها. تصبحوا على خير',
  missing: noSound,
  unplayable: noSound,
  withheld: noSound,
  refused: 'المتصفح منع التشغيل. اضغطي تشغيل تاني.',
  offline: 'مش قادر أحمل القصة دلوقتي. أول مرة بتحتاج نت (٢–٦ ميجا) وبعد كده بتشتغل أوفلاين.',
  unreachable:
    'القصة واخدة وقت في التحميل. وصّلي نت وجربي تاني — أول مرة بس بتحتاج نت (٢–٦ ميجا)، وبعد كده بتشتغل أوفلاين.',
};

const titles = bedtimeStoryTracks.map(({ f, t }) => [f, t] as const);
const ends = [['0', 'بعد نهاية القصة'], ...[5, 10, 15].map((minutes) => [`${minutes}`, minutesOf(minutes)])] as [
  string,
  string,
][];

/** The names of the stories stand here before their recordings do. */
const NotYetRecorded = () => (
  <>
    <Callout title="القصص لسه ما اتسجلتش">
      <p>
        دي أسامي القصص، والصوت لسه مش موجود.
        {pageExists('/voice-stories') && (
          <>
            {' '}
            لحد ما ييجي، سجلي حدوتة بصوتك في <PageLink to="/voice-stories">قصص بصوتك</PageLink>.
          </>
        )}
      </p>
    </Callout>
    <BulletList items={bedtimeStoryTracks.map(({ t }) => t)} />
  </>
);

function StoryPlayer() {
  const [percent, setPercent] = useState(0);
  const story = useBedtimeSound({
    folder,
    first: { file: firstStory, minutes: 0 },
    words,
    fetch(path, abort) {
      setPercent(0);
      return fetchStoryAudio(path, abort, setPercent);
    },
  });
  const { choice, choose, heard } = story;
  return (
    <>
      <MascotSays say="شغلي قصة هادية قبل النوم، وخليكي جنب طفلك. الصوت حنين والموسيقى هادية، وبتقف لوحدها لما تخلص." />
      <p class="dz-wp">
        ٣٦ قصة قصيرة، كل واحدة من دقيقتين لـ ٥ دقايق. شغليها وانتي جنب طفلك في السرير، أو وهو قاعد هادي. القصة بتقف لما
        تخلص، أو بعد الوقت اللي تختاريه. ولو فتحتي موسيقى النوم، القصة بتقف.
      </p>
      <section class="dz-sec">
        <h2>اختاري القصة</h2>
        <ChoiceRow
          label="اختاري القصة"
          options={titles}
          value={choice.file}
          onChange={(file) => choose({ file })}
          stack
        />
      </section>
      <section class="dz-sec dz-minutes">
        <h2>تقف لوحدها</h2>
        <ChoiceRow
          label="تقف لوحدها"
          options={ends}
          value={`${choice.minutes}`}
          onChange={(minutes) => choose({ minutes: Number(minutes) })}
        />
      </section>
      <BedtimeDock
        sound={story}
        label="اسمعي القصة"
        starting={
          <>
            بنجهّز القصة…
            {/* Nobody wants to hear a hundred numbers. */}
            {percent > 0 && <span aria-hidden="true"> {percent}%</span>}
          </>
        }
        playing={`${bedtimeStoryTracks.find(({ f }) => f === heard?.file)?.t} بتتقال دلوقتي...`}
      />
      <p class="dz-small">
        القصص مكتوبة ومسجلة للتطبيق، ومعاها موسيقى النوم بتاعته، وهي ملك عام. مفيش أي حاجة بتتسجل عن طفلك.
      </p>
    </>
  );
}

/** A story for a child in bed. It stops by itself. */
export function BedtimeStoriesPage() {
  const isRecorded = useRecording(storyAddress(folder + firstStory));
  return (
    <>
      <PageTitle>قصص قبل النوم</PageTitle>
      {isRecorded ? <StoryPlayer /> : <NotYetRecorded />}
      <KeepsakeDisclaimer />
    </>
  );
}
