import { StyleSheet, View } from 'react-native';

import { cancelLeaderCustomSkuOrder, getLeaderCustomSkuOrders } from '@/api/catalogue';
import { recordOf } from '@/api/outcome';
import type { CustomSkuOrder } from '@/api/records/order';
import { recordsIn } from '@/api/reply';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { askYesOrNo } from '@/behaviour/useAlert';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { usePaging } from '@/behaviour/usePaging';
import { PickupResultAlert } from '@/components/orders/PickupResultAlert';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { PagedList } from '@/components/ui/lists/PagedList';
import { TestIds } from '@/components/ui/TestIds';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { CustomSkuOrderCard } from './CustomSkuOrderCard';
import { OtherOrdersListTexts } from './hindi';

const askPage = async (offset: number) =>
  recordsIn(recordOf(await getLeaderCustomSkuOrders({ limit: 10, offset })).skus);

/** The leader's own orders of custom products. */
export function OtherOrdersList() {
  const t = useT();
  const orders = usePaging({ askPage, follows: ['orders'] });
  const { run, isBusy } = useOneAtATime();

  async function cancel({ juspay_order_id }: CustomSkuOrder) {
    const call = cancelLeaderCustomSkuOrder({ juspay_order_id: juspay_order_id ?? undefined });
    await ifAccepted(call.finally(orders.refresh));
  }

  const askToCancel = (order: CustomSkuOrder) =>
    askYesOrNo({
      title: t('screens/OtherOrdersList/index/cancelOrder'),
      subTitle: t('screens/OtherOrdersList/index/cancelOrderDesc'),
      cancelText: t('screens/OtherOrdersList/index/cancelOrderCtaNo'),
      okText: t('screens/OtherOrdersList/index/cancelOrderCtaYes'),
      onOkay: () => void run(() => cancel(order)),
    });

  return (
    <View style={styles.screen}>
      <ScreenHeader headertitle={OtherOrdersListTexts.otherOrders} />
      <PagedList
        testID={TestIds.order_list}
        paging={orders}
        keyExtractor={(_order, index) => String(index)}
        empty={<EmptyView message={t('screens/OtherOrdersList/index/noOrders')} />}
        renderItem={({ item, index }) => (
          <CustomSkuOrderCard
            item={item}
            index={index}
            isBusy={isBusy || orders.isRefreshing}
            onCancelOrder={() => askToCancel(item)}
          />
        )}
      />
      <PickupResultAlert />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.lineColor } });
