/*
 * Draws two lines of text about a ticket, one for its number and one for its status. The times
 * arrive as finished strings, and an empty one is left out together with its bullet.
 */
import { StyleSheet } from 'react-native';

import { type SupportTicketRecord, TICKET_STATUS_WORDS } from '@/api/records/support';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

/**
 * Keyed by the same words that a ticket carries in app_status, which is also the text shown. The
 * key type is unknown, so a lookup compiles for whatever the field holds.
 */
const STATUS_COLORS = new Map<unknown, string>([
  [TICKET_STATUS_WORDS.processing, colors.internationalOrange],
  [TICKET_STATUS_WORDS.solved, colors.lima],
  [TICKET_STATUS_WORDS.cancelled, colors.errorRed],
]);

/**
 * '5 May' becomes ' • 5 May', and '' stays ''.
 */
const afterBullet = (time: string) => time && ` • ${time}`;

type Props = { ticket: SupportTicketRecord; raisedAt: string; closedAt: string };

/** A ticket's number and its status, each with its time where there is one. */
export function TicketFacts({ ticket: { ticket_id, app_status }, raisedAt, closedAt }: Props) {
  const t = useT();
  // A status outside the map is still shown, in lightBlack.
  const color = STATUS_COLORS.get(app_status) ?? colors.lightBlack;
  return (
    <>
      <Typography variant="caption_2" style={styles.line}>
        {t('screens/SupportTree/SupportTickets/TicketCard/ticketNo')} : {ticket_id}
        {afterBullet(raisedAt)}
      </Typography>
      <Typography variant="caption_2" style={styles.line}>
        {t('screens/SupportTree/SupportTickets/TicketCard/status')} :{' '}
        <Typography variant="caption_1" style={{ color }}>
          {app_status}
        </Typography>
        {afterBullet(closedAt)}
      </Typography>
    </>
  );
}

const styles = StyleSheet.create({ line: { lineHeight: 21, color: colors.lightBlack } });
