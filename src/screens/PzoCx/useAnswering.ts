import { useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PZO_CX_SCREEN } from '@/analytics/eventGroups';
import { acceptPzoCx, rejectPzoCx } from '@/api/customers';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { showToast } from '@/platform/toast';

type Setting = {
  screenName: 'homepage' | 'request page';
  acceptToastMs?: number;
  /** After every answer, also one that the service didn't take. */
  onAnswered?(userId: string, wasTaken: boolean): void;
};

/** Accepts and rejects requests, one at a time. `AnswerDialogs` draws what that takes. */
export function useAnswering({ screenName, acceptToastMs, onAnswered }: Setting) {
  const { run, isBusy } = useOneAtATime();
  const [rejectedId, setRejectedId] = useState<string>();
  const [reason, setReason] = useState('');

  function end(userId: string, event: string | undefined) {
    if (event) trackEvent(event, { 'screen name': screenName });
    setReason('');
    setRejectedId(undefined);
    onAnswered?.(userId, !!event);
  }

  async function accept(userId: string) {
    const taken = await ifAccepted(acceptPzoCx(userId));
    showToast('success2', taken?.body?.toastMessage, acceptToastMs, 'top');
    end(userId, taken && PZO_CX_SCREEN.ACCEPT);
  }

  async function reject(userId: string) {
    const taken = await ifAccepted(rejectPzoCx(userId, reason));
    showToast('info', taken?.body?.toastMessage);
    end(userId, taken && PZO_CX_SCREEN.REJECT);
  }

  return {
    isBusy,
    card: {
      onAccept: (userId: string) => void run(() => accept(userId)),
      onReject: (userId: string) => setRejectedId(userId),
    },
    sheet: {
      visible: rejectedId !== undefined,
      reason,
      setReason,
      onClose: () => setRejectedId(undefined),
      onSubmit: () => void run(() => reject(rejectedId ?? '')),
    },
  };
}

export type Answering = ReturnType<typeof useAnswering>;
