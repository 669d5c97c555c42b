import { Search } from 'lucide-preact';
import { useMemo, useState } from 'preact/hooks';
import { feverLimits } from '../../../guides/child/feverLimits';
import { SectionCard, SourceLine, SubHeading } from '../../../kit/blocks';
import { DictationButton } from '../../../kit/DictationButton';
import { GuideText } from '../../../kit/guide/GuideText';
import { GuideNewTabLink, LinkRow, PageLink } from '../../../kit/links';
import { PageTitle } from '../../../kit/PageTitle';
import { usePart } from '../../../services/usePart';
import { SearchStatus } from '../../find/SearchStatus';
import { DangerBox } from '../danger/DangerBox';
import { dangerSources, emergencySigns } from '../danger/redFlagRules';
import type { SymptomMatch } from './symptomMatcher';

const symptomExamples = [
  'صداع وزغللة',
  'حرقان في البول',
  'نزيف بين الدورات',
  'ألم في الصدر',
  'كحة ونهجان',
  'حكة وحرقان في المهبل',
];

const urgencyLevels: readonly (readonly [when: string, what: string])[] = [
  ['فورا (إسعاف ١٢٣ أو أقرب طوارئ):', 'أي علامة من علامات الخطر اللي فوق.'],
  [
    'نفس اليوم:',
    `أعراض شديدة أو بتزيد بسرعة، أو حرارة ${feverLimits.under6Months.words} لطفل من ٣ لـ ٦ شهور، أو ألم مش بيحتمل.`,
  ],
  ['كشف عادي خلال أيام:', 'أعراض خفيفة مستمرة أكتر من أسبوع، أو بتتكرر، أو مقلقاك حتى لو بسيطة.'],
  ['مش متأكدة التخصص؟', 'ابدأي بدكتور باطنة أو طبيب الأسرة، وهو اللي يقولك محتاجة تخصص إيه.'],
];

/** The matcher reads the texts of all catalogues. It comes ready to answer. */
async function loadMatcher() {
  const [{ matchSymptoms }, { symptomPageIndex }] = await Promise.all([
    import('./symptomMatcher'),
    import('./symptomIndex'),
  ]);
  symptomPageIndex();
  return { matchSymptoms };
}

const noMatch = (
  <>
    <b>مفيش صفحة قريبة من كلامك.</b> جرّبي كلمة واحدة من أهم عرض عندك، أو استخدمي <PageLink to="/search">البحث</PageLink>
    . ولو الأعراض مقلقاك، راجعي دكتور.
  </>
);

function Matches({ matches, home }: { matches: readonly SymptomMatch[]; home: boolean }) {
  return (
    <>
      <p class="dz-wp">
        <b>أعراض مشابهة في الصفحات دي:</b>
      </p>
      {matches.map(({ route, name, cat, doc, why }) => (
        <LinkRow
          key={route}
          to={route}
          name={name}
          line={
            <>
              {why.length > 0 ? `أعراض مشتركة: ${why.slice(0, 2).join(' / ')}` : cat || 'صفحة على الموقع'}
              {!home && <span class="dz-sub">التخصص الأقرب: {doc} (توجيه عام مش تشخيص)</span>}
            </>
          }
        />
      ))}
      {home && (
        <PageLink to="/ask" class="dz-back">
          افتحي صفحة «اسألني لو محتار»
        </PageLink>
      )}
    </>
  );
}

/** What stands on the page whatever is typed: the signs that cannot wait, and how soon to see a doctor. */
function Urgency() {
  return (
    <>
      <SectionCard heading="علامات لازم تروح فيها للطوارئ فورا">
        <ul class="dz-list">
          {emergencySigns.map(([sign, source]) => (
            <li key={sign}>
              {sign}. <GuideNewTabLink href={source}>المصدر</GuideNewTabLink>
            </li>
          ))}
        </ul>
        <SourceLine>
          المصادر: صفحات{' '}
          {dangerSources.map(([url, caption], at) => (
            <span key={url}>
              {at > 0 && ' و'}
              <GuideNewTabLink href={url}>{caption}</GuideNewTabLink>
            </span>
          ))}{' '}
          من <bdi>NHS</bdi>. الأرقام اللي فوق (٣٨ و٣٩ درجة، و٣ و٦ شهور) من صفحة الحرارة عند الأطفال.
        </SourceLine>
        <SubHeading>قد إيه تستعجل؟</SubHeading>
        <ul class="dz-list">
          {urgencyLevels.map(([when, what]) => (
            <li key={when}>
              <b>
                <GuideText>{when}</GuideText>
              </b>{' '}
              {what}
            </li>
          ))}
        </ul>
      </SectionCard>
      <p class="dz-small">
        الصفحة دي بتطابق كلامك بأعراض الصفحات الموجودة على الموقع بس، وبترشح نوع الدكتور الأقرب بشكل عام. مفيش قاعدة
        بيانات طبية وراها، ومفيش درجة تأكيد، ومفيش تشخيص ولا علاج. لو الأعراض مستمرة أو مقلقاك، راجعي دكتور.
      </p>
    </>
  );
}

/** Symptoms in one's own words, and the pages whose symptoms come closest. On the home screen it is shorter. */
export function SymptomFinder({ home = false }: { home?: boolean }) {
  const [text, setText] = useState('');
  const { part, failed, open } = usePart(loadMatcher);
  const asked = text.trim().length >= 3 ? text : '';
  const matches = useMemo(
    () => (asked ? part?.matchSymptoms(asked).slice(0, home ? 3 : undefined) : undefined),
    [asked, part, home],
  );

  const field = (
    <input
      class={home ? 'dz-askbox' : 'dz-askbox dz-hubq'}
      value={text}
      placeholder="مثال: عندي صداع وزغللة من يومين"
      aria-label="اكتبي الأعراض"
      autocomplete="off"
      onFocus={open}
      onInput={(event) => setText(event.currentTarget.value)}
    />
  );

  return (
    <>
      {!home && <PageTitle>اسألني لو محتار</PageTitle>}
      <p class="dz-small">
        بتدوّري على حد تكلّميه؟ <PageLink to="/emergency">روحي لمسار الطوارئ</PageLink> — فيه أرقام الإسعاف وخطوات التصرف.
      </p>
      <p class="dz-wp">
        اكتبي الأعراض اللي عندك بكلامك العادي، مصري أو فصحى. إحنا بنقارن كلامك بأعراض الصفحات اللي على الموقع ونوريك
        أقرب صفحات، وكل واحدة ليها لينك. <b>ده مش تشخيص</b>، مجرد مطابقة تعليمية.
      </p>
      {home ? (
        field
      ) : (
        <div class="dz-find">
          <Search aria-hidden="true" />
          {field}
        </div>
      )}
      <DangerBox asked={text} />
      <DictationButton onText={setText} />
      <div class="dz-strip">
        {symptomExamples.map((example) => (
          <button key={example} type="button" class="dz-chip" onClick={() => setText(example)}>
            {example}
          </button>
        ))}
      </div>
      <SearchStatus asked={asked} found={matches?.length} failed={failed} none={noMatch} />
      {matches && matches.length > 0 && <Matches matches={matches} home={home} />}
      {!home && <Urgency />}
    </>
  );
}
