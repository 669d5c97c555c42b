import { defineStore } from '../../services/stores/store';
import { fieldsOf, textOf, textsOf } from '../../services/stores/storedJson';
import { ownWords, plainText } from '../../services/text/textPipeline';

/** What somebody wrote down on a good day, for a hard one. */
export interface CalmPlan {
  /** How they notice that they are upset */
  signs: string;
  /** What soothes them, in the order chosen */
  soothe: readonly string[];
  people: string;
  values: string;
  /** When and where they practise */
  when: string;
}

export const calmPlanSootheOptions = [
  'تنفس بطيء (صفحة تهدئة)',
  'أمشي شوية',
  'أذكر الله أو أقرا قرآن',
  'أكلم حد من دايرتي',
  'أغسل وشي وأغيّر المكان',
  'أسمع حاجة بحبها',
];

export const calmPlan = defineStore<CalmPlan>({
  key: 'kirot-calmplan-v1',
  read(json) {
    const stored = fieldsOf(json);
    return {
      ...stored,
      signs: textOf(stored.signs),
      soothe: textsOf(stored.soothe),
      people: textOf(stored.people),
      values: textOf(stored.values),
      when: textOf(stored.when),
    };
  },
});

export const calmPlanText = ({ signs, soothe, people, values, when }: CalmPlan): string =>
  plainText(
    [
      'خطتي للهدوء',
      `علامات إني متضايق: ${ownWords(signs)}`,
      `اللي بيهديني: ${soothe.join('، ')}`,
      `ناس أكلمهم: ${ownWords(people)}`,
      `اللي يهمني: ${ownWords(values)}`,
      `هتمرن امتى وفين: ${ownWords(when)}`,
      'للطوارئ: ١٢٣',
    ].join('\n'),
  );
