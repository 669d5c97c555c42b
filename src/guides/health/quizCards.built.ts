import { pageIconFor } from '../../catalogue/pictures/routeIcons';
import { quizCatalogue } from './quizCatalogue';
import { type QuizId, quizPlaces } from './quizPlaces';

const cardOf = (id: QuizId) => ({
  to: `/quiz/${id}`,
  name: 'اختبر نفسك',
  line: `${quizCatalogue[id].qs.length} أسئلة بتصحيح فوري من معلومات الصفحة`,
  picture: pageIconFor(`/quiz/${id}`),
});

/** The row that leads from a page to its quiz: `{ rows: [quizCards.toddler] }` in a guide, a `LinkRow` elsewhere. */
export default Object.fromEntries((Object.keys(quizPlaces) as QuizId[]).map((id) => [id, cardOf(id)])) as Record<
  QuizId,
  ReturnType<typeof cardOf>
>;
