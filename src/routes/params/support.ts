import type { Id } from '@/api/reply';

export type SupportParams = {
  RaiseTicket: { isLeaderSuspended: boolean };
  SupportTicket: { ticketId: Id };
};
