import { StyleSheet, View } from 'react-native';

import { recordsIn } from '@/api/reply';
import { getPassbookTransactions } from '@/api/wallet';
import { useLoad } from '@/behaviour/useLoad';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';

import { CardFooterLink } from '../cards/CardFooterLink';
import { cardStyles } from '../cards/cardStyles';
import { TransactionRow } from '../cards/TransactionRow';
import { lastThreeMonths } from './lastThreeMonths';

/** The newest transaction, and the way to all others. */
export function RecentTransaction() {
  const t = useT();
  const { navigate } = useAppNavigation();
  const ask = () => getPassbookTransactions({ ...lastThreeMonths(), limit: 1 });
  const { data } = useLoad(ask, [], { follows: ['wallet', 'day'] });
  const [newest] = recordsIn(data?.data);

  if (!newest) return null;
  return (
    <View style={cardStyles.card}>
      <TransactionRow transaction={newest} shouldShowPassbookType containerStyle={styles.joined} />
      <CardFooterLink
        ctaText={t('screens/SavloMoney/viewAllTransactions')}
        onPress={() => navigate('Passbook', {})}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  joined: { marginHorizontal: 0, marginTop: 0, borderWidth: 0, borderRadius: 0 },
});
