import { useState } from 'preact/hooks';
import type { Guide } from '../../kit/guide/blocks';
import { GuidePage } from '../../kit/guide/GuidePage';
import { GuideText } from '../../kit/guide/GuideText';
import { OutboundLink } from '../../kit/links';
import { counted } from '../../lib/counted';
import { findTerms } from './glossaryTerms';
import { whoFactSheetSources } from './whoFactSheets';

function Terms() {
  const [search, setSearch] = useState('');
  const terms = findTerms(search);
  return (
    <>
      <input
        type="search"
        aria-label="دوّري على مصطلح"
        placeholder="دوّري على مصطلح"
        value={search}
        onInput={(event) => setSearch(event.currentTarget.value)}
      />
      <p class="dz-unseen" role="status">
        {search && counted(terms.length, 'مصطلح', 'مصطلحات')}
      </p>
      <div>
        {terms.map(({ t, d, k }) => (
          <section key={t} class="dz-card">
            <h2>
              <GuideText>{t}</GuideText>
            </h2>
            <p>{d}</p>
            <p class="dz-src">
              <OutboundLink href={whoFactSheetSources[k].u}>{whoFactSheetSources[k].n}</OutboundLink>
            </p>
          </section>
        ))}
        {terms.length === 0 && <p class="dz-empty">مفيش مصطلح بالاسم ده لسه.</p>}
      </div>
    </>
  );
}

const tools = { terms: Terms };

export const GlossaryPage = ({ data }: { data: Guide }) => <GuidePage data={data} tools={tools} />;
