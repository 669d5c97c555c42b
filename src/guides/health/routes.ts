import { guidePage } from '../../kit/guide/page';
import type { BackTarget, PageRoute } from '../../services/route';
import { type QuizId, quizPlaces } from './quizPlaces';

const adults = { to: '/adults', label: 'صحة الكبار' };
const grownUps = { to: '/adults', label: 'الشباب والبالغين' };
const elderly = { to: '/elderly', label: 'كبار السن' };
const children = { to: '/children', label: 'الأطفال' };

const quizRoute = (id: QuizId, source: BackTarget): PageRoute => ({
  path: `/quiz/${id}`,
  page: async () => (await import('./QuizPage')).QuizPage,
  props: { source },
  data: async () => (await import('./quizCatalogue')).quizCatalogue[id],
  back: source,
});

export const healthGuideRoutes: readonly PageRoute[] = [
  ...(Object.keys(quizPlaces) as QuizId[]).map((id) => quizRoute(id, quizPlaces[id])),
  {
    path: '/toddler',
    page: guidePage,
    data: async () => (await import('./toddler.built')).default,
    back: children,
  },
  {
    path: '/elder-care',
    page: guidePage,
    data: async () => (await import('./elderCare.built')).default,
    back: elderly,
  },
  {
    path: '/labour-stages',
    page: guidePage,
    data: async () => (await import('./labourStages.built')).default,
    back: { to: '/women', label: 'النساء' },
  },
  {
    path: '/premarital-tests',
    page: guidePage,
    data: async () => (await import('./premaritalTests.built')).default,
    back: grownUps,
  },
  {
    path: '/safe-food',
    page: guidePage,
    data: async () => (await import('./safeFood.built')).default,
  },
  {
    path: '/autism-signs',
    page: guidePage,
    data: async () => (await import('./autismSigns.built')).default,
    back: children,
  },
  {
    path: '/hajj-health',
    page: guidePage,
    data: async () => (await import('./hajjHealth.built')).default,
    back: grownUps,
  },
  {
    path: '/child-safety',
    page: async () => (await import('./ChildSafetyPage')).ChildSafetyPage,
    data: async () => (await import('./childSafety.built')).default,
    back: children,
  },
  {
    path: '/blood-donation',
    page: async () => (await import('./BloodDonationPage')).BloodDonationPage,
    data: async () => (await import('./bloodDonation.built')).default,
    back: grownUps,
  },
  {
    path: '/elder-meds',
    page: async () => (await import('./ElderMedsQuestionsPage')).ElderMedsQuestionsPage,
    data: async () => (await import('./elderMeds.built')).default,
    back: elderly,
  },
  {
    path: '/activity',
    page: async () => (await import('./PhysicalActivityPage')).PhysicalActivityPage,
    data: async () => (await import('./activity.built')).default,
  },
  {
    path: '/makeup',
    page: guidePage,
    data: async () => (await import('./makeup.built')).default,
    back: { to: '/women', label: 'النساء' },
  },
  {
    path: '/anemia',
    page: guidePage,
    data: async () => (await import('./anemia.built')).default,
    back: adults,
  },
  {
    path: '/smoking',
    page: guidePage,
    data: async () => (await import('./smoking.built')).default,
    back: adults,
  },
  {
    path: '/eye',
    page: guidePage,
    data: async () => (await import('./eye.built')).default,
    back: adults,
  },
  {
    path: '/oral',
    page: guidePage,
    data: async () => (await import('./oral.built')).default,
    back: adults,
  },
  {
    path: '/ear',
    page: guidePage,
    data: async () => (await import('./ear.built')).default,
    back: adults,
  },
  {
    path: '/mental',
    page: guidePage,
    data: async () => (await import('./mental.built')).default,
    back: adults,
  },
  {
    path: '/skin',
    page: guidePage,
    data: async () => (await import('./skin.built')).default,
    back: adults,
  },
];
