import { StyleSheet, View } from 'react-native';

import { recordsIn } from '@/api/reply';
import { getPassbookTransactions } from '@/api/wallet';
import { useLoad } from '@/behaviour/useLoad';
import { Shimmer } from '@/components/ui/feedback/Shimmer';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';

import { CardFooterLink } from '../cards/CardFooterLink';
import { cardStyles } from '../cards/cardStyles';
import { TransactionRow } from '../cards/TransactionRow';
import { lastThreeMonths } from './lastThreeMonths';

/** What lies below must not move when the card comes. */
const CARD_HEIGHT = 139;

/** The newest transaction, and the way to all others. */
export function RecentTransaction() {
  const t = useT();
  const { navigate } = useAppNavigation();
  const ask = () => getPassbookTransactions({ ...lastThreeMonths(), limit: 1 });
  const { data, isLoading } = useLoad(ask, [], { follows: ['wallet'] });
  const [newest] = recordsIn(data?.data);

  if (isLoading) return <Shimmer width="auto" height={CARD_HEIGHT} style={styles.pending} />;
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
  pending: { marginHorizontal: 16, marginTop: 10, borderRadius: 10 },
  joined: { marginHorizontal: 0, marginTop: 0, borderWidth: 0, borderRadius: 0 },
});
