import { StyleSheet, View } from 'react-native';

import type { WalletTransaction } from '@/api/records/wallet';
import { TextButton } from '@/components/ui/buttons/TextButton';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { cardStyles } from './cardStyles';
import { useChangeAccount } from './useChangeAccount';

function Detail({ label, value }: { label: string; value?: string | null }) {
  return (
    <View style={cardStyles.row}>
      <Typography variant="caption_2" style={cardStyles.grey}>
        {label}
      </Typography>
      <Typography variant="caption_2" selectable style={[cardStyles.words, styles.value]}>
        {value || '–'}
      </Typography>
    </View>
  );
}

/** Where a withdrawal went, or why it didn't. */
export function WithdrawalDetails({ withdrawal }: { withdrawal: WalletTransaction }) {
  const t = useT();
  const { changeAccount, isBusy } = useChangeAccount(withdrawal);
  const { failure_reason, account_number, upi_address } = withdrawal;

  return (
    <View style={styles.details}>
      <Detail label={t('screens/Wallet/WithdrawalCard/transactionId')} value={withdrawal.utr} />
      {!failure_reason && (
        <>
          <Detail
            label={t('screens/Wallet/WithdrawalCard/withdrawalMode')}
            value={withdrawal.withdrawal_mode}
          />
          <Detail
            label={`UPI / ${t('screens/Wallet/WithdrawalCard/accNo')}`}
            value={upi_address || account_number}
          />
        </>
      )}
      <View style={cardStyles.row}>
        <Typography variant={failure_reason ? 'body_text_3' : 'caption_2'} style={cardStyles.words}>
          {failure_reason || withdrawal.reason}
        </Typography>
        {isBusy && <Spinner size="small" />}
        {!!withdrawal.is_blacklisted && !isBusy && (
          <TextButton
            label={t('screens/Wallet/WithdrawalCard/changeAcc')}
            onPress={changeAccount}
            style={styles.change}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  details: {
    flex: 1,
    justifyContent: 'space-evenly',
    paddingHorizontal: 12,
    backgroundColor: colors.tileBorder,
  },
  value: { textAlign: 'right' },
  change: { marginVertical: -12, marginRight: -12 },
});
