import { StyleSheet } from 'react-native';

import type { ContestCustomer } from '@/api/records/contest';
import { recordsIn } from '@/api/reply';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { PagedList } from '@/components/ui/lists/PagedList';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { ContestSpinner } from '../ContestPage';
import type { CardProps } from './cardParts';
import { ContestCustomerCard, hasCard } from './ContestCustomerCard';
import { ContestOrderedCard } from './ContestOrderedCard';
import type { Search } from './useCustomerSearch';

type Group = 'ordersPlaced' | 'ordered';

/** Without a customer, the group's title. */
type Row = { group: Group; customer?: ContestCustomer };

type Props = Pick<CardProps, 'onPressOrder'> & { search: Search; onRetry: () => void };

const rowsOf = (group: Group, customers: ContestCustomer[]): Row[] =>
  customers.length > 0 ? [{ group }, ...customers.map((customer) => ({ group, customer }))] : [];

export function GroupTitle({ group }: { group: Group }) {
  const t = useT();
  return (
    <Typography role="heading" variant="subtitle_16" style={styles.title}>
      {t(`screens/Contest/${group}`)}
    </Typography>
  );
}

export function SearchResults({ search, onRetry, onPressOrder }: Props) {
  const t = useT();
  const rows = [
    ...rowsOf('ordersPlaced', recordsIn(search.found?.notOrdered).filter(hasCard)),
    ...rowsOf('ordered', recordsIn(search.found?.ordered)),
  ];

  function draw({ group, customer }: Row) {
    if (!customer) return <GroupTitle group={group} />;
    const Card = group === 'ordered' ? ContestOrderedCard : ContestCustomerCard;
    return <Card customer={customer} onPressOrder={onPressOrder} />;
  }

  return (
    <PagedList
      paging={{ rows, isLoading: search.isLoading, hasFailed: search.hasFailed, reload: onRetry }}
      keyExtractor={(_, index) => String(index)}
      getItemType={({ group, customer }) => (customer ? group : 'title')}
      renderItem={({ item }) => draw(item)}
      placeholder={<ContestSpinner />}
      empty={<EmptyView icon="search" title={t('screens/Contest/emptySearch')} />}
      keyboardShouldPersistTaps="handled"
    />
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 4, color: colors.mediumBlack },
});
