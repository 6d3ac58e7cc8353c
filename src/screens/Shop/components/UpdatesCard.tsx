/*
 * Draws one shop update as a card that leads to the screen named in its record. The item's valid
 * flag gives greyed, which UpdatesCard hands down so that the parts from updateCardParts agree on
 * one look. A press on the card goes through openUpdate, which records the event and then
 * navigates, while a press on the item pictures sets sheetVisible and brings up OrderItemsModal. A
 * single now, read as the card is drawn, serves both the tint for new updates and the time left.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { MY_SHOP } from '@/analytics/eventGroups';
import type { ShopUpdate } from '@/api/records/shop';
import { useFreshState } from '@/behaviour/useFreshState';
import { OrderItemsModal } from '@/components/orderItems/OrderItemsModal';
import { NewCustomerRibbon } from '@/components/ui/icons/NewCustomerRibbon';
import { GreyedImage } from '@/components/ui/pictures/GreyedImage';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useToday } from '@/i18n/useDates';
import { NavigationService } from '@/routes/NavigationService';
import { isRouteName } from '@/routes/tree';
import { colors } from '@/theme/colors';

import { ShopTexts } from '../hindi';
import { isNewUpdate, timeTextOf } from '../updateTimes';
import { CallsToAction } from './CallsToAction';
import { shopStyles } from './shopStyles';
import {
  CashbackBox,
  CouponBox,
  ExpiryLine,
  InfoRow,
  ItemPictures,
  Labels,
} from './updateCardParts';

const RIPPLE = { color: colors.shadowLighter };

function openUpdate(item: ShopUpdate) {
  // The empty object lets an update without navigationParams be pressed and tracked without
  // throwing here.
  const { screen, params } = item.navigationParams ?? {};
  trackEvent(MY_SHOP.UPDATE_CLICKED, {
    update_id: item._id,
    type: item.type,
    user_id: item.user_id,
    cx_type: item.sub_type,
    last_order_recency: item.last_order_recency,
    order_cancelled: item.valid,
    screen: 'My Shop',
  });
  // The screen name comes with the update, so a name that isRouteName rejects goes no further. The
  // params are spread last: a screen among them replaces 'My Shop'.
  if (isRouteName(screen)) NavigationService.navigate(screen, { screen: 'My Shop', ...params });
}

export function UpdatesCard({ item }: { item: ShopUpdate }) {
  // It reads the clock at each drawing.
  'use no memo';
  const now = new Date();
  const today = useToday();
  // The first argument ties the state to this update: its _id, or the record itself where it has
  // none.
  const [sheetVisible, setSheetVisible] = useFreshState(item._id ?? item, false);
  // Strictly false: an update that lacks valid, or has null there, keeps its colours.
  const greyed = item.valid === false;
  const block = { item, greyed };

  // A greyed card with expires_at shows the user's name and the cashback text in place of its
  // title, and a greyed card has no CallsToAction. The ribbon waits for the string 'false'; a
  // boolean false doesn't bring it up. The modal stands beside the Pressable, not in it, so
  // presses in the sheet don't bubble into openUpdate.
  return (
    <View testID="update" style={[styles.band, isNewUpdate(item, now) && shopStyles.newTint]}>
      <Pressable
        role="link"
        // Screen readers reach the controls inside.
        accessible={false}
        android_ripple={RIPPLE}
        onPress={() => openUpdate(item)}
        style={[shopStyles.card, styles.card]}
      >
        <GreyedImage
          greyed={greyed}
          source={item.backgroundImage?.url}
          resizeMode="contain"
          style={styles.picture}
        />
        <View style={styles.blocks}>
          <Labels {...block} />
          <Typography variant="body_text_4" style={shopStyles.ink}>
            {greyed && item.expires_at
              ? `${item.user_name ?? ''}${ShopTexts.cashbackEndedToday}`
              : item.title}
          </Typography>
          <CouponBox {...block} />
          <CashbackBox {...block} now={now} />
          <InfoRow {...block} />
          <ExpiryLine expires_at={item.expires_at} greyed={greyed} now={now} />
          <ItemPictures {...block} onPress={() => setSheetVisible(true)} />
          <View style={[shopStyles.row, styles.foot]}>
            <Typography variant="caption_2" style={[shopStyles.grey, styles.time]}>
              {timeTextOf(item.created_ts, today)}
            </Typography>
            {!!item.buttonGroup && !greyed && <CallsToAction item={item} />}
          </View>
        </View>
        {item.ordered_with_current_pl === 'false' && <NewCustomerRibbon word={ShopTexts.new} />}
      </Pressable>
      <OrderItemsModal
        visible={sheetVisible}
        setVisible={() => setSheetVisible(false)}
        data={item.cart}
        user_name={item.user_name}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 12, paddingVertical: 6 },
  card: { flexDirection: 'row', gap: 12, padding: 12, paddingBottom: 4, overflow: 'hidden' },
  picture: { width: 40, height: 40 },
  blocks: { flex: 1, gap: 6 },
  foot: { alignItems: 'flex-end', justifyContent: 'space-between' },
  time: { marginBottom: 10 },
});
