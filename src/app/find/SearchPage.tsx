import { useEffect } from 'preact/hooks';
import { SectionCard, SourceLine } from '../../kit/blocks';
import { DictationButton } from '../../kit/DictationButton';
import { PageTitle } from '../../kit/PageTitle';
import { countingNote } from '../../owner/countingNote';
import { useTyped } from '../scrollMemory';
import { DangerWarning } from '../search/danger/DangerWarning';
import { usePictures } from './pictures';
import { SearchInput, typedFirst } from './SearchInput';
import { SearchResults } from './SearchResults';
import { useGuideSearch, useSearchReport } from './useGuideSearch';

/** The search over the whole guide. */
export function SearchPage() {
  const [text, setText] = useTyped('search', typedFirst);
  const search = useGuideSearch(text, 40);
  useSearchReport(search);
  const pictureOf = usePictures();
  useEffect(search.open, []);
  return (
    <SectionCard label="بحث">
      <PageTitle name="بحث">دور على مرض أو عرض أو درس</PageTitle>
      <SearchInput
        value={text}
        onText={setText}
        onFocus={search.open}
        label="اكتبي كلمة (مثلا: سكر، سعال، علاج الإمساك بالأعشاب)"
        placeholder="مثلا: سكر، سعال"
      />
      <DangerWarning asked={text} />
      {/* Once something is typed, the answers need the room. */}
      <DictationButton onText={setText} note={!search.asked} />
      {!search.asked && (
        <>
          <SourceLine>{countingNote}</SourceLine>
          <SourceLine>البحث بيفهم الأسماء التانية والإنجليزي، وبيتجاهل كلمات زي علاج وأعراض وأعشاب.</SourceLine>
        </>
      )}
      <SearchResults
        search={search}
        weakHeading="نتايج قريبة (مطابقة أضعف: بالمرادف أو من نص الصفحة، مش من عنوانها)"
        pictureOf={pictureOf}
      />
    </SectionCard>
  );
}
