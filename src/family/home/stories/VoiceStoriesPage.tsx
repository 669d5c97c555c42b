import { Play, Square } from 'lucide-preact';
import { useEffect, useRef, useState } from 'preact/hooks';
import { FileButton } from '../../../kit/FileButton';
import { ChoiceRow } from '../../../kit/fields';
import { TextField } from '../../../kit/log/fields';
import { RecordList } from '../../../kit/log/RecordList';
import { UnreadableNote } from '../../../kit/log/UnreadableNote';
import { PageTitle } from '../../../kit/PageTitle';
import { minutesOf } from '../../../lib/counted';
import { localDateKey } from '../../../lib/dates';
import { minutesSecondsLabel } from '../../../lib/dateText';
import { newRecordId } from '../../../lib/ids';
import { audioActivity, playSound, type Sound, stopSound, useAudioActivity } from '../../../services/audio/player';
import { useStore } from '../../../services/stores/store';
import { atMoment } from '../../atMoment';
import { celebrate } from '../../celebration';
import { NotInBackup, RecordButton, RefusedRecording, SaveRecording } from '../../recordings';
import { useIsOpen } from '../../useIsOpen';
import { useMediaList } from '../../useMediaList';
import { useRecorder } from '../../useRecorder';
import { HomeDisclaimer } from '../HomeDisclaimer';
import {
  deleteVoiceStoryClip,
  keepStory,
  listVoiceStoryClips,
  refusedStories,
  saveVoiceStoryClip,
  storyTake,
  titleOfFile,
  type VoiceStoryClip,
} from './voiceClips';
import { narrators, sleepTimers, voiceStories } from './voiceStoriesStore';
import '../home.css';

/** Draws the page anew every second while something counts. */
function useEverySecond(on: boolean): void {
  const [, redraw] = useState(0);
  useEffect(() => {
    if (!on) return;
    const ticking = setInterval(() => redraw((times) => times + 1), 1000);
    return () => clearInterval(ticking);
  }, [on]);
}

const soundOf = (id: string) => `voice-story ${id}`;
const recordingOf = ({ title, at, blob }: VoiceStoryClip) => ({ name: title, at, blob });

/**
 * When the story that plays falls silent; 0: at its end. It outlives the page: the lock screen takes that away, and the
 * child goes on listening.
 */
let silentAt = 0;

/** One story at a time, until its end or the end of the timer. */
function useStoryPlayer(minutes: number, onFailure: () => void) {
  const playing = useAudioActivity()?.sound.id;
  useEverySecond(silentAt > 0);

  const play = ({ id, blob }: VoiceStoryClip) => {
    let callOff = () => {};
    const sound: Sound = {
      id: soundOf(id),
      files: [blob],
      story: true,
      ofPage: true,
      onEnd(ending) {
        callOff();
        silentAt = 0;
        if (ending !== 'done' && ending !== 'stopped') onFailure();
      },
    };
    playSound(sound);
    // A second press while it loads has started nothing.
    if (minutes === 0 || audioActivity()?.sound !== sound) return;
    silentAt = Date.now() + minutes * 60_000;
    callOff = atMoment(silentAt, stopSound);
  };
  return {
    play,
    isPlaying: ({ id }: VoiceStoryClip) => playing === soundOf(id),
    /** Seconds until it falls silent. */
    left: silentAt > 0 ? Math.max(0, Math.ceil((silentAt - Date.now()) / 1000)) : 0,
  };
}

export function VoiceStoriesPage() {
  const [{ who, timer }, update] = useStore(voiceStories);
  const [title, setTitle] = useState('');
  const [said, setSaid] = useState<{ text: string; isError?: boolean }>({ text: '' });
  const complain = (text: string) => setSaid({ text, isError: true });
  const isOpen = useIsOpen();

  const recorder = useRecorder();
  const isRecording = recorder.state === 'recording';
  const begun = useRef(0);
  const seconds = () => Math.floor((Date.now() - begun.current) / 1000);
  /** The recording that is not whole yet: the list waits for it. */
  const [current, setCurrent] = useState('');
  /** What a recording is called when it ends, be it because the page was left. */
  const typed = useRef({ title, who });
  typed.current = { title, who };

  const stories = useMediaList(listVoiceStoryClips);
  const player = useStoryPlayer(timer, () => complain('التشغيل مش شغال هنا.'));

  /** A title that was typed for the next story stays. */
  const kept = (text: string, cheer: string, used: string) => {
    setTitle((now) => (now === used ? '' : now));
    setSaid({ text });
    if (isOpen()) celebrate(cheer);
  };
  const tellRecorded = (isKept: boolean, used = '') => {
    if (isKept) kept('اتسجلت واتحفظت على جهازك.', 'اتحفظت القصة', used);
    else complain('مقدرتش أحفظ التسجيل على الجهاز.');
  };

  const record = async () => {
    setSaid({ text: '' });
    let used = '';
    const describe = () => {
      used = typed.current.title;
      return { title: used.trim() || 'قصة من غير اسم', who: typed.current.who, dur: seconds() };
    };
    const take = storyTake(describe, (isKept) => {
      setCurrent((id) => (id === take.id ? '' : id));
      tellRecorded(isKept, used);
    });
    begun.current = Date.now();
    if (await recorder.start(take)) {
      // The question for the microphone took its time.
      begun.current = Date.now();
      setCurrent(take.id);
    } else complain('الميكروفون مش متاح. اسمحي بإذن الميكروفون من إعدادات التطبيق وجربي تاني.');
  };

  const add = async (file: File) => {
    setSaid({ text: '' });
    try {
      const name = title || titleOfFile(file.name);
      await saveVoiceStoryClip({ id: newRecordId(4), title: name, who, at: localDateKey(), dur: 0, blob: file });
      kept('الملف اتضاف على الجهاز.', 'اتضاف', title);
    } catch {
      complain('مقدرتش أضيف الملف.');
    }
  };

  const shown = (stories ?? [])
    .filter(({ id }) => id !== current && !refusedStories.has(id))
    .sort((one, other) => (one.id < other.id ? 1 : -1));

  /** The list shows its change at once, and the device follows. */
  const change = (edit: (fresh: VoiceStoryClip[]) => VoiceStoryClip[]) => {
    const after = edit(shown);
    for (const story of shown) {
      if (after.includes(story)) continue;
      if (player.isPlaying(story)) stopSound();
      deleteVoiceStoryClip(story.id).catch(() => {});
    }
    for (const story of after)
      if (!shown.includes(story)) void keepStory(story).then((isKept) => isKept || tellRecorded(false));
    return true;
  };

  return (
    <>
      <PageTitle>قصص بصوتك</PageTitle>
      <p class="dz-wp">
        سجّلي صوتك وإنتي بتقري قصة، والطفل يسمعها بالليل بمؤقت نوم. التسجيل بيتحفظ على جهازك بس، ومش بيترفع لأي مكان.
      </p>
      <UnreadableNote of={[voiceStories]} />
      <section class="dz-sec">
        <h2>مين بيقرا؟</h2>
        <ChoiceRow
          label="مين بيقرا؟"
          options={narrators.map((name) => [name, name] as const)}
          value={narrators.find((name) => name === who) ?? ''}
          onChange={(name) => update((fresh) => ({ ...fresh, who: name }))}
        />
        <TextField
          label="اسم القصة"
          placeholder="مثال: القطة اللي خافت من الضلمة"
          maxLength={60}
          value={title}
          onChange={setTitle}
        />
        <div class="dz-actions">
          <RecordButton recorder={recorder} onStart={record} />
          <FileButton accept="audio/*" label="ملف صوتي" onFile={add}>
            ارفعي تسجيل موجود
          </FileButton>
        </div>
        <p class={`dz-status ${said.isError ? 'is-error' : isRecording ? 'is-busy' : 'is-ok'}`} role="status">
          {said.text || (isRecording && 'بسجّل دلوقتي... اقري بهدوء ومتقلقيش من الغلط.')}
        </p>
      </section>
      {Array.from(refusedStories.values(), (story) => (
        <RefusedRecording
          key={story.id}
          recording={recordingOf(story)}
          onTry={() => keepStory(story).then((isKept) => tellRecorded(isKept))}
        />
      ))}

      <section class="dz-sec">
        <h2>مؤقت النوم</h2>
        <ChoiceRow
          label="مؤقت النوم"
          options={sleepTimers.map(
            (minutes) => [String(minutes), minutes > 0 ? minutesOf(minutes) : 'من غير مؤقت'] as const,
          )}
          value={String(timer)}
          onChange={(minutes) => update((fresh) => ({ ...fresh, timer: Number(minutes) }))}
        />
      </section>

      <section class="dz-sec dz-stories">
        <h2>تسجيلاتك ({shown.length})</h2>
        <RecordList
          entries={shown}
          update={change}
          remove="امسحي"
          empty={stories && 'لسه مفيش تسجيلات. أول قصة هتبقى أحلى حاجة يسمعها قبل النوم.'}
          row={(story) => ({
            at: story.at,
            name: story.title,
            note: (
              <>
                {story.who && `${story.who} · `}
                {story.dur > 0 ? minutesSecondsLabel(story.dur) : 'تسجيل محفوظ'}
              </>
            ),
          })}
          actions={(story) => <SaveRecording recording={recordingOf(story)} class="dz-do" />}
          below={(story) =>
            player.isPlaying(story) ? (
              <>
                <button type="button" class="dz-btn" onClick={stopSound}>
                  <Square aria-hidden="true" />
                  وقّفي
                </button>
                {player.left > 0 && <p class="dz-small">باقي {minutesSecondsLabel(player.left)} والقصة هتقف لوحدها.</p>}
              </>
            ) : (
              <button type="button" class="dz-btn is-quiet" onClick={() => player.play(story)}>
                <Play aria-hidden="true" />
                شغّلي
              </button>
            )
          }
        />
      </section>
      <NotInBackup />
      <HomeDisclaimer>
        التسجيلات بتتحفظ في ذاكرة التطبيق على جهازك بس. لو مسحتي التطبيق أو بياناته بتروح معاه، فخدي نسخة احتياطية من
        ملفات الجهاز لو مهمة.
      </HomeDisclaimer>
    </>
  );
}
