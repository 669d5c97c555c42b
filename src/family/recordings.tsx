import { Mic, Square } from 'lucide-preact';
import { useEffect, useState } from 'preact/hooks';
import { Callout } from '../kit/blocks';
import { UserText } from '../kit/UserText';
import { minutesSecondsLabel } from '../lib/dateText';
import { handOverFile } from '../services/phone/files';
import { useScreenAwake } from '../services/phone/screenAwake';
import { RecordedSound } from './RecordedSound';
import type { Recorder } from './useRecorder';
import './recordings.css';

/** A sound that the family recorded. */
export interface Recording {
  name: string;
  /** The day on which it was recorded. */
  at: string;
  blob: Blob;
}

function StopRecording({ recorder }: { recorder: Recorder }) {
  // Nobody touches the phone while reading from a book, or waiting for a laugh.
  useScreenAwake(true);
  const [begun] = useState(Date.now);
  const [now, setNow] = useState(begun);
  useEffect(() => {
    const ticking = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(ticking);
  }, []);
  return (
    <button type="button" class="dz-btn is-recording" onClick={recorder.stop}>
      <Square aria-hidden="true" />
      <span>وقّفي واحفظي ({minutesSecondsLabel(Math.floor((now - begun) / 1000))})</span>
    </button>
  );
}

/** One button begins and ends a recording, and tells how long it is. */
export const RecordButton = ({ recorder, onStart }: { recorder: Recorder; onStart: () => void }) =>
  recorder.state === 'recording' ? (
    <StopRecording recorder={recorder} />
  ) : (
    <button type="button" class="dz-btn" onClick={onStart}>
      <Mic aria-hidden="true" />
      ابدأي التسجيل
    </button>
  );

const endings = [
  [/mp4|aac|m4a/, 'm4a'],
  [/mpeg|mp3/, 'mp3'],
  [/ogg/, 'ogg'],
  [/wav/, 'wav'],
  [/amr/, 'amr'],
] as const;

/** The recording as a file with a name that other apps can open. */
function recordingFile({ name, at, blob }: Recording): File {
  const ending = endings.find(([kind]) => kind.test(blob.type))?.[1] ?? 'webm';
  return new File([blob], `${name.replace(/[\\/:*?"<>|]/g, ' ')} ${at}.${ending}`, { type: blob.type });
}

export function SaveRecording({ recording, class: className }: { recording: Recording; class: string }) {
  const [failed, setFailed] = useState(false);
  const save = async () => setFailed((await handOverFile(recordingFile(recording), recording.name)) === 'no');
  return (
    <>
      <button type="button" class={className} onClick={save}>
        احفظي كملف
      </button>
      {failed && (
        <p class="dz-status is-error" role="alert">
          الجهاز ده مش بيحفظ ملفات من التطبيق.
        </p>
      )}
    </>
  );
}

/** What the device refused: it can be heard, tried again, or taken out. */
export function RefusedRecording({ recording, onTry }: { recording: Recording; onTry: () => void }) {
  return (
    <section class="dz-card is-acc">
      <b class="dz-name">
        <UserText>{recording.name}</UserText>
      </b>
      <p>التسجيل ده لسه ما اتحفظش. لو قفلتي التطبيق هيروح: فضي مساحة وجربي تاني، أو احفظيه كملف دلوقتي.</p>
      <RecordedSound recording={recording.blob} label={recording.name} />
      <div class="dz-actions">
        <button type="button" class="dz-btn" onClick={onTry}>
          جربي تاني
        </button>
        <SaveRecording recording={recording} class="dz-btn is-quiet" />
      </div>
    </section>
  );
}

export const NotInBackup = () => (
  <Callout title="التسجيلات مش بتدخل في النسخة الاحتياطية">
    التسجيلات محفوظة على الجهاز ده بس. لو بيانات التطبيق أو المتصفح اتمسحت، بتتمسح معاها. اللي غالي عليكي احفظيه كملف
    كمان.
  </Callout>
);
