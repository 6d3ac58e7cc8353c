import { useEffect, useRef } from 'react';

import { type Outcome, outcomeOf } from '@/api/outcome';
import type { Answer, Id, Notice } from '@/api/reply';
import { tellIfUntold } from '@/behaviour/ifAccepted';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { setMarked } from '@/store/slices/rrd';
import type { Mark } from '@/store/slices/rrdMark';
import { store } from '@/store/store';

import { sendMark } from './sendMark';

type MarkToSend = Mark & { send: (id: Id) => Answer<Notice> };

/**
 * The one way to mark a delivery, a pickup or a refund, and to take a mark back. Where the service
 * wants the customer's code, its screen opens.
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
    let outcome = { kind: 'refused' } as Outcome<Notice>;
    async function call() {
      const reply = await send(asked.id);
      outcome = outcomeOf(reply);
      return reply;
    }
    const tellFailure = (error: unknown) => outcome.kind === 'refused' && tellIfUntold(error);
    const sent = await sendMark(asked, call, tellFailure);

    if (sent) {
      outcome = { kind: 'accepted', body: sent.body ?? {} };
      store.dispatch(setMarked(asked));
    }
    // On another screen, or over another order, the leader has turned to something else.
    if (outcome.kind === 'needsCode' && isOpen.current && isFocused()) {
      const { otpLength, otpText } = outcome;
      navigate('OTPVerification', { action: asked.action, id: asked.id, otpLength, otpText });
    }
    settle(outcome);
  };
}
