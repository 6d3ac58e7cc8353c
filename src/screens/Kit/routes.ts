import { loadTexts } from '@/i18n';
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const kitRoutes: FamilyRoutes = {
  Kit: async () => {
    // Its switch shows either language, also while nobody is signed in.
    const [{ Kit }] = await Promise.all([import('./Kit'), loadTexts('en')]);
    return Kit;
  },
};
