import { searchPages } from './searchPages';

/** The longer texts of the pages, in the order of the titles. They are more than all the rest. */
export default searchPages.map(({ nb }) => nb);
