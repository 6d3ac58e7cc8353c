/*
 * Puts a section header with a button above the card of a single ticket. The ticket is drawn as it
 * is given: `SupportTree` picks it from the loaded tickets, and nothing is loaded or sorted here.
 * The button leads on through `answerNode`, the same way that the rows of a support list take.
 */
import { StyleSheet } from 'react-native';

import type { SupportTicketRecord } from '@/api/records/support';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { SupportSectionHeader } from '../components/SupportSectionHeader';
import { answerNode } from '../flow/supportNextAction';
import { TicketCard } from '../SupportTickets/TicketCard';

/** The newest ticket, and the way to all of them. */
export function RecentTickets({ ticket }: { ticket: SupportTicketRecord }) {
  const t = useT();
  const { isFocused } = useAppNavigation();
  // The node is made up on the spot, as this button has none in the tree. The focus check comes
  // first, so a second tap made after the screen has lost focus doesn't move on twice.
  const viewAll = () =>
    isFocused() && answerNode({ nextAction: 'GOTO_SUPPORT_TICKETS', nextId: '' });

  return (
    <>
      <SupportSectionHeader
        title={t('screens/SupportTree/SupportList/RecentTickets/yourAllTickets')}
      >
        <Touchable style={styles.viewAll} onPress={viewAll}>
          <Typography variant="body_text_4" style={styles.label}>
            {t('screens/SupportTree/SupportList/RecentTickets/viewAll')}
          </Typography>
          <ChevronRightIcon strokeColor={colors.primary} />
        </Touchable>
      </SupportSectionHeader>
      <TicketCard ticket={ticket} />
    </>
  );
}

const styles = StyleSheet.create({
  viewAll: { flexDirection: 'row', alignItems: 'center', gap: 2, minHeight: 44, paddingLeft: 12 },
  label: { color: colors.primary },
});
