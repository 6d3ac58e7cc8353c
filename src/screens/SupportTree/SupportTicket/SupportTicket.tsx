import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { SupportTicketDetails } from '@/api/records/support';
import type { Id } from '@/api/reply';
import { LoadingView } from '@/components/ui/feedback/LoadingView';
import { AboveKeyboard } from '@/components/ui/forms/AboveKeyboard';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { TicketFacts } from '../components/TicketFacts';
import { GivenRating } from '../rating/GivenRating';
import { hasFreshRating, isSolved } from '../rating/levels';
import { TicketRatingBar } from '../rating/TicketRatingBar';
import { useAskedTicket } from '../rating/useAskedTicket';
import { summaryTime } from '../supportDates';
import { useHeaderTitle } from '../useHeaderTitle';
import { CancelTicket } from './CancelTicket';
import { FullInfo } from './FullInfo';
import { ReplyInputBar } from './ReplyInputBar';
import { TicketConversation } from './TicketConversation';
import { type TicketTab, TicketTabs } from './TicketTabs';
import { useReply } from './useReply';
import { useTicket } from './useTicket';

type Props = {
  ticket: SupportTicketDetails;
  lookAgain: ReturnType<typeof useTicket>['lookAgain'];
};

function GivenRatingBar({ ticket }: Pick<Props, 'ticket'>) {
  const t = useT();
  const { shown, onAsk } = useAskedTicket(ticket);
  return (
    <View style={styles.foot}>
      {hasFreshRating(shown) ? (
        <GivenRating
          rating={shown.rating}
          label={t('screens/SupportTree/SupportTickets/TicketCard/yourGiven')}
        />
      ) : (
        <TicketRatingBar ticket={shown} onAsk={onAsk} marginBtw={25} />
      )}
    </View>
  );
}

function Details({ ticket, lookAgain }: Props) {
  const t = useT();
  const column = useRef<ScrollView>(null);
  const [tab, setTab] = useState<TicketTab>('conversation');
  const reply = useReply(ticket, {
    lookAgain,
    showNewest: () => column.current?.scrollTo({ y: 0, animated: true }),
  });
  const isOpen = !ticket.resolved_at && !ticket.cancelled_at;
  useHeaderTitle(t('screens/SupportTree/SupportTickets/SupportTicket/ticketDetails'));

  return (
    <AboveKeyboard style={styles.page}>
      <ScrollView ref={column}>
        <View style={styles.summary}>
          <Typography variant="subtitle_16" style={styles.subject}>
            {ticket.subject}
          </Typography>
          <TicketFacts
            ticket={ticket}
            raisedAt={summaryTime(ticket.created_at)}
            closedAt={summaryTime(ticket.cancelled_at)}
          />
        </View>
        <View style={styles.band}>
          {!!ticket.cf_order_id && <TicketTabs tab={tab} onChange={setTab} />}
        </View>
        {tab === 'conversation' ? (
          <TicketConversation ticketDetails={ticket} />
        ) : (
          <FullInfo ticketDetails={ticket} />
        )}
      </ScrollView>
      {isOpen && tab === 'conversation' && <ReplyInputBar reply={reply} />}
      {isOpen && <CancelTicket ticket={ticket} />}
      {isSolved(ticket) && <GivenRatingBar ticket={ticket} />}
    </AboveKeyboard>
  );
}

function Ticket({ ticketId }: { ticketId: Id | undefined }) {
  const { ticket, lookAgain } = useTicket(ticketId);
  return ticket ? <Details ticket={ticket} lookAgain={lookAgain} /> : <LoadingView />;
}

/** It starts afresh when a link names another ticket: else a reply would go to the wrong one. */
export function SupportTicket() {
  const { ticketId } = useRouteParams<'SupportTicket'>();
  return <Ticket key={String(ticketId)} ticketId={ticketId} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  summary: { paddingHorizontal: 16, paddingVertical: 14 },
  subject: { marginBottom: 2, color: colors.mediumBlack },
  band: { minHeight: 8, backgroundColor: colors.darkBackground },
  foot: { paddingHorizontal: 16, paddingVertical: 8, boxShadow: '0 -1px 4px rgba(0, 0, 0, 0.12)' },
});
