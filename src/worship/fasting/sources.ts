import { nhsConditionUrl, siteUrl } from '../../lib/sites';

/** The outside pages that the warnings rest on: [link text, address]. */
export const fastingSources = {
  bp: ['NHS, Blood pressure test', siteUrl('nhs', 'tests-and-treatments/blood-pressure-test/')],
  lowbp: ['NHS, Low blood pressure (hypotension)', nhsConditionUrl('low-blood-pressure-hypotension')],
  hypo: ['NHS, Low blood sugar (hypoglycaemia)', nhsConditionUrl('low-blood-sugar-hypoglycaemia')],
  water: [
    'NHS, Water, drinks and hydration',
    siteUrl('nhs', 'live-well/eat-well/food-guidelines-and-food-labels/water-drinks-nutrition/'),
  ],
  who: [
    'WHO EMRO, Stay healthy during Ramadan',
    siteUrl('emroPages', 'noncommunicable-diseases/campaigns/stay-healthy-during-ramadan.html'),
  ],
  duk: [
    'Diabetes UK, Diabetes and Ramadan',
    'https://www.diabetes.org.uk/guide-to-diabetes/managing-your-diabetes/ramadan',
  ],
  iftaInhaler: ['دار الإفتاء: بخاخة الربو', 'https://www.dar-alifta.org/ar/fatawa/18348'],
  // Newspapers that print the other fatwas.
  iftaSick: ['دار الإفتاء: إفطار المريض', 'https://www.elbalad.news/6862565'],
  iftaInsulin: ['دار الإفتاء: حقنة الأنسولين', 'https://cairo.seha24.net/1538550'],
  iftaPeriod: [
    'دار الإفتاء: قضاء أيام الدورة',
    'https://honna.elwatannews.com/news/details/2089962/%D8%AD%D9%83%D9%85-%D8%AA%D8%A3%D8%AE%D9%8A%D8%B1-%D8%A7%D9%84%D9%85%D8%B1%D8%A3%D8%A9-%D9%81%D9%8A-%D8%AA%D8%B9%D9%88%D9%8A%D8%B6-%D9%85%D8%A7-%D9%81%D8%A7%D8%AA%D9%87%D8%A7-%D9%85%D9%86-%D8%B5%D9%8A%D8%A7%D9%85-%D8%B1%D9%85%D8%B6%D8%A7%D9%86-%D8%A3%D8%AB%D9%86%D8%A7%D8%A1-%D8%A7%D9%84%D8%AD%D9%8A%D8%B6-%D8%A7%D9%84%D8%A5%D9%81%D8%AA%D8%A7%D8%A1-%D8%AA%D9%88%D8%B6%D8%AD',
  ],
  mayo: [
    'Mayo Clinic, Intermittent fasting',
    siteUrl(
      'mayoClinic',
      'healthy-lifestyle/nutrition-and-healthy-eating/expert-answers/intermittent-fasting/faq-20441303',
    ),
  ],
  kcal: [
    'NHS, Understanding calories',
    siteUrl('nhs', 'live-well/healthy-weight/managing-your-weight/understanding-calories/'),
  ],
} as const satisfies Record<string, readonly [caption: string, url: string]>;

export type FastingSourceKey = keyof typeof fastingSources;
