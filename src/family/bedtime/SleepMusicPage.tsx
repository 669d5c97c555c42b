import { BulletList, Callout } from '../../kit/blocks';
import { ChoiceRow } from '../../kit/fields';
import { MascotSays } from '../../kit/Mascot';
import { PageTitle } from '../../kit/PageTitle';
import { minutesOf } from '../../lib/counted';
import { siteUrl } from '../../lib/sites';
import { useRecording } from '../../services/audio/recordings';
import { KeepsakeDisclaimer, KeepsakeSource } from '../celebration';
import { BedtimeDock } from './BedtimeDock';
import { sleepMusicTracks } from './lullabies';
import { type BedtimeRoom, useBedtimeSound } from './useBedtimeSound';

const folder = '/audio/';
const firstTrack = 'sleep-1.ogg';

const noSound = 'الصوت مش متاح دلوقتي. جربي تاني.';
const words: BedtimeRoom['words'] = {
  ...{ done: '', missing: noSound, unplayable: noSound, withheld: noSound, offline: noSound, unreachable: noSound },
  time: 'الوقت خلص والموسيقى وقفت لوحدها. تصبحوا على خير',
  refused: 'المتصفح منع التشغيل. اضغطي تشغيل تاني.',
};

const room: BedtimeRoom = { folder, first: { file: firstTrack, minutes: 15 }, words, loop: true };

const tracks = sleepMusicTracks.map(
  ({ f, t, d }) =>
    [
      f,
      <>
        {t} <small>({d})</small>
      </>,
    ] as const,
);
const times = ['5', '10', '15', '30'].map((minutes) => [minutes, minutesOf(minutes)] as const);

const NotYetRecorded = () => (
  <>
    <Callout title="الموسيقى لسه مش موجودة">
      دي أسامي التهويدات، والصوت لسه مش موجود. لحد ما ييجي، غني له بصوتك، حتى لو هنهنة من غير كلام.
    </Callout>
    <BulletList items={sleepMusicTracks.map(({ t }) => t)} />
  </>
);

function MusicBox() {
  const music = useBedtimeSound(room);
  const { choice, choose, heard } = music;
  return (
    <>
      <MascotSays say="علبة موسيقى هادية تساعد حبيبك يهدى قبل النوم. اختاري المدة، وهي هتقف لوحدها لما الوقت يخلص." />
      <p class="dz-wp">
        تهويدتين من علب موسيقى قديمة، ملك عام ومن غير حقوق لحد. الموسيقى بتقف لوحدها بعد الوقت اللي تختاريه، وبتقف كمان
        لما تقفلي الصفحة.
      </p>
      <section class="dz-sec">
        <h2>اختاري التهويدة</h2>
        <ChoiceRow
          label="اختاري التهويدة"
          options={tracks}
          value={choice.file}
          onChange={(file) => choose({ file })}
          stack
        />
      </section>
      <section class="dz-sec dz-minutes">
        <h2>تقف لوحدها بعد</h2>
        <ChoiceRow
          label="تقف لوحدها بعد"
          options={times}
          value={`${choice.minutes}`}
          onChange={(minutes) => choose({ minutes: Number(minutes) })}
        />
      </section>
      <BedtimeDock
        sound={music}
        label={`تشغيل (${minutesOf(choice.minutes)})`}
        starting="بنجهز الموسيقى…"
        playing={`بتشتغل ${minutesOf(heard?.minutes ?? '')} وبعدين هتقف لوحدها...`}
      />
    </>
  );
}

/** A music box that plays until the chosen time is over. */
export function SleepMusicPage() {
  const isRecorded = useRecording(folder + firstTrack);
  return (
    <>
      <PageTitle>موسيقى نوم هادية</PageTitle>
      {isRecorded ? <MusicBox /> : <NotYetRecorded />}
      <section class="dz-sec">
        <h2>روتين النوم (من NHS):</h2>
        <BulletList
          items={[
            'كل ليلة نفس الخطوات بنفس الترتيب: حمام دافي، هدوم النوم، نور واطي، وبعدها حضن وقصة أو تهويدة.',
            'أول ٦ شهور على الأقل، البيبي ينام في سريره، وفي أوضتكم، بالليل وبالنهار. ده بيقلل خطر موت الرضع المفاجئ (SIDS).',
            'الموبايل مايتسابش في سرير البيبي. حطيه بعيد عنه، وصوته واطي.',
          ]}
        />
        <KeepsakeSource
          t="NHS: Helping your baby to sleep"
          u={siteUrl('nhs', 'baby/caring-for-a-newborn/helping-your-baby-to-sleep/')}
        />
      </section>
      <KeepsakeDisclaimer />
    </>
  );
}
