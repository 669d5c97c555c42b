import type { HubCategory } from './types';

export const sportsInjuryCategories: readonly HubCategory[] = [
  { id: 'muscles', label: 'إصابات العضلات', hint: 'شد وتمزق وتقلص وكدمات' },
  { id: 'joints', label: 'الأربطة والمفاصل', hint: 'التواء وخلع وأربطة الركبة' },
  { id: 'tendons', label: 'الأوتار والغضاريف', hint: 'أكيليس وكفة الكتف والغضروف الهلالي' },
  { id: 'bones', label: 'إصابات العظام', hint: 'كسور وشرخ إجهادي' },
  { id: 'overuse', label: 'إصابات الإجهاد المزمن', hint: 'من كتر التدريب والاستخدام' },
  { id: 'headchest', label: 'الرأس والصدر', hint: 'ارتجاج وكدمات وضلوع' },
  { id: 'skinheat', label: 'الجلد والحرارة', hint: 'جروح وسحجات وضربة شمس' },
  { id: 'firstaid', label: 'الإسعاف والتأهيل والوقاية', hint: 'إسعافات أولية وعودة للملاعب' },
];
