/*
 * Draws one support ticket as a card: the subject and facts on top, the rating beneath. The
 * summary reads the ticket prop itself, while the rating part reads `shown`, the ticket that
 * useAskedTicket hands back, and passes that hook's onAsk down to the rating bar. A press on the
 * card or on the summary opens the ticket by its id. The rating controls stand outside the
 * summary's button, so a screen reader can reach them on their own.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SupportTicketRecord } from '@/api/records/support';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { TicketFacts } from '../components/TicketFacts';
import { GivenRating } from '../rating/GivenRating';
import { asksForRating, hasFreshRating } from '../rating/levels';
import { TicketRatingBar } from '../rating/TicketRatingBar';
import { useAskedTicket } from '../rating/useAskedTicket';
import { closedAt, raisedAt } from '../supportDates';

const TEXTS = 'screens/SupportTree/SupportTickets/TicketCard';

type Props = { ticket: SupportTicketRecord };

/**
 * The edit button depends on edit_ticket and the given rating on hasFreshRating. The row takes its
 * top margin only if at least one of them is drawn, so an empty row leaves no gap in the card.
 */
function Rating({ ticket, onAsk }: Props & Pick<ReturnType<typeof useAskedTicket>, 'onAsk'>) {
  const t = useT();
  // Lasts only as long as this instance. The key that TicketCard sets changes with the ticket's id
  // or its rating_date, and the remount closes an opened bar.
  const [isEditing, setIsEditing] = useState(false);
  const bar = <TicketRatingBar ticket={ticket} onAsk={onAsk} />;

  return (
    <>
      <View
        style={[styles.actions, (!!ticket.edit_ticket || hasFreshRating(ticket)) && styles.filled]}
      >
        {!!ticket.edit_ticket && (
          <Touchable
            aria-label={t(`${TEXTS}/editRating`)}
            aria-expanded={isEditing}
            style={styles.edit}
            onPress={() => setIsEditing(!isEditing)}
          >
            <Icon name={isEditing ? 'close' : 'edit'} size={20} color={colors.primary} />
          </Touchable>
        )}
        {hasFreshRating(ticket) && (
          <GivenRating
            rating={ticket.rating}
            label={`${t(`${TEXTS}/yourGiven`)}\n${t(`${TEXTS}/rating`)}`}
          />
        )}
      </View>
      {asksForRating(ticket) && bar}
      {isEditing && bar}
    </>
  );
}

export function TicketCard({ ticket }: Props) {
  const { navigate } = useAppNavigation();
  const { shown, onAsk } = useAskedTicket(ticket);
  const open = () => navigate('SupportTicket', { ticketId: ticket.ticket_id });

  return (
    // A button can't hold buttons: for a screen reader the summary opens the ticket.
    <Pressable accessible={false} tabIndex={-1} style={styles.card} onPress={open}>
      <Touchable onPress={open}>
        <View style={styles.top}>
          <Typography variant="subtitle_16" style={styles.subject}>
            {ticket.subject}
          </Typography>
          <ChevronRightIcon strokeColor={colors.primary} />
        </View>
        <TicketFacts
          ticket={ticket}
          raisedAt={raisedAt(ticket.created_at)}
          closedAt={closedAt(ticket.cancelled_at || ticket.resolved_at)}
        />
      </Touchable>
      {/* It starts afresh for another ticket in a recycled card, and after a new rating. */}
      <Rating key={`${shown.ticket_id} ${shown.rating_date}`} ticket={shown} onAsk={onAsk} />
    </Pressable>
  );
}

/**
 * The edit button is 44 wide around an icon of 20, which leaves (44 - 20) / 2 = 12 on either side.
 * The margin of -12 takes that back, so the icon lines up with the text above it.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingVertical: 14, backgroundColor: colors.white },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 2 },
  subject: { flex: 1, color: colors.mediumBlack },
  actions: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  filled: { marginTop: 6 },
  edit: { width: 44, height: 44, marginLeft: -12, alignItems: 'center', justifyContent: 'center' },
});
