import { seek } from '../../lib/danger/danger';

/** The household keeps quiet for whoever sleeps: nobody may take a coma for sleep. */
export default { hardToWake: seek('very-sleepy-hard-to-wake') };
