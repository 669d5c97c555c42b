import { nhsConditionUrl, siteUrl, whoFactSheetUrl } from '../lib/sites';

export interface Source {
  url: string;
  label: string;
}

/** Every outside page that the written pages cite, once. Pages name them by id. */
export const sources = {
  gizaAmbulance: {
    url: siteUrl('giza', 'moderyat/Health%20Affairs/DisServices.aspx?ID=9'),
    label: 'محافظة الجيزة: خدمات الإسعاف',
  },
  panicAttack: {
    url: siteUrl('nhs', 'mental-health/conditions/panic-disorder/'),
    label: 'NHS: نوبة الهلع واضطراب الهلع',
  },
  epilepsy: { url: nhsConditionUrl('epilepsy'), label: 'NHS: الصرع' },
  seizureFirstAid: {
    url: 'https://www.epilepsysociety.org.uk/about-epilepsy/first-aid-epileptic-seizures',
    label: 'Epilepsy Society: أول إسعاف للنوبة',
  },
  nhsChildChoking: {
    url: nhsConditionUrl('baby/first-aid-and-safety/first-aid/how-to-stop-a-child-from-choking'),
    label: 'NHS: How to stop a child from choking',
  },
  nhsChildAccident: {
    url: nhsConditionUrl('pregnancy-and-baby/accidents-what-to-do'),
    label: 'NHS: What to do if your child has an accident',
  },
  nhsChildHeadInjury: {
    url: 'https://oxfordshire-healthiertogether.nhs.uk/parentscarers/worried-your-child-unwell/head-injury',
    label: 'NHS Healthier Together: Head injury',
  },
  nhsCuts: { url: 'https://111.wales.nhs.uk/cutsandgrazes', label: 'NHS 111 Wales: Cuts and grazes' },
  alderHeyBattery: {
    url: 'https://alderhey.nhs.uk/what-to-do-if-your-child-swallows-a-button-battery',
    label: 'Alder Hey (NHS): What to do if your child swallows a button battery',
  },
  whoRabies: { url: whoFactSheetUrl('rabies'), label: 'منظمة الصحة العالمية: السعار' },
  whoSnakebite: {
    url: siteUrl('who', 'teams/control-of-neglected-tropical-diseases/snakebite-envenoming/treatment'),
    label: 'منظمة الصحة العالمية: علاج لدغة الثعبان والإسعافات الأولية',
  },
  nhsBurns: { url: nhsConditionUrl('burns-and-scalds'), label: 'NHS: Burns and scalds' },
  // The nearest page: nobody could confirm the address of the newer one.
  nhsUrgentChildHelp: {
    url: nhsConditionUrl('baby/health/is-your-baby-or-toddler-seriously-ill'),
    label: 'NHS: متى تطلبي مساعدة طبية عاجلة للرضع والأطفال تحت ٥ سنين',
  },
  // The library's start page: nobody could confirm the address of the book.
  whoChildhoodIllness: {
    url: 'https://www.ncbi.nlm.nih.gov/books/',
    label: 'WHO: Integrated management of childhood illness in emergencies (NCBI Bookshelf)',
  },
  // The topic page: nobody could confirm the address of the page itself.
  nhsBreastfeedingAvoid: {
    url: siteUrl('nhs', 'start-for-life/baby/feeding-your-baby/breastfeeding/healthy-diet-when-breastfeeding/'),
    label: 'NHS: أكل ومشروبات تتجنب وقت الرضاعة',
  },
  nhsBreastfeedingDiet: {
    url: nhsConditionUrl('baby/breastfeeding-and-bottle-feeding/breastfeeding-and-lifestyle/diet'),
    label: 'NHS: الأكل الصحي وقت الرضاعة',
  },
  nhsChildMedicines: {
    url: nhsConditionUrl('baby/health/medicines-for-babies-and-children'),
    label: 'NHS: أدوية الرضع والأطفال',
  },
  nhsChildParacetamol: {
    url: siteUrl('nhs', 'medicines/paracetamol-for-children/common-questions-about-paracetamol-for-children/'),
    label: 'NHS: أسئلة عن خافض حرارة الأطفال',
  },
  nhsChildColds: {
    url: nhsConditionUrl('baby/health/colds-coughs-and-ear-infections-in-children'),
    label: 'NHS: البرد والكحة عند الأطفال',
  },
  quranText: { url: 'https://qul.tarteel.ai/', label: 'QUL: النص بالرسم العثماني' },
  // Start pages: nobody could confirm the addresses of the articles.
  iftaChildWorship: { url: 'https://www.dar-alifta.org/ar', label: 'دار الإفتاء المصرية: حكم تعويد الصبي على الطاعة' },
  iftaAblution: { url: 'https://www.dar-alifta.org/ar', label: 'دار الإفتاء المصرية: خطوات الوضوء' },
  iftaPrayer: { url: 'https://www.dar-alifta.org/ar', label: 'دار الإفتاء المصرية: كيفية أداء الصلاة' },
  azharChildPrayer: { url: 'https://www.azhar.eg/fatwacenter', label: 'التغطية المنشورة للخطوات العشر' },
} satisfies Record<string, Source>;

export type SourceId = keyof typeof sources;

/** The topic page: nobody could confirm the address of the page itself. */
export const eyeStrainSource = [
  siteUrl('aao', 'eye-health'),
  'الأكاديمية الأمريكية لطب العيون (AAO): Eye Strain and Sleepy Eyes (٢٠٢٣)',
] as const;
