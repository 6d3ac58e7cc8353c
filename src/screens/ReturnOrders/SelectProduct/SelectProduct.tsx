/*
 * Opens the return form for a product given in the route params, or else for the first matching
 * product of the order selected in the store. Both ways end in `ProductPage`, which owns the
 * scroll view and lets the form scroll it. The route can also name the screen to leave for, and
 * then the header and the back key both go there.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { recordOf } from '@/api/outcome';
import type { RvpOrderItem } from '@/api/records/orderDetails';
import { type Id, recordsIn } from '@/api/reply';
import { getRvpOrderDetails } from '@/api/returns';
import { useLoad } from '@/behaviour/useLoad';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { Loaded } from '@/components/ui/feedback/Loaded';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { WarningTriangleIcon } from '@/components/ui/icons/WarningTriangleIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { unlessText } from '@/routes/params';
import { isRouteName } from '@/routes/tree';
import { useRouteParams } from '@/routes/useAppNavigation';
import { useBackKey } from '@/routes/useBackKey';
import { useAppSelector } from '@/store/hooks';
import { selectSelectedOrder } from '@/store/slices/orders';
import { colors } from '@/theme/colors';

import { ReturnOrdersTexts } from '../hindi';
import { useLeaveFor } from '../useLeaveFor';
import { ReturnPickupForm } from './ReturnPickupForm';

function ProductPage({ item }: { item: RvpOrderItem }) {
  // The form asks for scrolling through this ref, which is null until the view is mounted. The
  // form's key joins order and item, so another product starts with a fresh draft.
  const page = useRef<ScrollView>(null);
  return (
    <ScrollView ref={page} keyboardShouldPersistTaps="handled">
      {!!item.policy_time_over && (
        <View style={styles.policy}>
          <View style={styles.warning}>
            <WarningTriangleIcon />
            <Typography variant="body_text_4" style={styles.fitting}>
              {item.policy_time_over_warning}
            </Typography>
          </View>
          <Typography variant="body_text_3" style={styles.grey}>
            {item.policy_time_over_info}
          </Typography>
        </View>
      )}
      <ReturnPickupForm
        key={`${item.order_id} ${item.order_item_id}`}
        rvpData={item}
        scrollToBottom={() => page.current?.scrollToEnd({ animated: true })}
      />
    </ScrollView>
  );
}

async function firstProductOf(orderId: Id) {
  // Without a selected order there is nothing to request, and the page shows its empty message.
  if (!orderId) return null;
  const { items } = recordOf(await getRvpOrderDetails(orderId));
  // Ids are compared as text, so 12 and '12' match. The first match wins, and none gives null.
  return recordsIn(items).find((one) => String(one.parent_order) === String(orderId)) ?? null;
}

function SelectedOrderPage() {
  const t = useT();
  const orderId = useAppSelector(selectSelectedOrder);
  // Loads again when the selected order changes. A null product is still a result: it reaches the
  // render function below, which shows the empty message for it.
  const product = useLoad(async () => ({ data: await firstProductOf(orderId) }), [orderId], {
    outlastsDay: true,
  });
  return (
    <Loaded load={product}>
      {(item) =>
        item ? (
          <ProductPage item={item} />
        ) : (
          <EmptyView message={t('screens/OrdersList/index/noOrders')} />
        )
      }
    </Loaded>
  );
}

export function SelectProduct() {
  const { rvpData, goBackScreenName } = useRouteParams<'SelectProduct'>();
  // A param that is mere text cannot serve as a product record, so the selected order is used
  // instead.
  const item = unlessText(rvpData);
  const leaveFor = useLeaveFor();
  // An absent or unknown route name gives undefined, which leaves the header without a handler of
  // its own and the back key hook switched off.
  const leave = isRouteName(goBackScreenName) ? () => leaveFor(goBackScreenName) : undefined;

  // Returning true marks the press as handled, so the default step back does not follow the one
  // made here. The hook runs on every render, as hooks must, and its second argument turns it on
  // or off.
  useBackKey(() => {
    leave?.();
    return true;
  }, !!leave);

  return (
    <AboveKeyboard style={styles.screen}>
      <ScreenHeader headertitle={ReturnOrdersTexts.return} goingBackHandler={leave} />
      {item ? <ProductPage item={item} /> : <SelectedOrderPage />}
    </AboveKeyboard>
  );
}

/**
 * `fitting` lets a long warning shrink and wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  policy: {
    gap: 4,
    marginTop: 16,
    marginHorizontal: 16,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.amberBorder,
  },
  warning: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fitting: { flexShrink: 1 },
  grey: { color: colors.lightBlack },
});
