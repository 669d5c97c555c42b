import { dueCountdownKey } from '../../family/keepsakes/dueCountdown';
import { isExpecting, pregnancyFile } from '../../guides/women/pregnancyFile';
import { lastPeriod } from '../../guides/women/pregnancyLmp';
import { storageGet } from '../../services/stores/storage';
import type { AdultProfile } from '../adultRecord';
import { adultProfiles } from '../adults';

/**
 * Whether somebody here is pregnant or has a newborn: by her health card, by her pregnancy file, or by the date that she
 * gave the page of visits or the countdown alone.
 */
export function pregnancyAtHome(): boolean {
  const file = pregnancyFile.load();
  const dates = [{}, { lmp: lastPeriod(), due: '' }, { lmp: '', due: storageGet(dueCountdownKey) }];
  return (
    dates.some((noted) => isExpecting({ ...file, ...noted })) ||
    adultProfiles.load().adults.some(({ pregnant }) => pregnant === 'yes' || pregnant === 'bf')
  );
}

/** Whether a reading in somebody's own file may be that of a pregnancy. */
export const mayBePregnant = ({ kind, pregnant }: Pick<AdultProfile, 'kind' | 'pregnant'>): boolean =>
  kind === 'woman' && pregnant !== 'no';
