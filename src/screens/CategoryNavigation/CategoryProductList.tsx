import { StyleSheet, View } from 'react-native';

import { PlacesNoResults } from '@/components/product/PlacesNoResults';
import { ProductCard } from '@/components/product/ProductCard';
import { ProductCardSkeletons } from '@/components/product/ProductCardSkeleton';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { PagedList } from '@/components/ui/lists/PagedList';
import { useT } from '@/i18n';
import { STATE_STATUS } from '@/store/actionTypes';
import { useAppSelector } from '@/store/hooks';
import { selectSyncStatus } from '@/store/slices/configReducer';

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

/** Keyed by its address, so that it never shows the products of a former one. */
export function CategoryPage({ address, topInset }: { address?: string; topInset: number }) {
  const awaitsTree = useAppSelector(selectSyncStatus) === STATE_STATUS.FETCHING;
  return (
    <View style={StyleSheet.absoluteFill}>
      {address ? (
        <CategoryProductList address={address} topInset={topInset} />
      ) : (
        <View style={[styles.page, { paddingTop: topInset }]}>
          {awaitsTree ? <ProductCardSkeletons count={3} /> : <NoProducts />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
