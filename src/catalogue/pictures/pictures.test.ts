import { expect, test } from 'vitest';
import { allRoutes } from '../../app/routes';
import { diseaseCatalogue } from '../diseaseCatalogue';
import { hubFamilies } from '../hubFamilies';
import { defaultTileIcon, iconMarkupByName, pageIconFor } from './routeIcons';
import topicIllustrations from './topics.pictures.json?files';

test('the page of every condition shows a picture', () => {
  const names = hubFamilies.flatMap(({ conditions }) => conditions.map(({ id }) => id));
  expect(names.filter((name) => !iconMarkupByName[name])).toEqual([]);
});

/** The tiles that stand side by side on the hub of a family without categories, or of each category. */
const grids = hubFamilies.flatMap(({ id, categories, conditions }) => {
  const pagesOf = (category?: string) =>
    conditions
      .filter(({ cat }) => category === undefined || cat === category)
      .map((condition) => `/cx/${condition.id}`);
  if (categories.length === 0) return [{ grid: id, pages: pagesOf() }];
  return categories.map((category) => ({
    grid: `${id}-${category.id}`,
    pages: [...new Set([...pagesOf(category.id), ...(category.links ?? [])])],
  }));
});

test.each(grids)('$grid: no tile looks like its neighbour', ({ pages }) => {
  const pictures = pages.map((page) => pageIconFor(page));
  expect(pages.filter((_, at) => pictures.indexOf(pictures[at] ?? '') !== at)).toEqual([]);
});

test('every page of the app has a picture for its tile', async () => {
  const fixed = (await allRoutes()).map(({ path }) => path).filter((path) => !path.includes(':'));
  const diseases = diseaseCatalogue.map(({ id }) => `/d/${id}`);
  const conditions = grids.flatMap(({ grid, pages }) => [`/hub/${grid}`, ...pages]);
  const pages = [...fixed, ...diseases, ...conditions];
  expect(pages.filter((page) => pageIconFor(page) === defaultTileIcon)).toEqual([]);
});

test('no topic has lost its picture', () => {
  const addresses = Object.values(topicIllustrations);
  expect(addresses.length).toBeGreaterThanOrEqual(134);
  expect(new Set(addresses).size).toBeGreaterThanOrEqual(113);
  expect(addresses.every((address) => address.startsWith('/assets/'))).toBe(true);
});
