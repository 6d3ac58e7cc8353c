/*
 * Shows the rejection screen to a discarded leader, and the support screens on a fixed form and an
 * already answered ticket.
 */
import { leaderPhones } from '../../service/neighbourhood/leaderPhones';
import { ticketIds } from '../../service/support/firstTickets';
import type { Visits } from './types';

export const supportVisits: Visits = {
  Reject: { as: leaderPhones.discarded, isFirstScreen: true },
  SupportItem: { params: { id: 'DAMAGE_FORM' } },
  SupportTicket: { params: { ticketId: ticketIds.answered } },
};
