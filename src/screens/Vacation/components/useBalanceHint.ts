import { useRef, useState } from 'react';

import type { LeaveType } from '@/api/records/vacation';

const CLOSE_MS = 150;

/** Which balance shows its hint. */
export function useBalanceHint() {
  const [open, setOpen] = useState<LeaveType>();
  // A slow tap on the open hint's count ends after the hint has closed, and must not open it again.
  const openAtTouch = useRef<LeaveType>(undefined);

  /** Takes only the hint that is open now: the same touch may go on to open the other. */
  function closeSoon() {
    if (open) setTimeout(() => setOpen((now) => (now === open ? undefined : now)), CLOSE_MS);
  }

  function beginTouch() {
    openAtTouch.current = open;
    closeSoon();
  }

  function toggle(type: LeaveType) {
    if (open === type || openAtTouch.current === type) closeSoon();
    else setOpen(type);
    openAtTouch.current = undefined;
  }

  return { open, closeSoon, beginTouch, toggle };
}

export type BalanceHint = ReturnType<typeof useBalanceHint>;
