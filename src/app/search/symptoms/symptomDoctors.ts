import type { HubFamilyId } from '../../../catalogue/data/groups';

/** Whom people usually see first. */
export const generalDoctor = 'دكتور باطنة أو طبيب الأسرة';
export const childrenDoctor = 'دكتور أطفال';

export const familyDoctors: Readonly<Record<HubFamilyId, string>> = {
  chronic: 'دكتور باطنة',
  epidemic: 'دكتور باطنة أو حميات',
  skin: 'دكتور جلدية',
  resp: 'دكتور صدرية',
  hear: 'دكتور أنف وأذن وحنجرة أو سمعيات',
  sport: 'دكتور عظام',
  health: 'دكتور نساء وتوليد أو مسالك بولية، حسب الحالة',
  blood: 'دكتور باطنة أو أمراض دم',
};

/** The doctors of the reproductive conditions that are of one sex. */
export const reproductiveDoctors = { f: 'دكتور نساء وتوليد', m: 'دكتور مسالك بولية أو ذكورة' } as const;
