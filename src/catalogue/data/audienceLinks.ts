import type { GuideCardId } from '../../guides/data/guideCards';
import type { AudienceLabel } from './groups';

/** A page as a link row shows it. */
export interface PageRow {
  to: string;
  name: string;
  line: string;
}

/** The pages that stand above the diseases of an audience. */
export const audiencePageRows: Readonly<Record<AudienceLabel, readonly PageRow[]>> = {
  الأطفال: [
    { to: '/my-files', name: 'ملفاتي الصحية', line: 'ملف لكل فرد في البيت على جهازك: كبار وأطفال' },
    { to: '/child-care', name: 'رعاية طفلك', line: 'نوم آمن، تغذية أول سنتين، وعلامات خطر تحت ٥ سنين' },
    {
      to: '/toddler',
      name: 'طفلك من سنة لـ ٤ سنين',
      line: 'تطور الكلام والحركة، التدريب على الحمام، وعلامات تستاهل كشف',
    },
    {
      to: '/child-card',
      name: 'سجل صحة الطفل',
      line: 'التطعيمات وتواريخها، الوزن والطول، الحساسية، وسجل الأمراض والأدوية',
    },
  ],
  'الشباب والبالغين': [
    { to: '/my-files', name: 'ملفاتي الصحية', line: 'ملف لكل فرد في البيت على جهازك: كبار وأطفال' },
    {
      to: '/adult-card',
      name: 'ملفي الصحي وكارت الطوارئ',
      line: 'رجل، امرأة، أو فتاة: بيانات ومتابعة وتذكير بالكشف. على جهازك بس',
    },
    { to: '/youth', name: 'قسم الشباب', line: 'صحة نفسية، صحة جنسية (توعية)، ورعاية عامة' },
    { to: '/med-safety', name: 'أمان الأدوية', line: 'المضادات الحيوية، التداخلات، والحساسية الخطيرة' },
    { to: '/mental', name: 'الصحة النفسية والإدمان', line: 'الاكتئاب والقلق والصدمة، والكحول واضطراب استخدامه' },
  ],
  'كبار السن': [
    {
      to: '/elder-care',
      name: 'حركة كبار السن ومنع الوقوع',
      line: 'النشاط البدني، أسباب الوقوع، وإيه تعمل لو حد وقع',
    },
  ],
  النساء: [
    {
      to: '/couples',
      name: 'الرعاية الصحية للمقبلين على الزواج',
      line: '٥ مجموعات: التجهيز للزواج، أساسيات العلاقة، المتعة والرضا، نصايح، خرافات + امتى أروح للدكتور',
    },
    { to: '/cycle-calc', name: 'حاسبة الدورة والتبويض', line: 'الدورة الجاية وأيام التبويض المتوقعة (تقدير)' },
    {
      to: '/pregnancy-tips',
      name: 'نصايح للحمل',
      line: 'أكل وحركة (١٠ دقايق في اليوم بتحسب) ونوم وفحوصات وعلامات خطر، لكل ثلث، من مصادر رسمية',
    },
    {
      to: '/pregnancy-follow',
      name: 'متابعة الحمل: مواعيد التواصل',
      line: 'جدول توصية منظمة الصحة العالمية، وحاسبة تواريخ تقريبية',
    },
    {
      to: '/mental',
      name: 'دليل الصحة النفسية',
      line: 'اكتئاب ما بعد الولادة، القلق، PMS، العنف، وإمتى تطلب مساعدة فورا',
    },
    {
      to: '/women-protect',
      name: 'دليل الحماية والفحص',
      line: 'تطعيم HPV، فحص عنق الرحم حسب العمر، علامات تستاهل كشف',
    },
    { to: '/women-guide', name: 'دليل صحة المرأة', line: 'علامات خطر، BMI، فيتامينات كل مرحلة، أسئلة شائعة' },
    { to: '/eye', name: 'صحة العين والنظر', line: 'فحص النظر كل سنتين، الجلوكوما والسكر، وعلامات الخطر' },
    { to: '/anemia', name: 'الأنيميا ونقص الحديد', line: 'الأعراض، التحليل، والأكل اللي بيساعد، وأرقام مصر' },
    {
      to: '/makeup',
      name: 'مكياجي',
      line: 'التجميل والعناية بالبشرة: المسجل والممنوع في مصر، إزاي تفرقي بين الأصلي والمغشوش، وإيه الضرر',
    },
    { to: '/labour-stages', name: 'مراحل الولادة', line: 'المرحلة الكامنة، الأولى، التانية، وخروج المشيمة' },
    {
      to: '/childbirth',
      name: 'دليل الولادة',
      line: 'علامات بداية الولادة، الانقباضات، نزول الماء، وإمتى تتكلمي فورًا',
    },
  ],
};

/** Guides for the audience. They stand after its pages, for children and the elderly before them. */
export const audienceGuideCards: Readonly<Record<AudienceLabel, readonly GuideCardId[]>> = {
  الأطفال: ['safety', 'autism', 'activity', 'food'],
  'الشباب والبالغين': ['premarital', 'activity', 'food', 'blood', 'hajj', 'travel', 'desk', 'wtrend', 'forme', 'bdoc'],
  'كبار السن': ['elder', 'activity', 'hajj'],
  النساء: ['premarital', 'activity'],
};

/** What worried people come for: above everything else. */
export const urgentRows: Readonly<Partial<Record<AudienceLabel, readonly PageRow[]>>> = {
  الأطفال: [{ to: '/child-fever', name: 'حرارة الطفل', line: 'طفلي سخن: علامات الخطر وأعمل إيه' }],
  'الشباب والبالغين': [
    {
      to: '/emergency-numbers',
      name: 'أرقام الطوارئ والخطوط الساخنة',
      line: 'مصر والسعودية، منها ١٥٣٣٥ و٩٣٧',
    },
  ],
};

/** Pages that lead back to the audience, or that it looks for, and that stand in no other list of its page. */
export const furtherRows: Readonly<Record<AudienceLabel, readonly PageRow[]>> = {
  الأطفال: [
    { to: '/vaccines', name: 'التطعيمات', line: 'مواعيد تطعيمات الطفل وتذكير بيها' },
    { to: '/child-growth', name: 'نمو طفلي (WHO)', line: 'وزن وطول على منحنى' },
    { to: '/child-stages', name: 'مراحل نمو الطفل وتغذيته', line: 'بيعمل إيه وبياكل إيه في كل سن' },
    { to: '/baby-log', name: 'رضاعة ونوم الرضيع', line: 'سجل ونوم آمن' },
    { to: '/teeth', name: 'تغيير الأسنان اللبنية', line: 'ظهورها وتبديلها' },
  ],
  'الشباب والبالغين': [
    { to: '/age-checkups', name: 'فحوصات حسب السن', line: 'الكشف الدوري اللي يناسب كل سن' },
    { to: '/smoking', name: 'التدخين والشيشة', line: 'الضرر والإقلاع' },
    { to: '/anemia', name: 'الأنيميا ونقص الحديد', line: 'الأعراض والتحليل والأكل' },
    { to: '/thyroid', name: 'الغدة الدرقية', line: 'كسل ونشاط الغدة' },
    { to: '/eye', name: 'صحة العين والنظر', line: 'فحص النظر وعلامات الخطر' },
    { to: '/oral', name: 'صحة الفم واللثة', line: 'تفريش وفحص ووجع سنان' },
    { to: '/ear', name: 'صحة الأذن والسمع', line: 'التهاب ودن وطنين وضعف سمع' },
    { to: '/skin', name: 'صحة الجلد والشمس', line: 'حماية وحرق شمس ووحمات' },
    { to: '/study', name: 'جدول المذاكرة', line: 'مواعيد المذاكرة والراحة لحد الامتحانات' },
  ],
  'كبار السن': [
    { to: '/log?at=bp', name: 'الضغط', line: 'متابعة وتسجيل' },
    { to: '/tests', name: 'التحاليل', line: 'معنى الحروف اللي في ورقة المعمل' },
    { to: '/hub/physio', name: 'العلاج الطبيعي في البيت', line: 'تمارين تليين بسيطة وآمنة: اليد والرجل' },
    { to: '/meds', name: 'مواعيد الدوا', line: 'تذكير محلي على جهازي' },
    { to: '/adult-vaccines', name: 'تطعيمات الكبار', line: 'لقاحات حسب السن والحالة' },
    { to: '/roster', name: 'مناوبة رعاية الوالدين', line: 'مين هيزور ومين هياخد للدكتور، بالدور بين الأخوات' },
    { to: '/eye', name: 'صحة العين والنظر', line: 'فحص النظر وعلامات الخطر' },
    { to: '/ear', name: 'صحة الأذن والسمع', line: 'التهاب ودن وطنين وضعف سمع' },
  ],
  النساء: [
    { to: '/pregnancy-stages', name: 'مراحل الحمل', line: 'البيبي وجسمك في كل ثلث' },
    { to: '/fetus', name: 'حجم الجنين بالأسبوع', line: 'زي أنهي فاكهة الأسبوع ده' },
    { to: '/due-countdown', name: 'العد التنازلي للولادة', line: 'فاضل كام يوم' },
    { to: '/hospital-bag', name: 'شنطة المستشفى', line: 'تجهيزات الولادة: قايمة NHS' },
    { to: '/postpartum', name: 'بعد الولادة', line: 'نزيف وفحوصات وعلامات خطر' },
  ],
};

/** Bringing up children, and what one keeps of their first years. */
export const parentingRows: readonly PageRow[] = [
  { to: '/parenting', name: 'التربية السليمة', line: 'التربية إزاي، الثواب والعقاب من غير كبت، ولو ابنك شقي' },
  { to: '/know-child', name: 'اعرف طفلك', line: 'قياساته وأكلاته الجديدة وتطعيماته الجاية' },
  { to: '/fetus', name: 'حجم الجنين بالأسبوع', line: 'شوفي حبيبك الصغير زي أنهي فاكهة' },
  { to: '/vaccine-stars', name: 'نجوم التطعيمات', line: 'نجمة لكل تطعيم وشريط تقدم' },
  { to: '/due-countdown', name: 'العد التنازلي للولادة', line: 'كل يوم رسالة حلوة لحد ما يوصل حبيبك' },
  { to: '/stories', name: 'قصص قبل النوم', line: 'قصص هادية في السرير، بتقف لوحدها' },
  { to: '/teach-prayer', name: 'علّم طفلك الصلاة', line: 'الوضوء والخطوات بالصور - دار الإفتاء والأزهر' },
  { to: '/sleep-music', name: 'موسيقى نوم هادية', line: 'علبة موسيقى بتقف لوحدها بعد المدة اللي تختاريها' },
  { to: '/album', name: 'ألبوم الذكريات', line: 'صورة كل شهر وألبوم أول سنة يتشارك كصورة' },
  { to: '/voice-box', name: 'علبة الذكريات الصوتية', line: 'سجّلي ضحكة طفلك وأول كلمة، على جهازك بس' },
  { to: '/letter', name: 'خطاب لطفلك', line: 'بيتفتح في عيد ميلاده أو لما يكبر' },
  { to: '/certificates', name: 'شهادات إنجاز', line: 'شهادة صورة لكل إنجاز لطفلك' },
  { to: '/father-care', name: 'دورك يا بابا', line: 'الرضاعة الليلية، الحمام، اللعب، المرض، النوم الآمن، ودعم ماما' },
];
