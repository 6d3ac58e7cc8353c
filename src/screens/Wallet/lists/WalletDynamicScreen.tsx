import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { recordOf } from '@/api/outcome';
import { rupeesAsSent } from '@/api/records/money';
import type { WalletFigure } from '@/api/records/wallet';
import { recordsIn } from '@/api/reply';
import { getWalletTransactionSummary } from '@/api/wallet';
import { LeaderReferLink } from '@/components/cms/LeaderReferLink/LeaderReferLink';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectWallet } from '@/store/slices/wallet';
import { width } from '@/theme/metrics';

import { cardStyles } from '../cards/cardStyles';
import { TransactionList } from './TransactionList';
import { useTransactionPages } from './useTransactionPages';

function Totals({ totals }: { totals: WalletFigure[] }) {
  return (
    <View style={styles.totals}>
      {totals.map(({ label, value }, index) => (
        <View key={index} style={styles.total}>
          <Typography variant="body_text_3" style={cardStyles.grey}>
            {label}
          </Typography>
          <Typography variant="title_20" style={cardStyles.dark}>
            {rupeesAsSent(value)}
          </Typography>
        </View>
      ))}
    </View>
  );
}

function TransactionsOfType({ title, type }: { title: string; type: string }) {
  const t = useT();
  const pages = useTransactionPages(async (query) => {
    const { data, summary } = recordOf(await getWalletTransactionSummary({ ...query, type }));
    const [own] = recordsIn(summary);
    const transactions = recordsIn(data).map((row) => ({ ...row, type }));
    return { transactions, count: own?.count, totals: recordsIn(own?.data ?? summary) };
  }, type);

  const head = (
    <>
      {type === 'referral-commission-credit' && (
        <View style={styles.refer}>
          <LeaderReferLink />
        </View>
      )}
      {pages.totals.length > 0 && <Totals totals={pages.totals} />}
    </>
  );
  const message = t('screens/Wallet/WalletDynamicScreen/noTransactionsFound');
  const icon = type === 'withdrawal' ? 'wallet' : 'rupee';
  return <TransactionList title={title} pages={pages} head={head} empty={{ icon, message }} />;
}

/** A link names no type, so it leads to the page on which one is chosen. */
function ToMoneyPage() {
  const { replace } = useAppNavigation();
  const leave = useEffectEvent(() => replace('SavloMoney'));
  useEffect(() => leave(), []);
  return null;
}

export function WalletDynamicScreen() {
  const { currentScreen } = useAppSelector(selectWallet);
  return currentScreen?.type ? <TransactionsOfType {...currentScreen} /> : <ToMoneyPage />;
}

const styles = StyleSheet.create({
  refer: { marginHorizontal: 16, marginTop: 6 },
  totals: { flexDirection: 'row', columnGap: width / 5, paddingHorizontal: 16, paddingTop: 14 },
  total: { flexShrink: 1 },
});
