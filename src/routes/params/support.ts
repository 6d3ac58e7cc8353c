import type { Id } from '@/api/reply';

export type SupportParams = {
  PollForm: { pollFormId: Id };
  RaiseTicket: { isLeaderSuspended: boolean };
  /** `item_id` is the order that was chosen on the way. */
  SupportItem: { id: string; item_id: Id };
  SupportTicket: { ticketId: Id };
  /** The root list has no `id`. */
  SupportTree: { id: string };
};
