import type { FamilyRoutes } from '@/routes/familyRoutes';
import { kitRoutes } from '@/screens/Kit/routes';
import { pageNotFoundRoutes } from '@/screens/PageNotFound/routes';

export const familyRoutes: FamilyRoutes = {
  ...kitRoutes,
  ...pageNotFoundRoutes,
};
