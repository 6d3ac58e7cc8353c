import { createScreenTracker } from '@/analytics/screenTracker';
import { CmsEntityLoader } from '@/components/cms/CmsEntityLoader';
import { PageNotFound } from '@/components/pageNotFound/PageNotFound';
import { withStaleRefresh } from '@/components/refresh/withStaleRefresh';
import { useRouteParams } from '@/routes/useAppNavigation';
import { REFRESH_KEYS } from '@/store/slices/refresh';

const trackEvent = createScreenTracker('DynamicCMSListing');

function EntityPage() {
  const { entityId } = useRouteParams<'DynamicCMSListing'>();
  if (!entityId) return <PageNotFound />;
  return <CmsEntityLoader id={entityId} trackEvent={trackEvent} fillsScreen />;
}

export const DynamicCMSListing = withStaleRefresh(REFRESH_KEYS.refresh.dynamicCMSListing)(
  EntityPage,
);
