import { Callout, SectionCard } from '../../kit/blocks';
import { PageLink } from '../../kit/links';
import { MascotSays } from '../../kit/Mascot';
import { PageTitle } from '../../kit/PageTitle';
import { appName } from '../../lib/appInfo';
import { usePackage } from './appPackage';
import { DownloadButton, InstallSteps, OldVersion } from './parts';

export function GetAppPage() {
  const isThere = usePackage();
  return (
    <>
      <PageTitle>{`حمّل تطبيق ${appName}`}</PageTitle>
      <MascotSays
        say={isThere ? 'أهلا بيكي! التطبيق بيتوزع من هنا مباشرة، خطوتين ويكون على موبايلك. ' : 'أهلا بيكي! '}
      />
      {isThere && (
        <p class="dz-wp">
          نسخة أندرويد بتنزل من الموقع نفسه، ومش على متجر <bdi>Google Play</bdi> دلوقتي. مجانية، واللي بتسجليه فيها
          بيفضل على جهازك.
        </p>
      )}
      <DownloadButton isThere={isThere} />
      {isThere && (
        <>
          <SectionCard heading="طريقة التثبيت:">
            <InstallSteps />
          </SectionCard>
          <Callout title="لو عندك النسخة القديمة من التطبيق:" tone="note">
            <OldVersion />
          </Callout>
          <SectionCard heading="التحديثات بعد كده:">
            <p class="dz-wp">من النسخة دي، كل نسخة جديدة بتتثبت فوق اللي قبلها، وبياناتك بتفضل مكانها.</p>
            <p class="dz-wp">بلاش «إلغاء تثبيت» وقت التحديث: ده بيمسح بياناتك.</p>
          </SectionCard>
        </>
      )}
      <p class="dz-wp">
        سجلاتك الصحية مش بتتبعت لحد، وأغلب الصفحات بتفتح من غير نت. اللي بيتبعت للموقع مكتوب كله في صفحة{' '}
        <PageLink to="/privacy">الخصوصية</PageLink>.
      </p>
      <p class="dz-small">
        الدليل للتوعية بس، مش تشخيص ومش بديل عن الدكتور. وفي الطوارئ افتحي{' '}
        <PageLink to="/emergency-numbers">أرقام الطوارئ</PageLink>.
      </p>
    </>
  );
}
