import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { getCartCMS } from '@/api/cart';
import { recordOf } from '@/api/outcome';
import { type CartPage, isCartEmpty } from '@/api/records/cartPage';
import type { Id } from '@/api/reply';
import { isPaying, useIsPaying } from '@/behaviour/payment/paying';
import { useLastChange } from '@/behaviour/useFollow';
import { useHasOpenCartChange } from '@/components/cart/cartChanges';

const REFRESH_MS = 10_000;

const CART = ['cart', 'day'] as const;

/** How often the screen has come into view. */
function useVisits() {
  const isFocused = useIsFocused();
  const [held, setHeld] = useState({ isFocused, visits: 0 });
  const now =
    held.isFocused === isFocused ? held : { isFocused, visits: held.visits + Number(isFocused) };
  if (now !== held) setHeld(now);
  return now.visits;
}

async function fetchPage(customerId: Id) {
  const page = await getCartCMS(customerId).then(recordOf);
  return Array.isArray(page.cartPage) ? page : undefined;
}

/** One customer's page: loaded at each visit, after each change, and every ten seconds. */
export function useCartPage(customerId: Id) {
  const isFocused = useIsFocused();
  const isOrdering = useIsPaying();
  const hasOpenChange = useHasOpenCartChange();
  const occasion = `${useVisits()}/${useLastChange(CART)}`;
  const [shown, setShown] = useState<{ page: CartPage; turn: number; occasion: string }>();
  const [hasFailed, setFailed] = useState(false);
  const asked = useRef({ turn: 0, occasion: '' });

  async function load() {
    const ask = { turn: asked.current.turn + 1, occasion };
    asked.current = ask;
    const page = await fetchPage(customerId).catch(() => undefined);
    setFailed(!page);
    // An order empties the cart before its own answer has come: until then, that is not shown.
    if (!page || (isPaying() && isCartEmpty(page))) return;
    // Only a reply overtakes a reply: on a slow network, the next question would starve them all.
    setShown((now) => (now && now.turn > ask.turn ? now : { ...ask, page }));
  }
  const loadNow = useEffectEvent(() => void load());

  useEffect(() => {
    if (!isOrdering || asked.current.occasion !== occasion) loadNow();
    if (isOrdering) return;
    const timer = setInterval(() => loadNow(), REFRESH_MS);
    return () => clearInterval(timer);
  }, [occasion, isOrdering]);

  return {
    page: shown?.page,
    hasFailed,
    /** The page is on view with every change, so its sum is the one that would be ordered. */
    isCurrent: isFocused && !hasOpenChange && shown?.occasion === occasion,
    retry() {
      setFailed(false);
      void load();
    },
  };
}
