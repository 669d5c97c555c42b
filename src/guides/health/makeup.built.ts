import { seek } from '../../lib/danger/danger';
import { topicGuide } from '../topicGuide';
import drawings from './drawings.pictures.json';
import icons from './sections.pictures.json';

const drugAuthority = {
  org: 'هيئة الدواء (مصري رسمي)',
  url: 'https://edaegypt.gov.eg/en/the-regulatory-reference-of-the-egyptian-drug-authority-eda/',
};

const makeupSources = {
  'EDA-122': { ...drugAuthority, title: 'قرار رقم ١٢٢ لسنة ٢٠٢٢: إدراج وتداول مستحضرات التجميل' },
  'EDA-GUIDE': { ...drugAuthority, title: 'الدليل التنظيمي لمستحضرات التجميل' },
  'FDA-USE': {
    org: 'FDA',
    title: 'Using Cosmetics Safely',
    url: 'https://www.fda.gov/cosmetics/resources-consumers-cosmetics/using-cosmetics-safely',
  },
  'FDA-ORG': {
    org: 'FDA',
    title: '“Organic” Cosmetics',
    url: 'https://www.fda.gov/cosmetics/labeling-claims/organic-cosmetics',
  },
  'FDA-SHELF': {
    org: 'FDA',
    title: 'Shelf Life and Expiration Dating of Cosmetics',
    url: 'https://www.fda.gov/cosmetics/cosmetics-labeling/shelf-life-and-expiration-dating-cosmetics',
  },
  INTERPOL: {
    org: 'Interpol (عالمي)',
    title: 'Shop safely',
    url: 'https://www.interpol.int/Crimes/Illicit-goods/Shop-safely',
  },
  'FDA-SAFE': {
    org: 'FDA',
    title: 'Skin Facts! What You Need to Know About Skin Lightening Products',
    url: 'https://www.fda.gov/consumers/skin-facts-what-you-need-know-about-skin-lightening-products/skin-product-safety',
  },
  'WHO-SLP': {
    org: 'WHO (عالمي)',
    title: 'Mercury in skin lightening products',
    url: 'https://www.who.int/publications/i/item/WHO-CED-PHE-EPE-19.13',
  },
  'EDA-REG': { ...drugAuthority, title: 'دليل تسجيل مستحضرات التجميل' },
  'FDA-HQ': {
    org: 'FDA',
    title: 'Skin Products Containing Mercury and/or Hydroquinone',
    url: 'https://www.fda.gov/consumers/health-fraud-scams/skin-products-containing-mercury-andor-hydroquinone',
  },
  'NHS-SUN': {
    org: 'NHS',
    title: 'Sunscreen and sun safety',
    url: 'https://www.nhs.uk/live-well/seasonal-health/sunscreen-and-sun-safety/',
  },
  'FDA-SUN': {
    org: 'FDA',
    title: 'Sunscreen: How to Help Protect Your Skin from the Sun',
    url: 'https://www.fda.gov/drugs/understanding-over-counter-medicines/sunscreen-how-help-protect-your-skin-sun',
  },
  'FDA-MERC': {
    org: 'FDA',
    title: 'Mercury Poisoning Linked to Skin Products',
    url: 'https://www.fda.gov/consumers/consumer-updates/mercury-poisoning-linked-skin-products',
  },
  'FDA-DYE': {
    org: 'FDA',
    title: 'Cosmetics Safety Q&A: Hair Dyes',
    url: 'https://www.fda.gov/cosmetics/resources-consumers-cosmetics/cosmetics-safety-qa-hair-dyes',
    read: '2026-12-30',
  },
  'FDA-KERATIN': {
    org: 'FDA',
    title: 'Hair Smoothing Products That Release Formaldehyde When Heated',
    url: 'http://fda.gov/Cosmetics/ProductsIngredients/Products/ucm228898.htm',
    read: '2026-12-30',
  },
  GLYOXYLIC: {
    org: 'Medindia',
    title: 'Could popular hair straightening products damage your kidneys?',
    url: 'https://www.medindia.net/news/healthwatch/could-popular-hair-straightening-products-damage-your-kidneys-222083-1.htm',
    read: '2026-12-30',
  },
  RETINOID: {
    org: 'UKTIS',
    title: 'Retinoid gels and creams in pregnancy',
    url: 'https://medicinesinpregnancy.org/leaflets-a-z/isotretinoin-gel',
    read: '2026-12-30',
  },
  PPD: {
    org: 'NHS',
    title: 'Hair dye reactions',
    url: 'https://www.zana.com/a/hair-dye-reactions-peopleare-sensitive-hair-dye.6592',
    read: '2026-12-30',
  },
  'PREGNANT-DYE': {
    org: 'NHS',
    title: 'Is it safe to use hair dye when I’m pregnant or breastfeeding?',
    url: 'https://collingwoodsurgery.nhs.uk/jubilee-park/common-questions/pregnancyis-it-safe-to-use-hair-dye-when-i-am-pregnant-or-breastfeeding',
    read: '2026-12-30',
  },
  HENNA: {
    org: 'WHO (عالمي)',
    title: 'Life-threatening haemolysis induced by henna',
    url: 'http://www.emro.who.int/ar/emhj-volume-23-2017/volume-23-issue-1/life-threatening-haemolysis-induced-by-henna-in-a-sudanese-child-with-glucose-6-phosphate-dehydrogenase-deficiency.html',
    read: '2026-12-31',
  },
  HYDROQUINONE: {
    org: 'UKTIS',
    title: 'Exposure to hydroquinone in pregnancy',
    url: 'https://uktis.org/letter-index/h/page/2/',
    read: '2026-12-30',
  },
  KOHL: {
    org: 'Columbus Public Health',
    title: 'Local lead poisoning linked to cosmetic product',
    url: 'https://www.columbus.gov/publichealth/press/2013/LOCAL-LEAD-POISONING-LINKED-TO-COSMETIC-PRODUCT----2-18-2013/',
    read: '2026-12-30',
  },
  'NUMBING-CREAM': {
    org: 'The Oregonian',
    title: 'FDA: Too much skin-numbing cream can kill',
    url: 'https://www.oregonlive.com/pulse/2009/01/using_too_much_skinnumbing_cre.html',
    read: '2026-12-31',
  },
  GLUTATHIONE: {
    org: 'FDA الفلبين',
    title: 'Injectable glutathione for skin lightening',
    url: 'https://newsinfo.inquirer.net/1139305/fda-warns-public-vs-injectable-glutathione-for-skin-lightening',
    read: '2026-12-31',
  },
  FILLER: {
    org: 'FDA',
    title: 'Serious facial damage from dermal fillers (Pharmacy Times)',
    url: 'https://www.pharmacytimes.com/view/fda-warns-of-serious-facial-damage-from-dermal-fillers',
    read: '2026-12-31',
  },
  LENSES: {
    org: 'FDA',
    title: 'Decorative contact lenses (Tidelands Health)',
    url: 'https://healthlibrary.tidelandshealth.org/library/Wellness/TodaysMedicine/1,2287',
    read: '2026-12-31',
  },
  'SALON-TOOLS': {
    org: 'Hep',
    title: 'Hepatitis C and manicures',
    url: 'https://www.hepmag.com/article/scared-getting-hepatitis-c-manicure-overreacting',
    read: '2026-12-31',
  },
  'GEL-NAILS': {
    org: 'BAD',
    title: 'Gel nail allergy (ITV News)',
    url: 'https://www.itv.com/news/2018-08-09/dermatologists-warn-about-gel-nail-allergy-epidemic/',
    read: '2026-12-31',
  },
  LASHES: {
    org: 'AAO',
    title: 'Eyelash extension adhesives (HealthDay)',
    url: 'https://consumer.healthday.com/respiratory-and-allergy-information-2/misc-allergy-news-17/eyelash-extension-adhesives-may-cause-bad-reactions-676258.html',
    read: '2026-12-31',
  },
  WAX: {
    org: 'AAD',
    title: 'Waxing and isotretinoin FAQs',
    url: 'https://www.aad.org/dermatology-a-to-z/diseases-and-treatments/i---l/isotretinoin/waxing-and-isotretinoin-faqs',
    read: '2026-12-31',
  },
  'WHO-INIT': {
    org: 'WHO (عالمي)',
    title: 'Elimination of mercury-containing skin lightening products',
    url: 'https://www.who.int/initiatives/elimination-of-mercury-containing-skin-lightening-products',
  },
  'WHO-TOOL': {
    org: 'WHO (عالمي)',
    title: 'Mercury and health',
    url: 'https://www.who.int/news-room/fact-sheets/detail/mercury-and-health',
  },
};

const gap = 'فجوة صريحة في الجزء ده';

export default topicGuide({
  title: 'مكياجي',
  partner: 'شجع مراتك تقرا العلبة وتشتري من مكان معروف. ولو كريم ضرها، وديها لدكتور.',
  intro: 'إزاي تعرفي المنتج السليم، وتستخدميه صح. لو منتج ضرك، افتحي «الضرر».',
  sources: makeupSources,
  shown: 'publisher',
  tabs: [
    {
      name: 'القانون في مصر',
      note: 'المكياج في مصر بتنظمه هيئة الدواء المصرية.',
      blocks: [
        {
          fold: 'مين بتنظم ومين لازم يكون مدرج',
          icon: icons.law,
          blocks: [
            {
              points: [
                [
                  'القرار رقم ١٢٢ لسنة ٢٠٢٢ من رئيس هيئة الدواء بينظم إدراج المستحضرات وبيعها. والهيئة نفسها معمولة بالقانون ١٥١ لسنة ٢٠١٩.',
                  'EDA-122',
                ],
                ['القرار ماشي على كل مستحضر بيتباع في مصر، وعلى كل مصنع ومستورد وموزع.', 'EDA-122'],
                [
                  'المستحضر هو أي منتج معمول للجسم من برة، زي الجلد والشعر والضوافر والشفايف. الغرض منه ينضف أو يعطر أو يجمل.',
                  'EDA-122',
                  'EDA-GUIDE',
                ],
                ['مفيش مستحضر يتباع أو يتستورد قبل ما يتدرج في الهيئة وياخد رقم إدراج.', 'EDA-122'],
                ['الإدراج بيتعمل على منصة إلكترونية، وليه مدة. لو ما اتجددش في ميعاده، بيسقط.', 'EDA-122', 'EDA-GUIDE'],
              ],
            },
          ],
        },
        {
          fold: 'حاجات مستثناة من رقم الإدراج',
          icon: icons.package,
          blocks: [
            {
              points: [
                ['البرفان، والأو دي تواليت، والكولونيا.', 'EDA-122'],
                ['صابون الاستحمام بكل أنواعه.', 'EDA-122'],
                ['الخامة الواحدة أو الزيت الواحد، لو متعبي من غير كلام عن علاج وماشي على المواصفة المصرية.', 'EDA-122'],
                ['أول ما العلبة تقول إنه بيعالج، الاستثناء بيروح.', 'EDA-122'],
              ],
            },
          ],
        },
        {
          fold: 'إيه الممنوع والمقيد',
          icon: icons.warn,
          blocks: [
            {
              points: [
                [
                  'فيه مواد محظورة في أي مستحضر. القايمة مبنية على الملحق التاني للائحة الأوروبية 1223/2009.',
                  'EDA-GUIDE',
                  'EDA-122',
                ],
                ['فيه مواد تانية مسموحة بشروطها بس، زي نسبة معينة أو استخدام معين.', 'EDA-GUIDE', 'EDA-122'],
                ['الألوان والمواد الحافظة وفلاتر الشمس لازم تكون من القوايم المعتمدة.', 'EDA-GUIDE'],
                ['المستحضر اللي فيه حبيبات بلاستيك صغيرة مش بتتحلل، إدراجه بيترفض.', 'EDA-GUIDE'],
                ['أي وعد مكتوب على العلبة لازم وراه دليل علمي.', 'EDA-GUIDE', 'EDA-122'],
              ],
            },
          ],
        },
        {
          fold: 'امتى المنتج يعتبر «غير آمن» قانونًا',
          icon: icons.warn,
          warn: true,
          blocks: [
            {
              points: [
                ['لو فيه مادة محظورة، أو مادة مقيدة اتحطت برة شروطها.', 'EDA-122'],
                ['لو العلبة ناقصها التحذيرات أو المكونات.', 'EDA-122'],
                ['لو اتخزن أو اتنقل غلط، لحد ما الميكروبات فيه زادت أو اتغيرت.', 'EDA-122'],
                [
                  'وقتها الهيئة تقدر تلغي إدراجه، أو توقف بيعه، أو تسحبه من السوق. والإعلان عنه مخالف للقانون.',
                  'EDA-122',
                ],
              ],
            },
          ],
        },
        {
          fold: 'إيه اللي لازم يكون على العلبة',
          icon: icons.package,
          blocks: [
            {
              points: [
                ['اسم المنتج والماركة، والشركة صاحبة الإدراج، والمصنع، وبلد المنشأ.', 'EDA-GUIDE'],
                ['رقم الإدراج أو الباركود.', 'EDA-GUIDE'],
                [
                  'الكمية الصافية بالجرام أو المللي. الاستثناء: أقل من ١٥ جرام أو ١٥ مللي، واللي بيتستخدم مرة واحدة، والعينات المجانية.',
                  'EDA-GUIDE',
                ],
                ['طريقة الاستخدام والتحذيرات والاحتياطات. ويفضل بالعربي على المنتج المحلي.', 'EDA-GUIDE'],
                ['المنتج معمول لإيه، وبيتحط إزاي.', 'EDA-GUIDE'],
                [
                  'كلمة «Ingredients» وتحتها المكونات بأساميها الدولية (INCI)، من الأكتر للأقل. اللي أقل من ١٪ بأي ترتيب.',
                  'EDA-GUIDE',
                ],
                ['بيتحفظ إزاي وفين.', 'EDA-GUIDE'],
                ['كلام يتقري بسهولة، ومش بيتمسح.', 'EDA-GUIDE'],
                ['٣ رموز: تاريخ الصلاحية، والمدة بعد الفتح (علبة مفتوحة وعليها رقم)، واقري النشرة.', 'EDA-GUIDE'],
              ],
            },
          ],
        },
        {
          fold: gap,
          icon: icons.warn,
          blocks: [
            {
              points: [
                [
                  'ما قريناش صفحة لوزارة الصحة عن المكياج. القرارات المنشورة كلها لهيئة الدواء.',
                  'EDA-122',
                  'EDA-GUIDE',
                ],
                ['ما اتأكدناش من خدمة عامة تدوري فيها برقم إدراج المستحضر. اللي لقيناها للأدوية بس.', 'EDA-GUIDE'],
              ],
            },
          ],
        },
      ],
    },
    {
      name: 'موثوق ولا لأ',
      note: 'الماركة والشكل مش دليل. بصي على بيانات العلبة، وعلى اللي بيبيع.',
      blocks: [
        {
          fold: 'علامات إن المنتج متسجل ومكتوب صح',
          icon: icons.seal,
          blocks: [
            {
              points: [
                ['عليه رقم إدراج أو باركود. والباركود لوحده مش ضمان، لأنه بيتقلد.', 'EDA-GUIDE'],
                ['المكونات كلها مكتوبة بأساميها الدولية (INCI).', 'EDA-GUIDE'],
                ['مكتوب اسم الشركة وبلد المنشأ والاستخدام والتحذيرات.', 'EDA-GUIDE'],
                ['عليه تاريخ، أو رمز المدة بعد الفتح.', 'EDA-GUIDE'],
                ['الكلام واضح ومطبوع كويس.', 'EDA-GUIDE'],
              ],
            },
          ],
        },
        {
          fold: 'كلمات بتتقال كتير وملهاش معنى رسمي',
          icon: icons.seal,
          blocks: [
            {
              points: [
                ['«طبيعي»: مالهاش تعريف رسمي (أمريكي).', 'FDA-USE', 'FDA-ORG'],
                ['«مش بيعمل حساسية» (Hypoallergenic): مالهاش تعريف عند FDA، وممكن تعمل حساسية عادي.', 'FDA-USE'],
                ['«أورجانيك»: قاعدة زراعية أمريكية، مش مصرية.', 'FDA-ORG'],
                ['«من نباتات»: مش معناها إنه أمان على بشرتك.', 'FDA-ORG'],
              ],
            },
          ],
        },
        {
          fold: 'مكان الشراء',
          icon: icons.package,
          blocks: [
            {
              points: [
                [
                  'اشتري من بايع معتمد، مش من فرشة في السوق، ولا من حد بيبيع حاجته تاني على النت.',
                  'FDA-SHELF',
                  'INTERPOL',
                ],
                ['سيبي العلبة اللي من غير بيانات، أو مكتوبة بالإيد، أو بلغة مش مترجمة.', 'FDA-SAFE'],
              ],
            },
          ],
        },
        {
          fold: 'علامات إنه غير موثوق',
          icon: icons.warn,
          warn: true,
          blocks: [
            {
              points: [
                ['بيوعد بتفتيح في أيام. كريمات التفتيح أكتر حاجة لقوا فيها زئبق ومواد محظورة.', 'FDA-SAFE', 'WHO-SLP'],
                ['العلبة من غير بيانات أو مكونات. ده بيعه في مصر مخالف.', 'EDA-122', 'EDA-GUIDE'],
                ['مكتوب عليه «طبيعي ١٠٠٪»، ومعاها وعد إنه بيعالج مرض.', 'EDA-122'],
              ],
            },
          ],
        },
      ],
    },
    {
      name: 'المغشوش',
      note: 'مفيش رقم رسمي عن أكتر حاجة بتتغش في مصر. هنا إزاي تفحصي، والمصادر الرسمية بتطلب إيه.',
      blocks: [
        {
          fold: 'فحص العلبة قبل الشراء',
          icon: icons.seal,
          blocks: [
            {
              points: [
                ['السعر: لو أقل من المعقول، ده أول إنذار.', 'INTERPOL'],
                ['الشكل: حطي العلبة جنب واحدة تعرفيها، وبصي على اللوجو والطباعة.', 'INTERPOL'],
                ['القفل: الختم سليم ومش متفتح قبل كده.', 'INTERPOL'],
                ['الرقم: فيه رقم إدراج أو باركود. البرفان والصابون والزيت الواحد مستثنيين.', 'EDA-GUIDE', 'EDA-122'],
                ['التشغيلة: رقمها وتاريخ الإنتاج والانتهاء لازم يكونوا على العلبة اللي بتتباع.', 'EDA-REG'],
                ['الطباعة: الكلام واضح، ومن غير غلطات ولا حبر بيتمسح.', 'EDA-GUIDE'],
                ['المصدر: اسألي البايع جايبه منين.', 'INTERPOL'],
                ['على النت: اتأكدي إن الشركة مسجلة، وإن طريقة الترجيع مكتوبة.', 'INTERPOL'],
              ],
            },
          ],
        },
        {
          fold: 'إيه اللي ممكن يكون جوه المغشوش',
          icon: icons.warn,
          warn: true,
          blocks: [
            {
              points: [
                ['ممكن يكون منتهي، أو متخفف، أو حد لعب فيه.', 'FDA-SHELF'],
                ['في مصر، القانون بيعتبر المنتج خطر لو فيه مادة محظورة أو ناقصه بيانات.', 'EDA-122'],
                ['كريمات تفتيح من أسواق غير رسمية لقوا فيها زئبق فوق الحد.', 'WHO-SLP', 'FDA-HQ'],
              ],
            },
          ],
        },
      ],
    },
    {
      name: 'الاستخدام الصح',
      note: 'أغلب الكلام هنا من FDA وNHS، وعليه «أمريكي» أو «بريطاني».',
      blocks: [
        { heading: 'رسومات: الكمية والترتيب' },
        {
          p: 'الرسومات من عندنا، مش صور منتجات ولا ماركات. كل رسمة فيها المنتج وكميته، والكلام جنبها بيقول مكانه في الروتين.',
          look: 'small',
        },
        {
          drawing: drawings.wash,
          lead: 'غسول:',
          text: 'قد حباية الفول على إيد مبلولة. أول خطوة، وبعدها اشطفي بمية.',
          cites: ['FDA-USE'],
        },
        {
          drawing: drawings.serum,
          lead: 'سيروم:',
          text: 'من ٣ لـ ٤ نقط على بشرة نضيفة، بعد الغسول وقبل الكريم.',
          cites: ['FDA-USE'],
        },
        {
          drawing: drawings.cream,
          lead: 'كريم:',
          text: 'قد حباية الحمص للوش كله، بعد السيروم وقبل واقي الشمس الصبح.',
          cites: ['FDA-USE'],
        },
        {
          drawing: drawings.sunscreen,
          lead: 'واقي شمس:',
          text: 'طول صباعين للوش والرقبة. آخر خطوة الصبح، ويتحط تاني كل ساعتين.',
          cites: ['NHS-SUN', 'FDA-SUN'],
        },
        {
          drawing: drawings.deodorant,
          lead: 'مزيل عرق:',
          text: 'مسحة أو اتنين تحت الباط، على جلد نضيف وناشف.',
          cites: ['FDA-USE'],
        },
        {
          drawing: [drawings.wash, drawings.serum, drawings.cream, drawings.sunscreen],
          ordered: true,
          lead: 'الترتيب الصبح:',
          text: 'غسول، وبعده سيروم، وبعده كريم، وواقي الشمس في الآخر. الترتيب ده مش من صفحة رسمية، والمكتوب على كل علبة هو اللي يمشي.',
          cites: [['FDA-USE', 'FDA']],
        },
        {
          drawing: [drawings['amount-enough'], drawings['amount-much']],
          lead: 'يمين: كمية معقولة قد اللي الليبل بيقوله. شمال: كمية كبيرة زيادة عن اللازم.',
          text: 'مفيش كمية واحدة لكل المنتجات. المرجع هو المكتوب على العلبة.',
          cites: [['FDA-USE', 'FDA']],
        },
        {
          p: 'فجوة صريحة: حباية الحمص وحباية الفول والصباعين طرق نفتكر بيها الكمية، مش من صفحة رسمية. المصادر بتقول امشي على المكتوب على العلبة [FDA](@FDA-USE)، وواقي الشمس حوالي ٦ لـ ٨ معالق صغيرة للجسم كله [NHS](@NHS-SUN).',
          look: 'small',
        },
        {
          fold: 'كام وكل قد إيه',
          icon: icons.hand,
          blocks: [
            {
              points: [
                [
                  'بلاش كريم فيه تريتينوين أو أدابالين في الحمل. لو استخدمتيه، بطليه وقولي للدكتور. ولو فيه ريتينول، اسألي الدكتور الأول.',
                  'RETINOID',
                ],
                ['اغسلي إيديكي الأول. خلي مكياجك ليكي لوحدك، واقفليه كويس بعيد عن الحر.', 'FDA-USE'],
                ['استخدمي السبراي في مكان فيه هوا، بعيد عن أي نار أو سيجارة، لأنه بيولع.', 'FDA-USE'],
                ['لو اللون أو الريحة اتغيروا، ارميه.', 'FDA-USE'],
                [
                  `للعين، استخدمي المعمول للعين بس. الماسكارا الناشفة مش بتتبل بمية ولا ريق. وماتتحطش والعربية ماشية، لأن العين ممكن تتجرح. ولو عينك التهبت، ارمي اللي كنتي بتستخدميه.`,
                  'FDA-USE',
                ],
                [
                  `بلاش عدسات ملونة من غير كشف عيون، أو من حد لبسها قبلك. ممكن تجرح العين وتأذي النظر. ${seek(['eye-red-with-contact-lens', 'العين حمرا وبتوجع، أو حمرا مع عدسات لاصقة (تتقلع على طول)'])}`,
                  'LENSES',
                ],
                ['الماسكارا تترمي بعد شهرين لـ ٤ شهور من الشرا (أمريكي).', 'FDA-SHELF'],
              ],
            },
          ],
        },
        {
          fold: 'الشمس',
          icon: icons.hand,
          blocks: [
            {
              points: [
                ['اختاري واقي SPF ٣٠ على الأقل، و٤ نجوم على الأقل للـ UVA (بريطاني).', 'NHS-SUN'],
                ['الجسم كله محتاج حوالي ٦ لـ ٨ معالق صغيرة (بريطاني).', 'NHS-SUN'],
                [
                  'حطيه تاني كل ساعتين، وبعد المية أو الفوطة أو العرق. ومن ١١ لـ ٤، الضل بيحمي أكتر منه.',
                  'NHS-SUN',
                  'FDA-SUN',
                ],
                ['اختاري المكتوب عليه «Broad Spectrum». ومفيش واقي شمس بيقاوم المية على طول (أمريكي).', 'FDA-SUN'],
                ['الرضيع أقل من ٦ شهور من غير واقي شمس: الضل والهدوم والطاقية بيحموه (أمريكي).', 'FDA-SUN'],
              ],
            },
          ],
        },
        {
          fold: 'الصلاحية والتخزين',
          icon: icons.package,
          blocks: [
            {
              points: [
                [
                  'القانون الأمريكي مش بيلزم الشركات بتاريخ انتهاء. اكتبي تاريخ الفتح على العلبة بنفسك (أمريكي).',
                  'FDA-SHELF',
                ],
                [
                  `خلي الأسيتون والبرفان والصبغة والزيوت العطرية بعيد عن الأطفال، لأنهم سم لو اتبلعوا. ${seek(['poison-wheat-pill-pesticide-or-caustic', 'حد بلع صبغة شعر، حتى لو شكله كويس'])}`,
                  'FDA-USE',
                ],
                ['ماتسيبيش مكياجك في العربية السخنة، لأن الحر بيضعف المادة الحافظة.', 'FDA-USE'],
                ['الصوابع بتدخل ميكروبات جوه العلبة، والمادة الحافظة بتضعف مع الوقت.', 'FDA-SHELF'],
                [
                  'في مصر: طريقة الحفظ لازم تتكتب على العلبة، والمنتج اللي اتخزن غلط القانون بيعتبره خطر.',
                  'EDA-GUIDE',
                  'EDA-122',
                ],
              ],
            },
          ],
        },
        {
          fold: gap,
          icon: icons.warn,
          blocks: [
            {
              points: [
                ['ما لقيناش مصدر رسمي بيقول إيه اللي مايتحطش مع إيه في روتين اليوم، فمش هنخترع قاعدة.', 'FDA-USE'],
              ],
            },
          ],
        },
      ],
    },
    {
      name: 'الضرر',
      note: `ده أهم جزء. لو منتج ضرك، بطليه وروحي للدكتور. بس كريم التفتيح اللي بقاله شهور، كلمي الدكتور النهارده قبل ما توقفيه. ${seek(['allergy-rash-with-vomiting-or-dizziness', 'بعد صبغة أو حنة ظهر طفح أو ورم، مع نهجان أو دوخة'])}`,
      blocks: [
        {
          fold: 'قبل صبغة الشعر',
          icon: icons.warn,
          warn: true,
          blocks: [
            {
              points: [
                [
                  'حطي نقطة صبغة ورا الودن وسيبيها يومين، قبل كل مرة، حتى لو نفس النوع. لو ظهر طفح أو حكة، اغسليها، والصبغة دي مش ليكي. ولو فروة الراس حرقتك، اشطفيها على طول ٢٠ دقيقة، ومع الفقاقيع روحي الطوارئ فورا.',
                  'FDA-DYE',
                ],
                [
                  'بلاش أي صبغة فيها مادة PPD (Paraphenylenediamine) لو صبغة أو حنة سودا عملت لك حساسية قبل كده، مهما كانت الماركة. الحساسية دي بتفضل، والمرة الجاية ممكن تبقى خطر على الحياة. وقبل أي نوع تاني، اسألي دكتور جلدية.',
                  'PPD',
                ],
                [
                  'في الحمل، الصبغة غالبا مش بتأذي البيبي. ممكن تستني بعد أول ٣ شهور. البسي جوانتي وافتحي الشباك، واشطفيها أول ما وقتها يخلص.',
                  'PREGNANT-DYE',
                ],
                [
                  `بلاش صبغة شعر على الحواجب أو الرموش. ممكن تأذي النظر. ${seek(['eye-chemical-or-injury', 'مادة كيماوية دخلت العين (تتغسل الأول ٢٠ دقيقة)'])}`,
                  'FDA-DYE',
                ],
                ['بلاش حنة سودا على الجلد، وبالذات للأطفال. فيها نفس المادة، والحنة الطبيعية لونها بني.', 'PPD'],
                [
                  `بلاش أي حنة، حتى الطبيعية، للمولود أو الطفل الصغير أو حد عنده أنيميا الفول، لأنها ممكن تكسر دمه. ${seek(['after-beans-pale-and-dark-urine', 'الطفل أو مريض أنيميا الفول شحب أو اصفر أو بوله غمق'])}`,
                  'HENNA',
                ],
                [
                  'فرد الشعر بالبروتين أو الكيراتين أحيانا فيه فورمالين (Formaldehyde). لما بيسخن بيطلع غاز بيحرق العين والزور، وبيأذي الصدر. لو حرقك، اخرجي للهوا على طول، ولو الكحة أو النهجان كملوا، روحي الطوارئ فورا. اقري المكونات الأول، ولو مش مكتوبة سيبيه.',
                  'FDA-KERATIN',
                ],
                [
                  `أنواع «من غير فورمالين» فيها حمض (Glyoxylic acid) ممكن يوقف الكلى فجأة، فبلاش أي فرد في الحمل. ${seek('hair-straightening-then-vomiting')}`,
                  'GLYOXYLIC',
                ],
              ],
            },
          ],
        },
        {
          fold: 'حقن التفتيح والفيلر والبوتوكس',
          icon: icons.warn,
          warn: true,
          blocks: [
            {
              points: [
                [
                  'بلاش حقن أو محاليل تفتيح (Glutathione). ممكن تأذي الكبد والكلى، أو تعمل طفح خطير. وفيتامين سي اللي بيتحط معاها خطر على اللي عنده أنيميا الفول.',
                  'GLUTATHIONE',
                ],
                [
                  `بلاش كريم بنج على الرجلين أو الجسم كله قبل الليزر، وبلاش تلفيه ببلاستيك، لأن البنج بيدخل الدم وممكن يوقف القلب. ${seek('numbing-cream-dizzy-or-shaking')}`,
                  'NUMBING-CREAM',
                ],
                [
                  `الفيلر والبوتوكس والتقشير القوي عند دكتور متخصص بس، مش في كوافير ولا في البيت. ومش في الحمل أو الرضاعة. ${seek('after-botox-hard-to-swallow-or-breathe', 'filler-skin-white-or-sight')}`,
                  'FILLER',
                ],
              ],
            },
          ],
        },
        {
          fold: 'الضوافر والرموش والشمع',
          icon: icons.warn,
          warn: true,
          blocks: [
            {
              points: [
                [
                  `خدي مقصك ومبردك معاكي للكوافير، لأن نقطة دم مش باينة ممكن تنقل فيروس سي. والموس والإبرة يتفتحوا جداد قدامك. ولو عندك سكر، ماتخليش حد يستعمل موس على قدمك.`,
                  'SALON-TOOLS',
                ],
                [
                  'طلا الجيل والأكريليك لو لمس الجلد قبل ما ينشف، ممكن يعمل حساسية. لو ظهر طفح حوالين ضوافرك أو على وشك، أو الضفر اتخلع، بطليه وروحي للدكتور.',
                  'GEL-NAILS',
                ],
                [
                  `لزق الرموش ممكن يلهب العين أو الجفن. ${seek(['eye-chemical-or-injury', 'دخل العين (تتغسل الأول ٢٠ دقيقة)'])}`,
                  'LASHES',
                ],
                [
                  `بلاش شمع أو حلاوة أو ليزر أو تقشير مع كبسولات أيزوتريتينوين ولا ٦ شهور بعدها، لأن الجلد ممكن يتسلخ ويسيب أثر. أي حرق يتحط تحت مية الحنفية ٢٠ دقيقة.`,
                  'WAX',
                ],
              ],
            },
          ],
        },
        {
          fold: 'الزئبق في كريمات التفتيح',
          icon: icons.warn,
          warn: true,
          blocks: [
            {
              points: [
                ['بيتحط في كريمات وصابون التفتيح لأنه بيوقف المادة اللي بتلون الجلد.', 'WHO-SLP'],
                [
                  'بصي على المكونات. الزئبق ليه أسامي كتير: Mercury أو Hg، Calomel، Mercurous chloride، Mercuric iodide، Ammoniated mercury، Amide chloride of mercury، Quicksilver، Cinnabaris، Hydrargyri oxydum rubrum. لو لقيتي واحد، بطلي المنتج من دلوقتي.',
                  'FDA-SAFE',
                  'FDA-MERC',
                  'WHO-SLP',
                ],
                [
                  'بيأذي الكلى، وبيعمل طفح وبقع وعلامات في الجلد. وممكن يجيب قلق أو اكتئاب، أو تنميل من تعب الأعصاب.',
                  'WHO-SLP',
                ],
                [
                  'الحامل والمرضعة والطفل الصغير خطرهم أكبر. لو استخدموه، الدكتور يشوفهم النهارده، حتى من غير تعب. وأهل البيت ممكن يتأذوا من البخار أو من الفوط.',
                  'FDA-MERC',
                ],
                [
                  `علامات التسمم بالزئبق: عصبية، ورعشة، ونسيان، واكتئاب، وتغير في النظر أو السمع، وتنميل في الإيدين أو الرجلين أو حوالين البق. ${seek('lightening-cream-trembling-or-swollen')}`,
                  'FDA-MERC',
                ],
                ['اتفاقية ميناماتا الدولية منعت أي مستحضر اتحط فيه زئبق، مهما كان قليل.', 'WHO-INIT'],
              ],
            },
          ],
        },
        {
          fold: 'مواد تانية بتتحط في مستحضرات التفتيح',
          icon: icons.warn,
          warn: true,
          blocks: [
            {
              points: [
                ['الهيدروكينون (Hydroquinone): في أمريكا بروشتة دكتور بس.', 'FDA-SAFE'],
                ['بلاش كريم فيه هيدروكينون في الحمل.', 'HYDROQUINONE'],
                [
                  'كورتيزون قوي، أحيانا بيتحط من غير ما يتكتب. مع الوقت بيرقق الجلد ويأذيه. لو استخدمتيه شهور، كلمي الدكتور النهارده قبل ما توقفيه، لأن وقفه فجأة ممكن يلهب الجلد ويتعب الجسم كله.',
                  'WHO-TOOL',
                ],
                ['«من غير زئبق» مش معناها أمان. ممكن يكون فيه مواد تانية خطيرة.', 'WHO-SLP'],
              ],
            },
          ],
        },
        {
          fold: 'لو استخدمتي حاجة ولقيتي فيها المشكلة دي',
          icon: icons.warn,
          warn: true,
          blocks: [
            {
              points: [
                ['لو فيه زئبق، بطليه من دلوقتي. لو فيه كورتيزون، كلمي الدكتور الأول.', 'FDA-MERC', 'WHO-TOOL'],
                [
                  `اغسلي إيديكي، وكل حتة في جلدك لمسته. ولو دخل العين، اغسليها بمية الحنفية ٢٠ دقيقة. ${seek(['eye-chemical-or-injury', 'مادة كيماوية دخلت العين'])}`,
                  'FDA-MERC',
                ],
                ['كلمي دكتور، أو روحي أقرب مستشفى.', 'FDA-MERC'],
                ['حطي المنتج في كيس مقفول كويس، وبعدها اسألي يترمي إزاي.', 'FDA-MERC'],
                ['احكي للدكتور عن كل الأعراض، ووريه المنتج نفسه.', 'FDA-MERC'],
              ],
            },
          ],
        },
        {
          fold: gap,
          icon: icons.warn,
          blocks: [
            {
              points: [
                [
                  'ما لقيناش مصدر رسمي عن الخلطات اللي من غير اسم من صيدلية أو محل، ولا عن كريمات كورتيزون بتتباع على إنها تفتيح طبيعي.',
                  'WHO-TOOL',
                  'EDA-122',
                ],
                ['ولا عن ضرر سيروم فيتامين سي أو زيوت الشعر بالذات.', 'FDA-USE'],
              ],
            },
          ],
        },
      ],
    },
    {
      name: 'طبيعي ولا صناعي',
      note: 'كلمة «طبيعي» مش هي اللي بتفرق. اللي بيفرق بيانات المنتج ومصدره.',
      blocks: [
        {
          fold: '«طبيعي» بتضمن إيه',
          icon: icons.leaf,
          blocks: [
            {
              points: [
                ['ولا حاجة رسميا: الكلمة مالهاش تعريف في القانون الأمريكي.', 'FDA-USE', 'FDA-ORG'],
                ['نباتات كتير سامة أو بتعمل حساسية، أورجانيك أو لأ.', 'FDA-ORG'],
              ],
            },
          ],
        },
        {
          fold: 'فين الخطر الحقيقي في كل نوع',
          icon: icons.warn,
          warn: true,
          blocks: [
            {
              points: [
                ['في الاتنين: مادة محظورة أو مستخدمة غلط، أو مكونات مش مكتوبة، أو تخزين وحش.', 'EDA-122'],
                [
                  'في «الطبيعي»: خلطات بيتي من غير أي بيانات. الليمون بيحرق الجلد في الشمس، والزيوت العطرية سم لو حد بلعها، حتى لو شكله كويس: روحي الطوارئ فورا.',
                  'EDA-122',
                  'FDA-USE',
                ],
                [
                  `بلاش كحل بلدي للطفل أو الحامل أو المرضعة. ممكن يكون فيه رصاص بيأذي المخ من غير علامات، وتحليل الدم بس اللي يبينه، حتى للحامل والمرضعة اللي استعملوه. ${seek('kohl-on-child')}`,
                  'KOHL',
                ],
                ['في «الصناعي»: اللي بيتباع في أسواق غير رسمية.', 'FDA-SHELF'],
                ['الزئبق والكورتيزون اتلقوا في النوعين.', 'WHO-SLP', 'WHO-TOOL'],
              ],
            },
          ],
        },
        {
          fold: gap,
          icon: icons.warn,
          blocks: [{ points: [['مفيش مصدر رسمي بيقارن خطر الطبيعي والصناعي بالأرقام.', 'FDA-ORG']] }],
        },
      ],
    },
  ],
  also: [
    ['/women', 'صحة المرأة'],
    ['/med-safety', 'أمان الأدوية'],
    ['/hub/skin', 'الجلد'],
  ],
  sourcesNote:
    'كلها اتقرت في ديسمبر ٢٠٢٦. الصفحات إنجليزي أو عربي، والعربي هنا صياغتنا لمعناها. القواعد الأمريكية عليها «أمريكي» والبريطانية عليها «بريطاني»، واللي ماشي في مصر قرارات هيئة الدواء المصرية.',
  egypt: 'هيئة الدواء المصرية هي اللي بتدرج المستحضرات وتراقبها، وصفحاتها وقراراتها في القايمة اللي فوق.',
  gaps: 'مفيش إحصائية رسمية عن أكتر أنواع بتتغش في مصر؛ ما قريناش مصدر رسمي عن الخلطات اللي من غير اسم في الصيدليات؛ مفيش مصدر رسمي بيقارن الأصلي بالمغشوش في البرفان والزيوت والسيروم؛ ما قريناش صفحة لوزارة الصحة المصرية، لأن اللي بينظم هيئة الدواء.',
});
