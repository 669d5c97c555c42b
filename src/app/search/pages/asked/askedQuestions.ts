import { namesOfPages } from '../names/namesOfPages';
import { searchPages } from '../searchPages';

const files = import.meta.glob<string>('../../../../**/questions.txt', {
  eager: true,
  query: '?raw',
  import: 'default',
});

/** What people ask for each page: a `questions.txt` beside the page's other texts has a part for it, a question a line. */
export const questionsOfPages: ReadonlyMap<string, readonly string[]> = new Map(
  Object.values(files)
    .flatMap((file) => file.trim().split('\n\n'))
    .map((part) => part.split('\n'))
    .map(([route = '', ...asked]) => [route.replace('# ', ''), asked] as const),
);

/**
 * Each page with all that it is asked for by, in the order of the titles. What people call it at home stands there twice: it
 * is what most of them type. Only what runs when the app is built reads this.
 */
export const askedQuestions: readonly (readonly string[])[] = searchPages.map(({ to, label, hint, nk }) => {
  const names = namesOfPages.get(to)?.split(', ') ?? [];
  return [...(questionsOfPages.get(to) ?? []), ...names, ...names, label, hint, nk];
});
