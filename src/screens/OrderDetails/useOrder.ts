import { useRef, useState } from 'react';

import { ApiFailure } from '@/api/failure';
import { getOrderDetailByIdV2 } from '@/api/orders';
import { bodyOf, recordOf } from '@/api/outcome';
import type { CxDeliveryCard, RvpOrderItem } from '@/api/records/orderDetails';
import { recordsIn } from '@/api/reply';
import { getRvpOrderDetails } from '@/api/returns';
import { useIsInView } from '@/behaviour/useIsInView';
import { useLoad } from '@/behaviour/useLoad';
import { useOnChange } from '@/behaviour/useOnChange';
import { isOn } from '@/routes/params';
import { useRouteParams } from '@/routes/useAppNavigation';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { fetchCancellationReasonsRequest, selectOrders } from '@/store/slices/orders';

export type Returns = { entries: RvpOrderItem[]; markingCard?: CxDeliveryCard | null };

const NO_RETURNS: Returns = { entries: [] };

async function askOrder(orderId: string, isVacationOrder: boolean) {
  const order = recordOf(await getOrderDetailByIdV2({ orderId, isVacationOrder }));
  if (!order.order_id) throw new ApiFailure('noValue');
  return order;
}

async function askReturns(orderId: string): Promise<Returns | undefined> {
  const body = bodyOf(await getRvpOrderDetails(orderId));
  const entries = recordsIn(body?.items).filter((one) => String(one.parent_order) === orderId);
  return entries.length > 0 ? { entries, markingCard: body.cx_delivery } : undefined;
}

/** One order with its return data, and the ways to ask for it again. Its id must not change. */
export function useOrder(orderId: string) {
  const dispatch = useDispatch();
  const params = useRouteParams<'OrderDetails'>();
  const isInView = useIsInView();
  const selectedOrder = useAppSelector((state) => selectOrders(state).selectedOrder);
  const isVacationOrder = useAppSelector((state) => selectOrders(state).isVacationOrder);
  const [round, setRound] = useState(0);
  const lastReturns = useRef(NO_RETURNS);

  async function ask() {
    const order = await askOrder(orderId, isVacationOrder);
    lastReturns.current = (await askReturns(orderId)) ?? lastReturns.current;
    dispatch(fetchCancellationReasonsRequest());
    return { data: { order, returns: lastReturns.current } };
  }
  const load = useLoad(ask, [round], { follows: ['orders'] });

  const loadsAtEachVisit = isOn(params.fromDeclarationSubmit);

  useOnChange(selectedOrder, load.refresh);
  useOnChange(loadsAtEachVisit && isInView, () => isInView && load.refresh());

  return {
    load,
    /** The screen gives way to the spinner, and comes back with a fresh timeline. */
    startAfresh: () => setRound((count) => count + 1),
  };
}

export type OpenOrder = ReturnType<typeof useOrder>;
