import { useState } from 'react';

import type { SupportTicketDetails } from '@/api/records/support';
import type { Id } from '@/api/reply';
import { fetchTicketDetails } from '@/api/support';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useLatestQuestion } from '@/behaviour/useLatestQuestion';
import { useOnView } from '@/behaviour/useOnView';
import { useAppNavigation } from '@/routes/useAppNavigation';

async function askTicket(ticketId: Id | undefined) {
  const ticket = ticketId ? (await ifAccepted(fetchTicketDetails(ticketId)))?.body : undefined;
  return ticket?.ticket_id ? ticket : undefined;
}

/** The ticket, loaded whenever its screen comes into view. */
export function useTicket(ticketId: Id | undefined) {
  const { goBack, isFocused } = useAppNavigation();
  const ask = useLatestQuestion();
  const [ticket, setTicket] = useState<SupportTicketDetails>();

  function load(onFailure?: () => void) {
    const isWanted = ask();
    return askTicket(ticketId).then((fresh) => {
      if (!isWanted()) return fresh;
      if (fresh) setTicket(fresh);
      else onFailure?.();
      return fresh;
    });
  }

  function reload() {
    if (isFocused()) void load(goBack);
  }

  useOnView(reload);

  return {
    ticket,
    /** A failure closes the screen. */
    reload,
    /** A failure leaves the ticket as it was, and answers nothing. */
    lookAgain: () => load(),
  };
}
