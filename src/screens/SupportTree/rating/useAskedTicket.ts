import type { SupportTicketRecord } from '@/api/records/support';
import { useFreshState } from '@/behaviour/useFreshState';

/** The ticket, as it stood before while she is asked for reasons: drawn anew, it would close them. */
export function useAskedTicket<Ticket extends SupportTicketRecord>(ticket: Ticket) {
  const [asked, setAsked] = useFreshState<Ticket | undefined>(ticket.ticket_id, undefined);
  return {
    shown: asked ?? ticket,
    onAsk: (isAsking: boolean) => setAsked(isAsking ? ticket : undefined),
  };
}
