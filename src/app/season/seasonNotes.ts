import { nhsConditionUrl, whoFactSheetUrl } from '../../lib/sites';
import type { OccasionId } from './occasions';

export interface NoteSource {
  /** The name that the card shows. */
  src: string;
  url: string;
}

export interface SeasonNote extends NoteSource {
  title: string;
  bullets: readonly string[];
}

const ramadanNoteSource: NoteSource = {
  src: 'منظمة الصحة العالمية – المكتب الإقليمي لشرق المتوسط',
  // The office's start page: nobody could confirm the address of its page on Ramadan.
  url: 'https://www.emro.who.int/',
};
const fluNoteSource: NoteSource = {
  src: 'منظمة الصحة العالمية – الإنفلونزا الموسمية',
  url: whoFactSheetUrl('influenza-(seasonal)'),
};
const foodPoisoningNoteSource: NoteSource = {
  src: 'هيئة الصحة البريطانية NHS – التسمم الغذائي',
  url: nhsConditionUrl('food-poisoning'),
};
const allergyNoteSource: NoteSource = {
  src: 'هيئة الصحة البريطانية NHS – الحساسية',
  url: nhsConditionUrl('allergies'),
};

export const fluSeasonSource: NoteSource = {
  src: 'منظمة الصحة العالمية: الإنفلونزا الموسمية',
  url: whoFactSheetUrl('influenza-(seasonal)'),
};

export const winterNote: Omit<SeasonNote, 'title'> = {
  bullets: [
    'الإنفلونزا بتتنقل مع الكحة والعطس، والتطعيم كل سنة أحسن وقاية.',
    'حرارة وكحة وتكسير في الجسم، وغالبا بيخفوا في أسبوع.',
    'الراحة والسوائل بيكفوا أغلب الناس. لو الأعراض شديدة أو فيه مرض مزمن، روحي للدكتور.',
  ],
  ...fluNoteSource,
};

/** The new year and the Coptic Christmas have none: the package of winter stands below them. */
export const seasonNotes: Partial<Record<OccasionId, SeasonNote>> = {
  ramadan: {
    title: 'توعية رمضان',
    bullets: [
      'الفطار والسحور وجبتين متوازنتين، والمية تتوزع على الوقت اللي بينهم.',
      'مشية خفيفة بعد الفطار بتحافظ على نشاط الجسم.',
      'رمضان فرصة حلوة لوقف السجاير والفيب. عيادات الإقلاع عن التدخين بتساعد.',
      'مع مرض مزمن أو دوا ثابت، اسألي الدكتور قبل الصيام.',
    ],
    ...ramadanNoteSource,
  },
  fitr: {
    title: 'توعية العيد',
    bullets: [
      'الأكل العادي يرجع شوية شوية بعد الصيام.',
      'الكحك والحلويات يتاكلوا بكميات صغيرة.',
      'قياس السكر والضغط يكمل في مواعيده أيام العيد.',
    ],
    ...ramadanNoteSource,
  },
  adha: {
    title: 'توعية العيد والتغذية',
    bullets: [
      'اللحمة الدسمة تتاكل بكمية معقولة، وجنبها خضار.',
      'الإيدين تتغسل بعد اللحمة النية، والنية تتحفظ بعيد عن المستوية.',
      'غثيان أو ترجيع أو إسهال أو مغص بعد الأكل ممكن يكونوا تسمم غذائي. الراحة ورشفات المية بيكفوا غالبا.',
      'روحي للدكتور النهارده لو الترجيع أو الإسهال شديد أو فيه دم. الطفل الصغير وكبير السن لازم لهم كشف بدري.',
    ],
    ...foodPoisoningNoteSource,
  },
  mawlid: {
    title: 'كل سنة وانتي طيبة',
    bullets: ['الإيدين تتغسل بمية وصابون بعد الزحمة والمواصلات.', 'مع الحرارة، الراحة والسوائل أهم من أي مشوار.'],
    ...fluNoteSource,
  },
  'hijri-new-year': {
    title: 'توعية الإنفلونزا',
    bullets: [
      'الإنفلونزا بتنتشر بسهولة مع الكحة والعطس. التطعيم كل سنة أحسن وقاية منها.',
      'بتبدأ فجأة بحرارة وكحة وألم في الزور وتكسير في الجسم. أغلب الناس بتخف في حوالي أسبوع.',
      'الراحة والسوائل بيكفوا غالبا. الحامل وكبار السن وأصحاب الأمراض المزمنة يروحوا للدكتور من أول يوم، وكمان أي حد أعراضه شديدة.',
    ],
    ...fluNoteSource,
  },
  'sham-el-nessim': {
    title: 'توعية الربيع',
    bullets: [
      'عطس ورشح وحكة في العين في الربيع غالبا حساسية من التراب وحبوب اللقاح.',
      'في الفسحة، المكان البعيد عن التراب أريح. وبعدها الوش يتغسل والهدوم تتغير.',
      'أكل الفسحة يفضل متغطي وساقع لحد وقته، والإيدين تتغسل قبله.',
      'اتصلي بالإسعاف ١٢٣ فورا لو النفس ضاق أو اللسان ورم.',
    ],
    ...allergyNoteSource,
  },
};
