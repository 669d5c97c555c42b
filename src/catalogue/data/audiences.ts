import type { AudienceLabel } from './groups';

export const audienceRoutes: Readonly<Record<AudienceLabel, string>> = {
  الأطفال: '/children',
  'الشباب والبالغين': '/adults',
  'كبار السن': '/elderly',
  النساء: '/women',
};

/** The first sentences of each audience page. */
export const audienceIntroTexts: Readonly<Record<AudienceLabel, string>> = {
  الأطفال: 'أمراض بتصيب الأطفال أكتر، وأغلبها بيتمنع بالتطعيمات. الأعراض عند الأطفال محتاجة متابعة سريعة من الطبيب.',
  'الشباب والبالغين': 'أمراض شائعة في سن الشباب والكبار. بعضها (زي السكر والضغط) بيستمر مع العمر.',
  النساء:
    'صحة المرأة في كل مراحل العمر: الطفولة والبلوغ، وسن الإنجاب، والحمل والولادة، وسن اليأس، وكبيرات السن. أي أعراض أثناء الحمل محتاجة متابعة طبية.',
  'كبار السن': 'أمراض بتزيد مع التقدم في السن، والوقاية والمتابعة الدورية فيها مهمة.',
};
