/*
 * Lists the sizes of the product whose card was tapped and passes the chosen one back. The store
 * carries both directions: a card's press makes the sheet visible with its items, and a row's
 * press writes displayId for the cards to read. A row therefore doesn't close the sheet itself;
 * the effect sees the new displayId and dispatches hideBottomSheet as a second step.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { hideBottomSheet, selectQtySelection, setDisplayId } from '@/store/slices/qtySelection';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/windowMetrics';

import { ProductTexts } from './hindi';
import { ROW_HEIGHT, VariantRow } from './VariantRow';

/** The half row tells that the list scrolls. */
const MOST_ROWS = 5.5;

/** The sizes of one product. Mounted once: the cards of every screen open it through the store. */
export function QtySelectionSheet() {
  const dispatch = useDispatch();
  const { visible, items, identifier, displayId } = useAppSelector(selectQtySelection);

  // Closing forgets the choice, so it waits until the cards have been drawn with it.
  useEffect(() => {
    // The test on visible keeps a displayId that is set while the sheet is closed from dispatching
    // another close.
    if (visible && displayId !== '') dispatch(hideBottomSheet());
  }, [dispatch, visible, displayId]);

  // The identifier stands above the ScrollView and stays in place while the rows move, so the
  // sheet's own scrolling is turned off.
  return (
    <BottomSheet
      visible={visible}
      title={ProductTexts.select}
      testID={TestIds.Select_Quanity_Main_View}
      dimColor={colors.borderColor}
      scrolls={false}
      onClose={() => dispatch(hideBottomSheet())}
      style={styles.sheet}
      contentStyle={styles.content}
    >
      <Typography variant="body_text_3" numberOfLines={2} style={styles.identifier}>
        {identifier}
      </Typography>
      <ScrollView style={styles.list}>
        {items.map((variant) => (
          <VariantRow
            key={`key-${variant.sku_id}`}
            variant={variant}
            onChoose={() => dispatch(setDisplayId(variant.sku_id ?? ''))}
          />
        ))}
      </ScrollView>
    </BottomSheet>
  );
}

/**
 * The list grows up to 5.5 × 86.91 ≈ 478 and scrolls beyond that; flexGrow 0 lets a short list
 * take just the height of its rows.
 */
const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: normalize(20), borderTopRightRadius: normalize(20) },
  content: { padding: 0, paddingTop: 0 },
  identifier: { marginTop: -6, paddingHorizontal: 20, paddingBottom: 12, color: colors.lightBlack },
  list: {
    flexGrow: 0,
    maxHeight: MOST_ROWS * ROW_HEIGHT,
    borderTopWidth: 1,
    borderColor: colors.lighterBlack,
  },
});
