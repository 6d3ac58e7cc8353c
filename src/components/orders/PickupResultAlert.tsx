import { useAppSelector, useDispatch } from '@/store/hooks';
import {
  fetchReturnOrderListRequest,
  selectReturnOrders,
  setModalValues,
} from '@/store/slices/returnOrders';

import { ServiceQuestion } from './ServiceQuestion';

/** What the service said to a chosen pickup day. Only its button closes it. */
export function PickupResultAlert() {
  const dispatch = useDispatch();
  const { modalValues } = useAppSelector(selectReturnOrders);

  function close() {
    dispatch(setModalValues(null));
    dispatch(fetchReturnOrderListRequest({ replace: true }));
  }

  return modalValues && <ServiceQuestion visible {...modalValues} onPress={close} />;
}
