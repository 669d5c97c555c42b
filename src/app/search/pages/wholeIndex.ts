import { withTexts } from './searchIndex';
import texts from './texts.built';

/** Every page that can be found, with its text. */
export const wholeSearchEntries = withTexts(texts);
