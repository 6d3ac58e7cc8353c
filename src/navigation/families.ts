import type { FamilyRoutes } from '@/routes/familyRoutes';
import { pageNotFoundRoutes } from '@/screens/PageNotFound/routes';

export const familyRoutes: FamilyRoutes = {
  ...pageNotFoundRoutes,
};
