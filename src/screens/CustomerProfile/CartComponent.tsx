/*
 * Draws a card with a customer's cart and shares a picture of it. The card lies inside
 * CapturableView, whose ref share hands to shareCaptured together with the message from the app
 * settings and the customer's phone number. The share button is a sibling placed over the card's
 * corner, outside the captured view, so the two layouts depend on each other's measures.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { CUSTOMER_PAGE } from '@/analytics/eventGroups';
import type { CustomerCart, KnownCustomer } from '@/api/records/customer';
import { rupees } from '@/api/records/money';
import { ShareButton } from '@/components/orders/ShareButton';
import { showLimitedImages } from '@/components/orders/showLimitedImages';
import { shareCaptured } from '@/components/sharing/shareCaptured';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { type Capturable, CapturableView } from '@/components/ui/pictures/CapturableView';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectAppSettings } from '@/store/slices/configReducer';
import { colors } from '@/theme/colors';

/** What the customer has left in the cart. The leader sends it to them as a picture. */
export function CartComponent({ cart, user }: { cart: CustomerCart; user: KnownCustomer }) {
  const t = useT();
  const card = useRef<Capturable>(null);
  const message = useAppSelector((state) => selectAppSettings(state).PL_CART_SHARE ?? '');
  const name = user.user_name ?? '';
  // A cart without an item count reads as 0 items. With 3 items and a quantity of 5 the line
  // becomes the two counts, each followed by its translated word, with a dot between them.
  const items = `${cart.items ?? 0} ${t('screens/CustomerProfile/index/items')}`;
  // The quantity has no fallback; the profile screen mounts this card only when it is above zero.
  const quantity = `${cart.quantity} ${t('screens/CustomerProfile/index/quantity')}`;

  async function share() {
    trackEvent(CUSTOMER_PAGE.CX_DETAIL_SHARE_CART, { cx_id: cart.user_id ?? '' });
    // The ref is null until the card has mounted. The press is reported before this check, so the
    // event counts presses and not pictures sent.
    if (card.current) await shareCaptured(card.current, { message, phoneNumber: user.user_phone });
  }

  return (
    <View style={styles.frame}>
      <CapturableView ref={card}>
        <LinearGradient
          colors={[colors.veryLightGreen, '#B4E4C6']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={styles.card}
        >
          <View style={styles.line}>
            <Icon name="cart" color={colors.darkGreen} />
            <Typography role="heading" variant="subtitle_16" style={styles.filling}>
              {name + t('screens/CustomerProfile/CartComponent/cart')}
            </Typography>
          </View>
          <View style={styles.line}>
            <Typography variant="body_text_3" style={styles.filling}>
              {`${items} • ${quantity}`}
            </Typography>
            <Typography variant="title_18">{rupees(cart.cart_total)}</Typography>
          </View>
          <ScrollView horizontal showsHorizontalScrollIndicator={false}>
            {showLimitedImages(cart.cart_images, 4)}
          </ScrollView>
          <View style={styles.plea}>
            <Typography variant="body_text_3">
              {t('screens/CustomerProfile/CartComponent/askToCompleteOrder', { name })}
            </Typography>
          </View>
        </LinearGradient>
      </CapturableView>
      <Touchable style={styles.share} onPress={share}>
        <ShareButton
          textColor={colors.white}
          icon={<Icon name="whatsApp" size={18} color={colors.white} />}
        />
      </Touchable>
    </View>
  );
}

/**
 * The margin of plea keeps its text clear of the button. The button ends 16 + 120 = 136 from the
 * right edge of the frame, while the text stops at 16 of card padding + 128 = 144, which leaves a
 * gap of 8. Their heights match too: both are 44 and sit 16 above the bottom, so a one-line plea
 * stands level with the button. A change to the button's size or inset needs the same change in
 * plea.
 */
const styles = StyleSheet.create({
  frame: { marginHorizontal: 16, borderRadius: 12, overflow: 'hidden' },
  card: { gap: 10, padding: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  filling: { flex: 1 },
  plea: { minHeight: 44, marginRight: 128, justifyContent: 'center' },
  share: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    width: 120,
    height: 44,
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.whatsAppGreen,
  },
});
