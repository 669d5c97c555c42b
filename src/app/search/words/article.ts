const articlePrefixes = ['وبال', 'وال', 'بال', 'كال', 'فال', 'لل', 'ال'];

/** The word without its article, where at least two letters remain. It goes by the letters: 'العاب' becomes 'عاب'. */
export function stripArticlePrefix(word: string): string {
  const prefix = articlePrefixes.find((article) => word.startsWith(article) && word.length >= article.length + 2);
  return prefix ? word.slice(prefix.length) : word;
}
