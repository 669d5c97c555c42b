import { Undo2 } from 'lucide-preact';
import { useEffect, useLayoutEffect, useState } from 'preact/hooks';
import { isPreviewActive } from '../services/stores/preview';
import { plainText } from '../services/text/textPipeline';
import { onOwnerChange } from './ownerDevice';
import { checkOwnerToken, exitOwnerMode, isOwnerMode } from './ownerMode';
import { restoreFromPreview, startPreview } from './preview';
import './owner.css';

/** The lock screen takes the strip away and brings it back: that is no new start of the app. */
let checked = false;

const say = (text: string) => alert(plainText(text));

function preview(): void {
  if (!startPreview()) say('مقدرناش نفتح المعاينة. مساحة التخزين مليانة.');
}

function goBack(): void {
  if (!restoreFromPreview()) say('مقدرناش نرجّع كل بياناتك دلوقتي. هي لسه محفوظة: دوس تاني.');
}

/** On every page of the owner's device: the way to the owner's page, or back from the preview. */
export function OwnerBar() {
  const [isOwner, setOwner] = useState(isOwnerMode);
  useEffect(() => {
    const read = () => setOwner(isOwnerMode());
    read();
    if (!checked) void checkOwnerToken();
    checked = true;
    return onOwnerChange(read);
  }, []);

  const hasStrip = isOwner && !isPreviewActive();
  useLayoutEffect(() => {
    document.documentElement.classList.toggle('has-owner', hasStrip);
    return () => document.documentElement.classList.remove('has-owner');
  }, [hasStrip]);

  if (isPreviewActive()) {
    return (
      <button
        type="button"
        class="ow-back dz-round"
        aria-label="الرجوع لوضع المالك"
        title="الرجوع لوضع المالك"
        onClick={goBack}
      >
        <Undo2 aria-hidden="true" />
      </button>
    );
  }
  if (!hasStrip) return null;
  return (
    <div class="ow-strip" role="status">
      <b>وضع المالك</b>
      <a href="#/owner">صفحة المالك</a>
      <button type="button" onClick={preview}>
        معاينة كزائر جديد
      </button>
      <button type="button" onClick={exitOwnerMode}>
        خروج
      </button>
    </div>
  );
}
