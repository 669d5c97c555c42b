import { h } from 'preact';
import { guidePage } from '../kit/guide/page';
import { namedPart, type PageRoute } from '../services/route';
import { EmergencyNumbersPage } from './EmergencyNumbersPage';
import { EmergencyPage } from './EmergencyPage';
import { FirstAidPage } from './FirstAidPage';
import { StepsInReserve } from './StepsInReserve';

const emergency = { to: '/emergency', label: 'طوارئ' };
const family = { to: '/my-files', label: 'رعاية الأسرة' };

const steps = (open?: string) => () => h(StepsInReserve, { open });

/** What has happened to the child, as links name it, and the steps that help then. */
const stepsForChild: Record<string, string> = {
  drowning: 'not-breathing',
  electricity: 'not-breathing',
  head: 'head-injury',
  burns: 'aid-burns',
  poisoning: 'poisoning',
  battery: 'poisoning',
  fall: 'lesson-fracture',
  wounds: 'lesson-bleeding',
  bites: 'bites',
};

const stepsForThisChild = () => h(StepsInReserve, { open: stepsForChild[namedPart() ?? ''] ?? 'aid-choking' });

export const emergencyRoutes: readonly PageRoute[] = [
  // In the entry script: these three open whatever else is broken.
  { path: '/emergency', page: () => EmergencyPage, inReserve: steps() },
  { path: '/emergency-numbers', page: () => EmergencyNumbersPage, back: emergency },
  { path: '/first-aid', page: () => FirstAidPage, back: emergency, inReserve: steps() },
  {
    path: '/panic',
    page: async () => (await import('./PanicPage')).PanicPage,
    back: emergency,
    inReserve: steps('panic'),
  },
  {
    path: '/seizure',
    page: async () => (await import('./SeizurePage')).SeizurePage,
    back: emergency,
    inReserve: steps('lesson-seizure'),
  },

  { path: '/courses', page: async () => (await import('./CoursesPage')).CoursesPage },
  {
    path: '/c/:id',
    page: async () => (await import('./LessonPage')).LessonPage,
    back: { to: '/courses', label: 'رجوع للدورات' },
    inReserve: ({ id }) => h(StepsInReserve, { open: `lesson-${id}` }),
  },
  { path: '/skills', page: async () => (await import('./SkillsPage')).SkillsPage },
  {
    path: '/bites',
    page: async () => (await import('./BitesPage')).BitesPage,
    back: { to: '/hub/vaccines', label: 'التطعيمات' },
    inReserve: steps('bites'),
  },
  {
    path: '/child-danger',
    page: guidePage,
    data: async () => (await import('./data/dangerSigns.built')).default,
    back: family,
    inReserve: steps(),
  },
  {
    path: '/child-first-aid',
    page: async () => (await import('./ChildFirstAidPage')).ChildFirstAidPage,
    back: family,
    inReserve: stepsForThisChild,
  },
  {
    path: '/child-meds',
    page: guidePage,
    data: async () => (await import('./data/childMedicines.built')).default,
    back: { to: '/children', label: 'الأطفال' },
  },
];
