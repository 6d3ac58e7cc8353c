import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { PagedList } from '@/components/ui/lists/PagedList';
import { TestIds } from '@/components/ui/TestIds';
import { useT } from '@/i18n';

import { ReturnRequestCard } from './ReturnRequestCard';
import { useOpenDetails } from './useOpenDetails';
import { type SearchText, useReturnSearch } from './useSearch';

export function ReturnsTab(search: SearchText) {
  const t = useT();
  const openDetails = useOpenDetails();
  const returns = useReturnSearch(search);

  return (
    <PagedList
      testID={TestIds.order_list}
      paging={returns}
      pullsToRefresh
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ return_req_id, type }, index) => `${type} ${return_req_id ?? index}`}
      empty={<EmptyView message={t('screens/OrdersList/index/noOrders')} />}
      renderItem={({ item }) => <ReturnRequestCard item={item} navigateToDetails={openDetails} />}
    />
  );
}
