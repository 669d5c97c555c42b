import { type ComponentChildren, type CSSProperties, createContext } from 'preact';
import { useContext } from 'preact/hooks';
import { GuideLines, GuidePoint } from './guide/GuideText';
import { PageLink } from './links';

/** Whatever a page hands over; in plain texts the ambulance's number dials. */
const drawn = (content: ComponentChildren) =>
  typeof content === 'string' ? <GuideLines>{content}</GuideLines> : content;

/** Lines of their own do not fit into a paragraph. */
const isOneLine = (content: ComponentChildren) => typeof content !== 'string' || !content.includes('\n');

interface Children {
  children?: ComponentChildren;
}

export interface SectionCardProps extends Children {
  /** Its name in an address ('?at='). */
  id?: string | undefined;
  /** The small line above the heading. */
  label?: ComponentChildren;
  /** True: the label itself is the heading. */
  heading?: ComponentChildren;
  title?: ComponentChildren;
  warn?: boolean | undefined;
}

/** One «تحذير» for a whole box: its sentences get none of their own (`data-nowarn`). */
const Warning = () => <b class="kirot-warn">تحذير</b>;

export function SectionCard({ id, label, heading, title = heading, warn, children }: SectionCardProps) {
  const labelIsHeading = title === true;
  return (
    <section class="dz-sec" id={id} data-nowarn={warn}>
      {warn && <Warning />}
      {label && !labelIsHeading && <p class="dz-over">{label}</p>}
      {title && <h2>{labelIsHeading ? label : title}</h2>}
      {children}
    </section>
  );
}

/** The headings of smaller parts: right below the page's own one where no section stands between. */
export const PartHeading = createContext<'h2' | 'h3'>('h3');

export type CalloutTone = 'warning' | 'note' | 'info';

export interface CalloutProps extends Children {
  title: ComponentChildren;
  /** 'warning': danger, call the ambulance. 'note': ask a doctor. 'info': good to know. */
  tone?: CalloutTone;
  /** The one lit box of the screen: what is needed now. */
  lit?: boolean;
  warn?: boolean | undefined;
}

export function Callout({ title, tone = 'info', lit = false, warn, children }: CalloutProps) {
  const isLine = typeof children === 'string' && isOneLine(children);
  const Heading = useContext(PartHeading);
  return (
    <aside class={`dz-callout is-${tone}${lit ? ' is-lit' : ''}`} data-nowarn={warn}>
      {warn && <Warning />}
      <Heading>
        <span>{title}</span>
      </Heading>
      {isLine ? <p>{drawn(children)}</p> : drawn(children)}
    </aside>
  );
}

export function Paragraph({ style, children }: Children & { style?: CSSProperties }) {
  if (!isOneLine(children)) return <>{drawn(children)}</>;
  return (
    <p class="dz-wp" style={style}>
      {drawn(children)}
    </p>
  );
}

export function SubHeading({ children }: Children) {
  const Heading = useContext(PartHeading);
  return <Heading class="dz-sh">{children}</Heading>;
}

export function BulletList({ items }: { items: readonly ComponentChildren[] }) {
  return (
    <ul class="dz-list">
      {items.map((item, at) => (
        <li key={at}>{typeof item === 'string' ? <GuidePoint>{item}</GuidePoint> : item}</li>
      ))}
    </ul>
  );
}

export function SourceLine({ children }: Children) {
  return <p class="dz-src">{children}</p>;
}

/** Closes a page: where to go with a question that is still open. */
export function PageEndNote() {
  return (
    <p class="dz-small dz-end">
      لسه عندك سؤال؟ <PageLink to="/search">ابحثي في الدليل</PageLink>، أو اسألي الدكتور أو الصيدلي.
    </p>
  );
}

export interface GalleryImage {
  src: string;
  alt: string;
  fit?: 'contain' | 'cover';
}

export function ImageGallery({ label, items }: { label: string; items: readonly GalleryImage[] }) {
  return (
    <figure class="dz-plate" aria-label={label}>
      {items.map((image) => (
        <img key={image.src} src={image.src} alt={image.alt} loading="lazy" style={{ objectFit: image.fit }} />
      ))}
    </figure>
  );
}
