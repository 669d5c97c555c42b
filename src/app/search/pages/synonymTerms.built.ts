import { normalizeSearchText } from '../../../lib/searchText';
import { synonymGroups } from './synonymGroups';

/** The groups with each term normalised, and each term once a group. */
export default synonymGroups.map((group) => [...new Set(group.map(normalizeSearchText).filter(Boolean))]);
