import type { TicketStatusFilter } from '@/api/records/support';
import { EmptyView } from '@/components/ui/EmptyView';
import { useT } from '@/i18n';

const TEXTS = 'screens/SupportTree/SupportTickets';

export function NoTickets({ filter }: { filter: TicketStatusFilter }) {
  const t = useT();
  if (filter !== 'all') {
    const status = t(`${TEXTS}/index/${filter}`);
    return (
      <EmptyView icon="filter" message={t(`${TEXTS}/TicketsList/yourAnyTicket`, { status })} />
    );
  }

  const lines = [
    t(`${TEXTS}/TicketsList/noTicketRaised`),
    t(`${TEXTS}/TicketsList/ifYouWantToRaiseATicket`),
    t(`${TEXTS}/TicketsList/viewYourTicketsHere`),
  ];
  return <EmptyView icon="comment" message={lines.join('\n\n')} />;
}
