import type { PageRoute } from '../../services/route';

export const infoRoutes: readonly PageRoute[] = [
  { path: '/privacy', page: async () => (await import('./PrivacyPage')).PrivacyPage },
  { path: '/about', page: async () => (await import('./AboutPage')).AboutPage },
  { path: '/sources', page: async () => (await import('./SourcesPage')).SourcesPage },
  { path: '/review', page: async () => (await import('./ReviewPage')).ReviewPage },
  {
    path: '/owner',
    back: 'own',
    page: async () => (await import('../../owner/console/OwnerConsolePage')).OwnerConsolePage,
    data: async () => (await import('../pageLabels')).shownLabelOf,
  },
];
