import { chronicHubDiseases, epidemicHubDiseases } from '../../catalogue/data/hubDiseases';
import { hubFamilies } from '../../catalogue/hubFamilies';
import { pageIconFor } from '../../catalogue/pictures/routeIcons';
import type { HubTile } from '../../kit/links';
import { hubPageTexts } from './data/hubs';
import { foundPages } from './foundPages';
import { hubsByRoute } from './hubs';
import { conditionTile, hubDiseaseTile, linkedDiseaseTile, type PageTile, tile } from './tiles';

/** The first list that names a page fixes its words. */
function firstOfEach(tiles: readonly PageTile[]): Map<string, PageTile> {
  const byRoute = new Map<string, PageTile>();
  for (const one of tiles) if (!byRoute.has(one.to)) byRoute.set(one.to, one);
  return byRoute;
}

/** Every page that a hub or the home screen lists, and all that have a row in a `pages.json`, by route. */
export const pageRegistry: ReadonlyMap<string, PageTile> = firstOfEach([
  ...[...foundPages].map(([to, { name, hint }]) => tile(to, name, hint)),
  ...[...chronicHubDiseases, ...epidemicHubDiseases].map(hubDiseaseTile),
  ...hubFamilies.flatMap(({ conditions }) => conditions.map(conditionTile)),
  ...hubsByRoute.values(),
  ...[...hubsByRoute.values()].flatMap(({ kids }) => kids.flatMap((route) => linkedDiseaseTile(route) ?? [])),
]);

/** A page as grids show it. */
export function pageTileFor(route: string): HubTile | undefined {
  const texts = hubPageTexts[route];
  const page = texts ? tile(route, ...texts) : pageRegistry.get(route);
  return page && { ...page, icon: pageIconFor(route) };
}
