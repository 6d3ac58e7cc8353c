/*
 * Draws one order as a pressable card: heading, facts, address, a share button and, once
 * delivered, the rating or a button to give one. The card doesn't decide where a press leads; it
 * passes the order's id and data to the three handlers its owner supplies. Presses on the inner
 * buttons stay with them, and the rest of the card opens the order.
 */
import { StyleSheet, View } from 'react-native';

import { DELIVERED_LEVEL, type Order } from '@/api/records/order';
import type { Id } from '@/api/reply';
import { useFirstPress } from '@/behaviour/useFirstPress';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import type { SentParams } from '@/routes/params';
import { colors } from '@/theme/colors';

import { cardStyles } from './cardStyles';
import { OrdersTexts } from './hindi';
import { OrderFacts, type OrderFactsProps, OrderHeading } from './OrderFacts';
import { RatingMapping } from './RatingMapping';
import { ShareButton } from './ShareButton';

export type OrderCardHandlers = {
  navigateToDetails: (order_id: Id) => void;
  navigateToRating: (params: SentParams<'RateOrder'>) => void;
  onWaShare: (text: string, phone: string, order_id: Id) => unknown;
};

type Props = OrderFactsProps & OrderCardHandlers & { item: Order; index: number };

/**
 * The word beside the star is looked up by number, so '4' and 4 find the same one.
 */
function GivenRating({ stars }: { stars: string | number | undefined }) {
  const t = useT();
  return (
    // It swallows the press, so that the order does not open.
    <Pressable accessible={false} tabIndex={-1} style={styles.rating} onPress={() => {}}>
      <Typography variant="caption_2" style={styles.grey}>
        {t('OrderList/orderCard/givenRating')}
      </Typography>
      <View style={styles.stars}>
        <Icon name="star" size={16} filled color={colors.starGold} />
        <Typography variant="body_text_2">{stars}</Typography>
        <View style={styles.divider} />
        <Typography variant="body_text_3">{RatingMapping[Number(stars)]}</Typography>
      </View>
    </Pressable>
  );
}

/**
 * Whatever isn't named here is collected as the handlers, so a new prop has to be named too or it
 * lands among them.
 */
export function OrderCard({ item, index, showUserName = true, showPhone, ...handlers }: Props) {
  const t = useT();
  // An order without an id still draws, and its handlers then receive an empty string.
  const order_id = item.order_id ?? '';
  const open = () => handlers.navigateToDetails(order_id);
  // Only the first tap of a double tap gets through, so the bill isn't shared twice.
  const share = useFirstPress(() =>
    handlers.onWaShare(item.share_message ?? '', item.user_phone ?? '', order_id),
  );
  // The rating starts from zero, with an empty review list.
  const rate = () =>
    handlers.navigateToRating({ for_order: true, order_id, rating_pl: 0, review_pl: [] });

  // The rating may come as a string or a list, and index 0 reads both: '4' gives '4' and [1] gives
  // 1. An empty string counts as not rated, so a delivered order then offers the button.
  return (
    // A button can't hold buttons: for a screen reader the heading opens the order.
    <Pressable
      accessible={false}
      tabIndex={-1}
      testID={`${TestIds.order_no}${index}`}
      android_ripple={{ color: colors.shadowLighter }}
      style={[cardStyles.card, !showUserName && styles.rounded]}
      onPress={open}
    >
      <Touchable onPress={open}>
        <OrderHeading item={item} />
      </Touchable>
      <OrderFacts item={item} showUserName={showUserName} showPhone={showPhone} />
      {!!item.user_address && (
        <Typography variant="caption_2" style={styles.address}>
          {item.user_address}
        </Typography>
      )}
      <View style={cardStyles.buttons}>
        <Touchable style={cardStyles.button} onPress={share}>
          <ShareButton waText={OrdersTexts.shareBill} textColor={colors.black} />
        </Touchable>
        {item.order_level === DELIVERED_LEVEL &&
          (item.order_rating ? (
            <GivenRating stars={item.order_rating[0]} />
          ) : (
            <Touchable style={cardStyles.button} onPress={rate}>
              <Typography variant="body_text_2">{t('OrderList/orderCard/rateOrder')}</Typography>
            </Touchable>
          ))}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  rounded: { flexGrow: 1, borderRadius: 10 },
  address: { width: '90%', marginTop: 8, textTransform: 'capitalize', color: colors.lightBlack },
  rating: { flex: 1, paddingHorizontal: 9, alignItems: 'center', justifyContent: 'center' },
  stars: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  divider: { width: 1, height: 14, backgroundColor: colors.silver },
  grey: { color: colors.lightBlack },
});
