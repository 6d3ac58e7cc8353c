/*
 * Shows the accounts that money can be withdrawn to, in a bank tab and a UPI tab below the
 * balance. The mode in from picks the texts, the balance and the accounts that are loaded. The tab
 * then filters the loaded accounts, and the filtered list decides between the rows with a floating
 * add button and the view for an empty tab.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { modeOf } from '@/components/payout/accounts';
import { TabButton } from '@/components/ui/buttons/TabButton';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { LoadingOverlay } from '@/components/ui/feedback/LoadingOverlay';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { usePayoutAccounts } from '../usePayoutAccounts';
import { WithdrawalStatus } from '../WithdrawalStatus';
import { WithdrawBalanceHeader } from '../WithdrawBalanceHeader';
import { AccountRows } from './AccountRows';
import { Fab } from './Fab';
import { NoAccounts } from './NoAccounts';

/**
 * The keys are the account_type values that the tabs filter by, so a tab's key must equal what the
 * accounts carry. Each entry names the route of the adding form and the text key for the floating
 * button.
 */
const TABS = {
  bank_account: { form: 'AddBankDetails', add: 'screens/WithdrawMoney/Content/addNewBankAcc' },
  vpa: { form: 'AddNewUpi', add: 'savlo/addNewUpi' },
} as const;

export function WithdrawMoney() {
  const t = useT();
  const { navigate } = useAppNavigation();
  const from = modeOf(useRouteParams<'WithdrawMoney'>().from);
  // An empty list means "no accounts" only once isLoaded is true; before that, or after a failure,
  // NoAccounts stays away. AccountRows is rendered even then, with an empty list, so its open
  // question and running request outlast a change of tab.
  const { accounts, isLoaded, isLoading, hasFailed, reload } = usePayoutAccounts(from);
  const [tab, setTab] = useState<keyof typeof TABS>('bank_account');
  const { form, add } = TABS[tab];
  // With two bank accounts and no UPI address, the bank tab lists two rows and the UPI tab shows
  // NoAccounts. The advice above the tabs stays the same, as it counts the accounts of both.
  const listed = accounts.filter((account) => account.account_type === tab);

  return (
    <View style={styles.screen}>
      <WithdrawBalanceHeader from={from} />
      <ScrollView contentContainerStyle={styles.content}>
        <Typography role="heading" variant="title_18">
          {t(`screens/WithdrawMoney/index/${from}/contentHeading`)}
        </Typography>
        <Typography variant="body_text_3" style={styles.advice}>
          {isLoaded && accounts.length > 0
            ? t('screens/WithdrawMoney/index/selectBankAcc')
            : t(`screens/WithdrawMoney/index/${from}/contentDesc`)}
        </Typography>
        <View role="tablist" style={styles.tabs}>
          <TabButton
            title={t('screens/WithdrawMoney/Content/bankAcc')}
            selected={tab === 'bank_account'}
            onPress={() => setTab('bank_account')}
          />
          <TabButton title="UPI ID" selected={tab === 'vpa'} onPress={() => setTab('vpa')} />
        </View>
        {hasFailed && <FailedLoad onRetry={reload} />}
        {isLoaded && listed.length === 0 && (
          <NoAccounts isUpi={tab === 'vpa'} onAdd={() => navigate(form)} />
        )}
        <AccountRows accounts={isLoaded ? listed : []} from={from} />
      </ScrollView>
      {listed.length > 0 && <Fab label={t(add)} onPress={() => navigate(form, { from })} />}
      <LoadingOverlay loading={isLoading} />
      <WithdrawalStatus from="default" />
    </View>
  );
}

/**
 * The content grows to the screen's height, which gives NoAccounts room to fill, and still scrolls
 * when it is longer.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, padding: 16 },
  advice: { marginTop: 2, color: colors.lightBlack },
  tabs: { flexDirection: 'row', gap: 12, marginVertical: 16 },
});
