import { StyleSheet, View } from 'react-native';

import type { DeliveryListOrder, UndeliveredReason } from '@/api/records/deliveryDay';
import { rupeesAsSent } from '@/api/records/money';
import { useOpenOrder } from '@/components/orders/useOpenOrder';
import { openWhatsAppChat } from '@/components/sharing/shares';
import { Button } from '@/components/ui/buttons/Button';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { WhatsappIcon } from '@/components/ui/icons/WhatsappIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { dial } from '@/platform/dialler';
import { colors } from '@/theme/colors';

import { DeliveryPageTexts } from './hindi';

type Props = {
  order: DeliveryListOrder;
  reasons: readonly UndeliveredReason[];
  onDelivered: () => void;
  onNotDelivered: () => void;
};

function MarkButton({ text, color, onPress }: { text: string; color: string; onPress(): void }) {
  return (
    <Button
      btnText={text}
      buttonWidth="100%"
      height={40}
      borderRadius={8}
      fontSize={14}
      buttonColor={colors.white}
      borderColor={color}
      textColor={color}
      containerStyle={styles.filling}
      onPress={onPress}
    />
  );
}

/** Its words are Hindi in both languages. */
export function DeliveryListCard({ order, reasons, onDelivered, onNotDelivered }: Props) {
  const t = useT();
  const openOrder = useOpenOrder();
  const { order_id, user_phone, undelivered_to_cx_reason: reported } = order;

  return (
    <View testID={`delivery-${order_id}`} style={styles.card}>
      <View style={styles.row}>
        <Touchable style={[styles.row, styles.number]} onPress={() => openOrder(order_id)}>
          <Typography variant="body_text_4" style={styles.link}>
            {DeliveryPageTexts.orderNumber}
            {order_id}
          </Typography>
          <ChevronRightIcon strokeColor={colors.primary} />
        </Touchable>
        <IconButton
          name="phone"
          size={20}
          label={t('common/call')}
          onPress={() => dial(user_phone)}
        />
        <Touchable
          aria-label="WhatsApp"
          style={styles.whatsApp}
          onPress={() => openWhatsAppChat(user_phone)}
        >
          <WhatsappIcon width={24} height={24} />
        </Touchable>
      </View>
      <View style={[styles.row, styles.spaced]}>
        <View style={styles.filling}>
          <Typography variant="body_text_2">{order.user_name}</Typography>
          <Typography variant="body_text_3" style={styles.grey}>
            {order.num_items}
            {DeliveryPageTexts.items}
            {order.num_quantity}
            {DeliveryPageTexts.quantity}
          </Typography>
        </View>
        <Typography variant="body_text_3">
          {order.payment_mode}
          <Typography variant="body_text_2"> {rupeesAsSent(order.payable_amount)}</Typography>
        </Typography>
      </View>
      <View style={[styles.row, styles.spaced, styles.below]}>
        <MarkButton
          text={DeliveryPageTexts.notDelivered}
          color={colors.lightBlack}
          onPress={onNotDelivered}
        />
        <MarkButton
          text={DeliveryPageTexts.delivered}
          color={colors.primary}
          onPress={onDelivered}
        />
      </View>
      {!!reported && reasons.length > 0 && (
        <Typography variant="body_text_2" numberOfLines={1} style={[styles.link, styles.reason]}>
          {reasons.find(({ value }) => String(value) === String(reported))?.label}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: 16,
    paddingTop: 4,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderColor: colors.mercury,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  spaced: { gap: 12 },
  below: { marginTop: 12 },
  filling: { flex: 1 },
  number: { flex: 1, minHeight: 44 },
  link: { color: colors.primary },
  grey: { color: colors.lightBlack },
  whatsApp: { padding: 10, marginRight: -10 },
  reason: { marginTop: 10, opacity: 0.75 },
});
