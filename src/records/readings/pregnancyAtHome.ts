import { isExpecting, pregnancyFile } from '../../guides/women/pregnancyFile';
import { adultProfiles } from '../adults';

/** Whether somebody here is pregnant or has a newborn, by her health card or by her pregnancy file. */
export const pregnancyAtHome = (): boolean =>
  isExpecting(pregnancyFile.load()) ||
  adultProfiles.load().adults.some(({ pregnant }) => pregnant === 'yes' || pregnant === 'bf');
