/*
 * Picks at most one strip for the bottom of Home: the selected customer, else a nudge, else
 * nothing. Closing a nudge is remembered only in this component.
 */
import { useState } from 'react';

import type { DelayedData } from '@/api/records/boot';
import { SelectedCustomerStrip } from '@/components/cart/SelectedCustomerStrip';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { setHeaderTitle } from '@/store/slices/configReducer';
import { selectSelectedContact } from '@/store/slices/customer';
import { selectNudge } from '@/store/slices/nudge';

import { NudgeStrip } from './NudgeStrip';

/** The delayed data only permits a nudge, and a chosen customer goes before it. */
export function BottomStrip({ delayedData }: { delayedData: DelayedData | undefined }) {
  const dispatch = useDispatch();
  const customer = useAppSelector(selectSelectedContact);
  const nudge = useAppSelector(selectNudge);
  const [closedFor, setClosedFor] = useState<DelayedData>();
  // Compared by identity: closing holds for this very object, and newly loaded delayed data allow
  // a nudge again. A customer strip in between doesn't undo the closing.
  const isAllowed = !!delayedData?.nudge && delayedData !== closedFor;

  if (customer) {
    return <SelectedCustomerStrip screen="HOME" beforeOrder={() => dispatch(setHeaderTitle(''))} />;
  }
  if (!nudge || !isAllowed) return null;
  return <NudgeStrip nudge={nudge} onClose={() => setClosedFor(delayedData)} />;
}
