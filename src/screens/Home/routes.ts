import { loadWidgets } from '@/components/cms/registry';
import type { FamilyRoutes } from '@/routes/familyRoutes';

export const homeRoutes: FamilyRoutes = {
  Home: async () => {
    // The feed draws with these at once. Where they are missing it asks again, and shows a failure.
    const widgets = loadWidgets().catch(() => {});
    const { Home } = await import('./Home');
    await widgets;
    return Home;
  },
};
