/*
 * Shows the support slice's dialog state as a ConfirmDialog. Whoever sends a ticket fills that
 * state through showCreateTicketModal, and the buttons here navigate away and then clear it. No
 * close handler is passed on, so the back key has nothing to call.
 */
import { StyleSheet } from 'react-native';

import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectSupport, showCreateTicketModal } from '@/store/slices/support';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

import { ConfirmDialog, type DialogButton } from '../components/ConfirmDialog';
import { resetToRootList, resetToTicket } from './stacks';

/** What became of a ticket. Only its buttons close it. */
export function CreateTicketDialog() {
  const t = useT();
  const dispatch = useDispatch();
  const { showDialog, ticketId, message, endingMessage, ...labels } = useAppSelector(selectSupport);

  // Leaves first and hides the dialog after. Until the dispatch, showDialog keeps isWalkEnding
  // true, so no second sending can start in between.
  const closingAfter = (leave: () => void) => () => {
    leave();
    dispatch(showCreateTicketModal({ show: false }));
  };
  // A missing label becomes '' and its button is filtered out below. After a failure only
  // buttonText2 is set, so the root list is the one way on. The first button needs a ticketId,
  // which raiseTicket sets together with its label.
  const buttons: DialogButton[] = [
    {
      text: labels.buttonText1 ?? '',
      style: 'cancel',
      onPress: closingAfter(() => resetToTicket(ticketId ?? '')),
    },
    {
      text: labels.buttonText2 ?? '',
      style: 'okay',
      color: labels.buttonText2Color,
      onPress: closingAfter(resetToRootList),
    },
  ];

  return (
    <ConfirmDialog
      visible={showDialog}
      title={t('screens/SupportTree/components/CreateTicketDialog/customerSupport')}
      message={
        <>
          {message}
          <Typography style={styles.number}>{ticketId}</Typography>
          {endingMessage}
        </>
      }
      buttons={buttons.filter(({ text }) => text)}
    />
  );
}

const styles = StyleSheet.create({
  number: { fontFamily: fontFamily.bold, color: colors.mediumBlack },
});
