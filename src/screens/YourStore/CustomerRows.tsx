/*
 * Turns pages of customers into a list that can be pulled to refresh, mapping each record onto the
 * props of CustomerListItem. The caller owns the paging, so a search bar next to the list can
 * steer the same pages. A press on a row sends an event and then opens the profile with that
 * record.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { CUSTOMER_PAGE } from '@/analytics/eventGroups';
import type { TlUser } from '@/api/records/customer';
import type { Paging } from '@/behaviour/usePaging';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { PagedList } from '@/components/ui/lists/PagedList';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';

import { CustomerListItem } from './CustomerListItem';

type Props = {
  paging: Paging<TlUser>;
  /**
   * The field that gives each row its key. Without a value there, the position is used: a record
   * with id 7 and no user_id, at index 2, gets "7" when keyed by id and "2" when keyed by user_id.
   */
  keyedBy: 'user_id' | 'id';
  header?: ReactElement;
  /**
   * Left out, it leaves the rows pressable and without a veil.
   */
  isPlSuspended?: boolean;
};

export function CustomerRows({ paging, keyedBy, header, isPlSuspended }: Props) {
  const t = useT();
  const { navigate } = useAppNavigation();
  // Selecting the name alone spares the list a new render when other details of the user change.
  const leader = useAppSelector((state) => selectUser(state).name);

  function open(user: TlUser) {
    trackEvent(CUSTOMER_PAGE.CX_PAGE_NAME_CLICKED, { cx_id: user.user_id });
    navigate('CustomerProfile', { user, fetchProfile: true });
  }

  return (
    <PagedList
      pullsToRefresh
      paging={paging}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.rows}
      keyExtractor={(row, index) => String(row[keyedBy] ?? index)}
      ListHeaderComponent={header}
      empty={<EmptyView icon="users" message={t('screens/YourStore/CustomerList/nobodyFound')} />}
      renderItem={({ item }) => (
        <CustomerListItem
          name={item.user_name}
          mobile={item.user_phone}
          isNew={item.is_new}
          connectedByPz={item.is_connected_by_pz}
          cx_trend={item.cx_trend}
          appShare={item.app_share_link}
          user_id={item.user_id}
          leader={leader}
          isPlSuspended={isPlSuspended}
          onPress={() => open(item)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({ rows: { paddingBottom: 100 } });
