import { useEffect, useRef, useState } from 'preact/hooks';
import { Paragraph, SectionCard } from '../../kit/blocks';
import { DictationButton } from '../../kit/DictationButton';
import { SearchField } from '../../kit/fields';
import { PictureBadge } from '../../kit/StaticSvg';
import { toArabicDigits } from '../../lib/digits';
import type { AudienceLabel } from '../data/groups';
import audienceDiseases, { type AudienceDisease } from './audienceDiseases.built';
import {
  type AudienceFilter,
  audienceFilterMemory,
  everyChip,
  isActive,
  matches,
  rememberedFilter,
} from './audienceFilter';
import type { AudiencePageData } from './audiencePages.built';
import { ChipChoice } from './ChipChoice';
import { DiseaseRow } from './DiseaseRow';
import { WomensChips } from './WomensLinks';

/** The diseases that were found, under their chips. */
function FoundDiseases({ chips, found }: { chips: AudiencePageData['chips']; found: readonly AudienceDisease[] }) {
  if (found.length === 0) return <Paragraph>مفيش نتيجة. جربي كلمة تانية أو تخصص تاني.</Paragraph>;
  return (
    <>
      {chips.map(({ label }) => {
        const diseases = found.filter(({ chip }) => chip === label);
        if (diseases.length === 0) return null;
        return (
          <SectionCard key={label} heading={`${label} (${diseases.length})`}>
            {diseases.map(({ to, name, line, picture }) => (
              <DiseaseRow key={to} to={to} name={name} line={line} picture={picture} />
            ))}
          </SectionCard>
        );
      })}
    </>
  );
}

/** The page shows no disease until somebody chooses or searches, so it does not wait for them. */
function useDiseases(group: AudienceLabel) {
  const [diseases, setDiseases] = useState<readonly AudienceDisease[]>();
  const [failed, setFailed] = useState(false);
  useEffect(() => {
    audienceDiseases(group).then(setDiseases, () => setFailed(true));
  }, [group]);
  return { diseases, failed };
}

/** The diseases of an audience, narrowed by a chip and by words. */
export function AudienceDiseases({ data }: { data: AudiencePageData }) {
  const { group, intro, chips } = data;
  const { diseases, failed } = useDiseases(group);
  const [filter, setFilter] = useState(() => rememberedFilter(group));
  const change = (part: Partial<AudienceFilter>) => {
    const next = { ...rememberedFilter(group), ...part };
    audienceFilterMemory[group] = next;
    setFilter(next);
  };
  const chip = filter.sub === everyChip ? undefined : filter.sub;
  const shownChip = useRef(chip);
  // The chips go, or come: whoever pressed one finds the list in their place.
  useEffect(() => {
    if (shownChip.current !== chip) document.getElementById('diseases')?.scrollIntoView();
    shownChip.current = chip;
  }, [chip]);
  const found = isActive(filter) ? diseases?.filter((disease) => matches(disease, filter)) : undefined;
  return (
    <>
      <SectionCard id="diseases" label={group} heading={`أمراض ${group}${chip ? `: ${chip}` : ''}`}>
        {!chip && <Paragraph>{intro}</Paragraph>}
        <ChipChoice
          chips={chips.map((chip) => ({ ...chip, picture: <PictureBadge picture={chip.picture} /> }))}
          chosen={chip}
          onChoose={(chip = everyChip) => change({ sub: chip })}
          back={group === 'النساء' ? 'كل المراحل' : 'كل التخصصات'}
        >
          {group === 'النساء' && <WomensChips />}
        </ChipChoice>
        <SearchField label="ابحثي بالاسم أو العرض" value={filter.q} onChange={(q) => change({ q })} />
        <DictationButton onText={(q) => change({ q })} note={!isActive(filter)} />
        <p class={found ? 'dz-src' : 'dz-unseen'} role="status">
          {found && toArabicDigits(`${found.length} من ${diseases?.length} أمراض`)}
        </p>
        {isActive(filter) && !found && (
          <Paragraph>{failed ? 'الصفحات ما فتحتش. قفل التطبيق وفتحه تاني ممكن يحلها.' : 'بندور في الصفحات.'}</Paragraph>
        )}
      </SectionCard>
      {found && <FoundDiseases chips={chips} found={found} />}
    </>
  );
}
