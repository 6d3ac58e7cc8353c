import type { SupportTicketRecord } from '@/api/records/support';

import { isLater } from '../supportDates';

export const RATING_LEVELS = [1, 2, 3, 4, 5] as const;

export type TicketRatingLevel = (typeof RATING_LEVELS)[number];

/** A high rating needs no reasons. */
export const isHigh = (level: number) => level >= 4;

/** The rating is about the latest resolution. */
export const hasFreshRating = ({ rating, rating_date, resolved_at }: SupportTicketRecord) =>
  !!rating && isLater(rating_date, resolved_at);

export const isSolved = ({ resolved_at, cancelled_at }: SupportTicketRecord) =>
  !!resolved_at && !cancelled_at;

/** Never rated, or solved once more since. */
export const asksForRating = (ticket: SupportTicketRecord) =>
  isSolved(ticket) && (!ticket.rating || isLater(ticket.resolved_at, ticket.rating_date));
