import { useEffect } from 'react';

import { MINUTE_MS } from '@/i18n/dates';
import { network } from '@/platform/network';
import { useAppSelector } from '@/store/hooks';
import { selectLeaderId } from '@/store/slices/auth';
import { orderKeysOf } from '@/store/storedOrders';

import { sendAgain } from './completeOrder';
import type { Purchase } from './purchase';

/** By `Purchase.name`. Each is loaded only for a leader who has such an order stored. */
export type Purchases = Record<string, () => Promise<Purchase<unknown, unknown>>>;

const PAUSE_MS = 3 * MINUTE_MS;

async function sendStoredOrders(leaderId: string, purchases: Purchases) {
  for (const key of await orderKeysOf(leaderId)) {
    const load = purchases[key.split('/')[1] ?? ''];
    // Without a network its script may not come, either.
    const purchase = await load?.().catch(() => undefined);
    if (purchase) await sendAgain({ purchase, leaderId, key });
  }
}

/**
 * Nobody has to remember an order that was paid and not confirmed: it goes out again at each start
 * and sign-in, when the network returns, and every few minutes.
 */
export function useStoredOrders(purchases: Purchases) {
  const leaderId = useAppSelector(selectLeaderId);

  useEffect(() => {
    if (!leaderId) return;
    const send = () => void sendStoredOrders(leaderId, purchases);
    send();
    const timer = setInterval(send, PAUSE_MS);
    let hadLink = false;
    const stopListening = network.subscribe((hasLink) => {
      // A phone also tells of each change in the signal's strength.
      if (hasLink && !hadLink) send();
      hadLink = hasLink;
    });
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, [leaderId, purchases]);
}
