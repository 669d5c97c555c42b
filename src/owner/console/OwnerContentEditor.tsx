import type { ComponentChildren } from 'preact';
import { useEffect, useRef, useState } from 'preact/hooks';
import { SectionCard, SubHeading } from '../../kit/blocks';
import { PageChips, PageLink } from '../../kit/links';
import { UserText } from '../../kit/UserText';
import { isFields } from '../../services/stores/storage';
import { textOf } from '../../services/stores/storedJson';
import { plainText } from '../../services/text/textPipeline';
import { extraPageRoute } from '../extra/extraContent';
import { blankExtraPage, type ExtraPage, extraSectionLabel, extraSections, isPictureAddress } from '../extraPage';
import { FullNote } from '../FullNote';
import { type OwnerDashboard, postOwnerAction } from '../ownerApi';
import { reasonOf } from './actions';
import { useAct, useDesk } from './desk';
import { useDraft } from './drafts';
import { ActButton } from './OwnerListCard';
import { timeOf } from './when';

const written = ['section', 'title', 'body', 'image', 'src', 'status'] as const;

interface Draft extends ExtraPage {
  /** A new page that was sent, and no answer came. */
  unanswered?: { title: string; body: string } | undefined;
}

const readDraft = (json: unknown): Draft | undefined =>
  isFields(json) ? ({ ...blankExtraPage, ...json } as Draft) : undefined;

/** A picture that does not open would be a hole in the page. */
function PicturePreview({ address }: { address: string }) {
  const [broken, setBroken] = useState('');
  if (!isPictureAddress(address)) return null;
  if (broken === address) return <p class="dz-status is-error">الصورة دي مش بتفتح. راجع اللينك.</p>;
  return <img class="ow-picture" src={address} alt="" onError={() => setBroken(address)} />;
}

interface PageFormProps {
  page: Draft;
  onChange: (page: Draft) => void;
  /** The site has answered. What is left to write, or nothing. */
  onAnswer: (sent: Draft, left?: Draft) => void;
  onCancel: () => void;
}

function PageForm({ page, onChange, onAnswer, onCancel }: PageFormProps) {
  const { reload } = useDesk();
  const [act] = useAct();
  const [busy, setBusy] = useState(false);
  const [message, setMessage] = useState('');
  const { id, section, title, body, image, src, status, updated_at, unanswered: sent } = page;

  /**
   * Which page of the site this becomes; 0 for a new one, nothing when it is not saved now. One that was sent may have
   * arrived after all, and another phone may have changed it meanwhile.
   */
  async function idOnSite(): Promise<number | undefined> {
    if (id === 0 && !sent) return id;
    const fresh = await reload();
    if (!fresh) {
      setMessage(reasonOf('offline'));
      return undefined;
    }
    const now =
      fresh.content.find((known) => known.id === id) ??
      fresh.content.find((known) => known.title === sent?.title && known.body === sent.body);
    const isExpected = now?.updated_at === updated_at || written.every((field) => now?.[field] === page[field]);
    if (id === 0 || isExpected) return now?.id ?? 0;
    const question = now
      ? 'الصفحة دي اتغيرت بعد ما فتحتها هنا. تحط اللي كتبته مكانها؟'
      : 'الصفحة دي اتمسحت من الموقع. تحفظها صفحة جديدة؟';
    return confirm(plainText(question)) ? (now?.id ?? 0) : undefined;
  }

  async function send(): Promise<void> {
    const known = await idOnSite();
    if (known === undefined) return;
    // Noted before: the app may be closed before the answer comes.
    if (known === 0) onChange({ ...page, unanswered: { title, body } });
    // A copied link brings a blank along.
    const fields = { section, title, body, image: image.trim(), src, status };
    const { done, why, unsure } = await act('content_save', { id: known, ...fields });
    if (done) return onAnswer(page);
    if (!unsure) onAnswer(page, { ...page, unanswered: undefined });
    setMessage(why);
  }

  const save = async (event: Event) => {
    event.preventDefault();
    if (busy) return;
    if (title.trim().length < 2 || !body.trim()) return setMessage('العنوان والنص مطلوبين.');
    setMessage('');
    setBusy(true);
    await send();
    setBusy(false);
  };

  const field = (name: string, label: string, control: ComponentChildren) => (
    <label class="dz-field" for={name}>
      <span>{label}</span>
      {control}
    </label>
  );
  return (
    <form onSubmit={save}>
      <SubHeading>
        {id ? (
          <>
            تعديل: <UserText>{title}</UserText>
          </>
        ) : (
          'صفحة جديدة'
        )}
      </SubHeading>
      {field(
        'oc-sec',
        'القسم',
        <select
          id="oc-sec"
          value={section}
          disabled={busy}
          onChange={(event) => onChange({ ...page, section: event.currentTarget.value })}
        >
          {extraSections.map(({ key, label }) => (
            <option key={key} value={key}>
              {label}
            </option>
          ))}
        </select>,
      )}
      {field(
        'oc-title',
        'العنوان',
        <input
          id="oc-title"
          maxLength={200}
          readOnly={busy}
          placeholder="مثال: العناية بالبشرة في الشتا"
          value={title}
          onInput={(event) => onChange({ ...page, title: event.currentTarget.value })}
        />,
      )}
      {field(
        'oc-body',
        'النص',
        <textarea
          id="oc-body"
          maxLength={20_000}
          readOnly={busy}
          placeholder={'اكتب الفقرة الأولى.\n\nسطر فاضي بين كل فقرة والتانية.\n\n- نقطة أولى\n- نقطة تانية'}
          value={body}
          onInput={(event) => onChange({ ...page, body: event.currentTarget.value })}
        />,
      )}
      <FullNote text={body} most={20_000} />
      {field(
        'oc-img',
        'صورة (اختياري)',
        <input
          id="oc-img"
          dir={image ? 'auto' : undefined}
          maxLength={500}
          readOnly={busy}
          placeholder="https://... أو /اسم-الصورة.jpg"
          value={image}
          onInput={(event) => onChange({ ...page, image: event.currentTarget.value })}
        />,
      )}
      <PicturePreview address={image.trim()} />
      {field(
        'oc-src',
        'المصدر (اختياري)',
        <input
          id="oc-src"
          dir={src ? 'auto' : undefined}
          maxLength={500}
          readOnly={busy}
          placeholder="مثال: منظمة الصحة العالمية أو https://..."
          value={src}
          onInput={(event) => onChange({ ...page, src: event.currentTarget.value })}
        />,
      )}
      {field(
        'oc-st',
        'الحالة',
        <select
          id="oc-st"
          value={status}
          disabled={busy}
          onChange={(event) => onChange({ ...page, status: event.currentTarget.value as ExtraPage['status'] })}
        >
          <option value="published">منشور — يظهر لكل الناس</option>
          <option value="hidden">مخفي — أنا بس أشوفه في اللوحة</option>
        </select>,
      )}
      {message && (
        <p class="dz-status is-error" role="alert">
          {message}
        </p>
      )}
      <div class="dz-actions">
        <button type="submit" class="dz-btn" disabled={busy}>
          {busy ? 'بيتحفظ...' : 'حفظ'}
        </button>
        <button type="button" class="dz-btn is-quiet" onClick={onCancel}>
          إلغاء
        </button>
      </div>
    </form>
  );
}

interface ContentLogRow {
  at: string;
  action: string;
  section: string;
  title: string;
}

const contentLogActionLabels: Record<string, string> = {
  add: 'إضافة',
  edit: 'تعديل',
  delete: 'مسح',
  hide: 'إخفاء',
  show: 'نشر',
};

const readLog = (json: unknown): ContentLogRow[] =>
  (Array.isArray(json) ? json : []).filter(isFields).map(({ at, action, section, title }) => ({
    at: textOf(at),
    action: textOf(action),
    section: textOf(section),
    title: textOf(title),
  }));

/** The last changes, asked again whenever the pages have changed. */
function ContentLog({ pages }: { pages: readonly ExtraPage[] }) {
  const [rows, setRows] = useState<readonly ContentLogRow[]>([]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another list of pages means another log
  useEffect(() => {
    let gone = false;
    postOwnerAction({ action: 'content_log' }).then(({ ok, data }) => ok && !gone && setRows(readLog(data.rows)));
    return () => {
      gone = true;
    };
  }, [pages]);
  return (
    <details>
      <summary>سجل التعديلات (آخر ٤٠)</summary>
      {rows.length === 0 && <p class="dz-wp">لسه مفيش تعديلات مسجلة.</p>}
      <ul class="dz-vals">
        {rows.map(({ at, action, section, title }, place) => (
          <li key={place}>
            <span>
              {timeOf(at)} — {contentLogActionLabels[action] ?? action} — {extraSectionLabel(section)} —{' '}
              <UserText>{title}</UserText>
            </span>
          </li>
        ))}
      </ul>
    </details>
  );
}

/** The pages that the owner writes. */
export function OwnerContentEditor() {
  const { content } = useDesk().dashboard;
  const [draft, setDraft] = useDraft('page', readDraft);

  const shown = useRef(draft);
  shown.current = draft;
  /** By the time the answer comes, another page may be open. */
  const answered = (sent: Draft, left?: Draft) => {
    const isSame = (['id', 'title', 'body'] as const).every((field) => shown.current?.[field] === sent[field]);
    if (isSame) setDraft(left);
  };

  /** A page that is hidden below its open form stays hidden when the form is saved. */
  const follow = (id: number, fresh?: OwnerDashboard) => {
    const now = fresh?.content.find((page) => page.id === id);
    if (now && shown.current?.id === id) {
      setDraft({ ...shown.current, status: now.status, updated_at: now.updated_at });
    }
  };

  /** Nobody loses a page by a slip of the thumb. */
  const mayLeave = () => {
    if (!draft) return true;
    const before = content.find(({ id }) => id === draft.id) ?? blankExtraPage;
    const isChanged = written.some((field) => draft[field] !== before[field]);
    return !isChanged || confirm(plainText('اللي كتبته لسه ما اتحفظش. تسيبه؟'));
  };
  const open = (page: ExtraPage) => {
    if (!mayLeave()) return;
    setDraft(page);
    document.getElementById('content')?.scrollIntoView({ behavior: 'smooth' });
  };
  return (
    <SectionCard id="content" heading="المحتوى: إضافة وتعديل ومسح">
      <p class="dz-small">
        بتكتب صفحة كاملة بنفسك: عنوان ونص (سطر فاضي = فقرة جديدة، وسطر يبدأ بـ «-» = نقطة في قايمة)، وصورة لو حبيت،
        والمصدر. الصفحة بتظهر في «محتوى إضافي» وبتنزل عند كل الناس أوفلاين كمان. لو كتبت معلومة طبية، اكتب مصدرها.
        القايمة لازم لها سطر فاضي قبلها وبعدها، ومسافة بعد كل «-»، وإلا سطورها بتلزق في بعض.
      </p>
      {draft ? (
        <PageForm
          key={draft.id}
          page={draft}
          onChange={setDraft}
          onAnswer={answered}
          onCancel={() => mayLeave() && setDraft()}
        />
      ) : (
        <div class="dz-actions">
          <button type="button" class="dz-btn" onClick={() => open(blankExtraPage)}>
            إضافة محتوى جديد
          </button>
        </div>
      )}
      <SubHeading>الصفحات ({content.length})</SubHeading>
      {content.length === 0 && <p class="dz-wp">لسه مفيش صفحات مضافة. دوس «إضافة محتوى جديد».</p>}
      <ul class="dz-vals ow-list">
        {content.map((page) => {
          const { id, title, section, status, updated_at } = page;
          const isHidden = status === 'hidden';
          return (
            <li key={id}>
              <div class="ow-message">
                <b>
                  <UserText>{title}</UserText>
                </b>
                <p class="dz-small">
                  {extraSectionLabel(section)} — {isHidden ? 'مخفي' : 'منشور'}
                  {updated_at && ` — ${timeOf(updated_at)}`}
                </p>
                <div class="ow-buttons">
                  <button type="button" class="dz-do" onClick={() => open(page)}>
                    تعديل
                  </button>
                  <ActButton
                    name="content_status"
                    fields={{ id, status: isHidden ? 'published' : 'hidden' }}
                    onEnd={({ fresh }) => follow(id, fresh)}
                  >
                    {isHidden ? 'نشر' : 'إخفاء'}
                  </ActButton>
                  {!isHidden && (
                    <PageLink to={extraPageRoute(page)} class="dz-do">
                      عرض
                    </PageLink>
                  )}
                  <ActButton name="content_delete" fields={{ id }} about={title}>
                    مسح
                  </ActButton>
                </div>
              </div>
            </li>
          );
        })}
      </ul>
      <ContentLog pages={content} />
      <p class="dz-small">لتعديل نصوص الصفحات الأصلية نفسها (اللي مكتوبة في الكود)، استخدم «تعديل نصوص الموقع» تحت.</p>
      <PageChips pages={[['/extra', 'شوف صفحة «محتوى إضافي» زي ما الناس بتشوفها']]} />
    </SectionCard>
  );
}
