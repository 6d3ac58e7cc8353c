import { StyleSheet, View } from 'react-native';

import { PlacesNoResults } from '@/components/product/PlacesNoResults';
import { ProductCard } from '@/components/product/ProductCard';
import { ProductCardSkeletons } from '@/components/product/ProductCardSkeleton';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { PagedList } from '@/components/ui/lists/PagedList';
import { useT } from '@/i18n';
import { STATE_STATUS } from '@/store/actionTypes';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectSyncStatus, syncUser } from '@/store/slices/configReducer';

import { BarScroller } from './SlidingBar';
import { useCategoryProducts } from './useCategoryProducts';

function NoProducts() {
  const t = useT();
  return (
    <EmptyView
      picture={<PlacesNoResults />}
      title={t('screens/CategoryNavigation/index/noProductFound')}
    />
  );
}

function CategoryProductList({ address, topInset }: { address: string; topInset: number }) {
  const paging = useCategoryProducts(address);
  return (
    <PagedList
      testID={`products-${address}`}
      paging={paging}
      keyExtractor={({ sku_id }) => String(sku_id)}
      renderItem={({ item, index }) => <ProductCard data={item} index={index} />}
      renderScrollComponent={BarScroller}
      onEndReachedThreshold={0.1}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingTop: topInset }}
      placeholder={<ProductCardSkeletons count={3} />}
      empty={<NoProducts />}
      footer={paging.isLoadingMore ? <ProductCardSkeletons count={2} /> : undefined}
    />
  );
}

/** A link may open the app here: until the categories have come, none is called empty. */
function WithoutAddress() {
  const dispatch = useDispatch();
  const status = useAppSelector(selectSyncStatus);
  if (status === STATE_STATUS.FETCHED) return <NoProducts />;
  if (status !== STATE_STATUS.FETCH_FAILED) return <ProductCardSkeletons count={3} />;
  return <FailedLoad onRetry={() => dispatch(syncUser())} />;
}

/** Keyed by its address, so that it never shows the products of a former one. */
export function CategoryPage({ address, topInset }: { address?: string; topInset: number }) {
  return (
    <View style={StyleSheet.absoluteFill}>
      {address ? (
        <CategoryProductList address={address} topInset={topInset} />
      ) : (
        <View style={[styles.page, { paddingTop: topInset }]}>
          <WithoutAddress />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
