import type { HubCategory } from './types';

/** The pages on infections that pass through sex: one list, shown in the men's and in the women's hub. */
export const sharedStiRoutes: readonly string[] = [
  '/d/syphilis',
  '/d/gonorrhoea',
  '/d/chlamydia',
  '/cx/genitalherpes',
  '/d/hpv',
  '/d/hiv',
  '/d/trichomoniasis',
  '/cx/molluscum',
  '/cx/urethritis',
  '/d/hepatitis-b',
  '/d/hepatitis-c',
  '/d/sti',
];

/** The sub-hubs in display order. `links` is the whole page list of each. */
export const mensHealthCategories: readonly HubCategory[] = [
  {
    id: 'prostate',
    label: 'البروستاتا والتبول',
    hint: 'التهاب وتضخم ومجرى البول',
    links: ['/cx/prostatitis', '/cx/bph', '/cx/urethritis'],
  },
  {
    id: 'testis',
    label: 'الخصية وكيس الصفن',
    hint: 'ألم وتورم والتواء',
    links: ['/cx/orchitis', '/cx/epididymitis', '/cx/varicocele', '/cx/hydrocele', '/cx/torsion'],
  },
  {
    id: 'function',
    label: 'الوظيفة والخصوبة',
    hint: 'صحة جنسية وهرمونات وإنجاب',
    links: [
      '/d/ed',
      '/cx/prematureejac',
      '/cx/delayedejac',
      '/d/male-infertility',
      '/cx/lowtestosterone',
      '/cx/lowlibido',
      '/cx/priapism',
    ],
  },
  {
    id: 'penis',
    label: 'الجلد والقلفة',
    hint: 'التهاب وضيق وانحناء',
    links: ['/cx/balanitis', '/cx/phimosis', '/cx/peyronie', '/cx/lichensclerosus'],
  },
  {
    id: 'sti',
    label: 'العدوى المنقولة جنسيا',
    hint: 'نفس الصفحات المشتركة مع النساء',
    links: sharedStiRoutes,
  },
  {
    id: 'mcancer',
    label: 'الكشف المبكر للرجال',
    hint: 'علامات السرطان والفحص',
    links: ['/cx/prostateawareness', '/cx/testisawareness', '/cx/penileawareness'],
  },
];

export const womensHealthCategories: readonly HubCategory[] = [
  {
    id: 'gyn',
    label: 'الرحم والمبايض والمهبل',
    hint: 'التكيس والبطانة والالتهابات',
    links: [
      '/d/pcos',
      '/d/endo',
      '/d/fibroid',
      '/cx/bv',
      '/d/candida',
      '/cx/pid',
      '/cx/ovariancyst',
      '/cx/prolapse',
      '/cx/vaginaldryness',
      '/cx/earlymenopause',
      '/cx/bartholin',
      '/cx/lichensclerosus',
      '/cx/vaginismus',
      '/cx/lowlibido',
      '/menstrual-symptoms',
      '/contraception',
      '/cx/rectovaginalfistula',
    ],
  },
  {
    id: 'fertility',
    label: 'الخصوبة والحمل',
    hint: 'تأخر الإنجاب ومضاعفات الحمل',
    links: [
      '/d/infert',
      '/cx/ectopic',
      '/cx/preeclampsia',
      '/cx/molar',
      '/d/gdm',
      '/d/miscarr',
      '/d/preterm',
      '/d/uti',
      '/d/pregcare',
      '/d/pregwarn',
      '/cx/placentapraevia',
      '/cx/abruption',
    ],
  },
  {
    id: 'breast',
    label: 'صحة الثدي',
    hint: 'ألم والتهاب وكتل وفحص',
    links: [
      '/cx/mastitis',
      '/cx/breastabscess',
      '/cx/breastpain',
      '/cx/breastlumps',
      '/d/breast-cancer',
      '/d/bse',
      '/d/bf',
    ],
  },
  { id: 'wsti', label: 'العدوى المنقولة جنسيا', hint: 'فحوصات ووقاية من غير وصم', links: sharedStiRoutes },
  {
    id: 'wcancer',
    label: 'الكشف المبكر للنساء',
    hint: 'عنق الرحم والمبيض والرحم',
    links: ['/d/cervical', '/cx/ovarianawareness', '/cx/wombawareness', '/d/breast-cancer'],
  },
];
