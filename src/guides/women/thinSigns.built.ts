import { seek } from '../../lib/danger/danger';

/** A body mass index below this is no class among others. */
export default { below: 15, advice: seek('eating-less-and-fainting', 'weight-very-low') };
