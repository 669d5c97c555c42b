import { Mic } from 'lucide-preact';
import { useEffect, useRef, useState } from 'preact/hooks';
import {
  nativeSpeechPlugin,
  type SpeechRecogniser,
  speechRecognitionClass,
  voicePrivacyNote,
} from '../services/phone/speech';

const listening = 'اتكلمي دلوقتي... بنسمع.';
const nothingHeard = 'مسمناش حاجة. اضغطي تاني واتكلمي قريب من الميكروفون.';
const notHeard = 'مش عرفنا نسمع الصوت. جربي تاني أو اكتبي في الخانة.';

const browserErrors: Record<string, string> = {
  'not-allowed': 'الميكروفون مش مسموح للموقع ده. اسمحي بالميكروفون من إعدادات المتصفح، أو اكتبي في الخانة.',
  'service-not-allowed': 'الميكروفون مش مسموح للموقع ده. اسمحي بالميكروفون من إعدادات المتصفح، أو اكتبي في الخانة.',
  'no-speech': nothingHeard,
  'audio-capture': 'مفيش ميكروفون متاح على الجهاز ده. اكتبي في الخانة.',
  network: 'الإنترنت قطع التعرف على الصوت. جربي تاني أو اكتبي.',
  aborted: 'وقفنا التسجيل.',
};

/** What a failure of the shell's recogniser means. Its codes 5, 6 and 7 stand for silence. */
function nativeErrorText(error: unknown): string {
  const { message, error: inner, code } = (error ?? {}) as Record<string, unknown>;
  const text = String(message || inner || code || error);
  if (/denied|permission|not allowed|not authorized/i.test(text)) {
    return 'الميكروفون مش مسموح للتطبيق. اسمحي بيه من إعدادات الجهاز، أو اكتبي في الخانة.';
  }
  return /no match|no speech|no input|[567]/i.test(text) ? nothingHeard : notHeard;
}

interface Recogniser {
  stop?(): unknown;
}

/** A recogniser that has ended already may refuse. */
async function silence(recogniser: Recogniser | undefined): Promise<void> {
  try {
    await recogniser?.stop?.();
  } catch {
    // Nothing listens, as wanted.
  }
}

type State = 'idle' | 'on' | 'err';

export interface DictationButtonProps {
  /** Gets what was heard, never an empty text. */
  onText: (text: string) => void;
  compact?: boolean;
  /** Shows what happens to the voice. */
  note?: boolean;
}

/** Speak instead of typing. Listens once, in Egyptian Arabic. */
export function DictationButton({ onText, compact = false, note = true }: DictationButtonProps) {
  const [state, setState] = useState<State>('idle');
  const [status, setStatus] = useState('');
  const recogniser = useRef<Recogniser>(undefined);
  // The microphone does not stay open when its page is left.
  useEffect(() => () => void silence(recogniser.current), []);

  const show = (next: State, text: string) => {
    setState(next);
    setStatus(text);
  };

  const finish = (heard: string | undefined) => {
    const text = (heard ?? '').trim();
    if (text) onText(text);
    show('idle', text ? `اتكتب: ${text}` : nothingHeard);
  };

  const listenInShell = async (plugin: NonNullable<ReturnType<typeof nativeSpeechPlugin>>) => {
    recogniser.current = plugin;
    try {
      const permission = await plugin.requestPermissions?.();
      if ((permission?.speechRecognition ?? permission?.permission) === 'denied') {
        return show('err', 'الميكروفون مش مسموح للتطبيق. فعّلي إذن الميكروفون من إعدادات الجهاز، أو اكتبي في الخانة.');
      }
      show('on', listening);
      const answer = await plugin.start?.({
        language: 'ar-EG',
        maxResults: 3,
        partialResults: false,
        prompt: '',
        popup: false,
      });
      finish(answer?.matches?.[0]);
    } catch (error) {
      show('err', nativeErrorText(error));
    }
  };

  const listenInBrowser = (Speech: new () => SpeechRecogniser) => {
    try {
      const speech = new Speech();
      recogniser.current = speech;
      speech.lang = 'ar-EG';
      speech.interimResults = false;
      speech.continuous = false;
      speech.maxAlternatives = 3;
      speech.onstart = () => show('on', listening);
      speech.onresult = (event) => finish(event.results?.[0]?.[0]?.transcript);
      speech.onerror = (event) => show('err', browserErrors[event.error ?? ''] ?? notHeard);
      // Without a word heard, nobody is told any more to speak.
      speech.onend = () => {
        setState((now) => (now === 'on' ? 'idle' : now));
        setStatus((now) => (now === listening ? '' : now));
      };
      speech.start();
      show('on', listening);
    } catch {
      show('err', 'مش عرفنا نشغل الميكروفون. جربي تاني أو اكتبي في الخانة.');
    }
  };

  const stop = () => {
    void silence(recogniser.current);
    show('idle', '');
  };

  const press = () => {
    if (state === 'on') return stop();
    const plugin = nativeSpeechPlugin();
    if (plugin) return void listenInShell(plugin);
    const Speech = speechRecognitionClass();
    if (Speech) return listenInBrowser(Speech);
    show('err', 'المتصفح أو الجهاز ده مش بيدعم التعرف على الصوت. اكتبي في الخانة عادي.');
  };

  const label = state === 'on' ? 'وقف التسجيل' : 'اتكلمي بدل ما تكتبي';
  return (
    <div class={`dz-dictate${compact ? ' is-compact' : ''}`}>
      <button type="button" class="dz-chip" aria-pressed={state === 'on'} aria-label={label} onClick={press}>
        <Mic aria-hidden="true" />
        {label}
      </button>
      <p role="status" class={status ? `dz-small${state === 'err' ? ' is-error' : ''}` : 'dz-unseen'}>
        {status}
      </p>
      {note && <p class="dz-small">{voicePrivacyNote}</p>}
    </div>
  );
}
