/*
 * Sends the ticket made from a draft under a guard against double sending, then either holds the
 * success words of the chosen option for the form to show, or leaves for the orders at once. The
 * caller ends the first case by calling finish.
 */
import { useState } from 'react';

import type { RvpOption, RvpOrderItem } from '@/api/records/orderDetails';
import { recordsIn } from '@/api/reply';
import { submitRvpTicket } from '@/api/returns';
import { useOneAtATime } from '@/behaviour/useOneAtATime';

import { requestOnce } from '../returnWrites';
import { useLeaveFor } from '../useLeaveFor';
import { type Draft, ticketOf } from './ticket';

/** Sends the form's one ticket, and leads on to the orders. */
export function useSendTicket(item: RvpOrderItem) {
  const leaveFor = useLeaveFor();
  const { run, isBusy } = useOneAtATime();
  const [success, setSuccess] = useState<RvpOption['success']>();
  const product = {
    orderId: item.parent_order ?? '',
    itemId: item.order_item_id,
    isReturnable: !!item.enable_return,
  };

  function finish() {
    setSuccess(undefined);
    leaveFor('OrdersList');
  }

  async function send(draft: Draft) {
    const ticket = ticketOf(item, draft);
    // The ticket goes in twice: as the input that requestOnce compares by, and inside the call
    // that submits it. Without acceptance the form stays open with its draft.
    if (!(await requestOnce(product, ticket, () => submitRvpTicket(ticket)))) return;
    const words = recordsIn(item.options).find(({ key }) => key === draft.type)?.success;
    if (words?.heading_text) setSuccess(words);
    else finish();
  }

  return { send: (draft: Draft) => void run(() => send(draft)), isBusy, success, finish };
}
