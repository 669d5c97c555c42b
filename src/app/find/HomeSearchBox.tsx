import { DictationButton } from '../../kit/DictationButton';
import { hubIconSvg } from '../../kit/hubIcon';
import { LinkRow } from '../../kit/links';
import { forget, useTyped } from '../scrollMemory';
import { DangerWarning } from '../search/danger/DangerWarning';
import { SearchInput } from './SearchInput';
import { SearchResults } from './SearchResults';
import { useGuideSearch, useSearchReport } from './useGuideSearch';

/** The search of the home screen: the best few pages, and the way to all of them. */
export function HomeSearchBox() {
  const [text, setText] = useTyped('search');
  const search = useGuideSearch(text, 6);
  useSearchReport(search);
  return (
    <section aria-label="بحث">
      <SearchInput
        value={text}
        onText={setText}
        onFocus={search.open}
        label="ابحثي في الموقع"
        placeholder="ابحثي عن مرض أو تطعيم أو صفحة"
      />
      <DangerWarning asked={text} />
      <DictationButton compact note={false} onText={setText} />
      <SearchResults search={search} weakHeading="نتايج قريبة (مطابقة بالمرادف)" />
      {search.results && search.results.length > 0 && (
        // biome-ignore lint/a11y/useValidAnchor: a link to a page, where what was searched before is not what was typed here
        <a href="#/search" class="dz-back" onClick={() => forget('/search')}>
          كل النتائج والبحث بالصوت ←
        </a>
      )}
      {!search.asked && (
        <LinkRow to="/favorites" name="المفضلة" line="الصفحات اللي حفظتيها على الجهاز" picture={hubIconSvg('star')} />
      )}
    </section>
  );
}
