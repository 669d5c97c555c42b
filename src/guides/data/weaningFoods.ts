import { siteUrl } from '../../lib/sites';

/** The first foods of a baby. Notes name a food by group and English name: 'veg:asparagus'. */
export interface WeaningFoodGroup {
  id: string;
  t: string;
  items: readonly (readonly [english: string, arabic: string])[];
}

/** The page of an age follows. */
export const weaningSourceUrl = siteUrl('nhs', 'best-start-in-life/baby/weaning/what-to-feed-your-baby/');

export const weaningFoodGroups: readonly WeaningFoodGroup[] = [
  {
    id: 'veg',
    t: 'خضار',
    items: [
      ['asparagus', 'هليون'],
      ['avocado', 'أفوكادو'],
      ['broccoli', 'بروكلي'],
      ['butternut squash', 'قرع عسلي'],
      ['cabbage', 'كرنب'],
      ['carrots', 'جزر'],
      ['cauliflower', 'قرنبيط'],
      ['courgette', 'كوسة'],
      ['green beans', 'فاصوليا خضرا'],
      ['kale', 'كيل'],
      ['parsnips', 'جزر أبيض'],
      ['peas', 'بسلة'],
      ['peppers', 'فلفل رومي'],
      ['spinach', 'سبانخ'],
      ['swede', 'لفت سويدي'],
    ],
  },
  {
    id: 'fruit',
    t: 'فاكهة',
    items: [
      ['apples', 'تفاح'],
      ['bananas', 'موز'],
      ['blueberries', 'توت أزرق'],
      ['kiwi', 'كيوي'],
      ['mango', 'مانجا'],
      ['melon', 'شمام'],
      ['nectarines', 'نكتارين'],
      ['oranges', 'برتقال'],
      ['papaya', 'بابايا'],
      ['peach', 'خوخ'],
      ['pears', 'كمثرى'],
      ['pineapple', 'أناناس'],
      ['plums', 'برقوق'],
      ['raspberries', 'توت عُلّيق'],
      ['strawberries', 'فراولة'],
    ],
  },
  {
    id: 'starch',
    t: 'نشويات',
    items: [
      ['baby rice', 'أرز أطفال'],
      ['bread', 'عيش'],
      ['chapatti', 'شباتي'],
      ['cornmeal', 'دقيق ذرة'],
      ['maize', 'ذرة'],
      ['millet', 'دخن'],
      ['oatmeal', 'دقيق شوفان'],
      ['oats', 'شوفان'],
      ['pasta', 'مكرونة'],
      ['pitta bread', 'عيش بيتا'],
      ['porridge', 'عصيدة'],
      ['potato', 'بطاطس'],
      ['quinoa', 'كينوا'],
      ['rice', 'أرز'],
      ['sweet potato', 'بطاطا'],
      ['toast', 'توست'],
    ],
  },
  {
    id: 'prot',
    t: 'بروتين',
    items: [
      ['beans', 'فاصوليا'],
      ['beef', 'لحمة بقري'],
      ['chicken', 'فراخ'],
      ['egg', 'بيض'],
      ['fish (no bones)', 'سمك من غير شوك'],
      ['lamb', 'ضاني'],
      ['lentils', 'عدس'],
      ['pulses, such as chickpeas', 'بقوليات زي الحمص'],
      ['tofu', 'توفو'],
      ['turkey', 'ديك رومي'],
    ],
  },
  {
    id: 'dairy',
    t: 'ألبان (مبسترة)',
    items: [
      ['full-fat yoghurt', 'زبادي كامل الدسم سادة'],
      ['cheese', 'جبنة'],
    ],
  },
];
