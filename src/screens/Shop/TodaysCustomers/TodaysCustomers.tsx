/*
 * Lists today's customers, first those without an order, then a title and those with one, and lets
 * the user search them by name or phone number. The customers come from the same figures that the
 * shop's Stats card shows. Typing filters the list at once, while the search is reported to
 * analytics only after the text has rested. During a search the two groups merge into one list
 * without the title.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { CX_SEARCH_BAR_CLICKED, CX_SEARCHED } from '@/analytics/eventConstants';
import type { ShopCustomer } from '@/api/records/shop';
import { recordsIn } from '@/api/reply';
import { useDebounce } from '@/behaviour/useDebounce';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { SearchBar } from '@/components/ui/forms/SearchBar';
import { PagedList } from '@/components/ui/lists/PagedList';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { shopStyles } from '../components/shopStyles';
import { useFigures, useTodaysStats } from '../useFigures';
import { CustomerCard } from './CustomerCard';

const TEXTS = 'screens/Shop/TodaysCustomers';
/**
 * Delays the report alone, so that half-typed words aren't counted as searches. The list doesn't
 * wait for it.
 */
const SETTLES_MS = 1500;
/**
 * Named after the event property it fills, so it can be passed in shorthand.
 */
const screen = 'todays_cx';

/**
 * The title between the groups is a plain string among records, so comparing with it is enough to
 * tell the type checker which kind a row is.
 */
type Row = ShopCustomer | 'orderedTitle';

/**
 * Names are compared without regard to case, so "ra" finds "RAVI"; numbers are compared as typed.
 * String() and the fallback to '' let a row lack either field or hold the phone as a number.
 */
const matches = ({ name, user_phone }: ShopCustomer, query: string) =>
  String(name ?? '')
    .toLowerCase()
    .includes(query.toLowerCase()) || String(user_phone ?? '').includes(query);

export function TodaysCustomers() {
  const t = useT();
  const { goBack } = useAppNavigation();
  // Gives the state and the actions of the request; the customers themselves are read through
  // useTodaysStats and are missing until there are figures for today.
  const load = useFigures();
  const stats = useTodaysStats();
  const [query, setQuery] = useState('');
  const search_term = useDebounce(query, SETTLES_MS);

  const notOrdered = recordsIn(stats?.notOrderedCustomers);
  const ordered = recordsIn(stats?.orderedCustomers);
  const everyone = [...notOrdered, ...ordered];
  // A customer who stands in both groups is found twice, once for each row.
  const results = query ? everyone.filter((customer) => matches(customer, query)) : [];
  const number_of_results = results.length;
  // The title is there even when both groups are empty, so once the figures are known only a
  // search without a match can leave the list empty.
  const everyRow: Row[] = [...notOrdered, 'orderedTitle', ...ordered];
  const rows = query ? results : everyRow;

  useEffect(() => {
    // An empty term, as at the start or after clearing, reports nothing. The number of results is
    // in the dependencies, so a change in it is reported as well.
    if (search_term) trackEvent(CX_SEARCHED, { screen, search_term, number_of_results });
  }, [search_term, number_of_results]);

  // The heading has no number until the figures are there, as "(0)" would claim that nobody is
  // listed. The number covers all customers, not the matches. In the list, typeof gives 'string'
  // for the title and 'object' for a customer, which keeps the two layouts apart as item types.
  return (
    <View testID={TestIds.Todays_Customers} style={shopStyles.page}>
      <View style={styles.header}>
        <IconButton
          name="back"
          label={t('common/back')}
          testID={TestIds.Navigate_From_Customers_To_My_Shop}
          onPress={goBack}
        />
        <Typography role="heading" variant="title_18" style={[shopStyles.rest, shopStyles.ink]}>
          {`${t(`${TEXTS}/todaysCustomers`).trimEnd()}${stats ? ` (${everyone.length})` : ''}`}
        </Typography>
      </View>
      <SearchBar
        testID={TestIds.Search_Customers}
        placeholder={t(`${TEXTS}/placeholder`)}
        shouldShowIcon
        clearSearch
        query={query}
        handleQueryChange={setQuery}
        onPressRightIcon={() => setQuery('')}
        onFocus={() => trackEvent(CX_SEARCH_BAR_CLICKED, { screen })}
        customStyles={styles.search}
      />
      <PagedList
        testID={TestIds.Scroll_Customers}
        paging={{ ...load, rows: stats ? rows : [] }}
        keyExtractor={(row) => (row === 'orderedTitle' ? row : String(row.user_id))}
        getItemType={(row) => typeof row}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        renderItem={({ item }) =>
          item === 'orderedTitle' ? (
            <Typography
              role="heading"
              variant="body_text_2"
              style={[shopStyles.ink, styles.section]}
            >
              {t(`${TEXTS}/orderedCustomers`)}
            </Typography>
          ) : (
            <CustomerCard data={item} />
          )
        }
        empty={
          <EmptyView
            icon="search"
            title={t(`${TEXTS}/noCustomerFound`)}
            message={t(`${TEXTS}/searchOtherCustomer`)}
          />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 4,
  },
  search: { marginHorizontal: 16, marginBottom: 8 },
  list: { paddingBottom: 120 },
  section: { paddingHorizontal: 16, paddingVertical: 12, backgroundColor: colors.primaryBg },
});
