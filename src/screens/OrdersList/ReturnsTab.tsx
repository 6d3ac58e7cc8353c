import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { PagedList } from '@/components/ui/lists/PagedList';
import { TestIds } from '@/components/ui/TestIds';
import { useT } from '@/i18n';

import { ReturnRequestCard } from './ReturnRequestCard';
import { useOpenDetails } from './useOpenDetails';
import { useReturnSearch } from './useSearch';

export function ReturnsTab({ query, onPull }: { query: string; onPull: () => void }) {
  const t = useT();
  const openDetails = useOpenDetails();
  const returns = useReturnSearch(query);

  function refresh() {
    returns.refresh();
    onPull();
  }

  return (
    <PagedList
      testID={TestIds.order_list}
      paging={{ ...returns, refresh }}
      pullsToRefresh
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ return_req_id, type }, index) => `${type} ${return_req_id ?? index}`}
      empty={<EmptyView message={t('screens/OrdersList/index/noOrders')} />}
      renderItem={({ item }) => <ReturnRequestCard item={item} navigateToDetails={openDetails} />}
    />
  );
}
