import { SourceLine } from '../../kit/blocks';
import { LinkRow } from '../../kit/links';
import { PageTitle } from '../../kit/PageTitle';
import { countingNote } from '../../owner/countingNote';
import { pageExists } from '../../services/route';
import { isWorshipModeOn } from '../../worship/worshipMode';
import { needSections, needWorshipRoutes } from './data/needSections';
import { HomeSearchBox } from './HomeSearchBox';
import { NeedAudioButton } from './NeedAudioButton';
import { NeedFinderBox } from './NeedFinderBox';

/** For whoever does not know where to begin: search, ask, or choose by who needs help. */
export function NeedFinderPage() {
  const isShown = (to: string) => pageExists(to) && (isWorshipModeOn() || !needWorshipRoutes.includes(to));
  const sections = needSections
    .map((section) => ({ ...section, rows: section.rows.filter(([to]) => isShown(to)) }))
    .filter(({ rows }) => rows.length > 0);
  return (
    <>
      <div class="dz-row">
        <PageTitle>محتار؟ اسأل مساعدك الشخصي</PageTitle>
        <NeedAudioButton f="intro" />
      </div>
      <p class="dz-wp">
        اختاري: أنا محتاجة...، أو اكتبي كلمة في البحث. الصفحات دي معلومات عامة للتوعية وتسجيل بياناتك على جهازك، مش
        تشخيص. لو الحالة خطر اتصلي بالإسعاف.
      </p>
      <SourceLine>{countingNote}</SourceLine>
      <HomeSearchBox />
      <NeedFinderBox />
      {sections.map(({ title, audio, rows }) => (
        <section key={title}>
          <div class="dz-row">
            <h2 class="dz-wh">{title}</h2>
            <NeedAudioButton f={audio} />
          </div>
          {rows.map(([to, name, line]) => (
            <LinkRow key={name} to={to} name={name} line={line} />
          ))}
        </section>
      ))}
    </>
  );
}
