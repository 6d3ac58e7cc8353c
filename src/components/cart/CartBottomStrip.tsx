/*
 * Draws a strip with a name, the cart's count and sum, a close button and an order button. It
 * keeps no state of its own: the cart's figures come as props and the leader's address from the
 * store. The presses go to the caller, except that an order press may be stopped by the leader
 * gate or turned aside to the address form. The count has three cases that run through the code:
 * unknown, zero and more.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { rupees } from '@/api/records/money';
import { useLeaderGate } from '@/behaviour/useLeaderGate';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

export type CartBottomStripProps = {
  name?: string | null;
  /** The number of cart lines. Without it nobody knows them yet, and the cart page may. */
  item?: number;
  total?: number;
  /**
   * Called only once the gate has let the leader through and no address has to be asked for first.
   */
  orderClick: () => void;
  onCrossClick: () => void;
  /** Sends a leader without an address to the address form first. */
  askForLocation?: boolean;
  /** An order is on its way: the strip shows it, and takes no press. */
  isBusy?: boolean;
  /** An order that went through unheard has emptied the cart, whose page must still be reached. */
  isUnconfirmed?: boolean;
  bottom?: StyleProp<ViewStyle>;
};

/** Stands under a screen's list, not over it, so that it hides no row. */
export function CartBottomStrip(props: CartBottomStripProps) {
  // The detour to the address form is on by default; a caller that does not want it must pass
  // false.
  const { name, item, total, askForLocation = true, isBusy = false, isUnconfirmed } = props;
  const t = useT();
  const { navigate } = useAppNavigation();
  const { canLeaderUseApp } = useLeaderGate();
  const { address1, pincode, city } = useAppSelector(selectUser);
  // With an unknown count this text would begin with "undefined", so it is drawn only behind the
  // check for `item` below.
  const count = `${item} ${t('screens/Home/CartBottomStrip/items')}`;
  // Two lines and a total of 90 give " • ₹90". A cart of no lines shows no sum even if a total
  // came with it, while a total of 0 on a filled cart is shown.
  const sum = item && total !== undefined ? ` • ${rupees(total)}` : '';
  // An unknown count leads on too, as undefined is not 0. Only a cart known to be empty holds the
  // button back, and an unconfirmed order lifts even that.
  const leadsOn = item !== 0 || isUnconfirmed;
  const ink = leadsOn ? colors.mediumBlack : colors.lightMediumBlack;

  function placeOrder() {
    // The gate is asked at the press and comes first: when it refuses, neither the order nor the
    // address form follows.
    if (!canLeaderUseApp()) return;
    // Only null sends the leader to the form; any other address1 goes straight on to the order.
    if (address1 !== null || !askForLocation) return props.orderClick();
    // The form gets the pincode as text and no null for either field: a missing one is passed as
    // undefined.
    navigate('TLAddress', {
      fromPlaceOrder: true,
      pincode: pincode?.toString(),
      city: city ?? undefined,
      source: 'cart_bottom_strip',
    });
  }

  // Both buttons are disabled while an order is on its way, so the customer cannot be dropped in
  // the middle of it.
  return (
    <View style={[styles.strip, props.bottom]}>
      <Pressable
        role="button"
        aria-label={t('common/close')}
        disabled={isBusy}
        onPress={() => props.onCrossClick()}
        style={styles.crossArea}
      >
        <View style={styles.cross}>
          <Icon name="close" size={14} color={colors.cartStrip} strokeWidth={3} />
        </View>
      </Pressable>
      <View style={styles.words}>
        <Typography variant="body_text_3" numberOfLines={1} style={styles.white}>
          {name}
        </Typography>
        {item !== undefined && (
          <Typography variant="body_text_2" numberOfLines={1} style={styles.white}>
            {count + sum}
          </Typography>
        )}
      </View>
      <Pressable
        role="button"
        testID={TestIds.Order_Kre_Bottom_Strip}
        aria-busy={isBusy}
        disabled={!leadsOn || isBusy}
        onPress={placeOrder}
        style={styles.order}
      >
        <Typography variant="body_text_2" style={{ color: ink }}>
          {isUnconfirmed
            ? t('components/UnconfirmedOrder/confirm')
            : t('screens/Home/CartBottomStrip/placeOrder')}
        </Typography>
        {isBusy ? (
          <Spinner size="small" />
        ) : (
          <Icon name="chevronRight" size={14} color={ink} strokeWidth={3} />
        )}
      </Pressable>
    </View>
  );
}

/**
 * The icon of 14 with 4 around it makes 22, which a radius of 11 turns into a circle. Another 11
 * on each side widens the press area to 44.
 */
const styles = StyleSheet.create({
  strip: {
    height: 62,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 4,
    paddingRight: 15,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: colors.cartStrip,
  },
  crossArea: { padding: 11 },
  cross: { padding: 4, borderRadius: 11, backgroundColor: colors.white },
  words: { flex: 1, marginRight: 8 },
  white: { color: colors.white },
  order: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
});
