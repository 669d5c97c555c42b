import type { PageRoute } from '../../../services/route';

export const searchRoutes: readonly PageRoute[] = [
  { path: '/ask', page: async () => (await import('./SymptomFinder')).SymptomFinder },
];
