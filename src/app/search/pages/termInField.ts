const articles = ['', 'ال', 'وال', 'بال', 'لل'];

/**
 * Whether a word of the field begins with the term, after an article or without one. Five letters are enough to be
 * found inside a word too. Both texts are normalised.
 */
export function termInField(field: string, term: string): boolean {
  if (term.length < 2 || !field.includes(term)) return false;
  if (term.length >= 5) return true;
  return articles.some((article) => field.startsWith(article + term) || field.includes(` ${article}${term}`));
}
