/*
 * Shows the customers behind a search bar, or an invitation to add one while every segment is
 * empty. Two loads run side by side: the segments decide which of the two bodies appears, and the
 * paged search fills the rows. Both are asked for again on return to the screen, the segments here
 * and the rows inside useCustomerSearch. Suspension disables the buttons for adding and is handed
 * down to the rows.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { CUSTOMER_PAGE } from '@/analytics/eventGroups';
import { getAllCohorts } from '@/api/customers';
import { type CustomerCohort, sizeOfCohort } from '@/api/records/customer';
import { recordsIn } from '@/api/reply';
import { useLeaderGate } from '@/behaviour/useLeaderGate';
import { useLoad } from '@/behaviour/useLoad';
import { useOnReturn } from '@/behaviour/useOnReturn';
import { HomeSearch } from '@/components/homeHeader/HomeSearch';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Loaded } from '@/components/ui/feedback/Loaded';
import { SearchBar } from '@/components/ui/forms/SearchBar';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectIsSuspended } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

import { CustomerRows } from './CustomerRows';
import { NoCustomers } from './NoCustomers';
import { useCustomerSearch } from './useCustomerSearch';

/** The Customers tab. */
export function CustomerList() {
  const t = useT();
  const { navigate } = useAppNavigation();
  const { canLeaderUseApp } = useLeaderGate();
  const isSuspended = useAppSelector(selectIsSuspended);
  const { paging, bar } = useCustomerSearch();
  // The segments serve to tell whether there are any customers; they are not drawn on this tab.
  const segments = useLoad(getAllCohorts);
  useOnReturn(segments.reload);
  const addLabel = t('screens/YourStore/CustomerList/addCustomer');

  // Shared by the plus button at the top and the button of the empty state. The gate is asked
  // first, so a leader whom it turns away causes neither the event nor the navigation.
  function addCustomer() {
    if (!canLeaderUseApp()) return;
    trackEvent(CUSTOMER_PAGE.CX_PAGE_CX_ADD);
    navigate('Customer', { fromCustomer: true });
  }

  function content(cohorts: CustomerCohort[]) {
    // every() is true for an empty array, so without this line a reply with no segments would show
    // the invitation to add a customer. The body stays blank instead.
    if (cohorts.length === 0) return null;
    // One filled segment is enough for the list: sizes 0 and 2 show the search and the rows, sizes
    // 0 and 0 the invitation. The comparison is strict, so it relies on sizeOfCohort giving a
    // number even where the count arrives as text.
    if (cohorts.every((cohort) => sizeOfCohort(cohort) === 0)) {
      return (
        <NoCustomers
          message={t('screens/YourStore/CustomerList/noCustomerAdded')}
          add={{ label: addLabel, onPress: addCustomer, disabled: isSuspended }}
        />
      );
    }
    return (
      <>
        <SearchBar
          {...bar}
          shouldShowIcon
          clearSearch
          placeholder={t('screens/YourStore/CustomerList/searchCustomer')}
          customStyles={styles.search}
        />
        <CustomerRows
          paging={paging}
          keyedBy="user_id"
          isPlSuspended={isSuspended}
          header={
            <Typography
              role="heading"
              variant="title_18"
              style={[styles.title, isSuspended && styles.dimmed]}
            >
              {t('screens/YourStore/CustomerList/KYC')}
            </Typography>
          }
        />
      </>
    );
  }

  return (
    <View style={styles.screen}>
      <HomeSearch
        rightIcon={
          <Touchable
            aria-label={addLabel}
            disabled={isSuspended}
            hitSlop={4}
            style={[styles.add, isSuspended && styles.dimmed]}
            onPress={addCustomer}
          >
            <Icon name="plus" color={colors.black} />
          </Touchable>
        }
      />
      <Loaded load={segments}>{(cohorts) => content(recordsIn(cohorts))}</Loaded>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  add: {
    width: 40,
    height: 40,
    marginRight: 16,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.lighterBlack,
  },
  search: { marginHorizontal: 16, marginVertical: 8 },
  title: { paddingHorizontal: 16, paddingVertical: 8 },
  dimmed: { opacity: 0.35 },
});
