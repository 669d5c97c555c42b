import blood from './blood.pictures.json?sheet';
import chronic from './chronic.pictures.json?sheet';
import hearing from './hearing.pictures.json?sheet';
import infection from './infection.pictures.json?sheet';
import pages from './pages.pictures.json?sheet';
import reproductive from './reproductive.pictures.json?sheet';
import resp from './resp.pictures.json?sheet';
import skin from './skin.pictures.json?sheet';
import sports from './sports.pictures.json?sheet';
import topics from './topics.pictures.json?sheet';

type PictureMap = Readonly<Record<string, string | undefined>>;

/** Pictures by the names of conditions and of the parts of hubs. */
export const iconMarkupByName: PictureMap = {
  ...chronic,
  ...blood,
  ...reproductive,
  ...sports,
  ...resp,
  ...skin,
  ...infection,
  ...hearing,
};

const under = (beginning: string, icons: PictureMap): PictureMap =>
  Object.fromEntries(Object.entries(icons).map(([name, markup]) => [beginning + name, markup]));

/** The pictures of pages by their routes. */
export const routeIcons: PictureMap = {
  ...under('/cx/', iconMarkupByName),
  ...under('/d/', topics),
  ...under('/hub/skin-', skin),
  ...under('/hub/resp-', resp),
  ...under('/hub/hear-', hearing),
  ...under('/hub/sport-', sports),
  ...under('/hub/blood-', blood),
  ...under('/hub/health-', reproductive),
  ...pages,
};

export const defaultTileIcon = pages.default ?? '';

/** The picture of a page as tiles and link rows take it: `HubTile.icon`, `LinkRow.picture`. */
export const pageIconFor = (to: string): string => routeIcons[to] || defaultTileIcon;
