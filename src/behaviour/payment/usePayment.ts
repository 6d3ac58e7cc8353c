import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import type { Id } from '@/api/reply';
import { useAppSelector } from '@/store/hooks';
import { selectLeaderId } from '@/store/slices/auth';
import { orderKey } from '@/store/storedOrders';

import { payOrder } from './attempt';
import { pagesOnView, repeatCompletion } from './completeOrder';
import { useIsPaying } from './paying';
import type { OrderRequest, Purchase } from './purchase';
import { useUnconfirmed } from './unconfirmed';

/**
 * How a page pays for its subject: a customer's cart, a product, the amount due, the joining fee.
 * `isShown` is for a page that hides while its screen stays, such as a modal.
 */
export function usePayment<Details, Receipt>(
  purchase: Purchase<Details, Receipt>,
  subject: Id,
  isShown = true,
) {
  const leaderId = useAppSelector(selectLeaderId);
  const key = orderKey(leaderId, purchase, subject);
  const isOnView = useIsFocused() && isShown;
  const isPaying = useIsPaying();
  const unconfirmed = useUnconfirmed(key);

  useEffect(() => {
    if (!isOnView) return;
    pagesOnView.add(key);
    return () => void pagesOnView.delete(key);
  }, [key, isOnView]);

  const attempt = { purchase, leaderId, key };
  return {
    /** Any order of this leader's is on its way. */
    isPaying,
    /** With one, the page shows `UnconfirmedOrder` and nothing else. */
    unconfirmed,
    pay: (request: OrderRequest<Details>) => payOrder(attempt, request),
    repeat: () => repeatCompletion(attempt),
  };
}
