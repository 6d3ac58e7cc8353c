import { type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { type Amount, rupees, rupeesAsSent } from '@/api/records/money';
import { useLoad } from '@/behaviour/useLoad';
import { useOnReturn } from '@/behaviour/useOnReturn';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { Shimmer } from '@/components/ui/feedback/Shimmer';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { Gradient } from '@/components/ui/pictures/Gradient';
import { Typography } from '@/components/ui/text/Typography';
import { loadWallet } from '@/effects/walletSummary';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectWallet } from '@/store/slices/wallet';
import { colors } from '@/theme/colors';

import { CardFooterLink } from '../cards/CardFooterLink';
import { cardStyles } from '../cards/cardStyles';

const GROUND = [{ color: '#FFE9EF' }, { color: colors.white }, { color: colors.veryLightOrange }];

function GradientCard({ children }: PropsWithChildren) {
  return (
    <View style={[styles.card, styles.raised]}>
      <Gradient diagonal stops={GROUND} />
      {children}
    </View>
  );
}

function Total({ caption, amount }: { caption: string; amount?: Amount }) {
  return (
    <View style={styles.wide}>
      <Typography variant="caption_2" style={cardStyles.grey}>
        {caption}
      </Typography>
      <Typography variant="subtitle_16" style={cardStyles.dark}>
        {rupeesAsSent(amount)}
      </Typography>
    </View>
  );
}

/** The balance, loaded anew on every visit. The card of the visit before stays meanwhile. */
export function WalletView() {
  const t = useT();
  const { navigate } = useAppNavigation();
  const { walletSummary, isFirstLoad } = useAppSelector(selectWallet);
  const totals = walletSummary?.totals;
  const load = useLoad(async () => ({ data: await loadWallet({ isVisit: true }) }), [], {
    follows: ['wallet'],
  });
  useOnReturn(load.reload);

  if (load.hasFailed) return <FailedLoad compact onRetry={load.reload} style={styles.card} />;
  if (isFirstLoad) return <Shimmer width="auto" height={164} style={styles.card} />;

  return (
    <GradientCard>
      <Touchable
        testID="wallet-figures"
        onPress={() => navigate('SavloMoney')}
        style={styles.balance}
      >
        <View style={styles.wide}>
          <Typography variant="body_text_3" style={cardStyles.grey}>
            {t('screens/Wallet/new/WalletView/index/walletMoney')}
          </Typography>
          <Typography variant="heading_24" style={cardStyles.link}>
            {rupees(totals?.balance)}
          </Typography>
        </View>
        <ChevronRightIcon width={24} height={24} strokeColor={colors.primary} />
      </Touchable>
      <View style={styles.totals}>
        <Total
          caption={t('screens/Wallet/new/WalletView/index/totalSales')}
          amount={totals?.total_sales}
        />
        <Total
          caption={t('screens/Wallet/new/WalletView/index/totalCommission')}
          amount={totals?.total_commission}
        />
      </View>
      <CardFooterLink
        ctaText={t('screens/Wallet/new/WalletView/index/viewAllTransactions')}
        onPress={() => navigate('Passbook', {})}
      />
    </GradientCard>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 164,
    marginHorizontal: 13,
    marginVertical: 8,
    borderRadius: 10,
    overflow: 'hidden',
  },
  raised: { boxShadow: `0 1px 5px ${colors.lighterBlack}, 0 0 1px ${colors.lighterBlack}` },
  balance: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingTop: 12 },
  totals: { flexDirection: 'row', paddingHorizontal: 16, paddingTop: 4, paddingBottom: 8 },
  wide: { flex: 1 },
});
