import { foundPages } from '../../../registry/foundPages';
import { everydayNames } from './everydayNames';

/**
 * What people call each page, with commas between: from the `pages.json` of its subject, or the table for what a catalogue
 * lists. Only modules that run when the app is built may import this one.
 */
export const namesOfPages: ReadonlyMap<string, string> = new Map([
  ...[...foundPages].flatMap(([route, { words }]) => (words ? [[route, words] as const] : [])),
  ...Object.entries(everydayNames),
]);
