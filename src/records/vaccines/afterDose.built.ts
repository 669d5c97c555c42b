import { seek } from '../../lib/danger/danger';

/** The hours and days after a child's vaccination. */
export default `اقعدي ربع ساعة في المكان بعد أي تطعيم. شوية حرارة أو تعب أو تورم مكان الحقنة حاجة عادية. ${seek(
  ['unwell-minutes-after-injection', 'بعدها بدقايق ظهرت دوخة أو طفح أو كتمة نفس'],
  ['child-floppy', 'جسمه مرخي، أو اتشنج'],
  ['baby-cry-weak-or-high', 'بيعيط من ساعتين ومش بيهدى بأي حاجة'],
  [
    'fever-baby-under-3-months',
    'أقل من ٣ شهور وحرارته ٣٨ (تحت الباط ٣٧ ونص)، إلا في أول يومين بعد تطعيم الشهرين وهو بيرضع عادي',
  ],
  ['fever-after-vaccine-baby-under-3-months', 'في أول يومين بعد تطعيم الشهرين حرارته ٣٨، وبيرضع ويصحى عادي'],
  ['vaccine-fever-or-redness-after-two-days', 'الحرارة أو الاحمرار كملوا أكتر من يومين'],
)}`;
