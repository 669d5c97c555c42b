import type { ComponentChildren } from 'preact';
import { useEffect, useRef, useState } from 'preact/hooks';
import { isPreviewActive } from '../../services/stores/preview';

/** Names and describes itself to who listens before its first button is reached. */
function Question({
  warning,
  onLeave,
  children,
}: {
  warning: string;
  onLeave: () => void;
  children: ComponentChildren;
}) {
  const box = useRef<HTMLDivElement>(null);
  useEffect(() => box.current?.focus(), []);
  return (
    <div
      ref={box}
      class="dz-callout is-warning"
      role="alertdialog"
      aria-label="مسح كل البيانات"
      aria-describedby="wipe-warning"
      tabIndex={-1}
      onKeyDown={(event) => event.key === 'Escape' && onLeave()}
    >
      <p id="wipe-warning">{warning}</p>
      {children}
    </div>
  );
}

/** A child that taps on and on has reached the way back by then. */
const waitMs = 5000;

function LastQuestion({ onLeave }: { onLeave: () => void }) {
  const [waits, setWaits] = useState(true);
  const [failed, setFailed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setWaits, waitMs, false);
    return () => clearTimeout(timer);
  }, []);
  const wipe = async () => {
    try {
      const { wipeDevice } = await import('./wipe');
      await wipeDevice();
      location.hash = '#/';
      location.reload();
    } catch {
      setFailed(true);
    }
  };
  return (
    <Question
      warning="هيضيع كل اللي العيلة سجلته في التطبيق: الأدوية والقياسات والتطعيمات والصور. زرار المسح بيشتغل بعد ٥ ثواني."
      onLeave={onLeave}
    >
      <div class="dz-actions">
        <button type="button" class="dz-btn is-quiet" onClick={onLeave}>
          لأ، رجوع
        </button>
        <button type="button" class="dz-btn is-danger" disabled={waits} onClick={wipe}>
          آه، امسحي كل حاجة
        </button>
      </div>
      <p class={failed ? 'dz-status is-error' : 'dz-unseen'} role="status">
        {failed && 'المسح ما كملش. اقفلي التطبيق وافتحيه، وجربي تاني.'}
      </p>
    </Question>
  );
}

export interface WipeBoxProps {
  onLeave: () => void;
  /** Where the app is open: what no backup holds, and a way to save first. */
  first?: ComponentChildren;
}

/** The owner who looks at the app as a visitor sees nothing that could be lost. */
const inPreview = ' انتي في المعاينة: سجلاتك الأصلية هتتمسح هي كمان. لو محتاجاها، ارجعي لوضع المالك قبل المسح.';

/** Also the only way past a forgotten PIN. It asks twice: nothing comes back. */
export function WipeBox({ onLeave, first }: WipeBoxProps) {
  const [isSure, setSure] = useState(false);
  if (isSure) return <LastQuestion onLeave={onLeave} />;
  return (
    <Question
      warning={`هيتمسح كل اللي اتحفظ على الجهاز (السجلات والمفكرة والإعدادات). ده مش بيرجع إلا لو عندك نسخة احتياطية${first ? '' : '، وصور الألبوم والتسجيلات الصوتية مش بترجع حتى منها'}.${isPreviewActive() ? inPreview : ''}`}
      onLeave={onLeave}
    >
      {first}
      <div class="dz-actions">
        <button type="button" class="dz-btn is-danger" onClick={() => setSure(true)}>
          امسحي كل البيانات
        </button>
        <button type="button" class="dz-btn is-quiet" onClick={onLeave}>
          إلغاء
        </button>
      </div>
    </Question>
  );
}
