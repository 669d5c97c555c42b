/** A disease page as a hub lists it. */
export interface HubDisease {
  id: string;
  /** Its short name. */
  label: string;
}

/** Pages /d/<id> that the hub of chronic diseases lists after its own conditions. */
export const chronicHubDiseases: readonly HubDisease[] = [
  { id: 'obesity', label: 'السمنة' },
  { id: 'asthma', label: 'الربو' },
  { id: 'copd', label: 'الانسداد الرئوي' },
  { id: 'kidney', label: 'الفشل الكلوي' },
  { id: 'hepatitis-b', label: 'التهاب الكبد B' },
  { id: 'hepatitis-c', label: 'التهاب الكبد C' },
  { id: 'epilepsy', label: 'الصرع' },
  { id: 'parkinson', label: 'باركنسون' },
  { id: 'ms', label: 'التصلب المتعدد' },
  { id: 'dementia', label: 'الألزهايمر' },
  { id: 'ra', label: 'الروماتويد' },
  { id: 'oa', label: 'خشونة المفاصل' },
  { id: 'osteo', label: 'هشاشة العظام' },
  { id: 'depression', label: 'الاكتئاب' },
  { id: 'bipolar', label: 'ثنائي القطب' },
  { id: 'schizophrenia', label: 'الفصام' },
  { id: 'thal', label: 'الثلاسيميا' },
  { id: 'colitis', label: 'القولون التقرحي' },
  { id: 'hiv', label: 'نقص المناعة HIV' },
  { id: 'pcos', label: 'تكيس المبايض' },
  { id: 'hyperthy', label: 'فرط الغدة الدرقية' },
  { id: 'heart-attack', label: 'جلطة القلب' },
];

export const epidemicHubDiseases: readonly HubDisease[] = [
  { id: 'influenza', label: 'الإنفلونزا' },
  { id: 'covid', label: 'كوفيد-١٩' },
  { id: 'hepatitis-a', label: 'التهاب الكبد A' },
  { id: 'hepatitis-b', label: 'التهاب الكبد B' },
  { id: 'measles', label: 'الحصبة' },
  { id: 'polio', label: 'شلل الأطفال' },
  { id: 'chickenpox', label: 'الجدري المائي' },
  { id: 'rubella', label: 'الحصبة الألمانية' },
  { id: 'hiv', label: 'الإيدز HIV' },
  { id: 'rabies', label: 'السعار (داء الكلب)' },
  { id: 'dengue', label: 'حمى الضنك' },
];

export const chronicDiseaseIds: ReadonlySet<string> = new Set(chronicHubDiseases.map(({ id }) => id));

/** A disease in both lists belongs to the chronic ones. */
export const epidemicOnlyDiseaseIds: ReadonlySet<string> = new Set(
  epidemicHubDiseases.map(({ id }) => id).filter((id) => !chronicDiseaseIds.has(id)),
);
