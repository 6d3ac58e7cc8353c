import { useEffect, useEffectEvent, useState } from 'react';

import type { SupportTicketRecord } from '@/api/records/support';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { TextButton } from '@/components/ui/buttons/TextButton';
import { useT } from '@/i18n';
import { openRootHelpList } from '@/routes/openRootHelpList';
import { useAppNavigation } from '@/routes/useAppNavigation';

import { ConfirmDialog } from '../components/ConfirmDialog';
import { cancelSupportTicket } from '../ticketActions';

const TEXTS = 'screens/SupportTree/SupportTickets/SupportTicket';

/** While it is mounted, the header offers to cancel the ticket. */
export function CancelTicket({ ticket }: { ticket: SupportTicketRecord }) {
  const t = useT();
  const { setHeaderOptions, isFocused } = useAppNavigation();
  const { run, isBusy } = useOneAtATime();
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  const title = t(`${TEXTS}/cancelTicket`);

  const offer = useEffectEvent((label: string) => {
    setHeaderOptions({
      headerRight: () => <TextButton label={label} onPress={() => setAsking(true)} />,
    });
    return () => setHeaderOptions({ headerRight: undefined });
  });
  useEffect(() => offer(title), [title]);

  async function cancel() {
    await cancelSupportTicket(ticket);
    close();
    if (isFocused()) openRootHelpList();
  }

  return (
    <ConfirmDialog
      visible={isAsking}
      isBusy={isBusy}
      title={title}
      message={t(`${TEXTS}/cnfmTicketCancellation`)}
      buttons={[
        { text: t(`${TEXTS}/no`), style: 'cancel', onPress: close },
        { text: t(`${TEXTS}/yes`), style: 'okay', onPress: () => void run(cancel) },
      ]}
      onRequestClose={close}
    />
  );
}
