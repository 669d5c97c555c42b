import { useEffect } from 'preact/hooks';
import { SubHeading } from '../../kit/blocks';
import { LinkRow } from '../../kit/links';
import { PageTitle } from '../../kit/PageTitle';
import { type ExtraPage, extraSections } from '../extraPage';
import { isOwnerDevice } from '../ownerDevice';
import {
  extraPageExcerpt,
  extraPageRoute,
  fetchExtraContent,
  publishedExtraPages,
  useExtraContentRefresh,
} from './extraContent';

const isOfNoSection = ({ section }: ExtraPage) => extraSections.every(({ key }) => key !== section);

/** Every page that the owner has published, by its section. */
export function ExtraContentIndexPage() {
  useExtraContentRefresh();
  useEffect(() => {
    // The owner comes here from writing a page.
    if (isOwnerDevice()) void fetchExtraContent();
  }, []);
  const pages = publishedExtraPages();
  const groups = [
    ...extraSections.map(({ key, label }) => ({ label, list: pages.filter(({ section }) => section === key) })),
    { label: 'مواضيع تانية', list: pages.filter(isOfNoSection) },
  ].filter(({ list }) => list.length > 0);
  return (
    <>
      <PageTitle>محتوى إضافي</PageTitle>
      <p class="dz-wp">صفحات إضافية في التطبيق، مكتوبة ومضافة من إدارة الموقع.</p>
      {pages.length === 0 && <p class="dz-wp">لسه مفيش محتوى إضافي منشور. كل الأقسام الأصلية زي ما هي.</p>}
      {groups.map(({ label, list }) => (
        <section key={label}>
          <SubHeading>{label}</SubHeading>
          {list.map((page) => (
            <LinkRow key={page.slug} to={extraPageRoute(page)} name={page.title} line={extraPageExcerpt(page.body)} />
          ))}
        </section>
      ))}
    </>
  );
}
