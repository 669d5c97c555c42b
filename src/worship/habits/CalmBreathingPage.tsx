import { useEffect, useRef, useState } from 'preact/hooks';
import { outOfTheGasFirst, sugarAndAsthmaFirst } from '../../emergency/data/panicSteps';
import { Callout, Paragraph, SectionCard, SourceLine } from '../../kit/blocks';
import { GuidePageFrame, GuideSourcesLine } from '../../kit/guide/GuideFrame';
import { toggled } from '../../kit/log/TickList';
import { counted } from '../../lib/counted';
import { padTwoDigits } from '../../lib/digits';
import { useScreenAwake } from '../../services/phone/screenAwake';
import { pickByGender, useGender } from '../../services/text/gender';
import { breathingPhases, exerciseSeconds, phaseAt } from './breathing';
import chestPain from './chestPain.built';
import { updateTodayHabits, useDailyRecord } from './dailyRecord';
import { stressGuideSource } from './stressGuide';
import './habits.css';

const finished = 'خلصتي. حاسّة بإيه دلوقتي؟';

/** Counts the seconds that it was seen to run, not those of the clock: it waits while the phone sleeps. */
function useExercise(onFinish: () => void) {
  const [running, run] = useState(false);
  const [elapsed, setElapsed] = useState(0);
  const isOver = elapsed >= exerciseSeconds;

  useEffect(() => {
    if (!running) return;
    const timer = setInterval(() => setElapsed((seconds) => seconds + 1), 1000);
    return () => clearInterval(timer);
  }, [running]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a finish counts once
  useEffect(() => {
    if (!running || !isOver) return;
    run(false);
    onFinish();
  }, [running, isOver]);

  return {
    running: running && !isOver,
    elapsed,
    isOver,
    start() {
      if (isOver) setElapsed(0);
      run(true);
    },
    pause: () => run(false),
    restart() {
      run(false);
      setElapsed(0);
    },
  };
}

function Breathing() {
  const [, today] = useDailyRecord();
  const { running, elapsed, isOver, start, pause, restart } = useExercise(() =>
    updateTodayHabits((day) => ({ ...day, calm: (day.calm ?? 0) + 1 })),
  );
  useScreenAwake(running);
  const ready = pickByGender(useGender(), 'جاهزة؟', 'جاهز؟');

  const { phase, left } = phaseAt(elapsed);
  const rest = exerciseSeconds - elapsed;
  const begun = elapsed > 0;
  const startWord = begun && !isOver ? 'كمّلي' : 'ابدأي';
  const disc = useRef<HTMLDivElement>(null);
  const begin = () => {
    start();
    // The whole disc breathes on the screen, with its words below it.
    const smooth = !matchMedia('(prefers-reduced-motion: reduce)').matches;
    disc.current?.scrollIntoView({ block: 'start', behavior: smooth ? 'smooth' : 'auto' });
  };
  return (
    <section class="dz-sec dz-calm">
      {/* biome-ignore lint/a11y/noStaticElementInteractions: the button below does the same */}
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: the same */}
      <div ref={disc} class="dz-breath" onClick={running ? undefined : begin}>
        <i
          aria-hidden="true"
          style={{
            transform: `scale(${running ? phase.scale : 0.8})`,
            // What is left of the phase: whoever goes on in its middle still ends with it.
            transition: `transform ${running ? left : 0.4}s ease-in-out`,
          }}
        />
        <b aria-hidden="true">{running ? left : <span>{startWord}</span>}</b>
      </div>
      <div class="dz-cue">
        <p role="status">{running ? phase.text : isOver ? finished : ready}</p>
        {/* The longest words keep the room for all of them: nothing below moves from breath to breath. */}
        {[...breathingPhases.map(({ text }) => text), finished].map((text) => (
          <p key={text} aria-hidden="true">
            {text}
          </p>
        ))}
      </div>
      <p>{running || begun ? `فاضل ${Math.floor(rest / 60)}:${padTwoDigits(rest % 60)}` : '٣ دقايق'}</p>
      <div class="dz-actions">
        <button type="button" class={`dz-btn${running ? ' is-quiet' : ''}`} onClick={running ? pause : begin}>
          {running ? 'وقّفي' : startWord}
        </button>
        <button type="button" class="dz-btn is-quiet" data-away={!begun} onClick={restart}>
          من الأول
        </button>
      </div>
      <SourceLine>
        الإيقاع (٦ ثواني، ٣، ٦) تقريبي من عندنا. المنظمة بتقول: ببطء، وبعد ما رئتيك تفضى عدّي لتلاتة، وارجعي امليها ببطء.
      </SourceLine>
      {Boolean(today.calm) && <SourceLine>عملتيه {counted(today.calm ?? 0, 'مرة', 'مرات')} النهاردة.</SourceLine>}
    </section>
  );
}

const groundingPrompts = [
  '٥ حاجات تشوفيها',
  '٣ أو ٤ حاجات تسمعيها',
  'ريحة تشمّيها',
  'اللمس: حطي إيدك على ركبتك أو أي حاجة جنبك وحسّي ملمسها',
];

function Grounding() {
  const [ticked, tick] = useState<string[]>([]);
  return (
    <SectionCard title="بعدها: ركّزي على اللي حواليكي">
      <Paragraph>لاحظي مكانك. علّمي على كل خطوة:</Paragraph>
      <div class="dz-choice is-stack">
        {groundingPrompts.map((prompt) => (
          <button
            key={prompt}
            type="button"
            aria-pressed={ticked.includes(prompt)}
            onClick={() => tick(toggled(ticked, prompt))}
          >
            {prompt}
          </button>
        ))}
      </div>
      <Paragraph>ممكن كمان تضغطي رجليكي في الأرض ببطء، وتمدي دراعاتك ببطء.</Paragraph>
    </SectionCard>
  );
}

/** Three minutes of slow breathing, then a look around. It makes no sound. */
export function CalmBreathingPage() {
  return (
    <GuidePageFrame
      intimate
      title="تهدئة ٣ دقايق"
      intro="تمرين تنفس بطيء، وبعده تمرين تركيز على اللي حواليكي. من دليل منظمة الصحة العالمية للتعامل مع الضغط. من غير صوت ومن غير نت."
    >
      <Breathing />
      <Grounding />
      <Callout tone="warning" title="خدي بالك">
        {`${outOfTheGasFirst} ${sugarAndAsthmaFirst} ${chestPain}\nلو حسيتي بدوخة أو خفة في الراس أو ضيق في الصدر: بطئي نفسك، طلعيه بهدوء وخديه بشكل بطيء وخفيف جدا، ومتاخديش نفس عميق. التمرين مش بيشيل المشاعر الصعبة، هو بيساعدك تعدي اللحظة. لو الضيق شديد أو بتفكري تأذي نفسك: اتصلي بالإسعاف ١٢٣ فورا أو روحي أقرب طوارئ. ولو محتاجة حد يسمعك: الصحة النفسية ١٦٣٢٨. [أرقام الطوارئ والخطوط الساخنة](/emergency-numbers)`}
      </Callout>
      <Callout title="معلومة ناقصة">
        الدليل بيقول إن شوية دقايق كل يوم كفاية للتمارين. مفيش في الدليل عدد مرات أو مدة ثابتة للتنفس، فمش بنقول رقم.
      </Callout>
      <GuideSourcesLine items={[stressGuideSource]} />
    </GuidePageFrame>
  );
}
