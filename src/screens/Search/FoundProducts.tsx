/*
 * Shows the answer to one search. Without filters there is a single list, or the no-match view
 * when nothing was found. With filters there is a chip and a page for each one, and a page holds
 * the products of the same answer that its rule lets through, so changing tabs sends no request.
 * `selected` keeps both halves in step: a chip press sets it and moves the pager, and a page that
 * settles sets it through the same `select`.
 */
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { DISCOVERY_FLOW_EVENTS } from '@/analytics/eventGroups';
import { createScreenTracker } from '@/analytics/screenTracker';
import type { ProductRecord } from '@/api/records/product';
import { PlacesNoResults } from '@/components/product/PlacesNoResults';
import { ProductCard } from '@/components/product/ProductCard';
import { ChipRow, PillChip } from '@/components/ui/buttons/ChipRow';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { PagedList } from '@/components/ui/lists/PagedList';
import { Pager, type PagerHandle } from '@/components/ui/pagers/Pager';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { filterProducts } from './filterRules';
import type { Found } from './useProductSearch';

/**
 * Made once for the module, so the cards get the same function on each render.
 */
const trackOnSearch = createScreenTracker('Search');

/**
 * The index in the key keeps it unique when a product is listed twice: one `sku_id` at places 0
 * and 3 gives two keys that end in `/0` and `/3`.
 */
function ResultList({ products, testID }: { products: ProductRecord[]; testID: string }) {
  return (
    <PagedList
      testID={testID}
      paging={{ rows: products }}
      keyExtractor={({ sku_id }, index) => `${sku_id}/${index}`}
      renderItem={({ item, index }) => (
        <ProductCard data={item} index={index} routeName="Search" trackEvent={trackOnSearch} />
      )}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onScroll={() => Keyboard.dismiss()}
      contentContainerStyle={styles.list}
    />
  );
}

function NoMatch({ query }: { query: string }) {
  const t = useT();
  return (
    <EmptyView
      picture={<PlacesNoResults />}
      title={t('screens/Search/View/index/noMatchesFound', { query })}
      message={t('screens/Search/View/index/tryAgain')}
    />
  );
}

/** The answer to one search: a plain list, or a tab and a page for each of its filters. */
export function FoundProducts({ query, products, filters }: Found & { query: string }) {
  const pager = useRef<PagerHandle>(null);
  // Starts at the first filter. A new question first brings up the loading or the idle view, which
  // unmounts this component, so the choice doesn't carry over to the next answer.
  const [selected, setSelected] = useState(0);

  function select(index: number) {
    trackEvent(DISCOVERY_FLOW_EVENTS.PRODUCT_SEARCHED_FILTER_CLICKED, {
      search_term: query,
      selected_filter: filters[index]?.filterText,
    });
    setSelected(index);
  }

  // When nothing was found no pager is mounted and the ref is null: the chip is still marked, and
  // nothing is moved.
  function open(index: number) {
    select(index);
    pager.current?.goTo(index);
  }

  if (filters.length === 0) {
    if (products.length === 0) return <NoMatch query={query} />;
    return <ResultList testID="search-results" products={products} />;
  }

  return (
    <>
      <ChipRow leading={selected - 1}>
        {filters.map(({ filterText }, index) => (
          <PillChip
            key={index}
            label={filterText}
            isChosen={index === selected}
            onPress={() => open(index)}
          />
        ))}
      </ChipRow>
      {products.length === 0 ? (
        <NoMatch query={query} />
      ) : (
        <Pager ref={pager} lazy onSettle={select} testID="filter-pages" style={styles.pager}>
          {filters.map(({ filterJson }, index) => (
            <View key={index} style={StyleSheet.absoluteFill}>
              <ResultList
                testID={`filter-page-${index}`}
                products={filterProducts(products, filterJson)}
              />
            </View>
          ))}
        </Pager>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 60 },
  pager: { flex: 1, borderTopWidth: 1, borderColor: colors.lighterBlack },
});
