import { useState } from 'preact/hooks';
import { SectionCard } from '../../kit/blocks';
import { UserText } from '../../kit/UserText';
import { isFields } from '../../services/stores/storage';
import { textOf } from '../../services/stores/storedJson';
import { FullNote } from '../FullNote';
import { useAct, useDesk } from './desk';
import { useDraft } from './drafts';

/** A text typed over another banner than the present one is no change of this one. */
const readDraft = (json: unknown) =>
  isFields(json) ? { over: textOf(json.over), text: textOf(json.text) } : undefined;

export function OwnerBannerForm() {
  const { banner } = useDesk().dashboard;
  const [draft, setDraft] = useDraft('banner', readDraft);
  const [wrong, setWrong] = useState('');
  const [act, busy] = useAct();
  const text = draft?.over === banner ? draft.text : banner;

  const send = async (name: 'setbanner' | 'dropbanner', sent: string) => {
    const { done, why } = await act(name, { text: sent });
    setWrong(why);
    if (done) setDraft();
  };
  return (
    <SectionCard id="banner" heading="بانر إعلان لكل الناس">
      <p class="dz-small">بيظهر فوق في كل الصفحات لحد ما يقفلوه أو يتغير. اكتب نص قصير وواضح.</p>
      <p class="dz-wp">
        {banner ? (
          <>
            <b>الحالي: </b>
            <UserText>{banner}</UserText>
          </>
        ) : (
          'مفيش بانر شغال دلوقتي.'
        )}
      </p>
      <form
        onSubmit={(event) => {
          event.preventDefault();
          void send('setbanner', text);
        }}
      >
        <textarea
          aria-label="نص البانر"
          rows={2}
          maxLength={300}
          readOnly={busy}
          placeholder="مثال: قسم التربية السليمة اتضاف — شوفه من قسم الأطفال"
          value={text}
          onInput={(event) => setDraft({ over: banner, text: event.currentTarget.value })}
        />
        <FullNote text={text} most={300} />
        {wrong && (
          <p class="dz-status is-error" role="alert">
            {wrong} المكتوب لسه هنا.
          </p>
        )}
        <div class="dz-actions">
          <button type="submit" class="dz-btn" disabled={busy || !text.trim()}>
            {busy ? 'بيتنشر...' : 'نشر البانر'}
          </button>
          {banner && (
            <button type="button" class="dz-btn is-danger" disabled={busy} onClick={() => send('dropbanner', '')}>
              إزالة
            </button>
          )}
        </div>
      </form>
    </SectionCard>
  );
}
