import { StyleSheet, View } from 'react-native';

import type { FundAccount, WalletTransaction } from '@/api/records/wallet';
import { recordsIn } from '@/api/reply';
import { TextButton } from '@/components/ui/buttons/TextButton';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { cardStyles } from './cardStyles';

type Props = { withdrawal: WalletTransaction; accounts: FundAccount[] };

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
export function WithdrawalDetails({ withdrawal, accounts }: Props) {
  const t = useT();
  const { navigate } = useAppNavigation();
  const { failure_reason, account_number, upi_address } = withdrawal;

  function changeAccount() {
    const field = account_number ? 'account_number' : 'upi_address';
    const data = recordsIn(accounts).find(
      (one) => !!one[field] && one[field] === withdrawal[field],
    );
    const account_type = account_number ? 'bank_account' : 'vpa';
    navigate('AddBankDetails', { edit: true, account_type, data });
  }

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
        {!!withdrawal.is_blacklisted && (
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
