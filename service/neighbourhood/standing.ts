import { leaderPhones } from './leaderPhones';
import { isDeactivated, isDiscarded, isLocated, isSuspended, type Leader } from './leaders';

const FEE_STORIES: Record<string, string> = {
  PAYMENT_PENDING: 'Fee pending',
  PAYMENT_DONE: 'Fee paid',
  ZERO_PAYMENT: 'Fee waived',
  PAYMENT_REFUNDED: 'Fee refunded',
};

/** Approved leaders whom not their record sets apart, but what the other books hold. */
const SHOP_STORIES: Record<string, string> = {
  [leaderPhones.newToLeave]: 'New to leave',
  [leaderPhones.onLeave]: 'On leave',
  [leaderPhones.busy]: 'Many deliveries',
  [leaderPhones.askedToRate]: 'Asked for ratings',
  [leaderPhones.onTopLevel]: 'On the top level',
};

/** Where a leader stands now, in words for the phone page. */
export function storyOf({ phone, record }: Leader) {
  if (isDiscarded(record)) return 'Discarded';
  if (isDeactivated(record)) return 'Deactivated';
  if (!record.name) return 'New';
  if (record.already_a_cx || record.already_a_cx_wo_order) return 'Already a customer';
  if (!isLocated(record)) return 'Without location';
  if (record.is_serviceable === false) return 'Not serviceable';
  if (record.earlyJourney?.enableIJ) return 'In the questionnaire';
  if (record.earlyJourney?.enableEJ) return 'In the early journey';
  if (isSuspended(record)) return 'Suspended';
  if (record.verify_device_by_call) return 'Verified by a call';
  if (record.ladder_blacklisted) return 'Blacklisted on the ladder';
  return FEE_STORIES[record.leader_state ?? ''] ?? SHOP_STORIES[phone] ?? 'Approved';
}

/** A settled fee and an appeal both wait for a person at the office. */
export const awaitsApproval = ({ record, appeal }: Leader) =>
  appeal !== undefined || ['PAYMENT_DONE', 'ZERO_PAYMENT'].includes(record.leader_state ?? '');

export function approve(leader: Leader) {
  delete leader.appeal;
  Object.assign(leader.record, {
    leader_state: 'LEADER_APPROVED',
    is_suspended: false,
    discarded_at: null,
    rejected_at: null,
  });
}
