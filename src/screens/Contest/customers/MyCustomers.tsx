import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CONTEST_EVENTS } from '@/analytics/eventGroups';
import type { ContestCustomer } from '@/api/records/contest';
import type { Id } from '@/api/reply';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { SearchBar } from '@/components/ui/forms/SearchBar';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { PagedList } from '@/components/ui/lists/PagedList';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { myCustomersSelector } from '@/store/slices/contest';
import { colors } from '@/theme/colors';

import { ContestPage, ContestSpinner } from '../ContestPage';
import { contestStyles } from '../contestStyles';
import { OrderedCount } from '../OrderedCount';
import { ItemsSheet } from './cardParts';
import { ContestCustomerCard, hasCard } from './ContestCustomerCard';
import { GroupTitle, SearchResults } from './SearchResults';
import { trackTaskEvent } from './taskEvents';
import { useCustomerPages } from './useCustomerPages';
import { useCustomerSearch } from './useCustomerSearch';

type Counts = { contest_id: Id; orderedCx: number; totalCx: number };

function HeaderCard({ contest_id, orderedCx, totalCx }: Counts) {
  const t = useT();
  const { navigate } = useAppNavigation();

  function openOrdered() {
    trackTaskEvent(CONTEST_EVENTS.ORDERS_PLACED_CLICKED, {
      total_customer_with_order: orderedCx,
      total_customer_count: totalCx,
    });
    navigate('OrderedList', { contest_id, orderedCx });
  }

  return (
    <Touchable onPress={openOrdered} style={[contestStyles.card, styles.headerCard]}>
      <View style={contestStyles.row}>
        <Typography variant="subtitle_16" style={[contestStyles.wide, contestStyles.dark]}>
          {t('screens/Contest/ordered')}
        </Typography>
        <ChevronRightIcon strokeColor={colors.lightBlack} />
      </View>
      <OrderedCount ordered={orderedCx} total={totalCx} />
    </Touchable>
  );
}

function Customers({ contest_id }: { contest_id: Id }) {
  const t = useT();
  const { orderedCx = 0, totalCx = 0 } = useAppSelector(myCustomersSelector).data;
  const paging = useCustomerPages('myCustomers', contest_id, {
    total: totalCx - orderedCx,
    isDrawn: hasCard,
  });
  const { query, setQuery, isSearching, search, retry, clear } = useCustomerSearch(contest_id);
  const [selectedCustomer, select] = useState<ContestCustomer>();

  function body() {
    if (paging.isLoading) return <ContestSpinner />;
    if (isSearching) return <SearchResults search={search} onRetry={retry} onPressOrder={select} />;
    if (paging.hasFailed) return <FailedLoad onRetry={() => paging.reload?.()} />;
    return (
      <PagedList
        paging={paging}
        keyExtractor={({ cx_id }) => String(cx_id)}
        renderItem={({ item }) => <ContestCustomerCard customer={item} onPressOrder={select} />}
        ListHeaderComponent={
          <>
            <HeaderCard contest_id={contest_id} orderedCx={orderedCx} totalCx={totalCx} />
            {paging.rows.length > 0 && <GroupTitle group="ordersPlaced" />}
          </>
        }
        keyboardShouldPersistTaps="handled"
      />
    );
  }

  return (
    <ContestPage title={t('screens/Contest/myCustomers')}>
      <SearchBar
        shouldShowIcon
        clearSearch
        query={query}
        placeholder={t('screens/Contest/search')}
        handleQueryChange={setQuery}
        onPressRightIcon={clear}
        onFocus={() => trackTaskEvent(CONTEST_EVENTS.SEARCH_CLICKED)}
        customStyles={styles.search}
      />
      {body()}
      <ItemsSheet customer={selectedCustomer} onClose={() => select(undefined)} />
    </ContestPage>
  );
}

export function MyCustomers() {
  const { contest_id = 0 } = useRouteParams<'MyCustomers'>();
  return <Customers key={contest_id} contest_id={contest_id} />;
}

const styles = StyleSheet.create({
  search: { marginHorizontal: 16, marginBottom: 8 },
  headerCard: { marginVertical: 8, paddingHorizontal: 16, paddingVertical: 12 },
});
