/** What the owner can do from the page: the question that is asked before, and what is said when the site has done it. */
interface OwnerAction {
  /** Stands where the name of the thing goes. */
  ask?: string;
  done: string;
  /** Its form says itself why nothing came of it. */
  inForm?: boolean;
  /** The site's name for it, where that is another. */
  sentAs?: string;
}

const forgetsWord: OwnerAction = { ask: 'تمسح الكلمة دي من القايمة؟', done: 'الكلمة اتمسحت.' };

const table = {
  content_save: { done: 'الصفحة اتحفظت.', inForm: true },
  content_delete: { ask: 'تمسح «%» نهائي؟ مفيش رجوع.', done: 'الصفحة اتمسحت.' },
  content_status: { done: 'حالة الصفحة اتغيرت.' },
  setbanner: { done: 'البانر اتنشر.', inForm: true },
  dropbanner: { ask: 'تشيل البانر من كل الأجهزة؟', done: 'البانر اتشال.', inForm: true, sentAs: 'setbanner' },
  answer: { done: 'الرد اتنشر.', inForm: true },
  setreview: { done: 'تاريخ المراجعة اتسجل.' },
  delnoresult: forgetsWord,
  delsearch: forgetsWord,
  delopinion: { ask: 'تمسح الرسالة دي؟', done: 'الرسالة اتمسحت.' },
  delanswered: {
    ask: 'تمسح الرسالة دي؟ ردك عليها هيتشال من «أسئلة وردودها» كمان.',
    done: 'الرسالة وردها اتمسحوا.',
    sentAs: 'delopinion',
  },
  delrating: { ask: 'تمسح التقييم ده؟', done: 'التقييم اتمسح.' },
  delreport: { ask: 'تمسح البلاغ ده؟', done: 'البلاغ اتمسح.' },
} satisfies Record<string, OwnerAction>;

export type ActionName = keyof typeof table;
export const ownerActions: Readonly<Record<ActionName, OwnerAction>> = table;

const reasons: Record<string, string> = {
  offline: 'مشكلة في النت. جرب تاني.',
  bad_image: 'لينك الصورة لازم يبدأ بـ https:// أو /.',
  gone: 'ده مش موجود على الموقع دلوقتي.',
};

/** Why the site has not done it. */
export const reasonOf = (error: string): string => reasons[error] ?? 'ما اتحفظش. جرب تاني.';
