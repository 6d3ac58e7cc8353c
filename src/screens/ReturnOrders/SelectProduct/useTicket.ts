/*
 * Sends a return ticket through useSendOnce, which remembers a lost answer for as long as this
 * form is mounted. Once accepted, it asks for fresh order details and a fresh return list, then
 * shows the chosen option's success words or leaves for the orders.
 */
import { useState } from 'react';

import type { RvpOption, RvpOrderItem } from '@/api/records/orderDetails';
import { recordsIn } from '@/api/reply';
import { getRvpOrderDetails, submitRvpTicket } from '@/api/returns';
import { useOneAtATime } from '@/components/ui/useOneAtATime';
import { useDispatch } from '@/store/hooks';
import { refetchOrderDetails } from '@/store/slices/misc';
import { fetchReturnOrderListRequest } from '@/store/slices/returnOrders';

import { useLeaveFor } from '../useLeaveFor';
import { useSendOnce } from '../useSendOnce';
import { ticketOf, type Draft } from './ticket';

/** Sends the form's one ticket, and leads on to the orders. */
export function useTicket(item: RvpOrderItem) {
  const dispatch = useDispatch();
  const leaveFor = useLeaveFor();
  const { run, isBusy } = useOneAtATime();
  const [success, setSuccess] = useState<RvpOption['success']>();
  // Before a retry, the parent order is read again. The earlier try counts as arrived if the item
  // was returnable when the form got it and its entry no longer is. An entry that is missing
  // proves nothing, so the ticket is sent again.
  const sendOnce = useSendOnce(
    () => getRvpOrderDetails(item.parent_order ?? ''),
    (held) =>
      !!item.enable_return &&
      recordsIn(held?.items).some(
        (one) => String(one.order_item_id) === String(item.order_item_id) && !one.enable_return,
      ),
  );

  function finish() {
    setSuccess(undefined);
    leaveFor('OrdersList');
  }

  async function send(draft: Draft) {
    if (!(await sendOnce(() => submitRvpTicket(ticketOf(item, draft))))) return;
    dispatch(refetchOrderDetails());
    // The returns tab may be open beneath the form.
    dispatch(fetchReturnOrderListRequest());
    // An option without a heading has nothing to show, so the form closes straight away.
    const words = recordsIn(item.options).find(({ key }) => key === draft.type)?.success;
    if (words?.heading_text) setSuccess(words);
    else finish();
  }

  return { send: (draft: Draft) => void run(() => send(draft)), isBusy, success, finish };
}
