/*
 * Draws a pressable row that leads the leader from a product to its page in the customer app. The
 * shop link comes from the signed-in user's record and is joined with the product's slug when the
 * row is pressed. A press reports the click first and then opens the link outside the app. If the
 * link can't be opened, an alert says so and the screen stays as it is.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_FLOW_EVENTS } from '@/analytics/eventGroups';
import type { ProductVariant } from '@/api/records/product';
import { useFirstPress } from '@/behaviour/useFirstPress';
import { productLink } from '@/components/product/shareMessage';
import { MARGIN, pageStyles } from '@/components/productPage/pageStyles';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { showAlert } from '@/platform/alert';
import { openOutside } from '@/routes/openLink';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

import { ProductScreenTexts } from './hindi';

export function GoToCustomerAppRow({ product }: { product: ProductVariant }) {
  const shopLink = useAppSelector((state) => selectUser(state).app_share_app_link);

  // The event goes out before the link is opened, so it counts presses, also those whose link then
  // fails to open. A commission of null or undefined is reported as 0.
  const open = useFirstPress(() => {
    trackEvent(ORDER_FLOW_EVENTS.GO_TO_CX_APP_CLICK, {
      sku_id: product.sku_id,
      price: product.price_tl_single_buy,
      commission: product.price_tl_commission ?? 0,
    });
    // The handler doesn't wait for this promise, so a rejection has to be caught here; otherwise
    // it would go unhandled and the leader would see nothing happen.
    openOutside(productLink(shopLink, product.slug)).catch(() =>
      showAlert('', 'Something went wrong'),
    );
  });

  return (
    <Touchable onPress={open} style={[pageStyles.banded, styles.row]}>
      <Typography variant="body_text_4" style={[pageStyles.ink, styles.question]}>
        {ProductScreenTexts.wantToBuy}
      </Typography>
      <View style={styles.app}>
        <Icon name="cart" size={15} color={colors.white} strokeWidth={2.2} />
      </View>
      <Typography variant="body_text_2" style={pageStyles.ink}>
        Go to Customer App
      </Typography>
      <Icon name="chevronRight" size={14} color={colors.primary} strokeWidth={3} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: MARGIN,
    borderBottomWidth: 1,
    borderBottomColor: colors.lighterBlack,
  },
  question: { flex: 1 },
  app: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.primary,
  },
});
