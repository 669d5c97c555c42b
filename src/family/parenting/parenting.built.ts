import { pageIconFor } from '../../catalogue/pictures/routeIcons';
import { defineGuide } from '../../kit/guide/guide';
import { adviceNote } from './adviceNote';

const row = (to: string, name: string, line: string) => ({ to, name, line, picture: pageIconFor(to) });

export default defineGuide({
  title: 'التربية السليمة',
  blocks: [
    { tool: 'greeting' },
    {
      rows: [
        row('/parenting-how', 'التربية السليمة إزاي', 'الحب أولًا، القدوة، الروتين، والكلام الواضح'),
        row(
          '/parenting-reward',
          'الثواب والعقاب من غير كبت أو أزمة نفسية',
          'الثواب أقوى من العقاب، والعقاب مش ضرب ولا إهانة',
        ),
        row('/parenting-naughty', 'لو ابنك شقي: الأسلوب الصح', 'الشقاوة طاقة وفضول، وإزاي توجهيها'),
        row('/parenting-police', 'شرطة الأطفال: إرشادات', 'إرشادات للتعامل مع الطفل اللي بيعند + خط نجدة الطفل ١٦٠٠٠'),
      ],
    },
    adviceNote,
  ],
});
