import { useEffect } from 'preact/hooks';
import { appName } from '../lib/appInfo';
import { audioActivity, isEmergencyAudioRoute, playSound, stopSound, storyPlayback } from '../services/audio/player';
import { recordingExists } from '../services/audio/recordings';
import { canNotifyInBackground, notificationId, scheduleNotification } from '../services/reminders/notifications';
import { currentRoutePath } from '../services/route';
import { storageGet, storageSet } from '../services/stores/storage';
import { idleClipId, isQuranMuted } from './quran/recitation';

const dhikrPhrases = ['سبحان الله وبحمده', 'لا إله إلا الله', 'اللهم صلِّ وسلِّم على نبينا محمد', 'أستغفر الله'];

/** One every two hours for a day. Each start of the app puts new ones in their place. */
function scheduleDhikr(): void {
  for (let turn = 0; turn < 12; turn++) {
    const at = Date.now() + (turn + 1) * 2 * 3_600_000;
    const phrase = dhikrPhrases[turn % dhikrPhrases.length];
    scheduleNotification(notificationId(`dhikr-${turn}`), at, appName, `ذكر: ${phrase}`);
  }
}

/** Played in turn: the Throne verse, the end of the second chapter, and three short chapters. */
const idleQuranClips = ['kursi', 'baqarah-end', 'falaq', 'nas', 'fatiha'].map((name) => `/quran/${name}.mp3`);
const idleClipIndexKey = 'kirot-rot-i';

async function playNextClip(): Promise<void> {
  const stored = storageGet(idleClipIndexKey);
  const turn = /^\d+$/.test(stored) ? Number(stored) : 0;
  storageSet(idleClipIndexKey, String((turn + 1) % idleQuranClips.length));
  const file = idleQuranClips[turn % idleQuranClips.length] ?? '';
  const isRecorded = await recordingExists(file);
  // Meanwhile the reader may have muted the Quran, or opened an emergency page.
  const mayPlay = !audioActivity() && !isQuranMuted() && !isEmergencyAudioRoute(currentRoutePath());
  if (isRecorded && mayPlay) playSound({ id: idleClipId, files: [file] });
}

const quietTime = 300_000;

/** Looks every few seconds whether it has been quiet long enough for a recitation. Returns what ends it. */
function startRotation(): () => void {
  let lastClip = Date.now();
  let lastOther = 0;
  const look = () => {
    const now = Date.now();
    const playing = audioActivity();
    if (isEmergencyAudioRoute(currentRoutePath())) return;
    if (isQuranMuted() || document.hidden) lastClip = now;
    else if (playing || storyPlayback.on) {
      if (playing?.sound.id !== idleClipId) lastOther = now;
    } else if (now - Math.max(lastClip, lastOther) >= quietTime && navigator.userActivation?.hasBeenActive !== false) {
      // Before the first touch a browser allows no sound.
      lastClip = now;
      void playNextClip();
    }
  };
  const timer = setInterval(look, 5000);
  return () => {
    clearInterval(timer);
    if (audioActivity()?.sound.id === idleClipId) stopSound();
  };
}

/** Remembrance while the app is open and quiet, and by notifications where they come with the app closed. */
export function WorshipAudio() {
  useEffect(() => {
    if (canNotifyInBackground) scheduleDhikr();
    return startRotation();
  }, []);
  return null;
}
