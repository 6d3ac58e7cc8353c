import { useEffect, useState } from 'react';

import { type StoredOrder, storedOrdersOf } from '@/store/storedOrders';

import { useLastChange } from '../useFollow';
import { useIsPaying } from './paying';

/** The keys of orders on their way for the first time: stored already, but not yet unconfirmed. */
export const firstSendings = new Set<string>();

/** The order that keeps its subject from being ordered or paid again. */
export async function findUnconfirmed<Details>(key: string) {
  if (firstSendings.has(key)) return undefined;
  return (await storedOrdersOf<Details>(key)).find(({ stage }) => !stage);
}

/** The unconfirmed order under this key, if any. Looked up again after every attempt, in any tab. */
export function useUnconfirmed(key: string): StoredOrder | undefined {
  const isPaying = useIsPaying();
  const ordersChangedAt = useLastChange(['orders']);
  const [found, setFound] = useState<{ key: string; order: StoredOrder }>();

  useEffect(() => {
    let isWanted = true;
    void findUnconfirmed(key).then((order) => isWanted && setFound(order && { key, order }));
    return () => {
      isWanted = false;
    };
  }, [key, isPaying, ordersChangedAt]);

  return found?.key === key ? found.order : undefined;
}
