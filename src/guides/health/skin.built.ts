import { seek } from '../../lib/danger/danger';
import { topicGuide } from '../topicGuide';
import drawings from './drawings.pictures.json';
import icons from './sections.pictures.json';

const egyptianAuthority = 'هيئة الرعاية الصحية المصرية (مصري رسمي)';

const skinSources = {
  'WHO-UV': {
    org: 'WHO (عالمي)',
    title: 'Ultraviolet radiation',
    url: 'https://www.who.int/news-room/fact-sheets/detail/ultraviolet-radiation',
  },
  'WHO-EGYPT': {
    org: 'WHO (عالمي)',
    title: 'UV levels in Egypt (Daily News Egypt)',
    url: 'https://dailynewsegypt.com/?p=57930',
    read: '2026-12-30',
  },
  'NHS-BURN': { org: 'NHS', title: 'Sunburn', url: 'https://www.nhs.uk/conditions/sunburn/' },
  'NHS-MOLE': { org: 'NHS', title: 'Moles', url: 'https://www.nhs.uk/conditions/moles/' },
  'NHS-ECZ': { org: 'NHS', title: 'Atopic eczema', url: 'https://www.nhs.uk/conditions/atopic-eczema/' },
  'NHS-ECZ-CARE': {
    org: 'NHS',
    title: 'Atopic eczema: treatment',
    url: 'https://nicswell.co.uk/conditions-and-treatments/atopic-eczema/treatment',
    read: '2026-12-30',
  },
  'NHS-DRY': {
    org: 'NHS',
    title: 'Self care: mild dry skin',
    url: 'https://www.brocklebank-practice.co.uk/mild-dry-skin',
    read: '2026-12-30',
  },
  'HSE-LIPS': {
    org: 'HSE',
    title: 'Sore or dry lips',
    url: 'https://www2.hse.ie/conditions/sore-or-dry-lips/',
    read: '2026-12-30',
  },
  BIRTHMARK: {
    org: 'NHS',
    title: 'Birthmarks',
    url: 'https://111.wales.nhs.uk/encyclopaedia/b/article/birthmarks',
    read: '2026-12-30',
  },
  'SUN-MEDICINES': {
    org: 'Cape Cod Healthcare',
    title: 'Don’t mix this with the sun',
    url: 'https://www.capecodhealth.org/medical-services/primary-care/dont-mix-this-with-the-sun/',
    read: '2026-12-30',
  },
  'MOLE-BACK': {
    org: 'AAD',
    title: 'Moles: Diagnosis and treatment',
    url: 'https://aad.org/public/diseases/a-z/moles-treatment',
    read: '2026-12-31',
  },
  TRANSPLANT: {
    org: 'British Association of Dermatologists',
    title: 'Skin cancer advice for organ transplant recipients',
    url: 'https://www.skinhealthinfo.org.uk/condition/skin-cancer-in-organ-transplant-recipients/',
    read: '2026-12-31',
  },
  'EHA-ECZ': {
    org: egyptianAuthority,
    title: 'علاج الإكزيما',
    url: 'https://eha.gov.eg/en/medical-info/eczema-treatment/eczema-treatment/',
  },
  'EHA-BURN': { org: egyptianAuthority, title: 'الإسعافات الأولية للحروق', url: 'https://eha.gov.eg/ar/' },
  'EHA-HEAT': { org: egyptianAuthority, title: 'الإجهاد الحراري', url: 'https://eha.gov.eg/ar/' },
  'EHA-PRICK': {
    org: egyptianAuthority,
    title: 'حمو النيل عند الأطفال',
    url: 'https://eha.gov.eg/en/medical-info/prickly-heat-heat-rash-in-infants/prickly-heat-heat-rash-in-infants/',
  },
};

export default topicGuide({
  title: 'صحة الجلد والشمس',
  forHim: 'ليك انت كمان',
  partner:
    'الشمس في مصر قوية أغلب السنة، مش في المصيف بس. هنا إزاي تحمي جلدك، وتعمل إيه لو اتحرق، وإمتى الوحمة لازم لها كشف، وإيه الإكزيما.',
  intro: 'الشمس حرقت جلدك؟ اطلعي منها، وبرّديه بمية باردة من غير تلج. وحمة شكلها بيتغير؟ افتحي «الوحمات».',
  sources: skinSources,
  shown: 'first',
  tabs: [
    {
      name: 'الشمس والحماية',
      note: 'الحماية من الشمس مش رفاهية. أغلب سرطان الجلد سببه الأشعة فوق البنفسجية.',
      blocks: [
        {
          drawing: drawings.sun,
          lead: 'كريم شمس SPF ٣٠ على الأقل، وتعيديه كل ساعتين وبعد العوم',
          cites: [['NHS-MOLE', 'NHS']],
        },
        {
          fold: 'ليه الحماية',
          icon: icons.sun,
          blocks: [
            {
              points: [
                ['الأشعة فوق البنفسجية أكبر سبب لسرطان الجلد. بتيجي من الشمس، ومن أجهزة التان.', 'WHO-UV'],
                [seek('mole-changing-or-sore-not-healing'), 'NHS-MOLE'],
                ['في ٢٠٢٠ اتشخص في العالم أكتر من مليون ونص حالة سرطان جلد، وأكتر من ١٢٠ ألف ماتوا بسببه.', 'WHO-UV'],
                ['الشمس الكتير في الطفولة والشباب بترفع الاحتمال بعدين.', 'WHO-UV'],
                ['شوية منها بيفيدوا الجسم، عشان فيتامين د. المطلوب حماية، مش هروب من الشمس خالص.', 'WHO-UV'],
              ],
            },
          ],
        },
        {
          fold: 'إزاي تحمي نفسك',
          icon: icons.shirt,
          blocks: [
            {
              points: [
                ['احمي جلدك لما مؤشر الأشعة (UV) يبقى ٣ أو أكتر.', 'WHO-UV'],
                ['الأشعة ممكن تبقى عالية والسما مغيمة. والمية والرمل والتلج بيعكسوها عليكي.', 'WHO-UV'],
                [
                  'خليكي في الضل من ١١ الصبح لـ ٤ العصر، لأن شمس مصر أقوى ما تكون وقتها. والرضيع أقل من ٦ شهور يفضل في الضل على طول.',
                  'WHO-EGYPT',
                  'NHS-MOLE',
                ],
                ['البسي هدوم تغطي جلدك، وكاب عريض يغطي وشك ورقبتك، ونضارة شمس.', 'WHO-UV', 'NHS-MOLE'],
                [
                  'حطي كريم شمس SPF ٣٠ على الأقل ومكتوب عليه UVA، وحطيه تاني كل ساعتين وبعد العوم.',
                  'NHS-MOLE',
                  'WHO-UV',
                ],
                [
                  'بعض الأدوية بتخلي الشمس تحرق أسرع، زي كريمات حب الشباب وجل المسكن وأنواع من المضاد الحيوي ودوا الضغط. اسألي الصيدلي عن دواكي، وماتوقفيهوش من نفسك.',
                  'SUN-MEDICINES',
                ],
                ['بلاش أجهزة تان ولا سراير تان.', 'NHS-MOLE'],
              ],
            },
          ],
        },
      ],
    },
    {
      name: 'حروق الشمس',
      note: 'حرق الشمس إصابة في الجلد، وأغلبه بيخف في أسبوع.',
      blocks: [
        {
          drawing: drawings.sunburn,
          lead: 'اطلعي من الشمس وبرّدي الجلد بمية باردة، وبلاش تلج ولا فازلين',
          cites: [['NHS-BURN', 'NHS']],
        },
        {
          fold: 'شكله',
          icon: icons.flame,
          blocks: [
            {
              points: [
                ['الجلد سخن وبيوجع، وبعد كام يوم بيقشر.', 'NHS-BURN'],
                ['لو الحرق شديد، بتطلع فقاقيع.', 'NHS-BURN'],
                ['البشرة السمرا ممكن لونها مايتغيرش، والحرق موجود.', 'NHS-BURN'],
              ],
            },
          ],
        },
        {
          fold: 'تعملي إيه',
          icon: icons.ok,
          blocks: [
            {
              points: [
                ['اطلعي من الشمس على طول.', 'NHS-BURN'],
                [
                  'برّدي الجلد بدش أو مية باردة أو فوطة مبلولة. ولو رضيع أو طفل صغير، خدي بالك مايبردش زيادة.',
                  'NHS-BURN',
                ],
                ['ادهني كريم أو سبراي لبعد الشمس، أو كريم مرطب من غير ريحة.', 'NHS-BURN'],
                ['اشربي مية كتير إلا لو الدكتور محدد لك كمية، ومن غير كحول.', 'NHS-BURN'],
                ['لو بيوجعك، اسألي الصيدلي عن مسكن مناسب وجرعته.', 'NHS-BURN'],
                ['غطي الجلد المحروق لحد ما يخف.', 'NHS-BURN'],
              ],
            },
          ],
        },
        {
          fold: 'بلاش',
          icon: icons.warn,
          blocks: [
            {
              points: [
                ['بلاش فازلين على الحرق.', 'NHS-BURN'],
                ['بلاش تلج ولا كمادات تلج.', 'NHS-BURN'],
                ['بلاش تفرقعي الفقاقيع.', 'NHS-BURN'],
                ['بلاش تهرشي الجلد أو تقشريه.', 'NHS-BURN'],
                ['بلاش هدوم ضيقة على الحرق.', 'NHS-BURN'],
                ['لو محتارة، اسألي الصيدلي. هيقولك لو الحرق لازم له دكتور.', 'NHS-BURN'],
              ],
            },
          ],
        },
        {
          fold: 'علامات محتاجة دكتور فورًا',
          icon: icons.warn,
          warn: true,
          blocks: [
            {
              points: [
                [
                  `مع الحرق الشديد ممكن ييجي إجهاد حراري أو ضربة شمس. ${seek(['heat-confused-or-fainted', 'لخبطة أو إغماء في الحر (مية على جسمه كله)'])}`,
                  'NHS-BURN',
                ],
                [
                  `${seek('sunburn-blisters-or-unwell')} وكمان لو معاه حرارة عالية أو تعب شديد أو صداع أو تقلصات في العضلات.`,
                  'NHS-BURN',
                ],
                [seek('child-burns-in-minutes'), 'NHS-BURN'],
                ['في بريطانيا: ميعاد عاجل أو خط ١١١. في مصر: أقرب مستشفى أو دكتور.', 'NHS-BURN'],
                ['كل حرق شمس بيرفع احتمال سرطان الجلد مع السنين. الحماية من النهارده بتفرق.', 'NHS-BURN'],
              ],
            },
          ],
        },
      ],
    },
    {
      name: 'الوحمات',
      note: 'أغلب الوحمات (الحسنات والشامات) طبيعية. اللي شكلها أو حجمها أو لونها بيتغير لازم لها كشف.',
      blocks: [
        {
          fold: 'الوحمات الطبيعية',
          icon: icons.mole,
          blocks: [
            {
              points: [
                ['نقط ملونة صغيرة عند أغلب الناس، ومش بتقلق طول ما هي زي ما هي.', 'NHS-MOLE'],
                ['شكلها مدور أو بيضاوي، وحرفها ناعم. ممكن تبقى مسطحة أو بارزة، وأحيانا بيطلع منها شعر.', 'NHS-MOLE'],
                [
                  'عادي إن الطفل يتولد بيها، أو تظهر جديدة في الطفولة والمراهقة. وعادي تبهت مع السن، أو تغمق شوية في الحمل.',
                  'NHS-MOLE',
                ],
                [
                  `المولود ممكن ييجي ببقعة زرقا شبه الكدمة، أو بقع وردي بتبهت لوحدها. والوحمة الحمرا البارزة (الفراولة) غالبا بتصغر لوحدها بعد أول سنة. بقعة بني فاتح أو اتنين عاديين، وأكتر من كده يشوفهم الدكتور. ${seek('birthmark-on-face-or-changing')}`,
                  'BIRTHMARK',
                ],
              ],
            },
          ],
        },
        {
          fold: 'علامات تستاهل كشف',
          icon: icons.warn,
          warn: true,
          blocks: [
            {
              points: [
                ['الوحمة أحيانا بتبقى علامة على الميلانوما، وده نوع من سرطان الجلد.', 'NHS-MOLE'],
                [
                  'بصي على الوحمة: كبرت؟ لونها اتغير أو فيها أكتر من لونين؟ حرفها مش منتظم؟ بتنزف أو بتهرش أو بتقشر؟ بقت بارزة بشكل غريب؟',
                  'NHS-MOLE',
                ],
                [seek('mole-changing-or-sore-not-healing', 'skin-patch-bleeds-or-crusts-four-weeks'), 'NHS-MOLE'],
                ['الكشف البدري بيخلي العلاج أسهل. لو الدكتور شك في ميلانوما، بيحولك لأخصائي.', 'NHS-MOLE'],
              ],
            },
          ],
        },
        {
          fold: 'الحماية',
          icon: icons.sun,
          blocks: [
            {
              points: [
                [
                  'الأشعة فوق البنفسجية بترفع احتمال إن وحمة تتحول لسرطان. لو عندك وحمات كتير، الحماية أهم.',
                  'NHS-MOLE',
                ],
                [
                  'لو عندك عضو مزروع أو بتاخدي دوا بيقلل المناعة، احتمال سرطان الجلد أعلى. اسألي عن كشف جلد بانتظام.',
                  'TRANSPLANT',
                ],
                ['بصي على وحماتك بانتظام، خصوصا في الحر. وبصي كمان على كف الإيد وبطن الرجل وتحت الضوافر.', 'NHS-MOLE'],
                [
                  'بلاش تشيلي حسنة بكريم أو كي أو ليزر قبل ما دكتور جلدية يكشف عليها، لأنها لو سرطان، ممكن يستخبى ويكبر. لو اتشالت ورجعت، أو مكانها غمق، روحي له الأسبوع ده.',
                  'MOLE-BACK',
                ],
              ],
            },
          ],
        },
      ],
    },
    {
      name: 'جفاف وإكزيما',
      note: 'الإكزيما جلد ناشف وفيه حكة، بتروح وتيجي. والعلاج بيهديها.',
      blocks: [
        {
          fold: 'الجلد الناشف والشفايف المشققة',
          icon: icons.hand,
          blocks: [
            {
              points: [
                [
                  `ادهني كريم مرطب ٣ أو ٤ مرات في اليوم، وعلى طول بعد الحمام أو غسيل الإيدين. خلي الحمام قصير، بمية دافية وصابون خفيف. ${seek(['rash-two-weeks', 'الطفح أو الحكة كملوا أسبوعين'])}`,
                  'NHS-DRY',
                ],
                ['للشفايف، ادهني مرهم فيه فازلين أو شمع عسل. لحس الشفايف أو تقشيرها بيوجعها أكتر.', 'HSE-LIPS'],
              ],
            },
          ],
        },
        {
          fold: 'شكلها',
          icon: icons.drop,
          blocks: [
            {
              points: [
                ['الإكزيما (التأتبية) بتعمل حكة، وبتيجي في كل سن. وأكتر عند الأطفال الصغيرين.', 'NHS-ECZ'],
                ['مفيش علاج بيشيلها خالص، بس العلاج بيهدي الأعراض.', 'NHS-ECZ'],
                ['بتظهر أكتر في الكوع والركبة والإيدين، وعند الرضع في الوش.', 'NHS-ECZ'],
                ['على البشرة الفاتحة لونها أحمر. وعلى السمرا ممكن يبقى بني غامق أو بنفسجي أو رمادي.', 'NHS-ECZ'],
                [
                  `فيه أيام بتزيد وأيام بتهدى، وممكن يطلع فيها فقاقيع أو دم. ${seek('skin-hot-red-with-fever', ['painful-blisters-one-side-or-on-eczema', 'ظهرت فقاقيع بتوجع فوق إكزيما'], 'eczema-crusts-or-suddenly-worse')}`,
                  'NHS-ECZ',
                ],
              ],
            },
          ],
        },
        {
          fold: 'تعملي إيه كل يوم',
          icon: icons.doctor,
          blocks: [
            {
              points: [
                [
                  'ادهني مرطب من غير ريحة كذا مرة في اليوم، حتى والجلد هادي. أهم مرة بعد الحمام على طول. وابعدي عن السجاير والنار، لأن الهدوم اللي عليها مرطب بتولع بسرعة.',
                  'NHS-ECZ-CARE',
                ],
                [
                  'كريم الكورتيزون بيكتبه الدكتور، ولأيام معدودة. الباقي في [صفحة الإكزيما](/d/eczema).',
                  'NHS-ECZ-CARE',
                ],
              ],
            },
          ],
        },
      ],
    },
  ],
  also: [
    ['/eye', 'صحة العين'],
    ['/makeup', 'مكياجي'],
    ['/child-care', 'رعاية الأطفال'],
  ],
  sourcesNote:
    'كلها اتقرت في ديسمبر ٢٠٢٦. الصفحات إنجليزي، والعربي هنا صياغتنا لمعناها. واللي عليه «بريطانيا» ماشي هناك بس.',
  egypt:
    'الإكزيما والحروق والإجهاد الحراري وحمو النيل لهم مصادر مصرية رسمية. كريم الشمس والأشعة فوق البنفسجية مالهمش مصدر مصري رسمي متاح، فالمصادر من برة مصر.',
  gaps: 'ما قريناش صفحة لوزارة الصحة المصرية نفسها عن الموضوع ده، والمصدر المصري اللي هنا هيئة الرعاية الصحية. مفيش رقم مصري لسرطان الجلد أو الإكزيما، والأرقام اللي فوق عالمية (منظمة الصحة العالمية، ٢٠٢٠). خط ١١١ بريطاني. ومفيش هنا جرعات.',
});
