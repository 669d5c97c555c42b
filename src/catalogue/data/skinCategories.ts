import type { HubCategory } from './types';

export const skinCategories: readonly HubCategory[] = [
  { id: 'pigment', label: 'لون الجلد والتصبغات', hint: 'بهاق واسمرار' },
  { id: 'immune', label: 'المناعة وفقاقيع الجلد', hint: 'ذئبة وفقاع وفقعان' },
  { id: 'tumors', label: 'أورام وتغيرات الجلد', hint: 'علامات الكشف المبكر' },
  { id: 'sweat', label: 'العرق والحرارة', hint: 'زيادة العرق والطفح الحراري' },
  { id: 'thick', label: 'خشونة وسماكة الجلد', hint: 'جلد الوزة والسماك والكالو' },
  { id: 'childskin', label: 'جلد الأطفال', hint: 'حفاض وقشرة وطفح' },
  { id: 'inflammatory', label: 'التهابات جلدية أخرى', hint: 'وردية وحزاز والتهاب الغدد' },
  { id: 'hair', label: 'الشعر والفروة', hint: 'تساقط وقشرة' },
  { id: 'nails', label: 'الأظافر', hint: 'فطريات وظفر غائر' },
  { id: 'fungal', label: 'فطريات الجلد', hint: 'قدم الرياضي والسعفة' },
  { id: 'bacterial', label: 'بكتيريا الجلد', hint: 'دمامل والتهابات' },
  { id: 'viral', label: 'فيروسات الجلد', hint: 'هربس وحزام وثآليل' },
  { id: 'allergy', label: 'حساسية الجلد', hint: 'شرى وتورم وتماسي' },
  { id: 'parasitic', label: 'طفيليات الجلد', hint: 'جرب وقمل وبق' },
];
