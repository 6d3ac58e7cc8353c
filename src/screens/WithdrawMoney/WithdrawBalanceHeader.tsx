import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { rupees } from '@/api/records/money';
import type { WithdrawalMode } from '@/api/records/wallet';
import { BackButton } from '@/components/ui/buttons/BackButton';
import { Typography } from '@/components/ui/text/Typography';
import { loadWallet } from '@/effects/walletSummary';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectPcfpBalance } from '@/store/slices/pcfp';
import { selectWalletBalance, selectWalletSummary } from '@/store/slices/wallet';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';

export function WithdrawBalanceHeader({ from }: { from: WithdrawalMode }) {
  const t = useT();
  const { goBack } = useAppNavigation();
  const balance = useAppSelector(from === 'pcfp' ? selectPcfpBalance : selectWalletBalance);

  useEffect(() => {
    if (!selectWalletSummary(store.getState())) void loadWallet();
  }, []);

  return (
    <View style={styles.header}>
      <View style={styles.titleRow}>
        <BackButton tintColor={colors.white} onPress={goBack} />
        <Typography role="heading" variant="title_18" style={[styles.text, styles.words]}>
          {t(`screens/WithdrawMoney/index/${from}/headerTitle`)}
        </Typography>
      </View>
      <View style={styles.balanceRow}>
        <Typography variant="body_text_1" style={[styles.text, styles.words]}>
          {t(`screens/WithdrawMoney/index/${from}/headerSubTitle`)}
        </Typography>
        <Typography variant="heading_24" style={styles.text}>
          {rupees(balance)}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingRight: 16, paddingBottom: 16, backgroundColor: colors.primary },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 60 },
  balanceRow: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 16 },
  text: { color: colors.white },
  words: { flex: 1 },
});
