import type { FamilyRoutes } from '@/routes/familyRoutes';

export const languageRoutes: FamilyRoutes = {
  LanguageSelection: async () => (await import('./LanguageSelection')).LanguageSelection,
};
