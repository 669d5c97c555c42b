import { inOneLine } from '../../lib/danger/danger';
import { toLatinDigits } from '../../lib/digits';
import { inParts } from '../../lib/parts';
import { normalizeSearchText } from '../../lib/searchText';
import { audienceRoutes } from '../data/audiences';
import type { AudienceLabel } from '../data/groups';
import { diseaseCatalogue } from '../diseaseCatalogue';
import { pageIconFor } from '../pictures/routeIcons';

/** Women's diseases are grouped by stage of life, all others by specialty. */
const diseasesOf = (group: AudienceLabel) =>
  diseaseCatalogue
    .filter(({ ages }) => ages.includes(group))
    .map(({ id, name, summary, symptoms, sub, wsub }) => {
      const to = `/d/${id}`;
      return {
        to,
        name,
        line: inOneLine(summary),
        picture: pageIconFor(to),
        chip: group === 'النساء' ? wsub : sub,
        /** What a search looks through, a line for each text, as searches compare them. */
        words: [name, summary, ...symptoms].map((text) => toLatinDigits(normalizeSearchText(text))).join('\n'),
      };
    });

export type AudienceDisease = ReturnType<typeof diseasesOf>[number];

/** The diseases of each audience. */
export default inParts((Object.keys(audienceRoutes) as AudienceLabel[]).map((group) => [group, diseasesOf(group)]));
