import { seek } from '../../lib/danger/danger';

/** Sentences about medicines that many pages take: whoever reads only one of them reads the same. */

export const beforePainkillers =
  'قولي للصيدلي قبل المسكن على كل دوا بتاخديه، وبالذات دوا السيولة. وقولي لو عندك حساسية من مسكن أو قرحة أو ربو أو ضغط، أو مرض في التجلط أو القلب أو الكبد أو الكلى. والحامل واللي بترضع يسألوا الدكتور الأول، والأسبرين مش لأقل من ١٦ سنة.';

/** Oxygen makes a spark a flame, stays in clothes and hair for a while, and the grease that people put on a dry nose feeds it. */
export const noFireNearOxygen =
  'ممنوع السجاير والفيب في أوضة فيها أكسجين، والبوتاجاز وأي نار يبعدوا عنه ٣ متر على الأقل. وكل ده لحد نص ساعة بعد قفله كمان، لأن الوش والهدوم ممكن يولعوا في ثانية. وبلاش فازلين أو كريم دهني على الوش معاه.';

/** After Kawasaki disease, or with a valve, a child takes it for the heart: whoever stops it risks a clot there. */
export const noAspirinUnder16 = 'ممنوع الأسبرين لأقل من ١٦ سنة، إلا لو الدكتور كتبه.';

/** It can close the throat within minutes, and harm a baby in the first months. */
export const ironInjections =
  'حقن الحديد ومحاليله تتاخد في مستشفى، مش في البيت أو الصيدلية، لأنها نادرا بتعمل حساسية شديدة. ومش بتتاخد في أول ٣ شهور حمل.';

/** A sudden change in vitamin K makes the blood too thick or too thin. */
export const greensWithWarfarin =
  'لو بتاخدي وارفارين (دوا سيولة)، كمية الورقيات تفضل ثابتة كل أسبوع، لأن التغيير المفاجئ بيلخبط مفعوله.';

export const firstWeeksOfMindMedicine = `لو بدأتي دوا، أول أسابيع ممكن تيجي أفكار عن أذى النفس، وأكتر تحت سن ٢٥. ${seek('thoughts-of-self-harm')} وقولي للدكتور اللي كتبه في نفس اليوم.`;

/** All other medicines go on until the doctor has been asked. These harm the child with each further dose. */
export const stopAtOnceInPregnancy =
  'لكن كبسولات حب الشباب (أيزوتريتينوين) أو الصدفية (أسيتريتين) وحقن وأقراص التخسيس تقف على طول، والدكتور يعرف النهارده. وجرعة الميثوتريكسات الجاية تستنى كلامه.';
