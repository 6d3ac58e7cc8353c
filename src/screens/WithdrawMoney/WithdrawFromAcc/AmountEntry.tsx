/*
 * Lays out the amount field, the withdraw button, any complaint and the box for withdrawing
 * everything. It keeps no state: the values and the actions come from useWithdrawal, so typing,
 * ticking and pressing go back to that hook, and its next values are drawn here.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';
import { CheckRow } from '@/components/ui/forms/CheckRow';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { AmountTextInput, FIELD_HEIGHT } from './AmountTextInput';
import type { useWithdrawal } from './useWithdrawal';

/**
 * The props are the hook's whole result, so a caller spreads what useWithdrawal returns, and a
 * change there reaches this type by itself.
 */
export function AmountEntry(withdrawal: ReturnType<typeof useWithdrawal>) {
  const t = useT();
  // An empty amount disables the button, except while isBusy, when isSubmitting is left to shape
  // it.
  const { amount, complaint, isAll, isBusy } = withdrawal;

  return (
    <View style={styles.entry}>
      <View style={styles.row}>
        <AmountTextInput
          placeholder={t('screens/WithdrawMoney/WithdrawContent/enterAmount')}
          value={String(amount)}
          error={!!complaint}
          onChange={withdrawal.type}
        />
        <Button
          btnText={t('screens/WithdrawMoney/WithdrawContent/withdraw')}
          disabled={amount === '' && !isBusy}
          isSubmitting={isBusy}
          buttonWidth={104}
          height={FIELD_HEIGHT}
          borderRadius={6}
          onPress={() => void withdrawal.withdraw()}
        />
      </View>
      {!!complaint && (
        <Typography role="alert" variant="body_text_3" style={styles.complaint}>
          {complaint}
        </Typography>
      )}
      <CheckRow
        label={t('screens/WithdrawMoney/WithdrawContent/withdrawAllMoney')}
        checked={isAll}
        onToggle={withdrawal.toggleAll}
      />
      {isBusy && (
        <Typography role="status" variant="body_text_3" style={styles.note}>
          {t('screens/WithdrawMoney/WithdrawContent/withdrawalUnderWay')}
        </Typography>
      )}
    </View>
  );
}

/**
 * The gap lies between children that are rendered, so an absent complaint or note leaves no hole.
 */
const styles = StyleSheet.create({
  note: { marginBottom: 8 },
  entry: { gap: 6 },
  row: { flexDirection: 'row', gap: 10 },
  complaint: { color: colors.internationalOrange },
});
