import type { FamilyRoutes } from '@/routes/familyRoutes';

export const imageModalRoutes: FamilyRoutes = {
  ImageModal: async () => (await import('./ImageModal')).ImageModal,
};
