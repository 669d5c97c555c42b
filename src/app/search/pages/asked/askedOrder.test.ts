import { expect, test } from 'vitest';
import { siteSearch } from '../../siteSearch';
import { siteSearchEntries } from '../searchIndex';
import { wholeSearchEntries } from '../wholeIndex';
import { questionsOfPages } from './askedQuestions';

const found = (query: string) => siteSearch(query, wholeSearchEntries).map(({ e }) => e.to);

test('questions stand under the address of a page, each once', () => {
  const routes = siteSearchEntries.map(({ to }) => to);
  expect([...questionsOfPages.keys()].filter((route) => !routes.includes(route))).toEqual([]);
  const twice = [...questionsOfPages].flatMap(([route, asked]) =>
    asked.filter((question, at) => asked.indexOf(question) !== at).map((question) => `${route} ${question}`),
  );
  expect(twice).toEqual([]);
});

test.each([
  ['كعب رجلي بيوجعني اول ما انزل من السرير', '/cx/plantar'],
  ['مش فاكره اخر مره خدت البرشامه امتى', '/meds'],
])('"%s" leads to %s first, which is called otherwise', (query, page) => expect(found(query)[0]).toBe(page));

test('a question that no page answers brings no long list', () => {
  expect(found('عايزه اجر شقه قريبه من شغل جوزي ومدرسه العيال').length).toBeLessThan(20);
});
