import { StyleSheet, View } from 'react-native';

import type { SupportTicketDetails, TicketConversationEntry } from '@/api/records/support';
import { recordsIn } from '@/api/reply';
import { Typography } from '@/components/ui/text/Typography';
import { dayNumber, readDate } from '@/i18n/dates';
import { useToday } from '@/i18n/useDates';
import { colors } from '@/theme/colors';

import { SupportTreeTexts } from '../hindi';
import { messageDay, messageTime } from '../supportDates';
import { TicketHtml } from './TicketHtml';

/** The messages and, last, the ticket's description: each under its day, wherever that stands. */
function entriesByDay(ticket: SupportTicketDetails, today: number) {
  const description = {
    created_at: ticket.created_at,
    body: ticket.description_new,
    incoming: true,
  };
  const days = new Map<string, TicketConversationEntry[]>();
  for (const entry of [...recordsIn(ticket.conversations), description]) {
    const date = readDate(entry.created_at);
    const day = date && dayNumber(date) === today ? SupportTreeTexts.today : messageDay(date);
    days.set(day, [...(days.get(day) ?? []), entry]);
  }
  return [...days];
}

function Bubble({ incoming, body, body_new, created_at }: TicketConversationEntry) {
  return (
    <View style={[styles.bubble, !!incoming && styles.own]}>
      <TicketHtml html={body_new || body} isOwn={!!incoming} />
      <Typography variant="caption_2" style={[styles.grey, styles.time]}>
        {messageTime(created_at)}
      </Typography>
    </View>
  );
}

export function TicketConversation({ ticketDetails }: { ticketDetails: SupportTicketDetails }) {
  return (
    <View style={styles.days}>
      {entriesByDay(ticketDetails, useToday()).map(([day, entries]) => (
        <View key={day} style={styles.day}>
          {!!day && (
            <Typography role="heading" variant="caption_2" style={[styles.grey, styles.heading]}>
              {day}
            </Typography>
          )}
          {entries.map((entry, place) => (
            <Bubble key={entries.length - place} {...entry} />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  days: { gap: 16, padding: 16 },
  day: { gap: 10 },
  grey: { color: colors.lightBlack },
  heading: { textAlign: 'center' },
  bubble: {
    width: '80%',
    gap: 4,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.otherMessage,
  },
  own: { alignSelf: 'flex-end', backgroundColor: colors.ownMessage },
  time: { textAlign: 'right' },
});
