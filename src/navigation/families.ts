import type { FamilyRoutes } from '@/routes/familyRoutes';
import { authRoutes } from '@/screens/Auth/routes';
import { homeRoutes } from '@/screens/Home/routes';
import { imageModalRoutes } from '@/screens/ImageModal/routes';
import { dynamicPageRoutes } from '@/screens/DynamicCMSListing/routes';
import { kitRoutes } from '@/screens/Kit/routes';
import { pageNotFoundRoutes } from '@/screens/PageNotFound/routes';
import { webViewRoutes } from '@/screens/WebView/routes';

export const familyRoutes: FamilyRoutes = {
  ...authRoutes,
  ...homeRoutes,
  ...imageModalRoutes,
  ...dynamicPageRoutes,
  ...kitRoutes,
  ...pageNotFoundRoutes,
  ...webViewRoutes,
};
