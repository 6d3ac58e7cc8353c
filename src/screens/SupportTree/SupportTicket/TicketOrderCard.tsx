import { StyleSheet, View } from 'react-native';

import type { TicketOrder } from '@/api/records/support';
import { listOf, recordsIn } from '@/api/reply';
import { OrderFacts } from '@/components/orders/OrderFacts';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { OrderCardTop } from '../components/OrderCardTop';

export function TicketOrderCard({ item }: { item: TicketOrder }) {
  const [list] = recordsIn(item.itemLists);
  const itemPictures = recordsIn(list?.items).map(({ product_image }) => product_image ?? '');

  return (
    <View style={styles.card}>
      <OrderCardTop order={item} date={item.created_at?.trim()} />
      <OrderFacts
        showStatus={!!list}
        item={{
          ...item,
          images: listOf(item.images).length > 0 ? item.images : itemPictures,
          order_status: list?.item_list_status,
          order_status_icon: list?.item_list_status_icon,
          order_status_color: list?.item_list_status_color,
          is_delivered_by_pzo: false,
        }}
      />
      {!!item.user_address && (
        <Typography variant="caption_2" style={styles.address}>
          {item.user_address}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16 },
  address: { marginTop: 8, color: colors.lightBlack },
});
