import { useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { SelectedCustomerStrip } from '@/components/cart/SelectedCustomerStrip';
import { ListingHeader } from '@/components/cms/ListingHeader/ListingHeader';
import { withStaleRefresh } from '@/components/refresh/withStaleRefresh';
import { Pager, type PagerHandle } from '@/components/ui/pagers/Pager';
import { isOn } from '@/routes/params';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { REFRESH_KEYS } from '@/store/slices/refresh';
import { colors } from '@/theme/colors';

import { CategoryPage } from './CategoryProductList';
import { CategorySheet } from './CategorySheet';
import { ChipsBar } from './ChipsBar';
import { ListScroll, SlidingBar } from './SlidingBar';
import { useShelf } from './useShelf';

function CategoryBrowser() {
  const { fromSalesReport } = useRouteParams<'CategoryNavigation'>();
  const { setParams } = useAppNavigation();
  const shelf = useShelf();
  const pager = useRef<PagerHandle>(null);
  const [scrolled] = useState(() => new Animated.Value(0));
  const [barHeight, setBarHeight] = useState(0);
  const [isSheetOpen, setSheetOpen] = useState(false);
  const [showsReportedType, setShowsReportedType] = useState(false);

  const showBar = () => scrolled.setValue(0);

  function showPage(page: number) {
    showBar();
    pager.current?.goTo(page);
  }

  function followReport() {
    if (showsReportedType || !isOn(fromSalesReport)) return;
    setShowsReportedType(true);
    setParams({ fromSalesReport: false });
  }

  return (
    <View style={styles.page}>
      <ListingHeader
        title={shelf.category?.name_hi}
        showArrow
        showWhatsappLogo={false}
        onTitleClick={() => setSheetOpen(true)}
      />
      <View style={styles.shelf}>
        <SlidingBar scrolled={scrolled} height={barHeight} onHeight={setBarHeight}>
          <ChipsBar
            shelf={shelf}
            followsPage={shelf.hasTurned || showsReportedType}
            onPicked={showPage}
          />
        </SlidingBar>
        <ListScroll value={scrolled}>
          <Pager
            key={`${shelf.category?.c_id}/${shelf.subCategory?.c_id}`}
            ref={pager}
            lazy
            testID="category-pages"
            initialPage={shelf.initialPage}
            onOffset={followReport}
            onPageChange={showBar}
            onSettle={shelf.turnTo}
            style={styles.shelf}
          >
            {shelf.pages.map(({ address }, index) => (
              <CategoryPage key={`${index}/${address}`} address={address} topInset={barHeight} />
            ))}
          </Pager>
        </ListScroll>
      </View>
      <SelectedCustomerStrip screen="CATEGORY_NAVIGATION" />
      <CategorySheet
        visible={isSheetOpen}
        categories={shelf.categories}
        shown={shelf.category}
        onClose={() => setSheetOpen(false)}
        onPick={(category) => {
          setSheetOpen(false);
          shelf.pickCategory(category);
          showPage(0);
        }}
      />
    </View>
  );
}

export const CategoryNavigation = withStaleRefresh(REFRESH_KEYS.refresh.catnav)(
  function CategoryNavigation() {
    const { selectedCat, selectedSubCat, pTypeId } = useRouteParams<'CategoryNavigation'>();
    return <CategoryBrowser key={[selectedCat, selectedSubCat, pTypeId].join('/')} />;
  },
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  shelf: { flex: 1, overflow: 'hidden' },
});
