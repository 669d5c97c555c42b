/** Questions that many ask, as a block of a page. */
export const commonQuestions = (items: readonly { q: string; a: string }[]) => ({
  questions: 'أسئلة شائعة',
  note: 'أسئلة شائعة مختارة من مصادر رسمية. القايمة بتتحدّث يدويا، مش بعدّاد أسئلة الزوار.',
  items,
});
