import { useEffect, useEffectEvent } from 'react';

import { recordOf } from '@/api/outcome';
import type { Id } from '@/api/reply';
import { fetchTicketDetails } from '@/api/support';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useLoad } from '@/behaviour/useLoad';
import { useOnReturn } from '@/behaviour/useOnReturn';
import { useAppNavigation } from '@/routes/useAppNavigation';

async function askTicket(ticketId: Id | undefined) {
  const ticket = ticketId ? (await ifAccepted(fetchTicketDetails(ticketId)))?.body : undefined;
  return ticket?.ticket_id ? { data: ticket } : undefined;
}

/** The ticket, loaded whenever its screen comes into view. Without one, the screen closes. */
export function useTicket(ticketId: Id | undefined) {
  const { goBack, isFocused } = useAppNavigation();
  const load = useLoad(() => askTicket(ticketId), [ticketId], { follows: ['tickets'] });
  const closeUnlessCovered = useEffectEvent(() => isFocused() && goBack());

  useOnReturn(load.reload);
  useEffect(() => {
    if (load.hasFailed) closeUnlessCovered();
  }, [load.hasFailed]);

  return {
    ticket: load.data,
    /** Shows the newest state, and answers it. A failure leaves the ticket as it was, and throws. */
    async lookAgain() {
      const fresh = recordOf(await fetchTicketDetails(ticketId ?? ''));
      load.update(() => fresh);
      return fresh;
    },
  };
}
