import { StyleSheet, View } from 'react-native';

import { wholeRupees } from '@/api/records/money';
import type { ReturnRequest } from '@/api/records/returns';
import { OrderStatusIcon } from '@/components/orders/OrderStatusIcon';
import { showLimitedImages } from '@/components/orders/showLimitedImages';
import { openWhatsAppChat } from '@/components/sharing/shares';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Typography } from '@/components/ui/text/Typography';
import { openOutside } from '@/routes/openLink';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { OrdersListTexts } from './hindi';

type OfReturn = { item: ReturnRequest };

export function ReturnHeading({ item }: OfReturn) {
  return (
    <View style={styles.line}>
      <View>
        <Typography variant="body_text_3">
          {OrdersListTexts.orderNumber}
          <Typography variant="body_text_2">{item.parent_order}</Typography>
        </Typography>
        <Typography variant="caption_2" style={styles.grey}>
          {OrdersListTexts.oneItem}
          {item.qty}
          {OrdersListTexts.quantity}
        </Typography>
      </View>
      <View style={styles.right}>
        <Typography variant="caption_2" style={styles.grey}>
          {OrdersListTexts.orderDate}
        </Typography>
        <Typography variant="caption_1">{item.order_created_at?.trim()}</Typography>
      </View>
    </View>
  );
}

function Customer({ item }: OfReturn) {
  const amount = Number(item.price_after_discount);
  return (
    <View style={styles.line}>
      <View style={styles.fitting}>
        <Typography variant="subtitle_16" numberOfLines={1}>
          {item.user_name}
        </Typography>
        <Touchable style={styles.phone} onPress={() => openWhatsAppChat(item.user_phone)}>
          <Typography variant="body_text_3" style={styles.grey}>
            +91 - {item.user_phone}
          </Typography>
        </Touchable>
      </View>
      {amount > 0 && (
        <View style={styles.right}>
          <Typography variant="title_18">{wholeRupees(amount)}</Typography>
          <Typography variant="caption_2" style={styles.grey}>
            {item.payment_status}
          </Typography>
        </View>
      )}
    </View>
  );
}

function Status({ item }: OfReturn) {
  const color = item.agg_status_color || colors.mediumBlack;
  const day = item.status !== 'REJECTED' && item.pickup_date_text;
  return (
    <View style={styles.status}>
      <OrderStatusIcon name={item.agg_status_icon} tint={item.agg_status_color} />
      <Typography variant="body_text_2" style={[styles.fitting, { color }]}>
        {item.agg_status_text} {day ? `| ${day}` : ''}
        {!!item.reject_reason && (
          <Typography variant="body_text_3" style={{ color }}>
            - {item.reject_reason}
          </Typography>
        )}
      </Typography>
    </View>
  );
}

function Resolution({ item: { resolved_status } }: OfReturn) {
  if (!resolved_status?.key) return null;
  const { key, value, is_external_link } = resolved_status;
  const color = resolved_status.color || colors.lightBlack;
  const link = is_external_link && value;
  return (
    <Typography variant="body_text_3" style={styles.resolution}>
      {key} :{' '}
      <Typography
        variant="body_text_4"
        style={{ color }}
        {...(link && { role: 'link', onPress: () => void openOutside(link).catch(() => {}) })}
      >
        {value}
      </Typography>
    </Typography>
  );
}

/** The middle of a return's card: product, customer, status and how it ended. */
export function ReturnFacts({ item }: OfReturn) {
  return (
    <>
      <View style={styles.product}>
        {showLimitedImages(item.product_images, 4)}
        <Typography variant="body_text_3" style={styles.name}>
          {item.short_name}
        </Typography>
      </View>
      <Customer item={item} />
      <Status item={item} />
      {!!item.cx_formatted_address && (
        <Typography variant="caption_2" style={styles.address}>
          {item.cx_formatted_address}
        </Typography>
      )}
      <Resolution item={item} />
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  right: { alignItems: 'flex-end' },
  // Beside several pictures the name has no room: it goes beneath them.
  product: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
  },
  name: { width: normalize(200) },
  phone: { alignSelf: 'flex-start', paddingVertical: 3 },
  status: { flexDirection: 'row', gap: 8, marginTop: 6 },
  address: { width: '90%', marginTop: 8, color: colors.lightBlack },
  resolution: { marginTop: 8, color: colors.lightBlack },
  fitting: { flexShrink: 1 },
  grey: { color: colors.lightBlack },
});
