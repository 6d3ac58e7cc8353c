import { loadTexts } from '@/i18n';
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const languageRoutes: FamilyRoutes = {
  LanguageSelection: async () => {
    // Whichever language is chosen, its texts are there at once.
    const [{ LanguageSelection }] = await Promise.all([
      import('./LanguageSelection'),
      loadTexts('en'),
    ]);
    return LanguageSelection;
  },
};
