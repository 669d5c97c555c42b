import { seek } from '../../lib/danger/danger';

export default {
  /** Long nights that do not refresh: the times alone look healthy. */
  daytime: `${seek(
    'thoughts-of-self-harm',
    ['very-sleepy-hard-to-wake', 'حد نايم وصعب يصحى'],
    ['sedative-slow-breathing', 'نفسه بقى بطيء بعد منوم أو مسكن قوي'],
    ['after-birth-awake-and-restless', 'أم ولدت قريب، ومش بتنام من يومين وكلامها كتير'],
    ['pregnant-breathless-wakes-at-night', 'حامل أو والدة قريب، وضيق النفس بيصحيها'],
    ['breathless-wakes-at-night', 'ضيق النفس بيصحيك، ومفيش حمل ولا ولادة قريبة'],
    ['snoring-with-broken-breath', 'نفسك بيتقطع وانتي نايمة، أو بتصحي بشهقة'],
    ['panic-or-worry-or-sleep-limits-life', 'القلق أو الأرق معطلين يومك'],
  )}\nبلاش سواقة وانتي نعسانة. والمنوم اللي بتاخديه من أسابيع مايقفش مرة واحدة، والدكتور يقلله بالتدريج.`,
};
