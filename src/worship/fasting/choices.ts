/** What the fasting pages let somebody choose from: [id, label]. */
export type Choices = readonly (readonly [id: string, label: string])[];

export const fastingIllnessOptions: Choices = [
  ['dm', 'سكر'],
  ['bp', 'ضغط'],
  ['heart', 'قلب'],
  ['kidney', 'كلى'],
  ['preg', 'حمل أو رضاعة'],
  ['eat', 'اضطراب أكل'],
  ['bone', 'هشاشة عظام أو بتقع كتير'],
  ['other', 'تاني'],
];

export const fastingSymptomOptions: Choices = [
  ['diz', 'دوخة'],
  ['head', 'صداع'],
  ['tired', 'تعب شديد'],
  ['faint', 'إغماء أو قربت أغمى'],
];

export const intermittentFastingPatterns: Choices = [
  ['tre', 'أكل في ساعات محددة كل يوم (time-restricted)'],
  ['alt', 'يوم أكل عادي ويوم من غير أكل (alternate-day)'],
  ['52', 'يومين في الأسبوع أكل قليل أو صفر (٥:٢)'],
  ['mod', 'يوم عادي ويوم حوالي ٢٥% من السعرات المعتادة (modified)'],
];

export const fastingGoals: Choices = [
  ['wl', 'إنقاص وزن'],
  ['keep', 'ثبات الوزن'],
  ['train', 'نشاط وتمرين'],
  ['other', 'تاني'],
];

export const fastKeptOptions: Choices = [
  ['yes', 'كمّلتي'],
  ['part', 'جزء'],
  ['no', 'لأ'],
];

export const labelOf = (choices: Choices, id: string): string => choices.find(([known]) => known === id)?.[1] ?? '';

/** The labels of several answers, in the order of the list. */
export const labelsOf = (choices: Choices, ids: readonly string[]): string =>
  choices
    .filter(([id]) => ids.includes(id))
    .map(([, label]) => label)
    .join('، ');
