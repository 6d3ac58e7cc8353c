import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import type { IconName } from '@/components/ui/icons/iconPaths';
import { PagedList } from '@/components/ui/lists/PagedList';
import { colors } from '@/theme/colors';

import { TransactionRow } from '../cards/TransactionRow';
import { WalletFilterBar } from '../filter/WalletFilterBar';
import type { TransactionPages } from './useTransactionPages';

type Props = {
  title: string;
  pages: TransactionPages;
  /** Scrolls with the rows. */
  head?: ReactNode;
  empty: { icon: IconName; message: string };
  card?: Omit<ComponentProps<typeof TransactionRow>, 'transaction'>;
};

export function TransactionList({ title, pages, head, empty, card }: Props) {
  return (
    <View style={styles.screen}>
      <ScreenHeader headertitle={title} hideShadow />
      <WalletFilterBar figures={pages.figures} />
      <PagedList
        testID="transactions"
        paging={pages.paging}
        keyExtractor={({ transaction }, index) => `${index} ${transaction.id}`}
        getItemType={({ transaction }) => transaction.type ?? ''}
        renderItem={({ item }) => <TransactionRow {...card} transaction={item.transaction} />}
        onEndReachedThreshold={1}
        ListHeaderComponent={<>{head}</>}
        empty={<EmptyView {...empty} />}
        contentContainerStyle={styles.rows}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.primaryBg },
  rows: { paddingBottom: 16 },
});
