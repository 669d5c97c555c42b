import { searchPages } from './searchPages';

/** What a search shows of each page, and its key words: enough for an answer before the texts have come. */
export default searchPages.map(({ to, label, hint, toHer, nk, nb }) => ({
  to,
  label,
  hint,
  toHer,
  nk,
  hasText: nb !== '',
}));
