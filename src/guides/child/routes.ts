import { guidePage } from '../../kit/guide/page';
import type { PageRoute } from '../../services/route';

const children = { to: '/children', label: 'الأطفال' };
const women = { to: '/women', label: 'النساء' };

export const childGuideRoutes: readonly PageRoute[] = [
  {
    path: '/child-fever',
    stepsFirst: true,
    page: async () => (await import('./ChildFeverPage')).ChildFeverPage,
    data: async () => (await import('./fever.built')).default,
    back: children,
  },
  {
    path: '/baby-log',
    page: async () => (await import('./BabyLogPage')).BabyLogPage,
    data: async () => (await import('./babyLog.built')).default,
    back: children,
  },
  {
    path: '/hospital-bag',
    page: async () => (await import('./HospitalBagPage')).HospitalBagPage,
    data: async () => (await import('./hospitalBag.built')).default,
    back: women,
  },
  {
    path: '/child-care',
    page: guidePage,
    data: async () => (await import('./childCare.built')).default,
    back: children,
  },
  {
    path: '/child-stages',
    page: guidePage,
    data: async () => (await import('./childStages.built')).default,
    back: children,
  },
  {
    path: '/age-checkups',
    page: guidePage,
    data: async () => (await import('./ageCheckups.built')).default,
    back: { to: '/adults', label: 'الشباب والبالغين' },
  },
  {
    path: '/postpartum',
    page: guidePage,
    data: async () => (await import('./postpartum.built')).default,
    back: women,
  },
  {
    path: '/teeth',
    page: async () => (await import('./TeethPage')).TeethPage,
    data: async () => (await import('./teeth.built')).default,
    back: children,
  },
];
