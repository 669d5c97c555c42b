import { useEffect, useState } from 'preact/hooks';
import { SourceLine } from '../../kit/blocks';
import { storyPlayback } from '../../services/audio/player';
import { recordingExists } from '../../services/audio/recordings';

const patienceMs = 6000;

type Probe = 'check' | 'ok' | 'none';

/** Whether a recording can be heard here. What answers late still counts. */
function useProbe(address: string): Probe {
  const [{ asked, found }, setFound] = useState<{ asked: string; found: Probe }>({ asked: address, found: 'check' });
  useEffect(() => {
    const settle = (answer: Probe) => setFound({ asked: address, found: answer });
    const element = new Audio();
    element.preload = 'metadata';
    element.onloadedmetadata = () => settle(element.duration > 0 ? 'ok' : 'none');
    element.onerror = () => settle('none');
    const timer = setTimeout(() => settle('none'), patienceMs);
    let gone = false;
    recordingExists(address).then((exists) => {
      if (gone) return;
      if (exists) element.src = address;
      else settle('none');
    });
    return () => {
      gone = true;
      clearTimeout(timer);
      // The handlers first: an element that loses its source reports an error.
      element.onloadedmetadata = element.onerror = null;
      element.removeAttribute('src');
    };
  }, [address]);
  return asked === address ? found : 'check';
}

const silenceOthers = () => {
  dispatchEvent(new Event('kirot-stop-auto'));
  storyPlayback.on = true;
};
const letOthersSpeak = () => {
  storyPlayback.on = false;
};

function Player({ address }: { address: string }) {
  useEffect(() => letOthersSpeak, []);
  return (
    <div class="dz-card">
      <p>اسمعيها:</p>
      {/* biome-ignore lint/a11y/useMediaCaption: the text that is read aloud stands below */}
      <audio
        class="dz-player"
        controls
        preload="metadata"
        src={address}
        onPlay={silenceOthers}
        onPause={letOthersSpeak}
        onEnded={letOthersSpeak}
      />
    </div>
  );
}

/** The recording of an episode, or the news that there is none. */
export function MinuteEpisodeAudio({ n }: { n: number }) {
  const address = `/audio/minute-${String(n).padStart(2, '0')}.ogg`;
  const probe = useProbe(address);
  if (probe === 'check') return null;
  if (probe === 'ok') return <Player key={address} address={address} />;
  return <SourceLine>النسخة الصوتية لليوم ده لسه مش متاحة. اقري النص تحت.</SourceLine>;
}
