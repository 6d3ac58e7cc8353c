/*
 * Loads the fee's parts only while the leader is registering, then hands the user to FeeCard.
 */
import type { LeaderUser } from '@/api/records/leader';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';

import { isRegistering } from './leaderStates';
import { useFeeParts } from './useFeeParts';

/** The registration fee's card for the leader's state, or nothing. */
export function LeaderPaymentWidget({ user = {} }: { user?: LeaderUser }) {
  const { data: parts, hasFailed, reload } = useFeeParts(isRegistering(user.leader_state));
  if (hasFailed) return <FailedLoad compact onRetry={reload} />;
  // Nothing is drawn while the parts are still loading, either.
  return parts ? <parts.FeeCard user={user} /> : null;
}
