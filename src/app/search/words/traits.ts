import { fromLatin } from './fromLatin';
import { traitsReader } from './traitsReader';

/** What a text is known by, to the rules and to what is learnt. */
export const traitsOf = traitsReader(fromLatin);
