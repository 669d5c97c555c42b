import { type HubTile, TileGrid } from '../../kit/links';
import { PageTitle } from '../../kit/PageTitle';
import { HomeDisclaimer } from './HomeDisclaimer';
import pages from './pages.json';
import drawn from './tools.pictures.json';

/** The tools of the house, in the order in which the page introduces them: that of their pictures. */
export const homeToolsMenu: readonly HubTile[] = Object.entries(drawn).map(([to, icon]) => {
  const { name, hint } = pages[to as keyof typeof pages];
  return { to, label: name, hint, icon };
});

export function HomeToolsPage() {
  return (
    <>
      <PageTitle>أدوات البيت</PageTitle>
      <p class="dz-wp">
        عشر أدوات بتخلي البيت ماشي: أكل المدرسة، دوا البيت، حفظ الأولاد، القصص بصوتك، تقويم واحد للعيلة، ألعاب تعليمية،
        مهام ونجوم، مناوبة رعاية الوالدين، دفتر مصاريف الصحة، وأنشطة من غير شاشة.
      </p>
      <p class="dz-small">
        كل أداة بتفتح لوحدها، وكل حاجة بتتكتب بتفضل على جهازك بس. مفيش حساب ولا إيميل ولا رقم تليفون، ومفيش أي حاجة
        بتطلع من الموبايل.
      </p>
      <TileGrid tiles={homeToolsMenu} label="أدوات البيت" />
      <HomeDisclaimer />
    </>
  );
}
