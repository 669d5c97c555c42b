import { beforePainkillers } from '../../catalogue/data/medicineWarnings';
import { seek } from '../../lib/danger/danger';
import { topicGuide } from '../topicGuide';
import drawings from './drawings.pictures.json';
import icons from './sections.pictures.json';

const oralSources = {
  'NHS-CARE': {
    org: 'NHS',
    title: 'Take care of your teeth and gums',
    url: 'https://www.nhs.uk/live-well/healthy-teeth-and-gums/take-care-of-your-teeth-and-gums/',
  },
  'NHS-GUM': { org: 'NHS', title: 'Gum disease', url: 'https://www.nhs.uk/conditions/gum-disease/' },
  'NHS-PAIN': { org: 'NHS', title: 'Toothache', url: 'https://www.nhs.uk/symptoms/toothache/' },
  MAYO: {
    org: 'Mayo Clinic',
    title: 'Toothache: First aid',
    read: '2026-12-30',
    url: 'http://www.mayoclinic.com/health/first-aid-toothache/FA00013',
  },
  'NHS-CHIP': {
    org: 'NHS',
    title: 'Chipped, broken or cracked tooth',
    read: '2026-12-30',
    url: 'https://111.wales.nhs.uk/encyclopaedia/ch/article/chipped,brokenorcrackedtooth',
  },
  MSD: {
    org: 'MSD Manual',
    title: 'Complications after dental treatment',
    read: '2026-12-30',
    url: 'https://www.msdmanuals.com/en-jp/home/mouth-and-dental-disorders/urgent-dental-problems/complications-after-dental-treatment',
  },
  EXTRACTION: {
    org: 'Fee Dental',
    title: 'Care advice following extractions',
    read: '2026-12-30',
    url: 'https://www.feedental.ie/care-advice-following-extractions/',
  },
  'NHS-BREATH': {
    org: 'NHS',
    title: 'Bad breath',
    read: '2026-12-30',
    url: 'https://torbayandsouthdevonenhancedaccess.nhs.uk/health-a-z/?condition=bad-breath%2F',
  },
  'NHS-ULCER': {
    org: 'NHS',
    title: 'Mouth ulcers',
    read: '2026-12-30',
    url: 'https://1stchoicepharmacy.co.uk/nhs_conditions_mouth-ulcers',
  },
  'NHS-THRUSH': {
    org: 'NHS',
    title: 'Oral thrush',
    read: '2026-12-30',
    url: 'https://1stchoicepharmacy.co.uk/nhs_conditions_oral-thrush-mouth-thrush',
  },
  'MHRA-GEL': {
    org: 'MHRA',
    title: 'Miconazole oral gel and warfarin',
    read: '2026-12-30',
    url: 'https://medicines.necsu.nhs.uk/miconazole-daktarin-oral-gel-_-interaction-with-warfarin',
  },
  GRIND: {
    org: 'West Street Dental Practice',
    title: 'Mouth guards',
    read: '2026-12-30',
    url: 'http://weststreetdentalpractice.com/mouth-guards/',
  },
  WHITEN: {
    org: 'Neem Tree Dental',
    title: 'At home teeth whitening kits',
    read: '2026-12-30',
    url: 'https://www.chad.co.uk/health/at-home-teeth-whitening-kits-dentist-dangers-4832433',
  },
  MOUTHWASH: {
    org: 'Grandville Pediatric Dentistry',
    title: 'Is mouthwash safe for kids?',
    read: '2026-12-31',
    url: 'https://grandvillepediatricdentistry.com/is-mouthwash-safe-for-kids',
  },
  RADIATION: {
    org: 'Sharecare',
    title: 'Dental visit before radiotherapy for head and neck cancer',
    read: '2026-12-31',
    url: 'https://www.sharecare.com/health/head-and-neck-cancer-treatment/dentist-radiotherapy-head-neck-cancer',
  },
  'EHA-TEETH': {
    org: 'هيئة الرعاية الصحية المصرية (مصري رسمي)',
    title: '٩ نصائح للحفاظ على صحة أسنانك',
    url: 'https://eha.gov.eg/ar/',
  },
};

export default topicGuide({
  title: 'صحة الفم واللثة',
  forHim: 'ليك انت كمان',
  partner:
    'هنا إزاي تحافظ على سنانك ولثتك، وإمتى نزيف اللثة يبقى مشكلة وألم السنان يبقى طوارئ. الكشف المنتظم أرخص من الحشو والخلع.',
  intro:
    'غسيل كل يوم وكشف بانتظام بيحافظوا على سنانك. سنة وقعت، أو حاجة بتوجعك أو وارمة؟ افتحي «وجع السنان». البق مش بيتفتح، أو التورم وصل للعين أو الرقبة؟ روحي الطوارئ فورا.',
  sources: oralSources,
  shown: 'publisher',
  tabs: [
    {
      name: 'كل يوم',
      note: 'أغلب مشاكل البق بتبدأ بحاجة بسيطة: غسيل سنان مش منتظم، وسكر كتير.',
      blocks: [
        {
          drawing: drawings.brush,
          lead: 'مرتين في اليوم، دقيقتين كل مرة، وبعدها اتفلي ومتشطفيش',
          cites: [
            ['NHS-CARE', 'NHS'],
            ['NHS-GUM', 'NHS'],
          ],
        },
        {
          drawing: drawings.floss,
          lead: 'بين السنان كل يوم:',
          text: 'خيط سنان، أو فرشة صغيرة بتدخل بين السنان.',
          cites: [['NHS-CARE', 'NHS']],
        },
        {
          fold: 'التفريش',
          icon: icons.brush,
          blocks: [
            {
              points: [
                ['السنان تتغسل مرتين في اليوم، بمعجون فيه فلورايد، ومرة منهم قبل النوم.', 'NHS-CARE'],
                ['كل مرة تاخد حوالي دقيقتين، والفرشة تتغير كل ٣ شهور.', 'NHS-PAIN', 'NHS-GUM'],
                ['بعد الغسيل المعجون يطلع من البق من غير شطف بمية. كده الفلورايد بيفضل على السنان.', 'NHS-GUM'],
              ],
            },
          ],
        },
        {
          fold: 'بين السنان',
          icon: icons.brush,
          blocks: [
            {
              points: [
                ['بين السنان يتنضف كل يوم، بخيط أو بفرشة صغيرة.', 'NHS-CARE'],
                [
                  'غسول البق له وقت تاني، مش بعد غسيل السنان على طول. ومش لطفل أقل من ٦ سنين، لأنه ممكن يبلعه. لو شرب من الإزازة، روحي بيه الطوارئ فورا.',
                  'NHS-GUM',
                  'MOUTHWASH',
                ],
              ],
            },
          ],
        },
        {
          fold: 'ريحة البق والقرح واللسان الأبيض',
          icon: icons.help,
          blocks: [
            {
              points: [
                [
                  `ريحة البق: نضفي لسانك براحة مرة في اليوم، ونضفي بين السنان. ولو فيه طقم، يتقلع بالليل ويتنضف. لو الريحة كملت كام أسبوع، دكتور الأسنان يشوف السبب.`,
                  'NHS-BREATH',
                ],
                [
                  `قرحة البق غالبا بتخف لوحدها في أسبوع أو اتنين. خلي الأكل طري ومن غير شطة ولا ليمون، واسألي الصيدلي عن حاجة تهدي الألم. ${seek('mouth-ulcer-three-weeks')}`,
                  'NHS-ULCER',
                ],
                [
                  `اللسان الأبيض عند الكبار: لو البياض بيتمسح ومكانه أحمر، ده غالبا فطر. ${seek('mouth-thrush-grown-up')} قولي لو بتاخدي دوا سيولة، لأن جل الفطر ممكن يسبب نزيف معاه. الباقي في [صفحة الفطريات](/d/candida).`,
                  'NHS-THRUSH',
                  'MHRA-GEL',
                ],
                [
                  `الجز على السنان بالليل له واقي بيعمله دكتور الأسنان. والتبييض مكانه عنده كمان، لأن أطقم النت ممكن تأذي السنان.`,
                  'GRIND',
                  'WHITEN',
                ],
              ],
            },
          ],
        },
        {
          fold: 'السكر والدخان',
          icon: icons.food,
          blocks: [
            {
              points: [
                ['الحلويات والمشروبات اللي فيها سكر مكانها مع الأكل، مش على مدار اليوم.', 'NHS-CARE'],
                ['السجاير والشيشة بيتعبوا اللثة. البعد عنهم بيفرق.', 'NHS-GUM'],
                ['الأكل الصحي والحركة وقلة الكحول بيفيدوا البق كمان.', 'NHS-CARE'],
              ],
            },
          ],
        },
      ],
    },
    {
      name: 'اللثة',
      note: 'اللثة اللي بتنزف مش حاجة عادية نستنى عليها.',
      blocks: [
        {
          fold: 'الأعراض',
          icon: icons.tooth,
          blocks: [
            {
              points: [
                ['اللثة بتنزف مع الفرشة أو الخيط أو عضة حاجة ناشفة. وبتبقى حمرا ووارمة وبتوجع.', 'NHS-GUM'],
                [
                  'لو اتسابت، ريحة البق وطعمه بيتغيروا، واللثة بتبعد عن السنان. وبعد كده السنان ممكن تتهز أو تقع، أو يطلع خراج.',
                  'NHS-GUM',
                ],
                ['السبب طبقة بتلزق على السنان (البلاك) لما مش بتتشال بالغسيل.', 'NHS-GUM'],
              ],
            },
          ],
        },
        {
          fold: 'امتى تروحي لدكتور أسنان',
          icon: icons.tooth,
          blocks: [
            {
              points: [
                [
                  `${seek('gum-very-sore-or-teeth-loose', 'bruises-without-a-knock')} ${seek('mouth-ulcer-three-weeks')}`,
                  'NHS-GUM',
                ],
                [
                  `${seek(['tooth-pain-two-days', 'اللثة بتنزف أو بتوجع'])} ونفس الكلام للطفل لو لثته بتنزف وبتوجعه.`,
                  'NHS-GUM',
                ],
                ['العلاج على قد الحالة: في الأول تنضيف ونصايح للبيت، وفي الحالات الشديدة أخصائي لثة.', 'NHS-GUM'],
              ],
            },
          ],
        },
        {
          fold: 'ناس تحتاج متابعة أكتر',
          icon: icons.warn,
          blocks: [
            {
              points: [
                [
                  `في الحمل، ومع السكر، زيارة دكتور الأسنان تبقى بانتظام.\nقولي له قبل أي خلع أو تنضيف لو:\n- عندك صمام صناعي أو عيب قديم في القلب، أو جالك ميكروب في القلب قبل كده، أو عندك مرض في التجلط.\n- بتاخدي كيماوي أو دوا هشاشة أو سيولة.\n- أخدتي إشعاع على الراس أو الرقبة.\nدوا السيولة مايقفش من غير الدكتور اللي كتبه.`,
                  'NHS-GUM',
                  'RADIATION',
                ],
              ],
            },
          ],
        },
      ],
    },
    {
      name: 'وجع السنان',
      note: 'المسكن أو المضاد الحيوي لوحدهم مش بيعالجوا السنان، لازم دكتور أسنان.',
      blocks: [
        {
          // A tooth that was knocked out has minutes.
          fold: 'امتى تروحي',
          icon: icons.warn,
          warn: true,
          blocks: [
            {
              points: [
                [
                  `${seek('tooth-swelling-hard-to-breathe-or-swallow', 'throat-cannot-swallow-saliva', ['jaw-pain-with-effort-or-sweat', 'ألم الفك بدأ مع المشي، أو معاه عرق أو نهجان'])}\n${seek('tooth-swelling-eye-or-neck', 'tooth-extraction-bleeds')}`,
                  'NHS-PAIN',
                ],
                [
                  `${seek('tooth-knocked-out')} امسكي السنة من فوق مش من الجدر، واشطفيها ثواني، ورجعيها مكانها. لو مش راضية ترجع، حطيها في لبن. السنة اللبنية ماترجعش مكانها، ودكتور الأسنان يشوف الطفل النهارده.`,
                  'NHS-PAIN',
                ],
                [
                  `${seek('tooth-lost-then-cough', 'jaw-hit-bite-changed')}\nولو الخبطة هزت سنة أو عوجتها، دكتور الأسنان يشوفها النهارده.`,
                  'NHS-PAIN',
                ],
                [
                  `${seek('tooth-swelling-face')} وروحي لدكتور الأسنان كمان لو المسكن مش بيفرق. ${seek(['tooth-pain-two-days', 'ألم السنان كمل يومين'])}`,
                  'NHS-PAIN',
                ],
                ['روحي لدكتور أسنان، لأن الدكتور العادي مش بيعالج السنان.', 'NHS-PAIN'],
              ],
            },
          ],
        },
        {
          fold: 'تعملي إيه وانتي مستنية',
          icon: icons.food,
          blocks: [
            {
              points: [
                [
                  `اسألي الصيدلي عن مسكن مناسب. ولو الألم عند طفل، اسأليه قبل ما تديله أي حاجة. ${beforePainkillers} ${seek('paracetamol-too-much')}`,
                  'NHS-PAIN',
                ],
                [
                  'للكبار بس: مضمضة بمية دافية فيها ملح. الأطفال لأ. المسكن يتبلع، لأن قرص الأسبرين على السنة بيحرق اللثة.',
                  'NHS-PAIN',
                  'MAYO',
                ],
                ['الأكل يبقى طري، والفرشة ناعمة، ومن غير خيط حوالين السنة اللي بتوجع.', 'NHS-PAIN'],
                ['من غير حاجة حلوة قوي أو سخنة أو ساقعة، ومن غير سجاير.', 'NHS-PAIN'],
              ],
            },
          ],
        },
        {
          fold: 'سنة اتكسرت، أو حشو وقع، أو ضرس اتخلع',
          icon: icons.tooth,
          blocks: [
            {
              points: [
                [
                  'السنة المكسورة أو الحشو اللي وقع لازم لهم دكتور أسنان، حتى من غير ألم. حطي الحتة المكسورة في لبن وخديها معاكي. ولحد الميعاد، امضغي على الناحية التانية.',
                  'NHS-CHIP',
                ],
                [
                  `بعد الخلع، عضي على شاش نص ساعة. وأول يوم من غير سجاير ولا مضمضة ولا حاجة سخنة. والأكل يستنى لحد ما البنج يروح. لو الألم زاد فجأة بعد يومين أو ٣، ارجعي لدكتور الأسنان.`,
                  'MSD',
                  'EXTRACTION',
                ],
              ],
            },
          ],
        },
        {
          fold: 'السبب غالبًا إيه',
          icon: icons.tooth,
          blocks: [
            {
              points: [
                [
                  'أكتر الأسباب: تسوس، أو خراج، أو سنة مشروخة، أو حشو وقع، أو ضرس العقل، أو تقويم، أو اللثة، أو الجز على السنان.',
                  'NHS-PAIN',
                ],
                ['وأحيانا السنان بتبقى حساسة بس.', 'NHS-PAIN'],
              ],
            },
          ],
        },
      ],
    },
    {
      name: 'فحص الأسنان',
      note: 'الكشف بيلاقي المشكلة قبل ما توجع، وقبل ما علاجها يغلى.',
      blocks: [
        {
          fold: 'كل قد إيه',
          icon: icons.clock,
          blocks: [
            {
              points: [
                ['اكشفي بانتظام، حتى لو مفيش أي شكوى.', 'NHS-CARE'],
                ['لو عدت سنتين من غير كشف، احجزي ميعاد. ولأقل من ١٨ سنة، لو عدت سنة.', 'NHS-GUM'],
                ['المشكلة اللي بتستنى كتير ممكن تصليحها يصعب، أو مايبقاش ممكن.', 'NHS-CARE'],
              ],
            },
          ],
        },
        {
          fold: 'الفحص بيعمل إيه',
          icon: icons.clock,
          blocks: [
            {
              points: [
                ['الدكتور بيبص على السنان واللثة. ولو الحالة أصعب، بيحولك لأخصائي.', 'NHS-GUM'],
                [
                  'في بريطانيا: الخدمة العامة بتغطي الحشو وعلاج العصب، والزراعة في حالات معينة بس. في مصر اسألي عن التكلفة قبل العلاج.',
                  'NHS-CARE',
                ],
              ],
            },
          ],
        },
      ],
    },
  ],
  also: [
    ['/teeth', 'أسنان الأطفال'],
    ['/diabetes', 'متابعة السكر'],
    ['/smoking', 'التدخين'],
  ],
  sourcesNote:
    'كلها اتقرت في ديسمبر ٢٠٢٦. الصفحات إنجليزي، والعربي هنا صياغتنا لمعناها. واللي عليه «بريطانيا» ماشي هناك بس.',
  egypt: 'فيه مصدر مصري رسمي عن صحة البق والسنان، وهو هيئة الرعاية الصحية.',
  gaps: 'ما قريناش صفحة لوزارة الصحة المصرية نفسها عن الموضوع ده، والمصدر المصري اللي هنا هيئة الرعاية الصحية. مفيش رقم مصري لانتشار التسوس أو التهاب اللثة. العلاج المجاني وأرقام الطوارئ في المصدر بريطانية. ومفيش هنا جرعات: المسكن اللي من الصيدلية بيختاره الصيدلي معاكي.',
});
