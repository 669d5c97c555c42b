import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { FullNote } from '../FullNote';
import { mayReplace } from '../mayReplace';
import { reasonOf } from './actions';
import { useAct, useDesk } from './desk';
import { draftText, useDraft } from './drafts';

export interface OwnerAnswerFormProps {
  /** The opinion */
  id: number;
  /** What is published already. */
  answer: string;
  /** The other buttons of the opinion. */
  children?: ComponentChildren;
}

export function OwnerAnswerForm({ id, answer, children }: OwnerAnswerFormProps) {
  const [text = '', setText] = useDraft(`answer ${id}`, draftText);
  const [open, setOpen] = useState(text !== '');
  const [wrong, setWrong] = useState('');
  const [busy, setBusy] = useState(false);
  const [act] = useAct();
  const { reload } = useDesk();

  if (!open) {
    const begin = () => {
      setOpen(true);
      // Another phone may have answered already.
      void reload();
    };
    return (
      <div class="ow-buttons">
        <button type="button" class="dz-do" onClick={begin}>
          {answer ? 'عدّل الرد' : 'رد عليها'}
        </button>
        {children}
      </div>
    );
  }
  const send = async () => {
    const fresh = await reload();
    if (!fresh) return setWrong(reasonOf('offline'));
    const now = fresh.opinions.find((opinion) => opinion.id === id)?.answer ?? answer;
    if (!mayReplace('الرد', now, answer, text)) return;
    const { done, why } = await act('answer', { id, answer: text });
    setWrong(why);
    if (!done) return;
    setText();
    setOpen(false);
  };
  const publish = async (event: Event) => {
    event.preventDefault();
    if (busy) return;
    setBusy(true);
    await send();
    setBusy(false);
  };
  const cancel = () => {
    setOpen(false);
    // The site may have published what it did not answer.
    if (wrong) void reload();
    setWrong('');
  };
  return (
    <form onSubmit={publish}>
      <p class="dz-small">الرد بيتنشر عام ومجهول في صفحة "أسئلة وردودها" جنب السؤال. من غير أي تواصل مباشر.</p>
      <textarea
        aria-label="الرد"
        rows={2}
        maxLength={1000}
        readOnly={busy}
        value={text}
        onInput={(event) => setText(event.currentTarget.value)}
      />
      <FullNote text={text} most={1000} />
      {answer && !text && (
        <button type="button" class="dz-do" onClick={() => setText(answer)}>
          ابدأ من الرد المنشور
        </button>
      )}
      {wrong && (
        <p class="dz-status is-error" role="alert">
          {wrong} المكتوب لسه هنا.
        </p>
      )}
      <div class="dz-actions">
        <button type="submit" class="dz-btn" disabled={busy || text.trim().length < 2}>
          {busy ? 'بيتنشر...' : 'نشر الرد'}
        </button>
        <button type="button" class="dz-btn is-quiet" onClick={cancel}>
          إلغاء
        </button>
      </div>
    </form>
  );
}
