/** What an adult's card offers to choose from. The values are stored as they stand. */

type Options = readonly (readonly [value: string, label: string])[];

export const checkupIntervalOptions: Options = [
  ['', 'اختاري'],
  ['شهر', 'كل شهر'],
  ['٣ شهور', 'كل ٣ شهور'],
  ['٦ شهور', 'كل ٦ شهور'],
  ['سنة', 'كل سنة'],
  ['حسب الحاجة', 'حسب الحاجة'],
];

export const bloodGroupOptions: readonly string[] = ['', 'A+', 'A-', 'B+', 'B-', 'AB+', 'AB-', 'O+', 'O-', 'مش عارف'];

/** Suggestions: any other illness may be written. */
export const chronicConditionOptions: readonly string[] = [
  'قلب',
  'ضغط',
  'سكر',
  'صدر أو ربو',
  'كلى',
  'كبد',
  'غدة',
  'أخرى',
];

export const relativeOptions: readonly string[] = ['الأم', 'الأب', 'الإخوة', 'الأجداد'];

export const kinshipDegreeOptions: readonly string[] = ['الأولى', 'التانية', 'التالتة', 'الرابعة'];

/** The illnesses that are asked for in the family, and the fields that hold the relatives. */
export const familyHistoryFields = [
  ['famDx', 'سكر'],
  ['famBp', 'ضغط'],
] as const;
