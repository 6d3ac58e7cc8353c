import { useLayoutEffect, useRef } from 'react';

import type { LightCart } from '@/api/cart';
import type { CartPageLine } from '@/api/records/cartPage';
import type { Id } from '@/api/reply';
import { useFreshState } from '@/behaviour/useFreshState';
import { beginCartChange } from '@/components/cart/cartChanges';
import { useCart } from '@/components/product/useCart';

const SEND_AFTER_MS = 500;

const wholeNumber = (count: unknown) => Math.trunc(Number(count)) || 0;

/** A line's stepper: taps add up and go out as one change. Every new record puts it back. */
export function useLineCount(line: CartPageLine, customerId: Id) {
  const { addCart, isCartValueLoading } = useCart();
  const quantity = wholeNumber(line.quantity);
  const [count, setCount] = useFreshState(line, quantity);
  const counts = useRef({ running: quantity, sent: quantity });
  const dropWaiting = useRef<() => void>(undefined);

  useLayoutEffect(() => {
    counts.current = { running: quantity, sent: quantity };
    return () => dropWaiting.current?.();
  }, [line, quantity]);

  function takeAnswer(cart?: LightCart) {
    if (cart?.quantityAdded === undefined || dropWaiting.current) return;
    const added = wholeNumber(cart.quantityAdded);
    counts.current = { running: added, sent: added };
    setCount(added);
  }

  function step(by: number) {
    const running = Math.max(0, counts.current.running + by);
    counts.current.running = running;
    setCount(running);
    dropWaiting.current?.();
    if (running === counts.current.sent) return;

    const change = beginCartChange();
    const timer = setTimeout(() => {
      dropWaiting.current = undefined;
      counts.current.sent = running;
      void addCart(line.sku_id ?? '', customerId, takeAnswer, running).finally(change.end);
    }, SEND_AFTER_MS);
    dropWaiting.current = () => {
      dropWaiting.current = undefined;
      clearTimeout(timer);
      change.withdraw();
    };
  }

  return { count, step, isCartValueLoading };
}
