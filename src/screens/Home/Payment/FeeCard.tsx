/*
 * Picks the fee card for the leader's state. Any state but pending and refunded gets the received
 * card, so the caller must first rule out states without a card, as LeaderPaymentWidget does.
 */
import type { LeaderUser } from '@/api/records/leader';

import { LEADER_STATES } from './leaderStates';
import { PaymentReceivedCard } from './PaymentReceivedCard';
import { PaymentRefundedCard } from './PaymentRefundedCard';
import { LeaderPaymentPendingCard } from './Registration/LeaderPaymentPendingCard';

export function FeeCard({ user }: { user: LeaderUser }) {
  switch (user.leader_state) {
    case LEADER_STATES.PAYMENT_PENDING:
      return <LeaderPaymentPendingCard />;
    case LEADER_STATES.PAYMENT_REFUNDED:
      return <PaymentRefundedCard />;
    default:
      return <PaymentReceivedCard user={user} />;
  }
}
