/*
 * Shows the delivery partner of a card, or a promise to name one later, with a button for calling.
 * Name and phone are judged separately, so each may be missing without hiding the other. A press
 * goes through `call`, which opens the dialler and reports the event.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { MY_DELIVERY_EVENTS } from '@/analytics/eventGroups';
import type { DeliveryBoyInfo } from '@/api/records/deliveryDay';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { dial } from '@/platform/dialler';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { DeliveryPartner } from './deliveryIcons';
import { CALL_BLUE, look } from './look';

const TEXTS = 'screens/MyDeliveries/components/ReturnsOrders';
/**
 * One size gives the button its width and height, and half of it the radius, which makes a circle.
 */
const BUTTON = normalize(32);

/**
 * The event follows at once without waiting on the dialler, so it counts presses and not calls
 * that came about.
 */
function call(phone: string) {
  dial(phone);
  trackEvent(MY_DELIVERY_EVENTS.DB_CALLED, { screen: 'My Delivery' });
}

/** Who brings today's packets, once that is known. */
export function PartnerRow({ partner }: { partner?: DeliveryBoyInfo | null }) {
  const t = useT();
  // An empty name is treated like a missing one, here and in the `||` below.
  const name = partner?.delivery_boy_name;
  const phone = partner?.delivery_boy_phone;
  // The two lines swap weight: with a name, the title is the pale label and the name is strong;
  // without one, the title is strong and the promise below it pale. The title also stands in for a
  // missing name in the call button's label.
  const title = t(`${TEXTS}/${name ? 'partner' : 'assigningDeliveryPartners'}`);

  return (
    <View style={[look.row, styles.row]}>
      <DeliveryPartner size={normalize(48)} />
      <View style={look.filling}>
        <Typography variant="body_text_3" style={name ? look.label : look.strong}>
          {title}
        </Typography>
        <Typography variant="body_text_3" style={name ? look.strong : look.label}>
          {name || t(`${TEXTS}/willUpdate`)}
        </Typography>
      </View>
      {!!phone && (
        <IconButton
          filled
          name="phone"
          size={16}
          strokeWidth={1}
          color={colors.white}
          label={`${name || title}: ${t('common/call')}`}
          style={styles.call}
          onPress={() => call(phone)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 12, padding: 12, borderBottomWidth: 1, borderColor: colors.shadow },
  call: { width: BUTTON, height: BUTTON, borderRadius: BUTTON / 2, backgroundColor: CALL_BLUE },
});
