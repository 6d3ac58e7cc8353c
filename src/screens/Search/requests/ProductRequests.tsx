/*
 * Shows the requests made so far, with a button floating over them that opens the form. The rows
 * come from the store: mounting starts a fetch and unmounting clears them, so each opening loads
 * anew. The form dispatches the same fetch after sending, which is how a new request turns up
 * here. `ProfileProductRequests` puts a header above the same list.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ProductRequest } from '@/api/catalogue';
import { recordsIn } from '@/api/reply';
import { Button } from '@/components/ui/buttons/Button';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { BackHeader } from '@/components/ui/headers/BackHeader';
import { PagedList } from '@/components/ui/lists/PagedList';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { getOrdinalDayMonth } from '@/i18n/dates';
import { useAppSelector, useDispatch } from '@/store/hooks';
import {
  fetchRequestForProductRequest,
  resetProductRequests,
  selectProducts,
} from '@/store/slices/products';
import { colors } from '@/theme/colors';
import { width } from '@/theme/windowMetrics';

import { FROM_THE_LIST, useOpenRequestForm } from './useOpenRequestForm';

/**
 * Kept outside the component, so it is the same function on each render. It uses nothing from the
 * component's state.
 */
const renderProductItem = ({ item }: { item: ProductRequest }) => (
  <View style={styles.row}>
    <Typography variant="body_text_3" style={styles.date}>
      {getOrdinalDayMonth(item.created_at)}
    </Typography>
    <Typography variant="body_text_1" style={styles.request}>
      {item.request_product}
    </Typography>
  </View>
);

export function ProductRequests() {
  const t = useT();
  const dispatch = useDispatch();
  // This name travels with the route and tells the form to go back here after sending, rather than
  // push another list.
  const openForm = useOpenRequestForm(FROM_THE_LIST);
  const {
    productRequests,
    isFetchingProductRequests: isLoading,
    productRequestsFailed: hasFailed,
  } = useAppSelector(selectProducts);

  // Before the first paint, which would otherwise say that there are no requests.
  useLayoutEffect(() => {
    dispatch(fetchRequestForProductRequest());
    // Without the reset the rows of this visit would still be in the store at the next one. `void`
    // keeps the cleanup from returning what dispatch gives back.
    return () => void dispatch(resetProductRequests());
  }, [dispatch]);

  // Former rows may still be in the store during a reload or after a failure. They are held back
  // then, so the list never gets rows together with either flag.
  const rows = isLoading || hasFailed ? [] : recordsIn(productRequests);
  const reload = () => dispatch(fetchRequestForProductRequest());

  // A record without an id gets a key from its place, such as 'at 3'. An id of 0 is kept, because
  // `??` only replaces null and undefined.
  return (
    <View testID={TestIds.product_request_container} style={styles.page}>
      <PagedList
        paging={{ rows, isLoading, hasFailed, reload }}
        keyExtractor={({ id }, index) => String(id ?? `at ${index}`)}
        renderItem={renderProductItem}
        empty={<EmptyView title={t('screens/Search/ProductsRequests/noProductRequests')} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      <Button
        testID={TestIds.request_product_btn}
        btnText={t('screens/Search/ProductsRequests/requestProduct')}
        buttonWidth={width * 0.4}
        height={40}
        borderRadius={20}
        fontSize={13}
        onPress={openForm}
        containerStyle={styles.button}
      />
    </View>
  );
}

/** The same list inside the wallet's stack, which has no header of its own. */
export function ProfileProductRequests() {
  return (
    <View style={styles.page}>
      <BackHeader headerName="Requested Items" />
      <ProductRequests />
    </View>
  );
}

/**
 * The button is 40 high and sits 20 above the bottom edge, so it covers the lowest 60. The list's
 * padding of 80 lets the last row scroll clear of it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  list: { paddingBottom: 80 },
  row: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderBottomWidth: 1,
    borderColor: colors.lighterBlack,
  },
  date: { width: 68, lineHeight: 24, color: colors.lightBlack },
  request: { flex: 1, color: colors.mediumBlack },
  button: {
    position: 'absolute',
    right: 16,
    bottom: 20,
    borderRadius: 20,
    boxShadow: `0 2px 6px ${colors.extraLightBlack}`,
  },
});
