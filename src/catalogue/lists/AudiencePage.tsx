import { PageEndNote, SectionCard } from '../../kit/blocks';
import { LinkRow } from '../../kit/links';
import { PageTitle } from '../../kit/PageTitle';
import { pageExists } from '../../services/route';
import { AudienceDiseases } from './AudienceDiseases';
import type { AudiencePageData } from './audiencePages.built';
import { WomensTopics } from './WomensLinks';

/** The page of one audience: the guide's pages for it, and its diseases by specialty or by stage of life. */
export function AudiencePage({ data }: { data: AudiencePageData }) {
  const { group, pages, further, parenting, topics } = data;
  return (
    <>
      <PageTitle intimate={group === 'النساء'}>{group}</PageTitle>
      {pages.map((row) => (
        <LinkRow key={row.to} {...row} />
      ))}
      {further.some(({ to }) => pageExists(to)) && (
        <SectionCard title="صفحات كمان تهمك">
          {further.map((row) => (
            <LinkRow key={row.to} {...row} />
          ))}
        </SectionCard>
      )}
      {parenting.some(({ to }) => pageExists(to)) && (
        <SectionCard title="تربية وذكريات">
          {parenting.map((row) => (
            <LinkRow key={row.to} {...row} />
          ))}
        </SectionCard>
      )}
      {topics.length > 0 && <WomensTopics tiles={topics} />}
      {/* Another audience starts from its own filter. */}
      <AudienceDiseases key={group} data={data} />
      <PageEndNote />
    </>
  );
}
