import { type LabRange, labRangeBelow, labRangeBetween, type OtherUnit } from '../sums/labRanges';

const encyclopedia = (article: string, title: string) => ({
  url: `https://medlineplus.gov/ency/article/${article}.htm`,
  label: `MedlinePlus: ${title}`,
});

/** Where the ranges were read. */
export const labSources = {
  cbc: encyclopedia('003642', 'CBC blood test'),
  sugar: encyclopedia('003482', 'Blood sugar test'),
  a1c: encyclopedia('003640', 'A1C test'),
  creatinine: encyclopedia('003475', 'Creatinine blood test'),
  panel: encyclopedia('003468', 'Comprehensive metabolic panel'),
  fats: { url: 'https://medlineplus.gov/lab-tests/cholesterol-levels/', label: 'MedlinePlus: Cholesterol levels' },
};

export type AdultLabTest = {
  id: string;
  group: string;
  name: string;
  unit: string;
  source: keyof typeof labSources;
  /** For whom a number inside the range is no good news, or what the sheet may mean by it. */
  note?: string;
  /** How sheets from abroad count. */
  other?: OtherUnit;
} & ({ any: LabRange } | { m: LabRange; f: LabRange });

const inGrams = (from: number): OtherUnit => ({ unit: 'g/L', from, toRange: (value) => value / 10 });
const inMmol = (below: number, factor: number): OtherUnit => ({
  unit: 'mmol/L',
  below,
  toRange: (value) => value * factor,
});
const inMicromol = (from: number, factor: number): OtherUnit => ({
  unit: 'µmol/L',
  from,
  toRange: (value) => value / factor,
});

/** Fats in the range are no reason to stop the tablets after a heart attack. */
const lowerForSome = 'مريض القلب أو السكر ممكن الدكتور يطلب منه رقم أقل من كده. واللي بياخد دوا للدهون يكمل عليه.';

/** For people of 20 years and more. */
export const adultLabRanges: readonly AdultLabTest[] = [
  {
    id: 'hb',
    group: 'صورة الدم (CBC)',
    name: 'الهيموجلوبين',
    unit: 'g/dL',
    source: 'cbc',
    other: inGrams(30),
    m: labRangeBetween(13, 18, 'g/dL'),
    f: labRangeBetween(12, 16, 'g/dL'),
  },
  {
    id: 'hct',
    group: 'صورة الدم (CBC)',
    name: 'الهيماتوكريت',
    unit: '%',
    source: 'cbc',
    other: { unit: 'L/L', below: 1, toRange: (value) => value * 100 },
    m: labRangeBetween(40, 55, '%'),
    f: labRangeBetween(36, 48, '%'),
  },
  {
    id: 'rbc',
    group: 'صورة الدم (CBC)',
    name: 'كرات الدم الحمراء (RBC)',
    unit: 'مليون/mcL',
    source: 'cbc',
    other: { unit: 'خلية/mcL', from: 100_000, toRange: (value) => value / 1_000_000 },
    m: labRangeBetween(4.6, 6.2, 'مليون/mcL'),
    f: labRangeBetween(4.2, 5.4, 'مليون/mcL'),
  },
  {
    id: 'wbc',
    group: 'صورة الدم (CBC)',
    name: 'كرات الدم البيضاء (WBC)',
    unit: 'خلية/mcL',
    source: 'cbc',
    any: labRangeBetween(4500, 11000, 'خلية/mcL'),
  },
  {
    id: 'plt',
    group: 'صورة الدم (CBC)',
    name: 'الصفائح الدموية',
    unit: 'زي ورقة المعمل',
    source: 'cbc',
    any: {
      lo: 150000,
      hi: 400000,
      text: 'من ١٥٠,٠٠٠ لـ ٤٠٠,٠٠٠ (المصدر كاتب الوحدة بشكل غير واضح، قارني بوحدة ورقتك)',
    },
  },
  { id: 'mcv', group: 'صورة الدم (CBC)', name: 'MCV', unit: 'fL', source: 'cbc', any: labRangeBetween(80, 100, 'fL') },
  { id: 'mch', group: 'صورة الدم (CBC)', name: 'MCH', unit: 'pg', source: 'cbc', any: labRangeBetween(27, 32, 'pg') },
  {
    id: 'mchc',
    group: 'صورة الدم (CBC)',
    name: 'MCHC',
    unit: 'g/dL',
    source: 'cbc',
    other: inGrams(100),
    any: labRangeBetween(32, 36, 'g/dL'),
  },
  {
    id: 'fg',
    group: 'السكر',
    name: 'سكر صايم',
    unit: 'mg/dL',
    source: 'sugar',
    // From 20 on it may be a very low one in mg/dL.
    other: inMmol(20, 18),
    note: 'لو سكرك دلوقتي أقل من ٧٠، اشربي عصير أو مية بسكر على طول، وكلمي الدكتور قبل جرعة دوا السكر الجاية. في الحمل الحد أقل: سكر صايم ٩٢ أو أكتر ممكن يكون سكر حمل، والنتيجة يشوفها الدكتور الأسبوع ده.',
    any: labRangeBetween(70, 99, 'mg/dL'),
  },
  {
    id: 'a1c',
    group: 'السكر',
    name: 'السكر التراكمي (HbA1c)',
    unit: '%',
    source: 'a1c',
    other: { unit: 'mmol/mol', from: 20, toRange: (value) => value / 10.93 + 2.15 },
    note: 'الحمل والنزيف ونقل الدم وأنيميا التكسير بينزلوا الرقم ده، فممكن يبان أحسن من الحقيقة.',
    any: labRangeBelow(5.7, '%'),
  },
  {
    id: 'cr',
    group: 'الكلى',
    name: 'الكرياتينين',
    unit: 'mg/dL',
    source: 'creatinine',
    other: inMicromol(25, 88.4),
    note: 'في الحمل الكرياتينين بيبقى أقل من كده، فلو ٠٫٩ أو أكتر دكتور الحمل يشوف النتيجة النهارده.',
    m: labRangeBetween(0.7, 1.3, 'mg/dL'),
    f: labRangeBetween(0.5, 0.95, 'mg/dL'),
  },
  {
    id: 'bun',
    group: 'كيمياء الدم (CMP)',
    name: 'اليوريا (BUN)',
    unit: 'mg/dL',
    source: 'panel',
    note: 'لو ورقتك كاتبة Urea مش BUN، اقسمي رقمها على ٢٫١٤، واكتبي الناتج هنا. ولو كاتبة mmol/L، الرقم يتضرب في ٢٫٨.',
    any: { lo: 6, hi: 20, text: 'من 6 لـ 20 mg/dL (لتحليل BUN بس، ورقم Urea بيطلع الضعف)' },
  },
  {
    id: 'na',
    group: 'كيمياء الدم (CMP)',
    name: 'الصوديوم',
    unit: 'mmol/L',
    source: 'panel',
    any: labRangeBetween(135, 145, 'mmol/L'),
  },
  {
    id: 'k',
    group: 'كيمياء الدم (CMP)',
    name: 'البوتاسيوم',
    unit: 'mmol/L',
    source: 'panel',
    any: labRangeBetween(3.7, 5.2, 'mmol/L'),
  },
  {
    id: 'cl',
    group: 'كيمياء الدم (CMP)',
    name: 'الكلوريد',
    unit: 'mmol/L',
    source: 'panel',
    any: labRangeBetween(96, 106, 'mmol/L'),
  },
  {
    id: 'co2',
    group: 'كيمياء الدم (CMP)',
    name: 'ثاني أكسيد الكربون (CO2)',
    unit: 'mmol/L',
    source: 'panel',
    any: labRangeBetween(23, 29, 'mmol/L'),
  },
  {
    id: 'ca',
    group: 'كيمياء الدم (CMP)',
    name: 'الكالسيوم',
    unit: 'mg/dL',
    source: 'panel',
    other: inMmol(4, 4),
    note: 'المدى ده للكالسيوم الكلي (Total). لو ورقتك كاتبة Ionized، مداه أقل من كده بكتير، فقارني بالمكتوب في الورقة.',
    any: labRangeBetween(8.5, 10.2, 'mg/dL'),
  },
  {
    id: 'alb',
    group: 'كيمياء الدم (CMP)',
    name: 'الألبومين',
    unit: 'g/dL',
    source: 'panel',
    other: inGrams(10),
    any: labRangeBetween(3.4, 5.4, 'g/dL'),
  },
  {
    id: 'tp',
    group: 'كيمياء الدم (CMP)',
    name: 'البروتين الكلي',
    unit: 'g/dL',
    source: 'panel',
    other: inGrams(15),
    any: labRangeBetween(6, 8.3, 'g/dL'),
  },
  {
    id: 'bil',
    group: 'كيمياء الدم (CMP)',
    name: 'البيليروبين الكلي',
    unit: 'mg/dL',
    source: 'panel',
    other: inMicromol(50, 17.1),
    note: 'لو ورقتك كاتبة µmol/L، اقسمي رقمها على ١٧، واكتبي الناتج هنا.',
    any: labRangeBetween(0.1, 1.2, 'mg/dL'),
  },
  {
    id: 'tc',
    group: 'الدهون',
    name: 'الكوليسترول الكلي',
    unit: 'mg/dL',
    source: 'fats',
    other: inMmol(20, 38.67),
    note: lowerForSome,
    any: labRangeBelow(200, 'mg/dL'),
  },
  {
    id: 'ldl',
    group: 'الدهون',
    name: 'LDL',
    unit: 'mg/dL',
    source: 'fats',
    other: inMmol(12, 38.67),
    note: lowerForSome,
    any: labRangeBelow(100, 'mg/dL'),
  },
  {
    id: 'nonhdl',
    group: 'الدهون',
    name: 'Non-HDL',
    unit: 'mg/dL',
    source: 'fats',
    other: inMmol(15, 38.67),
    note: lowerForSome,
    any: labRangeBelow(130, 'mg/dL'),
  },
  {
    id: 'hdl',
    group: 'الدهون',
    name: 'HDL',
    unit: 'mg/dL',
    source: 'fats',
    other: inMmol(5, 38.67),
    m: { lo: 40, text: 'المصدر: ٦٠ أو أكتر هو الأفضل، وأقل من ٤٠ يعتبر منخفض (رجال)' },
    f: { lo: 50, text: 'المصدر: ٦٠ أو أكتر هو الأفضل، وأقل من ٥٠ يعتبر منخفض (ستات)' },
  },
];

export const labRangeGroups = [...new Set(adultLabRanges.map(({ group }) => group))];

/** The range that counts for this sex; none while a test that needs it waits for the answer. */
export const labRangeFor = (test: AdultLabTest, sex: string): LabRange | undefined => {
  if ('any' in test) return test.any;
  return sex === 'm' || sex === 'f' ? test[sex] : undefined;
};
