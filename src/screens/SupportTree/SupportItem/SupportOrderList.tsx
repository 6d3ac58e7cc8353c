/*
 * Lists orders beneath a search field and reports the id of the one that is chosen. Each change of
 * the query filters the rows anew during the render, so no second list has to be kept in step. The
 * choice isn't stored here: `onSubmit` gets the id at once, and the marked card is the one that
 * `chosenId` brings from before.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SupportOrderRecord, TicketAnswer } from '@/api/records/support';
import type { Id } from '@/api/reply';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { SearchBar } from '@/components/ui/forms/SearchBar';
import { PagedList } from '@/components/ui/lists/PagedList';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { SupportOrderCard } from './SupportOrderCard';

/**
 * Case doesn't count, and a part of a field is enough: '45' finds the order 4512. A missing field
 * is read as empty text, so it matches only the empty query, which lets every order through.
 */
const mentions = ({ order_id, user_name, user_phone }: SupportOrderRecord, query: string) =>
  [order_id, user_name, user_phone].some((field) =>
    String(field ?? '')
      .toLowerCase()
      .includes(query.toLowerCase()),
  );

type Props = {
  orders: SupportOrderRecord[];
  /** The order of a ticket that failed stands first. */
  chosenId: TicketAnswer | undefined;
  onSubmit: (orderId: Id) => void;
};

export function SupportOrderList({ orders, chosenId, onSubmit }: Props) {
  const t = useT();
  const { goBack, isFocused } = useAppNavigation();
  const [query, setQuery] = useState('');
  // Compared as text, since an id can be a number on one side and text on the other: 4512 and
  // '4512' are the same order.
  const isChosen = ({ order_id }: SupportOrderRecord) => String(order_id) === String(chosenId);
  // Two filters keep the given order within both parts: from 7, 8, 9 with 8 chosen comes 8, 7, 9.
  // The search still applies afterwards, so the chosen order is hidden when it doesn't match.
  const ordered = [...orders.filter(isChosen), ...orders.filter((order) => !isChosen(order))];

  // With the query as its key, the list is mounted anew for each search and starts from the top. A
  // choice counts only while this screen is focused, so a second tap during the move to the next
  // screen sends nothing.
  return (
    <View style={styles.page}>
      <SearchBar
        query={query}
        placeholder={t('screens/SupportTree/components/OrderList/index/searchOrder')}
        shouldShowIcon
        clearSearch
        customStyles={styles.search}
        handleQueryChange={setQuery}
        onPressRightIcon={() => setQuery('')}
      />
      <PagedList
        key={query}
        paging={{ rows: ordered.filter((order) => mentions(order, query)) }}
        keyExtractor={({ order_id }, index) => String(order_id ?? index)}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => (
          <SupportOrderCard
            order={item}
            isChosen={isChosen(item)}
            onChoose={() => isFocused() && onSubmit(item.order_id ?? '')}
          />
        )}
        empty={
          <View style={styles.empty}>
            <Touchable onPress={goBack}>
              <EmptyView
                title={t('screens/SupportTree/components/OrderList/View/index/noOrders')}
              />
            </Touchable>
          </View>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.darkBackground },
  search: { padding: 10 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
