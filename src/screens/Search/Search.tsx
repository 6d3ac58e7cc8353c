/*
 * Lays out the search screen: the bar on top, the results in the middle and the customer strip
 * below. `SearchScreen` calls `useProductSearch` once and hands the result to both the bar and the
 * results, so they share one term and one state. When the refresh wrapper raises `doRefresh`, the
 * current term is searched again and the flag is reset.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { SelectedCustomerStrip } from '@/components/cart/SelectedCustomerStrip';
import { type StaleRefreshProps, withStaleRefresh } from '@/components/refresh/withStaleRefresh';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { SearchBar } from '@/components/ui/forms/SearchBar';
import { TestIds } from '@/components/ui/TestIds';
import { useT } from '@/i18n';
import { REFRESH_KEYS } from '@/store/slices/refresh';
import { colors } from '@/theme/colors';
import { height } from '@/theme/windowMetrics';

import { SearchResultsView } from './SearchResultsView';
import { type ProductSearch, useProductSearch } from './useProductSearch';

/**
 * Clearing takes the same way as typing: an empty text is too short to search, so the state goes
 * back to idle.
 */
function SearchHeader({ search }: { search: ProductSearch }) {
  const t = useT();
  return (
    <SearchBar
      backBtn
      shouldShowIcon
      clearSearch
      query={search.searchTerm}
      placeholder={t('screens/Search/index/searchProducts')}
      handleQueryChange={(text) => search.handleQueryChange(text)}
      onPressRightIcon={() => search.handleQueryChange('')}
      customStyles={styles.header}
    />
  );
}

function SearchScreen({ doRefresh, resetDoRefresh }: StaleRefreshProps) {
  const search = useProductSearch();

  // An effect event reads the term as it is when the refresh comes. The effect can then depend on
  // `doRefresh` alone and doesn't run at each letter typed.
  const searchAgain = useEffectEvent(() => {
    search.handleQueryChange(search.searchTerm);
    resetDoRefresh?.();
  });
  useEffect(() => {
    if (doRefresh) searchAgain();
  }, [doRefresh]);

  return (
    <AboveKeyboard testID={TestIds.Search_Bar} style={styles.page}>
      <SearchHeader search={search} />
      <View style={styles.results}>
        <SearchResultsView search={search} />
      </View>
      <SelectedCustomerStrip screen="Search" />
    </AboveKeyboard>
  );
}

export const Search = withStaleRefresh(REFRESH_KEYS.refresh.search)(SearchScreen);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  header: {
    zIndex: 1,
    height: Math.max(height / 10, 56),
    paddingLeft: 4,
    paddingRight: 15,
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
  results: { flex: 1, overflow: 'hidden' },
});
