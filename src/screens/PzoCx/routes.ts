import type { FamilyRoutes } from '@/routes/familyRoutes';

export const pzoCxRoutes: FamilyRoutes = {
  PzoCx: async () => (await import('./PzoCx')).PzoCx,
  PzoCxLocationMapView: async () => (await import('./PzoCxLocationMapView')).PzoCxLocationMapView,
};
