import { trackEvent } from '@/analytics/AnalyticsTracker';
import { REQUEST_PRODUCT } from '@/analytics/eventConstants';
import { useAppNavigation } from '@/routes/useAppNavigation';

export const FROM_THE_LIST = 'Requested Items';

export function useOpenRequestForm(fromScreen: string) {
  const { push, isFocused } = useAppNavigation();

  return function openForm() {
    if (!isFocused()) return;
    // A form may lie under the list already: returning to that one would close the list.
    push('AddProductRequest', { fromScreen });
    trackEvent(REQUEST_PRODUCT, { screen: fromScreen });
  };
}
