/*
 * Sends a rating or a cancellation for a ticket, and only once it is accepted tracks the event and
 * shows a notice. `giveRating` also returns the outcome, which its callers need to reset a face or
 * to thank the leader.
 */
import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SUPPORT_FLOW } from '@/analytics/eventGroups';
import type { SupportTicketRecord } from '@/api/records/support';
import type { Id } from '@/api/reply';
import { addTicketRating, cancelTicket } from '@/api/support';
import { ifAccepted } from '@/behaviour/ifAccepted';

import { SupportTreeTexts } from './hindi';
import { isHigh, type TicketRatingLevel } from './rating/levels';
import { showNotice } from './showNotice';

/**
 * A ticket without an issue level is tracked with an empty type, not as "undefined".
 */
const topicOf = ({ cf_issue_level_1 }: SupportTicketRecord) => ({
  type: String(cf_issue_level_1 ?? '').toLowerCase(),
});

/** Says whether the rating was accepted. Of a failure the leader has been told. */
export async function giveRating(
  rating: TicketRatingLevel,
  ticket: SupportTicketRecord,
  reasons: Id[] = [],
) {
  const { ticket_id } = ticket;
  const accepted = await ifAccepted(addTicketRating({ rating, ticket_id, reasons }));
  if (!accepted) return false;

  trackEvent(SUPPORT_FLOW.SUPPORT_TICKET_RATING, topicOf(ticket));
  // Goes by the rating in the reply, not the one sent. A missing one becomes NaN, which is not
  // high, so no notice appears, though the result is still true.
  if (isHigh(Number(accepted.body?.rating))) {
    showNotice(SupportTreeTexts.ratingArrived);
  }
  return true;
}

/** Tells the leader what became of it. */
export async function cancelSupportTicket(ticket: SupportTicketRecord) {
  const { ticket_id } = ticket;
  // A refused cancellation ends here, with neither an event nor the notice of success.
  if (!(await ifAccepted(cancelTicket({ ticket_id })))) return;
  trackEvent(SUPPORT_FLOW.SUPPORT_TICKET_CANCELLED, topicOf(ticket));
  showNotice(SupportTreeTexts.ticketCancelled);
}
