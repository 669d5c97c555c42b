import { seek } from '../../lib/danger/danger';

/** What the guide's table of dangers says when a reminder was answered twice. */
export default {
  twice: seek([
    'medicine-wrong-dose-dangerous',
    'دوا القلب أو السكر أو السيولة أو الليثيوم أو مسكن قوي اتاخد مرتين بالغلط',
  ]),
};
