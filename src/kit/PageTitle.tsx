import { type ComponentChildren, createContext, toChildArray } from 'preact';
import { useContext, useLayoutEffect } from 'preact/hooks';
import { nameThePage } from './pageName';

export interface PageTitleProps {
  children: ComponentChildren;
  /** The page's name, where the heading is not a plain text. Nothing that a person typed: names are stored and shared. */
  name?: string | undefined;
  /** Love, private parts, pregnancy, the soul: the start page does not tell the phone's next reader what was read. */
  intimate?: boolean | undefined;
}

const textOf = (children: ComponentChildren): string =>
  toChildArray(children)
    .filter((child) => typeof child !== 'object')
    .join('');

/** Around a page that stands inside another one: its heading is one of many there, and does not name the page. */
export const PageInPage = createContext(false);

/**
 * The one main heading of a page. It names the page everywhere: in the browser's title, among the favourites and in what is
 * shared. Inside a card it stands in place of the card's heading.
 */
export function PageTitle({ children, name = textOf(children), intimate }: PageTitleProps) {
  const isPart = useContext(PageInPage);
  useLayoutEffect(() => (isPart ? undefined : nameThePage(name, intimate)), [isPart, name, intimate]);
  if (isPart) return <h2 class="dz-wh">{children}</h2>;
  return <h1 class="dz-wh">{children}</h1>;
}
