import { useLayoutEffect, useRef, useState } from 'react';

import { type LightCart, setCartItem } from '@/api/cart';
import type { CartPageLine } from '@/api/records/cartPage';
import { wholeOf } from '@/api/records/money';
import type { Id } from '@/api/reply';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useFreshState } from '@/behaviour/useFreshState';
import { beginCartChange } from '@/components/cart/cartChanges';
import { chosenCustomerId } from '@/components/cart/chosenCustomer';
import { useCart } from '@/components/product/useCart';

const SEND_AFTER_MS = 500;

/**
 * A line's stepper: taps add up and go out as one change. `isCurrent` says that the line's page shows
 * every change: one that lacks any must not take back what was tapped meanwhile.
 */
export function useLineCount(line: CartPageLine, customerId: Id, isCurrent: boolean) {
  const { addCart, isCartValueLoading } = useCart();
  const [record, setRecord] = useState(line);
  if (isCurrent && record !== line) setRecord(line);
  const quantity = wholeOf(record.quantity);
  const [count, setCount] = useFreshState(record, quantity);
  const counts = useRef({ running: quantity, sent: quantity });
  const waiting = useRef<{ send(): void; drop(): void }>(undefined);
  const lastCall = useRef<Promise<unknown>>(Promise.resolve());

  useLayoutEffect(() => {
    counts.current = { running: quantity, sent: quantity };
  }, [record, quantity]);

  // Also what was tapped just before the page was left.
  useLayoutEffect(() => () => waiting.current?.send(), []);

  function takeAnswer(total: number, cart?: LightCart) {
    // What was tapped since then has its own answer to come.
    const isLatest = !waiting.current && counts.current.running === total;
    if (cart?.quantityAdded === undefined || !isLatest) return;
    const added = wholeOf(cart.quantityAdded);
    counts.current = { running: added, sent: added };
    setCount(added);
  }

  async function change(total: number) {
    const skuId = line.sku_id ?? '';
    if (chosenCustomerId() === String(customerId))
      await addCart(skuId, customerId, (cart) => takeAnswer(total, cart), total);
    // The store's cart is another customer's by now.
    else await ifAccepted(setCartItem({ userId: customerId, skuId, quantity: total }));
  }

  function step(by: number) {
    const running = Math.max(0, counts.current.running + by);
    counts.current.running = running;
    setCount(running);
    waiting.current?.drop();
    if (running === counts.current.sent) return;

    const end = beginCartChange();
    function stopWaiting() {
      clearTimeout(timer);
      waiting.current = undefined;
    }
    function send() {
      stopWaiting();
      counts.current.sent = running;
      // One after the other: the service keeps the total that comes last.
      lastCall.current = lastCall.current.then(() => change(running)).finally(end);
    }
    const timer = setTimeout(send, SEND_AFTER_MS);
    waiting.current = {
      send,
      drop() {
        stopWaiting();
        end();
      },
    };
  }

  return { count, step, isCartValueLoading };
}
