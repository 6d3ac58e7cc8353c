import type { TicketStatusFilter } from '@/api/records/support';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { useT } from '@/i18n';

export function NoTickets({ filter }: { filter: TicketStatusFilter }) {
  const t = useT();
  if (filter !== 'all') {
    const status = t(`screens/SupportTree/SupportTickets/index/${filter}`);
    return (
      <EmptyView
        icon="filter"
        message={t('screens/SupportTree/SupportTickets/TicketsList/yourAnyTicket', { status })}
      />
    );
  }

  const lines = [
    t('screens/SupportTree/SupportTickets/TicketsList/noTicketRaised'),
    t('screens/SupportTree/SupportTickets/TicketsList/ifYouWantToRaiseATicket'),
    t('screens/SupportTree/SupportTickets/TicketsList/viewYourTicketsHere'),
  ];
  return <EmptyView icon="comment" message={lines.join('\n\n')} />;
}
