import { Paragraph, SectionCard, SourceLine } from '../../kit/blocks';
import { PageTitle } from '../../kit/PageTitle';
import { useRecording } from '../../services/audio/recordings';
import { QuranTextSource } from './QuranTextSource';
import { QuranMuteButton, QuranPlayButton } from './RecitationButtons';
import { firstRecitation } from './recitation';
import { basmala, opensWithBasmala, quranPassages, shownVerse } from './verses';

function Passage({ id }: { id: keyof typeof quranPassages }) {
  const { title, ayahs } = quranPassages[id];
  return (
    <SectionCard heading={title}>
      {id !== '255' && opensWithBasmala(Number(id)) && (
        <p class="dz-verse is-basmala" data-user>
          {basmala}
        </p>
      )}
      {ayahs.map((verse, at) => (
        // Like words that a person typed: nothing turns, replaces or labels them.
        <p class="dz-verse" data-user key={verse}>
          ﴿{shownVerse(verse)}﴾ {ayahs.length > 1 && <small>({at + 1})</small>}
        </p>
      ))}
    </SectionCard>
  );
}

function Recitation() {
  return (
    <div class="dz-recite">
      <QuranPlayButton big />
      <QuranMuteButton big />
      <Paragraph>
        التلاوة متبدأش لوحدها: دوسي الزرار عشان تسمعي الفاتحة ثم الإخلاص ثم الفلق ثم الناس. الأذكار التلقائية بتوقف
        أثناء التلاوة، وفي الآخر بنقول "صدق الله العظيم" وبعدين الأذكار بترجع لوحدها.
      </Paragraph>
    </div>
  );
}

export function QuranPage() {
  const isRecorded = useRecording(firstRecitation);
  return (
    <>
      <PageTitle>القرآن</PageTitle>
      {isRecorded && <Recitation />}
      {(['255', '1', '112', '113', '114'] as const).map((id) => (
        <Passage key={id} id={id} />
      ))}
      <SourceLine>
        <QuranTextSource />
        {isRecorded && ' جملة "صدق الله العظيم" بنطقها بصوت الجهاز لأنه مفيش تسجيل مرخّص متاح.'}
      </SourceLine>
    </>
  );
}
