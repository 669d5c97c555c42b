import { useCallback, useEffect, useRef, useState } from 'preact/hooks';
import { SectionCard } from '../../kit/blocks';
import { PageTitle } from '../../kit/PageTitle';
import { siteBase } from '../../services/site';
import { isPreviewActive } from '../../services/stores/preview';
import { storageGet } from '../../services/stores/storage';
import { ownWords, plainText } from '../../services/text/textPipeline';
import { askBannerAnew } from '../AnnouncementBanner';
import { hasBiometricUnlock } from '../biometric';
import { fetchExtraContent } from '../extra/extraContent';
import { normalizeDashboard, type OwnerDashboard, postOwnerAction } from '../ownerApi';
import { onOwnerChange, ownerTokenKey } from '../ownerDevice';
import { exitOwnerMode, openInlineEditor } from '../ownerMode';
import { ownerActions, reasonOf } from './actions';
import { BiometricCard, PasswordScreen, UnlockScreen } from './Doors';
import { type Desk, OwnerDesk } from './desk';
import { OpinionsCard, RatingsCard, ReportsCard } from './MessageCards';
import { OwnerBannerForm } from './OwnerBannerForm';
import { OwnerContentEditor } from './OwnerContentEditor';
import {
  CitiesCard,
  PagesCard,
  RegistrationCharts,
  ReviewCard,
  SearchCards,
  SectionsCards,
  WeakestPagesCard,
} from './StatisticsCards';
import '../owner.css';

/** The site's full list of everything that was sent. */
const ownerRecordsPageAddress = `${siteBase}/admin`;

const signedOut = 'الدخول انتهى. اكتب كلمة السر تاني. اللي كتبته محفوظ.';

interface Notice {
  text: string;
  forMs: number;
}

/** Says how an action ended, wherever on the long page it was pressed. */
function NoticeToast({ notice, onEnd }: { notice: Notice | undefined; onEnd: () => void }) {
  useEffect(() => {
    if (!notice) return;
    const timer = setTimeout(onEnd, notice.forMs);
    return () => clearTimeout(timer);
  }, [notice, onEnd]);
  return <div role="status">{notice && <p class="dz-toast">{notice.text}</p>}</div>;
}

function CountsLine({ dashboard }: { dashboard: OwnerDashboard }) {
  const { count, rating, opinions, reports } = dashboard;
  return (
    <p class="dz-sec ow-counts">
      <span>
        مسجلين: <b>{count}</b>
      </span>
      <span>
        تقييم: <b>{rating.count ? Math.round(rating.avg * 10) / 10 : '-'}</b> ({rating.count})
      </span>
      <span>
        رسايل: <b>{opinions.length}</b>
      </span>
      <span>
        بلاغات: <b>{reports.length}</b>
      </span>
    </p>
  );
}

/** The way down a long page. */
const places = [
  ['opinions', 'الرسايل'],
  ['content', 'الصفحات'],
  ['banner', 'البانر'],
  ['searches', 'البحث'],
  ['figures', 'الأرقام'],
  ['reviews', 'المراجعة'],
  ['reports', 'البلاغات'],
  ['texts', 'تعديل النصوص'],
] as const;

const PlaceChips = () => (
  <nav class="dz-strip" aria-label="أقسام الصفحة">
    {places.map(([id, label]) => (
      <button
        key={id}
        type="button"
        class="dz-chip"
        onClick={() => document.getElementById(id)?.scrollIntoView({ behavior: 'smooth' })}
      >
        {label}
      </button>
    ))}
  </nav>
);

function editTexts(): void {
  if (openInlineEditor()) {
    location.hash = '#/';
    location.reload();
  } else alert(plainText('المتصفح مش سامح بفتح وضع التعديل.'));
}

function Dashboard({ desk }: { desk: Desk }) {
  return (
    <OwnerDesk.Provider value={desk}>
      <p class="dz-small">
        كل اللي الناس بتبعته: الآراء والتقييمات والبلاغات هنا، واللي من «ملاحظات واقتراحات» في صفحة السجلات. الزرار
        العائم بيرجعك هنا من وضع المعاينة.
      </p>
      <PlaceChips />
      <CountsLine dashboard={desk.dashboard} />
      <RegistrationCharts />
      <BiometricCard />
      <OwnerContentEditor />
      <OwnerBannerForm />
      <SectionsCards />
      <PagesCard />
      <SearchCards />
      <WeakestPagesCard />
      <ReviewCard />
      <OpinionsCard />
      <RatingsCard />
      <ReportsCard />
      <CitiesCard />
      <SectionCard heading="السجلات">
        <p class="dz-wp">
          عدد المسجلين: {desk.dashboard.count}. الصفحة الكاملة فيها رسايل «ملاحظات واقتراحات» والرد عليها، والبحث والمسح
          وتنزيل CSV.
        </p>
        <a class="dz-btn is-quiet" href={ownerRecordsPageAddress}>
          فتح صفحة السجلات الكاملة
        </a>
      </SectionCard>
      <SectionCard id="texts" heading="تعديل نصوص الموقع">
        <p class="dz-wp">
          يفتح الموقع في وضع التعديل: دوس على أي جملة أو عنوان، عدّلها واحفظ، بتظهر لكل واحد أول ما يفتح التطبيق ومعاه
          نت.
        </p>
        <button type="button" class="dz-btn is-quiet" onClick={editTexts}>
          فتح الموقع للتعديل
        </button>
      </SectionCard>
    </OwnerDesk.Provider>
  );
}

type State = 'finger' | 'password' | 'loading' | 'shown' | 'failed';

function firstState(): State {
  // In the preview the page meets a stranger, as every other page does.
  if (!storageGet(ownerTokenKey) || isPreviewActive()) return 'password';
  return hasBiometricUnlock() ? 'finger' : 'loading';
}

export interface OwnerConsolePageProps {
  /** The title of a page by its route. */
  data: (route: string) => string | undefined;
}

export function OwnerConsolePage({ data: labelOf }: OwnerConsolePageProps) {
  const [state, setState] = useState<State>(firstState);
  const [reason, setReason] = useState('');
  const [dashboard, setDashboard] = useState<OwnerDashboard>();
  const [asking, setAsking] = useState(false);
  const [notice, setNotice] = useState<Notice>();
  const endNotice = useCallback(() => setNotice(undefined), []);
  /** Requests for the dashboard: how many were sent, and the last one that was answered. */
  const asked = useRef({ sent: 0, answered: 0 });

  /** Nothing that the site has told stays on the screen. */
  const close = useCallback((why: string) => {
    asked.current.answered = asked.current.sent;
    setDashboard(undefined);
    setReason(why);
    setState('password');
    scrollTo(0, 0);
  }, []);

  const reload = useCallback(async () => {
    const turn = ++asked.current.sent;
    setAsking(true);
    const reply = await postOwnerAction({});
    // A later question has been answered meanwhile, or the owner has left.
    if (turn <= asked.current.answered) return undefined;
    const isFirst = asked.current.answered === 0;
    asked.current.answered = turn;
    setAsking(false);
    if (!reply.ok) {
      if (reply.error === 'offline') setState('failed');
      else close(!isFirst && reply.error === 'bad_password' ? signedOut : '');
      return undefined;
    }
    const fresh = normalizeDashboard(reply.data);
    setDashboard(fresh);
    setState('shown');
    return fresh;
  }, [close]);

  useEffect(() => {
    if (state === 'loading') void reload();
  }, [state, reload]);

  // The site decides who needs a password, not this device. The form waits for no answer.
  useEffect(() => {
    if (storageGet(ownerTokenKey) || isPreviewActive() || hasBiometricUnlock()) return;
    postOwnerAction({}).then(({ ok }) => ok && setState('loading'));
  }, []);

  useEffect(
    () =>
      onOwnerChange(() => {
        if (!storageGet(ownerTokenKey)) close('');
      }),
    [close],
  );

  const act: Desk['act'] = async (name, fields, about = '') => {
    const { ask, done, inForm, sentAs = name } = ownerActions[name];
    if (ask && !confirm(plainText(ask.replace('%', () => ownWords(about))))) return { done: false, why: '' };
    setNotice(undefined);
    const reply = await postOwnerAction({ action: sentAs, ...fields });
    if (reply.error === 'bad_password') {
      close(signedOut);
      return { done: false, why: signedOut };
    }
    // The owner looks at the page next, as readers see it.
    if (reply.ok && name.startsWith('content_')) void fetchExtraContent();
    if (reply.ok && sentAs === 'setbanner') askBannerAnew();
    const isGone = reply.error === 'gone';
    if (reply.ok) setNotice({ text: done, forMs: 4000 });
    // A form goes with the message that it stands under.
    else if (!inForm || isGone) setNotice({ text: reasonOf(reply.error), forMs: 10_000 });
    // What is gone there must not stay here, and a refused deletion may have been done by another phone. A form closes over
    // what the site shows by then.
    const mayHaveChanged = reply.ok || isGone || (!inForm && reply.error !== 'offline');
    const fresh = mayHaveChanged ? await reload() : undefined;
    return { done: reply.ok, why: reply.ok ? '' : reasonOf(reply.error), unsure: reply.error === 'offline', fresh };
  };

  const openWithToken = useCallback(() => setState('loading'), []);
  const askPassword = useCallback(() => setState('password'), []);
  const isOpen = dashboard && (state === 'shown' || state === 'failed' || state === 'loading');
  // What is said here of pages and words is not said to the reader: it stays the same for men.
  return (
    <div class="ow-desk" data-user>
      <PageTitle>صفحة المالك</PageTitle>
      {state === 'finger' && <UnlockScreen onOpen={openWithToken} onPassword={askPassword} />}
      {state === 'password' && <PasswordScreen reason={reason} onOpen={openWithToken} />}
      {isOpen && <Dashboard desk={{ dashboard, act, reload, labelOf }} />}
      {(state === 'loading' || (isOpen && asking)) && (
        <p class="dz-status is-busy" role="status">
          بنحمّل...
        </p>
      )}
      {state === 'failed' && !asking && (
        <p class="dz-status is-error" role="alert">
          مقدرناش نجيب البيانات. اتأكد من النت وجرب تاني.
        </p>
      )}
      {(isOpen || state === 'failed') && (
        <div class="dz-actions">
          <button type="button" class="dz-btn is-quiet" disabled={asking} onClick={reload}>
            تحديث
          </button>
          <button type="button" class="dz-btn is-quiet" onClick={exitOwnerMode}>
            خروج من وضع المالك
          </button>
        </div>
      )}
      <NoticeToast notice={notice} onEnd={endNotice} />
    </div>
  );
}
