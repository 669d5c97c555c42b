import { isFields } from '../services/stores/storage';
import { textOf } from '../services/stores/storedJson';

/** One page that the owner wrote. */
export interface ExtraPage {
  /** 0: not saved yet. */
  id: number;
  /** Its address is '/o/' and this. */
  slug: string;
  section: string;
  title: string;
  /** Plain text. A blank line begins a paragraph, a line that begins with '-' is one of a list. */
  body: string;
  image: string;
  src: string;
  status: 'published' | 'hidden';
  /** ISO 8601 */
  updated_at: string;
}

export const blankExtraPage: ExtraPage = {
  id: 0,
  slug: '',
  section: 'general',
  title: '',
  body: '',
  image: '',
  src: '',
  status: 'published',
  updated_at: '',
};

/** Where pages of the owner are listed, and the page of the guide that each section belongs to. */
export const extraSections = [
  { key: 'general', label: 'مواضيع عامة', route: '/extra' },
  { key: 'children', label: 'الأطفال', route: '/children' },
  { key: 'adults', label: 'الشباب والبالغين', route: '/adults' },
  { key: 'women', label: 'النساء', route: '/women' },
  { key: 'elderly', label: 'كبار السن', route: '/elderly' },
  { key: 'vaccines', label: 'التطعيمات', route: '/vaccines' },
  { key: 'nutrition', label: 'التغذية', route: '/nutrition' },
  { key: 'tests', label: 'التحاليل', route: '/tests' },
  { key: 'meds', label: 'الأدوية', route: '/meds' },
  { key: 'mental', label: 'الصحة النفسية', route: '/mental' },
  { key: 'emergency', label: 'الطوارئ والإسعافات', route: '/emergency' },
  { key: 'pregnancy', label: 'الحمل والولادة', route: '/pregnancy-tips' },
  { key: 'tips', label: 'نصايح اليوم', route: '/today' },
  { key: 'files', label: 'ملفات ومراجع طبية', route: '/extra' },
] as const;

const sectionOf = (key: string) => extraSections.find((section) => section.key === key) ?? extraSections[0];
export const extraSectionLabel = (key: string): string => sectionOf(key).label;
export const extraSectionRoute = (key: string): string => sectionOf(key).route;

/** A picture of the web or of this site. Browsers read '//host' and '/\host' as another site. */
export const isPictureAddress = (address: string): boolean => /^(?:https:\/\/[^\s/]|\/(?![/\\]))\S*$/.test(address);

/** An address that a source may link to; any other source is a plain text. */
export const isWebAddress = (source: string): boolean => /^https?:\/\/[^\s/]\S*$/i.test(source);

/** No browser draws a text of any length, and a broken letter is no address. */
const isAddress = (slug: string) => slug !== '' && slug.length <= 300 && !/\p{Surrogate}/u.test(slug);

/** The sound pages of a list that came from the site or from storage. */
export const readExtraPages = (json: unknown): ExtraPage[] =>
  (Array.isArray(json) ? json : []).filter(isFields).flatMap((page) => {
    const image = textOf(page.image).trim().slice(0, 500);
    const read: ExtraPage = {
      id: Number(page.id) || 0,
      slug: textOf(page.slug),
      section: textOf(page.section) || blankExtraPage.section,
      title: textOf(page.title).slice(0, 200),
      body: textOf(page.body).slice(0, 20_000),
      image: isPictureAddress(image) ? image : '',
      src: textOf(page.src).trim().slice(0, 500),
      status: page.status === 'hidden' ? 'hidden' : 'published',
      updated_at: textOf(page.updated_at),
    };
    return isAddress(read.slug) && read.title ? [read] : [];
  });
