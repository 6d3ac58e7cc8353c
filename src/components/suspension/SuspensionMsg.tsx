import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { type SuspensionState, withSuspensionState } from './withSuspensionState';

function SuspensionCard(state: SuspensionState) {
  const t = useT();
  if (!state.fetchMeCompleted || !state.is_suspended || state.showSuspensionModal) return null;

  return (
    <View style={styles.card}>
      <View style={styles.firstRow}>
        <Icon name="warning" size={26} color={colors.plain_red} />
        <Typography role="heading" variant="body_text_2" style={styles.title}>
          {t('screens/Home/SuspensionMsg/accSuspended')}
        </Typography>
        <Button
          btnText={t('screens/Home/SuspensionMsg/raiseTicket')}
          buttonWidth="auto"
          height={36}
          fontSize={13}
          buttonStyle={styles.button}
          onPress={state.onClickRaiseSupportTicket}
        />
      </View>
      <Typography variant="body_text_3" style={styles.message}>
        {t('screens/Home/SuspensionMsg/raiseTicketMsg')}
      </Typography>
    </View>
  );
}

/** Home's card for a suspended leader. Draws nothing for any other, and while the modal is open. */
export const SuspensionMsg = withSuspensionState(SuspensionCard);

const styles = StyleSheet.create({
  card: {
    gap: 8,
    marginHorizontal: 16,
    marginVertical: 8,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.plain_red,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  firstRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, color: colors.mediumBlack },
  button: { paddingHorizontal: 14 },
  message: { color: colors.lightBlack },
});
