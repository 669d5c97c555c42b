import { Headphones } from 'lucide-preact';
import { useEffect } from 'preact/hooks';
import { audioActivity, isEmergencyAudioRoute, stopSound } from '../../services/audio/player';
import { useAudioManifest, useRecording } from '../../services/audio/recordings';
import { useListening } from '../../services/audio/useListening';
import { usePolledRoutePath, useRoutePath } from '../../services/route';
import { QuranMuteButton, QuranPlayButton } from '../../worship/quran/RecitationButtons';
import { firstRecitation } from '../../worship/quran/recitation';
import { isWorshipModeOn } from '../../worship/worshipMode';
import { ListenButton } from './ListenButton';
import { SoundFailureNotice } from './SoundFailureNotice';
import './sound.css';

const narrationId = 'narration';

/** Plays what the site has recorded for a route, also while the listener reads on elsewhere. */
function ManifestNarrationButton({ route }: { route: string }) {
  const files = useAudioManifest()[route] ?? [];
  const listening = useListening({ id: narrationId, files });

  useEffect(() => {
    const silence = () => {
      if (audioActivity()?.sound.id === narrationId) stopSound();
    };
    addEventListener('kirot-quran-stop', silence);
    return () => {
      removeEventListener('kirot-quran-stop', silence);
      silence();
    };
  }, []);

  const isInsideEmergency = isEmergencyAudioRoute(route) && route.lastIndexOf('/') > 0;
  if (listening.state === 'idle' && (files.length === 0 || isInsideEmergency)) return null;
  return (
    <>
      <ListenButton listening={listening} label="تشغيل الصوت" stopLabel="إيقاف" picture={Headphones} />
      <SoundFailureNotice failure={listening.failure} />
    </>
  );
}

function Bar() {
  const route = usePolledRoutePath();
  const isRecorded = useRecording(firstRecitation);
  // The page of the recitations has these buttons in large.
  const mayRecite = isRecorded && route !== '/quran' && !isEmergencyAudioRoute(route);
  return (
    <section class="dz-audiobar" aria-label="صوت">
      <ManifestNarrationButton route={route} />
      {mayRecite && (
        <>
          <QuranPlayButton />
          <QuranMuteButton />
        </>
      )}
    </section>
  );
}

/** Sound above every page, for who has switched the worship features on. */
export function AudioBar() {
  // The switch may have been turned on another page.
  useRoutePath();
  return isWorshipModeOn() ? <Bar /> : null;
}
