import { useStore } from '../services/stores/store';
import { adultProfiles } from './adults';
import { childRecords } from './children';
import { scheduledMedicines } from './medicines/scheduledMedicines';
import { readings } from './readings/readings';
import { personalTools } from './tools/personalTools';

/** Draws a page anew that asks for the medicines or readings of everybody: they stand in all of these stores. */
export function useHouseholdRecords(): void {
  useStore(adultProfiles);
  useStore(childRecords);
  useStore(personalTools);
  useStore(readings);
  useStore(scheduledMedicines);
}
