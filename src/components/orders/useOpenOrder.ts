import type { Id } from '@/api/reply';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useDispatch } from '@/store/hooks';
import { setSelectedOrder } from '@/store/slices/orders';

/** The step that opens an order, from any screen. */
export function useOpenOrder() {
  const dispatch = useDispatch();
  const { navigate } = useAppNavigation();

  return function openOrder(id: Id | null | undefined, isVacationOrder?: boolean | null) {
    const orderId = Number.parseInt(String(id), 10);
    if (Number.isNaN(orderId)) return;
    dispatch(setSelectedOrder({ orderId, isVacationOrder: !!isVacationOrder }));
    // Without parameters, details that are open already would keep their old `order_id`.
    navigate('OrderDetails', {});
  };
}
