import { GuideText } from '../../kit/guide/GuideText';
import { LinkRow } from '../../kit/links';
import { PageTitle } from '../../kit/PageTitle';
import { FastingSourcesFootnote, FastingWarningBox, SickInRamadan, WhenToBreakFast } from './boxes';
import { FastingHubDisclosure } from './FastingHubDisclosure';
import pictures from './fasting.pictures.json';

const dailyNeeds = async () => (await import('../../nutrition/DailyNeedsPage')).DailyNeedsPage;
const mealCalculator = async () => (await import('../../nutrition/food/MealCalculatorPage')).MealCalculatorPage;

/** The way to everything about fasting. */
export function FastingHubPage() {
  return (
    <>
      <PageTitle>الصيام</PageTitle>
      <LinkRow
        to="/fasting/ramadan"
        picture={pictures.month}
        name="متابعة صيام رمضان"
        line="سكر وضغط وميه وسعرات، يوم بيوم"
      />
      <LinkRow
        to="/ramadan"
        picture={pictures.day}
        name="رمضان: مواعيد وسعرات"
        line="مواعيد الفطار والسحور وسجل السعرات"
      />
      <LinkRow
        to="/fasting/if"
        picture={pictures.hours}
        name="الصيام المتقطع"
        line="للرياضيين ومن بيتمرنوا: هدف وعدد أيام ومتابعة"
      />
      <p class="dz-wp">
        متابعة يومية لصيامك: أرقامك على جهازك، وتنبيهات من أرقام رسمية اتقرت. مش تشخيص ومش بديل للدكتور.
      </p>
      <SickInRamadan />
      <WhenToBreakFast />
      <h2 class="dz-wh">صيام رمضان</h2>
      <FastingHubDisclosure t="احتياجي اليومي من السعرات (لصيام رمضان)" load={dailyNeeds} />
      <FastingHubDisclosure t="حاسبة السعرات والمشروبات (لصيام رمضان)" load={mealCalculator} />
      <h2 class="dz-wh">الصيام المتقطع</h2>
      <FastingHubDisclosure t="احتياجي اليومي من السعرات (للصيام المتقطع)" load={dailyNeeds} />
      <FastingHubDisclosure t="حاسبة السعرات والمشروبات (للصيام المتقطع)" load={mealCalculator} />
      <FastingWarningBox src={['duk', 'mayo']}>
        <GuideText>
          لو عندك سكر أو حمل أو رضاعة أو مرض مزمن، أو جالك اضطراب أكل قبل كده، كلّمي دكتورك قبل أي صيام. الصيام المتقطع
          مش لأقل من ١٨ سنة، والمية فيه مسموحة طول الوقت. القرار ليكي، والخطة مع فريقك الطبي.
        </GuideText>
      </FastingWarningBox>
      <FastingSourcesFootnote ks={['duk', 'mayo', 'who']} />
    </>
  );
}
