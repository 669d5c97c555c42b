import { bottomNavItems } from './BottomNav';
import './search/pages/ownerPages';
import { pageLabelOf } from './search/pages/searchIndex';

/** The name of a page, also of those that the bar at the bottom opens and nobody searches for. */
export const shownLabelOf = (route: string): string | undefined =>
  pageLabelOf(route) ?? bottomNavItems.find(({ to }) => to === route)?.label;
