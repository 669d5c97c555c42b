import { BookOpen, Pause, Volume2, VolumeX } from 'lucide-preact';
import { useState } from 'preact/hooks';
import { audioActivity } from '../../services/audio/player';
import { useListening } from '../../services/audio/useListening';
import { quranLoop, quranLoopTracks, setQuranMute, useQuranMute } from './recitation';
import './quran.css';

/** The page has the big form; the bar above the pages has the short one. */
interface Form {
  big?: boolean;
}

const formClass = (big: boolean, quiet: boolean) => (big ? `dz-btn${quiet ? ' is-quiet' : ''}` : 'dz-chip');

export function QuranPlayButton({ big = false }: Form) {
  const { state, failure, play, stop } = useListening(quranLoop);
  const muted = useQuranMute();
  const activity = audioActivity();
  const playing = state !== 'idle';
  const track = quranLoopTracks.find(({ file }) => file === activity?.sound.files[activity.at]);
  const label = playing && track ? `إيقاف التلاوة (${track.title})` : 'تشغيل التلاوة';
  return (
    <>
      <button
        type="button"
        class={formClass(big, false)}
        aria-label={label}
        aria-pressed={playing}
        disabled={muted}
        onClick={playing ? stop : play}
      >
        {playing ? <Pause aria-hidden="true" /> : <BookOpen aria-hidden="true" />}
        {big ? label : 'قرآن'}
      </button>
      {/* Beside a bedtime story it waits without a word. */}
      {failure && failure !== 'withheld' && (
        <p class="dz-status is-error" role="alert">
          {failure === 'offline' ? 'مفيش نت دلوقتي، والتلاوة مش محملة على الجهاز' : 'التلاوة ما اشتغلتش، جربي تاني'}
        </p>
      )}
    </>
  );
}

export function QuranMuteButton({ big = false }: Form) {
  const muted = useQuranMute();
  const [status, setStatus] = useState('');
  const label = muted ? 'رجّعي صوت القرآن' : 'كتم القرآن';
  const press = () => {
    setQuranMute(!muted);
    setStatus(muted ? 'صوت القرآن رجع.' : 'القرآن مكتوم. الصوت وقف.');
  };
  return (
    <>
      <button
        type="button"
        class={formClass(big, true)}
        aria-label={label}
        title={label}
        aria-pressed={muted}
        onClick={press}
      >
        {muted ? <VolumeX aria-hidden="true" /> : <Volume2 aria-hidden="true" />}
        {big ? label : muted ? 'الصوت مكتوم' : 'كتم'}
      </button>
      <span class="dz-unseen" role="status">
        {status}
      </span>
    </>
  );
}
