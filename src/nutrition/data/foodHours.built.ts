import { defineGuide } from '../../kit/guide/guide';
import { siteUrl } from '../../lib/sites';

export default defineGuide({
  title: 'ساعات الأكل',
  intro:
    'اختاري نوع الأكل، وقعد فين وكام ساعة، والحكم هيظهر حسب القواعد المنشورة. الحكم عن سلامة الأكل وحفظه بس، مش تشخيص ولا علاج.',
  sources: {
    fda: {
      org: 'FDA',
      title: 'Are You Storing Food Safely?',
      url: 'https://www.fda.gov/consumers/consumer-updates/are-you-storing-food-safely',
    },
    fsis: {
      org: 'USDA FSIS',
      title: 'Leftovers and Food Safety',
      url: 'https://www.fsis.usda.gov/food-safety/safe-food-handling-and-preparation/food-safety-basics/leftovers-and-food-safety',
    },
    outage: {
      org: 'FoodSafety.gov',
      title: 'Food Safety During Power Outage',
      url: 'https://www.foodsafety.gov/food-safety-charts/food-safety-during-power-outage',
    },
    who: {
      org: 'WHO خمس مفاتيح للأكل الآمن',
      title: 'Promoting safe food handling',
      url: siteUrl('who', 'activities/promoting-safe-food-handling'),
    },
  },
  blocks: [
    { tool: 'verdict' },
    {
      fold: 'لو حد أكل منه وتعب',
      blocks: [
        {
          p: 'ابدأي بمحلول الجفاف على رشفات صغيرة، والباقي في صفحة [الإسهال](/d/diarrhoea). كلمي الدكتور لو اللي تعب طفل صغير أو حامل.',
        },
        {
          seek: [
            'diarrhoea-like-water-and-weak',
            'after-fesikh-blurred-or-cannot-swallow',
            'after-fish-numb-lips',
            'after-bloody-diarrhoea-pale-or-little-urine',
            'child-vomits-everything',
            'vomit-diabetic',
            'pregnant-fever',
            'vomit-keeps-no-water',
            'diarrhoea-with-blood',
            'diarrhoea-baby-or-old',
          ],
        },
      ],
    },
    { heading: 'قواعد سريعة' },
    {
      points: [
        'الأكل اللي بيبوظ يقعد برة ساعتين بالكتير، أو ساعة واحدة لو الجو حر جدا (FDA). ورضعة البيبي تخلص في ساعة من أول ما يبدأها، وباقيها يترمي. واللحمة المتلجة تسيح في التلاجة، مش برة.',
        'البكتيريا بتكتر بسرعة في الأكل الدافي: من ٤ لـ ٦٠ درجة تقريبا (USDA). وبعضها بيسيب سم مش بيروح بالتسخين ولا الغلي. والعلبة المنفوخة تترمي من غير ما تتفتح.',
        'البواقي اللي دخلت التلاجة بدري تتاكل في يومين (NHS)، والرز في يوم. وتتسخن مرة واحدة بس، لحد ما يطلع بخار.',
        'لو الكهربا قطعت، التلاجة المقفولة بتحفظ الأكل لحد ٤ ساعات، والفريزر المليان لحد ٤٨ ساعة (FoodSafety.gov). لو كان فيها أنسولين، كملي جرعاتك وقيسي السكر أكتر، واسألي الصيدلي لو لازم غيره. وأي دوا تاني فيها، اسأليه قبل ما يتاخد.',
        'ممنوع تدوقي الأكل عشان تعرفي هو آمن ولا لأ.',
      ],
    },
    { before: 'المصادر: ', sources: ['fda', 'fsis', 'outage', 'who'], after: '.' },
    { heading: 'خمس مفاتيح من WHO للأكل الآمن' },
    {
      steps: [
        'اغسلي إيديكي، ونضفي السكينة والرخامة قبل الطبخ وبعده.',
        'افصلي اللحمة والفراخ والسمك النيين عن الأكل الجاهز.',
        'اطبخي الأكل لحد ما يستوي من جوه، وسخني البايت كله كويس.',
        'خلي الأكل الساقع في التلاجة، والسخن على النار لحد ما يتاكل.',
        'استخدمي مية نضيفة وأكل طازة ولبن مبستر أو مغلي، واغسلي الخضار والفاكهة.',
      ],
    },
    { links: [['/safe-food', 'المفاتيح الخمسة بالتفصيل']] },
  ],
});
