import { useEffect, useRef } from 'react';

import { isNoAnswer } from '@/api/failure';
import { bodyOf, type Outcome, outcomeOf } from '@/api/outcome';
import type { Answer, Id, Notice } from '@/api/reply';
import { tellIfUntold } from '@/behaviour/ifAccepted';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { tellChanged } from '@/store/changes';
import { fetchRRDInfo, setMarked } from '@/store/slices/rrd';
import type { Mark } from '@/store/slices/rrdMark';
import { store } from '@/store/store';

/** The work at the door has changed, by the mark that was accepted, or perhaps by a lost answer. */
export function tellWorkChanged(accepted?: Mark) {
  if (accepted) store.dispatch(setMarked(accepted));
  store.dispatch(fetchRRDInfo());
  tellChanged('deliveries', 'orders', 'wallet');
}

type MarkToSend = Mark & { send: (id: Id) => Answer<Notice> };

/**
 * The one way to mark a delivery, a pickup or a refund, and to take a mark back. Where the service
 * wants the customer's code, its screen opens. `settle` hears the outcome together with the news, so
 * that a page which follows them loads only once.
 */
export function useMark() {
  const { navigate, isFocused } = useAppNavigation();
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);

  return async function mark(
    { send, ...asked }: MarkToSend,
    settle: (outcome: Outcome<Notice>) => void,
  ) {
    // An id that can't stand in a path makes the operation throw at once.
    const call = (async () => send(asked.id))();
    const wasLost = await call.then(() => false, isNoAnswer);
    const outcome = outcomeOf(await call.catch(() => undefined));

    if (outcome.kind === 'accepted') tellWorkChanged(asked);
    else if (wasLost) tellWorkChanged();
    if (outcome.kind === 'refused') call.then(bodyOf).catch(tellIfUntold);
    // On another screen, or over another order, the leader has turned to something else.
    if (outcome.kind === 'needsCode' && isOpen.current && isFocused()) {
      const { otpLength, otpText } = outcome;
      navigate('OTPVerification', { action: asked.action, id: asked.id, otpLength, otpText });
    }
    settle(outcome);
  };
}
