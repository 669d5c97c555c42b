import type { Guide } from '../../kit/guide/blocks';
import { GuidePage } from '../../kit/guide/GuidePage';
import { GuideText } from '../../kit/guide/GuideText';
import { MascotSays } from '../../kit/Mascot';
import { pageExists } from '../../services/route';
import { pickByGender, useGender } from '../../services/text/gender';

function Greeting() {
  const welcome = pickByGender(useGender(), 'أهلاً بيكي يا أم.', 'أهلا بيك يا بابا.');
  const police = pageExists('/parenting-police') ? ' ومعاهم إرشادات شرطة الأطفال.' : '';
  return (
    <>
      <MascotSays say="التربية بالحب أقوى من أي حاجة. هنا خطوات بسيطة تربي بيها ابنك صح وتبقوا شركا، من غير خوف منه ولا قسوة عليه." />
      <p class="dz-wp">
        <GuideText>
          {`${welcome} هنا ٣ صفحات قصيرة: التربية إزاي، والثواب والعقاب، ولو ابنك شقي.${police} ولو فيه طفل بيتأذي، كلمي نجدة الطفل ١٦٠٠٠، ودي مكالمة حقيقية. ولو في خطر دلوقتي، كلمي النجدة ١٢٢.`}
        </GuideText>
      </p>
    </>
  );
}

const tools = { greeting: Greeting };

/** Where the pages about bringing up children begin. */
export const ParentingPage = ({ data }: { data: Guide }) => <GuidePage data={data} tools={tools} />;
