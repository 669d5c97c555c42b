import { parseDecimalInput } from '../../lib/typedNumber';

export interface SweetRecord {
  /** Its name, and a line that describes it: both are shown and searched. */
  n: string;
  d: string;
  /** The portion that the calories belong to. */
  p?: string;
  /** Calories of a portion; missing where no source that was read gives them. */
  k?: number;
  src?: string;
  url?: string;
  note?: string;
}

export const sweetsSourceProgressCitation = 'Progress in Nutrition 2022;24(1):e2022025';
export const sweetsSourceProgressLink =
  'https://mattioli1885journals.com/index.php/progressinnutrition/article/view/11707';
export const sweetsSourceJordanCitation = 'Nutrition & Dietetics ٢٠٠٩;٦٦(١):٢٠-٢٦, جدول الأردن (تحليل معملي، مش مصري)';
export const sweetsSourceJordanLink = 'https://doi.org/10.1111/j.1747-0080.2008.01313.x';
export const sweetsSourceGulfReviewCitation =
  'دراسة GCC/قطر (PMC12787736، ٢٠٢٥): السعرات محسوبة مني من الجرامات (٤ للكربوهيدرات والبروتين، ٩ للدهون)';
export const sweetsSourceGulfReviewLink = 'https://pmc.ncbi.nlm.nih.gov/articles/PMC12787736/';

const progress = { src: sweetsSourceProgressCitation, url: sweetsSourceProgressLink };
const jordan = { src: sweetsSourceJordanCitation, url: sweetsSourceJordanLink };
const gulf = { src: sweetsSourceGulfReviewCitation, url: sweetsSourceGulfReviewLink };

export const ramadanSweets: readonly SweetRecord[] = [
  {
    n: 'كنافة (مصرية تقليدية)',
    d: 'عجين كنافة مفرود بالسمن أو الزيت، بحشو جبنة أو قشطة أو مكسرات، وبعد الفرن بتتسقى بقطر.',
    p: 'قطعة ٣×٣ سم',
    k: 255,
    ...progress,
    note: 'المصدر بيقول الكنافة السورية ٢٠٠ سعر لنفس الحجم، فالرقم بيختلف حسب المكونات.',
  },
  {
    n: 'كنافة بالجبنة (أردني)',
    d: 'طبقات كنافة وجبنة بالقطر.',
    p: 'قطعة ٥٠ جم',
    k: 184,
    ...jordan,
  },
  {
    n: 'كنافة مخشنة (أردني)',
    d: 'كنافة خشنة بالقطر.',
    p: 'قطعة ١٣٠ جم',
    k: 271,
    ...jordan,
  },
  {
    n: 'قطايف بالجبنة (أردني)',
    d: 'عجينة زي البان كيك محشية جبنة ومتسقية بالقطر.',
    p: 'قطعة ٤٠ جم',
    k: 100,
    ...jordan,
    note: 'الرقم ده من جدول الأردن، ومش لازم يطابق قطايف البيت المصري (مقلي أو مشوي بيفرق).',
  },
  {
    n: 'قطايف بالجوز (أردني)',
    d: 'عجينة قطايف محشية جوز ومتسقية.',
    p: 'قطعة ٤٥ جم',
    k: 133,
    ...jordan,
  },
  {
    n: 'قطايف عصافيري',
    d: 'قطايف صغيرة بحشو حلو.',
    p: '٦٠ جم (قطعتين)',
    k: 120,
    ...jordan,
  },
  {
    n: 'بسبوسة',
    d: 'كيك سميد بالقطر.',
    p: 'قطعة ٦٠ جم',
    k: 168,
    ...jordan,
    note: 'اسمها في الجدول "Bsboseh".',
  },
  {
    n: 'مهلبية',
    d: 'مهلبية باللبن والنشا.',
    p: 'نص كوب ١٤٥ جم',
    k: 178,
    ...jordan,
  },
  {
    n: 'رز باللبن',
    d: 'رز مطبوخ في اللبن والسكر.',
    p: 'نص كوب ١٣٠ جم',
    k: 210,
    ...jordan,
  },
  {
    n: 'زلابية',
    d: 'عجين مقلي في زيت وبيتسقى بقطر.',
    p: 'نص قطعة ٥٥ جم',
    k: 192,
    ...jordan,
  },
  {
    n: 'لقمة القاضي / عوامة',
    d: 'كور عجين مقلية ومتسقية بالقطر.',
    p: 'قطعتين صغيرتين ٤٠ جم',
    k: 141,
    ...gulf,
    note: 'محسوبة: كربوهيدرات ٢٨.١ + بروتين ١.٢ + دهون ٢.٦ جم.',
  },
  {
    n: 'عصير قمر الدين',
    d: 'مشروب من المشمش المجفف.',
    p: '١٠٠ جم',
    k: 38,
    ...progress,
    note: 'ممكن يكون أعلى بسبب السكر المضاف.',
  },
  {
    n: 'تمر',
    d: 'ثمر النخيل.',
  },
  {
    n: 'أم علي',
    d: 'حلى من العيش أو الرقاق باللبن والسكر والمكسرات.',
  },
  {
    n: 'بلح الشام',
    d: 'عجينة مقلية متسقية بالقطر.',
  },
  {
    n: 'عطايف',
    d: 'اسم تاني للقطايف.',
  },
  {
    n: 'خشاف',
    d: 'فواكه مجففة منقوعة.',
  },
];

export const normalizeSweetText = (text: string): string =>
  text
    .toLowerCase()
    .replace(/[\u064B-\u0652\u0640]/g, '')
    .replace(/[أإآ]/g, 'ا')
    .replace(/ى/g, 'ي')
    .replace(/ة/g, 'ه')
    // «رز بلبن» is «رز باللبن»
    .replace(/(^|\s)بال(?=..)/g, '$1ب');

const idleWords = 'اكلت حلويات حلوي حلو قطعه قطع حته حتت حصه حصص طبق صغيره كبيره صغير كبير'.split(' ');
/** Amounts without a digit. */
const spokenCounts = new Map([
  ['نص', 0.5],
  ['ربع', 0.25],
  ['حتتين', 2],
  ['قطعتين', 2],
]);
/** Dates have their own figures in the food table. */
const offered = ramadanSweets.filter(({ n }) => n !== 'تمر');

/** The sweets that a text like «أكلت كنافة ٢» may mean. */
export function findSweets(query: string): readonly SweetRecord[] {
  const words = normalizeSweetText(query.replace(/[0-9٠-٩.,]+/g, ' '))
    .split(/\s+/)
    .filter((word) => word.length > 1 && !idleWords.includes(word) && !spokenCounts.has(word));
  return offered.filter(({ n, d }) => {
    const text = normalizeSweetText(`${n} ${d}`);
    return words.every((word) => text.includes(word));
  });
}

/** How many the text says: the first number in it, when somebody can eat so many. */
export function sweetCount(query: string): number {
  const [typed] = /[0-9٠-٩]+([.,][0-9٠-٩]+)?/.exec(query) ?? [];
  if (!typed) return query.split(/\s+/).flatMap((word) => spokenCounts.get(word) ?? [])[0] ?? 1;
  const count = parseDecimalInput(typed);
  return count > 0 && count <= 50 ? count : 1;
}

export const isPiece = ({ p = '' }: SweetRecord): boolean => p.startsWith('قطعة ');
