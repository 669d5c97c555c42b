import { Phone } from 'lucide-preact';
import { useEffect, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { UserText } from '../../kit/UserText';
import { padTwoDigits } from '../../lib/digits';
import { type Call, talk } from './callVoice';
import { KidFigure } from './KidFigure';
import { ring } from './ring';

/** On both of its screens, for whoever looks over the child's shoulder. */
export const notReal = 'أداة للوالدين — مش مكالمة حقيقية';

function CallButton({ name, answers, onClick }: { name: string; answers?: boolean; onClick: () => void }) {
  const label = name === 'إنهاء' ? 'إنهاء المكالمة' : name;
  return (
    <button type="button" class={`dz-pick${answers ? ' is-answer' : ''}`} aria-label={label} onClick={onClick}>
      <Phone aria-hidden="true" />
      <span>{name}</span>
    </button>
  );
}

/** Whole seconds since the call was answered, by the clock. */
function useTalkSeconds(talking: boolean): number {
  const [seconds, setSeconds] = useState(0);
  useEffect(() => {
    if (!talking) return;
    const answered = Date.now();
    const timer = setInterval(() => setSeconds(Math.floor((Date.now() - answered) / 1000)), 1000);
    return () => clearInterval(timer);
  }, [talking]);
  return seconds;
}

/**
 * Looks like a call, and is none: nothing here knows how to dial. It covers the whole screen, so that a child's finger
 * reaches nothing else.
 */
export function PretendCall({ call, rings, onClose }: { call: Call; rings: boolean; onClose: () => void }) {
  const { gender, name } = call;
  const [stage, setStage] = useState<'ringing' | 'talking' | 'ended'>('ringing');
  const [source, setSource] = useState('');
  const [note, setNote] = useState('');
  const seconds = useTalkSeconds(stage === 'talking');
  const screen = useRef<HTMLDialogElement>(null);
  const hangUp = useRef(() => {});

  useEffect(() => {
    const opener = document.activeElement;
    // Old browsers draw it without a modal state: it covers the page all the same.
    screen.current?.showModal?.();
    return () => {
      hangUp.current();
      if (opener instanceof HTMLElement) opener.focus();
    };
  }, []);
  // At once: iPhones let a page sound only while they still feel the press.
  useLayoutEffect(() => (stage === 'ringing' ? ring(rings) : undefined), [stage, rings]);

  const answer = () => {
    setStage('talking');
    hangUp.current = talk(call, {
      onVoice(source, note) {
        setSource(source);
        setNote(note);
      },
      onEnd(problem) {
        if (problem) setNote(problem);
        setStage('ended');
      },
    });
  };
  const end = () => {
    hangUp.current();
    setStage('ended');
  };

  return (
    <dialog
      ref={screen}
      class={`dz-incoming is-${stage}`}
      aria-label="شرطة الأطفال"
      onKeyDown={(event) => {
        // Pressed again and again, it would close the call without asking.
        if (event.key === 'Escape' && stage !== 'ringing') event.preventDefault();
      }}
      onCancel={(event) => {
        // Escape declines. Nobody ends a call with it by accident.
        event.preventDefault();
        if (stage === 'ringing') onClose();
      }}
      onClose={onClose}
    >
      <div>
        <p class="dz-pulse" role={stage === 'talking' ? undefined : 'status'}>
          {stage === 'ringing' && 'مكالمة واردة…'}
          {stage === 'talking' && (
            <>
              المكالمة جارية{' '}
              <bdi>
                {padTwoDigits(Math.floor(seconds / 60))}:{padTwoDigits(seconds % 60)}
              </bdi>
            </>
          )}
          {stage === 'ended' && 'انتهت المكالمة'}
        </p>
        <h2>شرطة الأطفال</h2>
        {name.trim() && (
          <p>
            بخصوص:{' '}
            <b>
              <UserText>{name.trim()}</UserText>
            </b>
          </p>
        )}
        <p role="status">
          {stage === 'ringing' && (gender === 'boy' ? 'مكالمة لولد' : 'مكالمة لبنت')}
          {stage === 'talking' && (source || 'بيتكلم دلوقتي')}
          {stage === 'ended' && (note || 'خلصت')}
        </p>
        {stage === 'talking' && note && <p class="dz-small">{note}</p>}
      </div>
      <KidFigure female={gender === 'girl'} size={250} />
      <div class="dz-picks">
        {stage === 'ringing' && (
          <>
            <CallButton name="رفض" onClick={onClose} />
            <CallButton name="رد" answers onClick={answer} />
          </>
        )}
        {stage === 'talking' && <CallButton name="إنهاء" onClick={end} />}
        {stage === 'ended' && (
          <button type="button" class="dz-btn is-quiet" onClick={onClose}>
            ارجعي للاختيار
          </button>
        )}
      </div>
      <p class="dz-small">{notReal}</p>
    </dialog>
  );
}
