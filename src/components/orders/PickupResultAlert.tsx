import { useAppSelector, useDispatch } from '@/store/hooks';
import { fetchReturnOrderListRequest, selectReturnOrders } from '@/store/slices/returnOrders';

import { ServiceQuestion } from './ServiceQuestion';

/** What the service said to a chosen pickup day. Only its button closes it. */
export function PickupResultAlert() {
  const dispatch = useDispatch();
  const { modalValues } = useAppSelector(selectReturnOrders);
  return (
    modalValues && (
      <ServiceQuestion
        visible
        {...modalValues}
        onPress={() => dispatch(fetchReturnOrderListRequest())}
      />
    )
  );
}
