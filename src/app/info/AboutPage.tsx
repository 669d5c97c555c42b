import { ambulanceNumberSourceUrl } from '../../emergency/data/ambulance';
import { BulletList, Callout, SectionCard } from '../../kit/blocks';
import { GuideText } from '../../kit/guide/GuideText';
import { OutboundLink, PageChips, PageLink } from '../../kit/links';
import { PageTitle } from '../../kit/PageTitle';
import { SeasonDecorSwitches } from '../season/SeasonDecorSwitches';

const appPages = [
  ['/get', 'التطبيق على موبايل تاني'],
  ['/consult', 'ملاحظات واقتراحات'],
  ['/safety', 'نسخة احتياطية وقفل'],
] as const;

const limits = [
  'الصياغة بالمصري المبسط هي إعادة صياغة من المصادر المذكورة، ولم تُراجع من طبيب أو ممرض مختص بعد.',
  'المصادر الأساسية: منظمة الصحة العالمية، هيئة الرعاية الصحية المصرية، المجلس الصحي المصري، والصليب الأحمر الدولي للإسعافات الأولية.',
  'بعض الصفحات (انخفاض الضغط، التهاب القولون، وغيرها) مبنية على مصدر خارجي مذكور بوضوح على الصفحة.',
  'مفيش تشخيص ولا وصف أدوية هنا: القرار دايما للطبيب.',
];

export function AboutPage() {
  return (
    <>
      <SeasonDecorSwitches />
      <SectionCard label="عن الموقع">
        <PageTitle name="عن التطبيق">تنبيه وإخلاء مسؤولية</PageTitle>
        <Callout title="للتوعية فقط" tone="warning">
          <p>
            <GuideText>
              المحتوى هنا تعليمي ومبسط، وما بيغنيش أبدا عن الطبيب. لو عندك أعراض أو حالة طارئة اتصلي بالإسعاف: ١٢٣.
            </GuideText>{' '}
            <OutboundLink href={ambulanceNumberSourceUrl}>المصدر</OutboundLink>
          </p>
        </Callout>
        <BulletList items={limits} />
        <div class="dz-actions">
          <PageLink to="/sources" class="file-button is-compact">
            كل المصادر
          </PageLink>
          <PageLink to="/review" class="file-button is-compact">
            قائمة المراجعة الطبية
          </PageLink>
        </div>
      </SectionCard>
      <PageChips pages={appPages} />
    </>
  );
}
