import type { Guide } from '../../kit/guide/blocks';
import { GuidePage } from '../../kit/guide/GuidePage';
import { MascotSays } from '../../kit/Mascot';
import { useGender } from '../../services/text/gender';

/** To the father. A mother who reads is told whom the page is for. */
function Greeting() {
  const isFather = useGender() === 'm';
  return (
    <>
      <MascotSays say="وجودك جنب طفلك ومراتك بيفرق أكتر مما تتخيل. الصفحة دي كلها خطوات عملية تقدر تبدأها من النهارده." />
      {!isFather && (
        <p class="dz-wp">الصفحة دي معمولة لبابا، وبتقول له دوره في رعاية طفلكم وصحته من أول يوم. ابعتيها له.</p>
      )}
    </>
  );
}

const tools = { greeting: Greeting };

export const FatherCarePage = ({ data }: { data: Guide }) => <GuidePage data={data} tools={tools} />;
