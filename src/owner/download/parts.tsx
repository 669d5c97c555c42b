import { Download } from 'lucide-preact';
import { PageLink } from '../../kit/links';
import { apkDownloadPath } from './appPackage';

/** What both pages about the Android package say. */

export function DownloadButton({ isThere }: { isThere: boolean }) {
  if (!isThere) {
    return (
      <p class="dz-callout is-info" role="status">
        مش قادرين نوصل لملف أندرويد دلوقتي. الدليل شغال من المتصفح زي ما هو، وتقدري تحطيه على شاشة الموبايل من قايمة
        المتصفح: «إضافة إلى الشاشة الرئيسية».
      </p>
    );
  }
  return (
    <div class="dz-actions">
      <a class="dz-btn" href={apkDownloadPath} download="kirot-health-latest.apk">
        <Download aria-hidden="true" /> حمّلي التطبيق (APK)
      </a>
    </div>
  );
}

export const InstallSteps = () => (
  <ol class="dz-steps">
    <li>دوسي زرار التحميل، واستني لحد ما الملف ينزل.</li>
    <li>افتحي الملف من إشعار التحميل، أو من «التنزيلات» على الموبايل.</li>
    <li>
      لو ظهرت رسالة «التثبيت من مصادر غير معروفة»، دوسي «الإعدادات»، واسمحي للمتصفح بالتثبيت، وارجعي. ده بيحصل مع أي
      تطبيق من برة المتجر.
    </li>
    <li>دوسي «تثبيت»، وبعدها «فتح».</li>
    <li>
      لو <bdi>Play Protect</bdi> قال «تطبيق غير معروف»، اختاري «تثبيت على أي حال». الرسالة دي بتظهر لأي تطبيق مش من
      المتجر. طول ما الملف نزل من الموقع ده، مش معناها إن فيه مشكلة.
    </li>
  </ol>
);

/** Whoever takes the old app away first and reads afterwards has lost everything: what to save comes before. */
export const OldVersion = () => (
  <>
    <p class="dz-wp">
      النسخة دي عليها مفتاح توقيع جديد، فأندرويد مش هيثبتها فوق القديمة. القديمة لازم تتشال الأول، وده بيمسح كل بياناتك
      اللي على الموبايل. امشي بالترتيب:
    </p>
    <ol class="dz-steps">
      <li>
        افتحي النسخة القديمة، وروحي <PageLink to="/safety">صفحة الأمان والنسخ الاحتياطي</PageLink>. دوسي «احفظي كملف» أو
        انسخي النص، وسيبي النسخة برة التطبيق: في رسالة لنفسك، أو في ملف على الموبايل.
      </li>
      <li>بعد ما تتأكدي إن النسخة محفوظة، شيلي التطبيق القديم، وثبتي الجديد من الزرار اللي فوق.</li>
      <li>افتحي الجديد، وروحي نفس الصفحة، واختاري الملف أو الصقي النص. بياناتك هترجع.</li>
    </ol>
    <p class="dz-wp">
      النسخة فيها اللي كتبتيه: الملفات والمفكرات والتطعيمات والقراءات. الصور والتسجيلات اللي جوه التطبيق مش بتدخل فيها،
      فاحفظيها لوحدها قبل ما تشيلي القديم. ولو مفيش عندك نسخة قديمة، ثبتي على طول.
    </p>
  </>
);
