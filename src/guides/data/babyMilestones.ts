/** First times of a baby that a family celebrates. */
export const babyMilestones: readonly string[] = [
  'أول ابتسامة',
  'أول قلبة على الجنب',
  'أول قعدة من غير سند',
  'أول سنّة',
  'أول كلمة',
  'أول خطوة',
  'أول أكلة جديدة',
  'نوم ليلة كاملة',
  'الشجاعة وقت التطعيم',
];
