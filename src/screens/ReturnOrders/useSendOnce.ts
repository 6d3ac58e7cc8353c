import { useRef } from 'react';

import type { Answer } from '@/api/reply';
import { ifLost } from '@/components/Orders/ifLost';
import { ifAccepted } from '@/components/ui/ifAccepted';

/**
 * `ifAccepted` for a request that must not be booked twice. After a try without an answer it first
 * looks at what the service holds: a request found there counts as accepted, without a body.
 */
export function useSendOnce<Held>(look: () => Answer<Held>, hasArrived: (held: Held) => boolean) {
  const wasLost = useRef(false);

  return async function sendOnce<Body>(send: () => Answer<Body>) {
    if (wasLost.current) {
      const held = await ifAccepted(look());
      if (!held) return undefined;
      if (hasArrived(held.body)) return { body: undefined };
    }
    return ifAccepted(ifLost(send(), () => (wasLost.current = true)));
  };
}
