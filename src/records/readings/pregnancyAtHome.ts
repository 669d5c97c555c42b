import { dueCountdownKey } from '../../family/keepsakes/dueCountdown';
import { isExpecting, pregnancyFile } from '../../guides/women/pregnancyFile';
import { lastPeriod } from '../../guides/women/pregnancyLmp';
import { storageGet } from '../../services/stores/storage';
import type { AdultProfile } from '../adultRecord';
import { adultProfiles } from '../adults';

/** Whether the pregnancy file tells of a pregnancy or a newborn, or the date that the page of visits or the countdown has. */
export function isPregnancyNoted(): boolean {
  const file = pregnancyFile.load();
  const dates = [{}, { lmp: lastPeriod(), due: '' }, { lmp: '', due: storageGet(dueCountdownKey) }];
  return dates.some((noted) => isExpecting({ ...file, ...noted }));
}

/** Whether somebody here is pregnant or has a newborn, as far as any page was told. */
export const pregnancyAtHome = (): boolean =>
  isPregnancyNoted() || adultProfiles.load().adults.some(({ pregnant }) => pregnant === 'yes' || pregnant === 'bf');

/** Whether a reading in somebody's own file may be that of a pregnancy. A «no» may be older than the pregnancy. */
export const mayBePregnant = ({ kind, pregnant }: Pick<AdultProfile, 'kind' | 'pregnant'>): boolean =>
  kind === 'woman' && (pregnant !== 'no' || isPregnancyNoted());
