import { routeIconOf } from '../../catalogue/pictures/routeIcons';
import { type QuizId, quizPlaces } from './quizPlaces';
import { quizzes } from './quizzes';

const cardOf = (id: QuizId) => ({
  to: `/quiz/${id}`,
  name: 'اختبر نفسك',
  line: `${quizzes[id].qs.length} أسئلة بتصحيح فوري من معلومات الصفحة`,
  picture: routeIconOf(`/quiz/${id}`),
});

/** The row that leads from a page to its quiz: `{ rows: [quizCards.toddler] }` in a guide, a `LinkRow` elsewhere. */
export default Object.fromEntries((Object.keys(quizPlaces) as QuizId[]).map((id) => [id, cardOf(id)])) as Record<
  QuizId,
  ReturnType<typeof cardOf>
>;
