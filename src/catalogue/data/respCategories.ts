import type { HubCategory } from './types';

/** The sub-hubs in display order. `links` are pages of other catalogues, shown after the category's own. */
export const respCategories: readonly HubCategory[] = [
  { id: 'vascular', label: 'أوعية الرئة', hint: 'جلطات وضغط رئوي', links: [] },
  { id: 'pleura', label: 'الغشاء البلوري والطوارئ', hint: 'هواء وسوائل وضيق تنفس شديد', links: [] },
  { id: 'rcancer', label: 'أورام الرئة والكشف المبكر', hint: 'علامات الإنذار والفحوصات', links: [] },
  { id: 'nose', label: 'الأنف والجيوب', hint: 'حساسية وجيوب ونزيف', links: [] },
  { id: 'throat', label: 'الحلق والحنجرة', hint: 'لوز وحنجرة ونفس النوم', links: [] },
  {
    id: 'bronchi',
    label: 'القصبات والشعب',
    hint: 'ربو وانسداد رئوي',
    links: ['/d/asthma', '/d/copd'],
  },
  {
    id: 'infection',
    label: 'عدوى الرئة',
    hint: 'درن وإنفلونزا وكوفيد',
    links: ['/d/tuberculosis', '/d/influenza', '/d/covid'],
  },
  { id: 'tissue', label: 'أنسجة الرئة المزمنة', hint: 'تليف رئوي', links: ['/cx/ipf'] },
];
