import { StyleSheet, View } from 'react-native';

import type { CustomSkuOrder } from '@/api/records/order';
import { cardStyles } from '@/components/orders/cardStyles';
import { OrderFacts, OrderHeading } from '@/components/orders/OrderFacts';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';

type Props = { item: CustomSkuOrder; index: number; isBusy: boolean; onCancelOrder: () => void };

export function CustomSkuOrderCard({ item, index, isBusy, onCancelOrder }: Props) {
  const t = useT();
  return (
    <View testID={`${TestIds.order_no}${index}`} style={[cardStyles.card, styles.card]}>
      <OrderHeading item={item} />
      <OrderFacts item={item} />
      {item.order_status === 'PAID' && (
        <View style={cardStyles.buttons}>
          <Touchable
            disabled={isBusy}
            aria-busy={isBusy}
            style={[cardStyles.button, isBusy && styles.waiting]}
            onPress={onCancelOrder}
          >
            <Typography variant="body_text_2">
              {t('screens/OtherOrdersList/index/cancelOrder')}
            </Typography>
          </Touchable>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ card: { marginTop: 8 }, waiting: { opacity: 0.4 } });
