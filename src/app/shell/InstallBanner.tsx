import { useEffect, useState } from 'preact/hooks';
import { appName } from '../../lib/appInfo';
import { hideInstall, isInstallHidden, isIosSafari, isStandaloneDisplay } from './install';

interface InstallPromptEvent extends Event {
  prompt(): Promise<unknown>;
}

const steps =
  'من سفاري: دوسي على زرار المشاركة (المربع اللي فيه سهم طالع)، وبعدين «إضافة إلى الشاشة الرئيسية»، وبعدها «إضافة». هتلاقي الأيقونة على الشاشة وتفتح زي أي تطبيق.';
const reason = 'هتفتح زي أي تطبيق من غير ما تدوري على اللينك، وتشتغل وإنتي أوف لاين. بياناتك بتفضل على جهازك زي ما هي.';

/** The browser's own offer, which ours took the place of. */
let held: InstallPromptEvent | undefined;
/** Whoever comes back to the page finds the offer where it was. */
let isOffered = false;

/**
 * Offers to put the app on the home screen. It stands near the top of the start page. Elsewhere, and before it has come,
 * the browser makes its own offer.
 */
export function InstallBanner() {
  const [shown, setShown] = useState(isOffered);
  const isIos = isIosSafari(navigator.userAgent);

  useEffect(() => {
    if (isInstallHidden() || isStandaloneDisplay()) return;
    const offer = () => {
      isOffered = true;
      setShown(true);
    };
    const hold = (event: Event) => {
      event.preventDefault();
      held = event as InstallPromptEvent;
      offer();
    };
    addEventListener('beforeinstallprompt', hold);
    const timer = isIos ? setTimeout(offer, 4000) : undefined;
    return () => {
      removeEventListener('beforeinstallprompt', hold);
      clearTimeout(timer);
    };
  }, [isIos]);

  if (!shown) return null;
  const dismiss = () => {
    isOffered = false;
    setShown(false);
    hideInstall();
  };
  const install = async () => {
    await held?.prompt().catch(() => {});
    dismiss();
  };
  return (
    <section class="dz-callout is-info dz-arrives" role="dialog" aria-label="تثبيت التطبيق">
      <h3>ثبّتي «{appName}» على شاشتك</h3>
      <p>{isIos ? steps : reason}</p>
      <div class="dz-actions">
        {held && !isIos && (
          <button type="button" class="dz-btn" onClick={install}>
            ثبّتي دلوقتي
          </button>
        )}
        <button type="button" class="dz-btn is-quiet" onClick={dismiss}>
          مش دلوقتي
        </button>
      </div>
    </section>
  );
}
