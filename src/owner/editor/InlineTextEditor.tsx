import { useEffect, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { siteBase } from '../../services/site';
import { parseJson, session } from '../../services/stores/storage';
import {
  originalTextOf,
  overriddenTextOf,
  replaceText,
  startTextOverrides,
  textOverrides,
} from '../../services/text/textOverrides';
import { mayReplace } from '../mayReplace';
import { postOwnerAction } from '../ownerApi';
import { onOwnerChange } from '../ownerDevice';
import { closeInlineEditor, isInlineEditorOpen } from '../ownerMode';
import { startInlineTextEditor } from './longPress';
import './editor.css';

/** What was typed last and not saved, with the text that it was for: the sign-in may end meanwhile. */
const draftKey = 'kirot-ed-draft';

function draftOf(original: string): string | undefined {
  const draft = parseJson(session.get(draftKey));
  return Array.isArray(draft) && draft[0] === original ? String(draft[1]) : undefined;
}

const signedOut = 'الدخول انتهى، ادخل من صفحة المالك تاني.';
const reasons: Record<string, string> = { offline: 'مشكلة في النت.', bad_password: signedOut };

interface TextDialogProps {
  /** The text as the app wrote it, or as an older pair holds it. */
  original: string;
  /** What readers see in its place, before it is turned for men. */
  shown: string;
  onClose: (saved: boolean) => void;
}

function TextDialog({ original, shown, onClose }: TextDialogProps) {
  const [text, setText] = useState(() => draftOf(original) ?? shown);
  const [message, setMessage] = useState('');
  const [busy, setBusy] = useState(false);
  const dialog = useRef<HTMLDialogElement>(null);
  useEffect(() => {
    // Old browsers draw it without a modal state: it stands over the page all the same.
    dialog.current?.showModal?.();
  }, []);

  const type = (typed: string) => {
    setText(typed);
    session.set(draftKey, JSON.stringify([original, typed]));
  };
  const save = async (event: Event) => {
    event.preventDefault();
    if (busy) return;
    setMessage('');
    if (!text.trim()) return setMessage('النص فاضي. اكتب اللي هيظهر مكانه.');
    // The owner may have left in another tab.
    if (!isInlineEditorOpen()) return setMessage(signedOut);
    setBusy(true);
    await startTextOverrides();
    if (!mayReplace('النص ده', textOverrides.get(original) ?? original, shown, text)) return setBusy(false);
    const { ok, error } = await postOwnerAction({ action: 'edit', orig: original, text });
    setBusy(false);
    if (!ok) return setMessage(reasons[error] ?? 'ما اتحفظش.');
    replaceText(original, text);
    if (draftOf(original) !== undefined) session.remove(draftKey);
    onClose(true);
  };
  const cancel = () => {
    // What the site did not take waits for the next try.
    if (!message) session.remove(draftKey);
    onClose(false);
  };
  return (
    <dialog id="kirot-ed-m" class="dz-veil" ref={dialog} aria-labelledby="kirot-ed-h" onClose={() => onClose(false)}>
      <form class="dz-dialog" onSubmit={save}>
        <h2 id="kirot-ed-h">تعديل النص</h2>
        <p class="dz-small">لو بتغير رقم أو معلومة طبية، اتأكد من المصدر المكتوب في الصفحة.</p>
        <textarea
          aria-labelledby="kirot-ed-h"
          readOnly={busy}
          value={text}
          onInput={(event) => type(event.currentTarget.value)}
        />
        {shown !== original && (
          <button type="button" class="dz-do" disabled={busy} onClick={() => type(original)}>
            رجّع النص الأصلي
          </button>
        )}
        <p class="dz-small">
          النص ده هيتغير في كل مكان مكتوب فيه بالحرف. لو نفس المعلومة في جملة تانية أو تحت رسم، عدّلها هناك كمان. اكتبه
          للست، وهو بيتحول لوحده للراجل.
        </p>
        <p id="kirot-msg" class="dz-status is-error" role="alert">
          {message}
          {message === signedOut && ' اللي كتبته محفوظ: هتلاقيه لما تدوس على نفس النص تاني.'}
        </p>
        <div class="dz-actions">
          <button type="submit" id="kirot-s" class="dz-btn" disabled={busy}>
            {busy ? 'بيتحفظ...' : 'حفظ'}
          </button>
          <button type="button" id="kirot-c" class="dz-btn is-quiet" onClick={cancel}>
            إلغاء
          </button>
        </div>
      </form>
    </dialog>
  );
}

/**
 * What the owner wrote on her own page: it is changed there. A replacement would end with the next change of that page, and
 * the mistake would be back.
 */
const isFromOwnerPage = ({ parentElement }: Text) =>
  parentElement?.closest('[data-site]') != null && !parentElement.closest('a');

function leave(): void {
  closeInlineEditor();
  location.reload();
}

function Editor() {
  const [edited, setEdited] = useState<{ original: string; shown: string }>();
  const [notice, setNotice] = useState('');
  useLayoutEffect(() => {
    document.documentElement.classList.add('has-editor');
    return () => document.documentElement.classList.remove('has-editor');
  }, []);
  useEffect(
    () =>
      startInlineTextEditor((node) => {
        const source = originalTextOf(node);
        const original = overriddenTextOf(source);
        const replacement = textOverrides.get(original);
        // One that is there already can be taken back.
        if (replacement === undefined && isFromOwnerPage(node)) {
          return setNotice('الكلام ده مكتوب من صفحة المالك، وبيتعدل من هناك.');
        }
        setNotice('');
        setEdited({ original, shown: replacement ?? source });
      }),
    [],
  );
  useEffect(() => {
    if (!notice) return;
    const timer = setTimeout(setNotice, 4000, '');
    return () => clearTimeout(timer);
  }, [notice]);
  return (
    <>
      <div id="kirot-ed">
        <span>وضع التعديل: دوس ضغطة طويلة على أي نص عشان تعدله</span>
        <a href={`${siteBase}/admin`}>الأدمن</a>
        <button type="button" id="kirot-x" onClick={leave}>
          خروج
        </button>
      </div>
      {edited && (
        <TextDialog
          key={edited.original}
          {...edited}
          onClose={(saved) => {
            // The answer may come when another text is open already.
            setEdited((now) => (now === edited ? undefined : now));
            if (saved) setNotice('اتحفظ، وهيظهر للكل.');
            // What was sent before may have arrived although no answer came: then readers see it, and so does the owner.
            else void startTextOverrides();
          }}
        />
      )}
      <div role="status">{notice && <p class="dz-toast">{notice}</p>}</div>
    </>
  );
}

/** The owner corrects a text where it stands, in the tab in which the editor was opened. */
export function InlineTextEditor() {
  const [isOn, setOn] = useState(isInlineEditorOpen);
  useEffect(() => onOwnerChange(() => setOn(isInlineEditorOpen())), []);
  return isOn ? <Editor /> : null;
}
