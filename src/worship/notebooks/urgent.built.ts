import { seek } from '../../lib/danger/danger';

/** A page on which people write how they feel says where help is. */
export default { selfHarm: seek('thoughts-of-self-harm') };
