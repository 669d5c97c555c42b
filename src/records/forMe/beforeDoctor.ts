import { localDateKey } from '../../lib/dates';
import { defineStore } from '../../services/stores/store';
import { fieldsOf, fillTexts, textsOf } from '../../services/stores/storedJson';
import { ownWords } from '../../services/text/textPipeline';

export const beforeDoctorSinceOptions = ['النهاردة', 'كام يوم', 'أسابيع', 'شهور', 'أكتر من سنة'] as const;
export const beforeDoctorTrendOptions = ['بتزيد', 'ثابتة', 'بتقل', 'بتيجي وتروح'] as const;
export const beforeDoctorQuestions = [
  'إيه الاحتمالات اللي ممكن تكون سبب المشكلة؟',
  'محتاجة تحاليل أو أشعة؟ وعشان إيه؟',
  'إيه الخطوات اللي أعملها في البيت وإيه اللي أتجنبه؟',
  'إمتى أرجعلك، وإيه العلامات اللي تخليني أروح الطوارئ؟',
  'هل أدويتي الحالية تتعارض مع أي حاجة؟',
] as const;

/** The second question, as older cards hold it. */
const formerQuestion = 'محتاج إيه من تحاليل أو أشعة، ولسه ليه؟';

/** `probOn` and `sinceOn` are the days on which `prob` and `since` were given: «امبارح» and «النهاردة» are true for one day. */
const blank = { who: '', prob: '', probOn: '', since: '', sinceOn: '', trend: '', meds: '', allergy: '', extra: '' };

/** `qs` are chosen questions, in the order in which they were chosen. */
export type BeforeDoctorCard = typeof blank & { qs: string[] };

export const blankBeforeDoctorCard: BeforeDoctorCard = { ...blank, qs: [] };

export const beforeDoctorCard = defineStore<BeforeDoctorCard>({
  key: 'kirot-bdoc-v1',
  read(json) {
    const stored = fieldsOf(json);
    return {
      ...fillTexts(blank, stored),
      qs: textsOf(stored.qs).map((text) => (text === formerQuestion ? beforeDoctorQuestions[1] : text)),
    };
  },
});

/** The card as it is read out or sent. */
export function beforeDoctorCardText(card: BeforeDoctorCard): string {
  const { who, prob, probOn, since, sinceOn, trend, meds, allergy, qs, extra } = card;
  const givenOn = (answer: string, day: string) =>
    answer && day && day !== localDateKey() ? ` (اتكتب يوم ${day})` : '';
  const own = (text: string) => (text ? ownWords(text) : '-');
  const questions = [...qs, ...(extra.trim() ? [ownWords(extra.trim())] : [])];
  return [
    'كارت زيارة الدكتور',
    `تاريخ: ${localDateKey()}`,
    `الدكتور/التخصص: ${own(who)}`,
    `المشكلة: ${own(prob)}${givenOn(prob, probOn)}`,
    `من إمتى: ${since || '-'}${givenOn(since, sinceOn)}`,
    `بتتطور: ${trend || '-'}`,
    `الأدوية اللي باخدها: ${own(meds)}`,
    `حساسية: ${own(allergy)}`,
    'أسئلتي:',
    ...questions.map((question, at) => `${at + 1}. ${question}`),
    '',
    'اتجهز في كيروت. معلومات من المستخدم نفسه.',
  ].join('\n');
}
