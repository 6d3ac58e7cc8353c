/*
 * Shows the title, the back button and the balance for one mode of withdrawal. useBalance brings
 * two sources into one shape: the plan's summary from the store for "pcfp", the wallet's figures
 * otherwise. Balance then shows the amount if there is one, a spinner while it loads, or else a
 * link that asks again.
 */
import { StyleSheet, View } from 'react-native';

import { rupees } from '@/api/records/money';
import type { WithdrawalMode } from '@/api/records/wallet';
import { useFollow } from '@/behaviour/useFollow';
import { useWalletFigures } from '@/components/payout/useWalletFigures';
import { BackButton } from '@/components/ui/buttons/BackButton';
import { RetryLink } from '@/components/ui/feedback/RetryLink';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { STATE_STATUS } from '@/store/actionTypes';
import { useAppSelector, useDispatch } from '@/store/hooks';
import {
  fetchPCFPSummary,
  selectPcfp,
  selectPcfpBalance,
  selectPcfpWithdrawStatus,
} from '@/store/slices/pcfp';
import { selectWalletSummary } from '@/store/slices/wallet';
import { colors } from '@/theme/colors';

/**
 * Kept outside the hook, so that useFollow gets the same array on each render.
 */
const WALLET = ['wallet'] as const;

/** What can be withdrawn. Until that is known there is no figure, and a way to ask for it. */
function useBalance(from: WithdrawalMode) {
  const dispatch = useDispatch();
  // Both sources are read in either mode, because hooks may not be called conditionally. The
  // choice between them is made in the return value.
  const { data, isLoading, reload } = useWalletFigures(useAppSelector(selectWalletSummary));
  const fund = useAppSelector(selectPcfpBalance);
  // While askedAt is undefined, useFollow stays off, so the header doesn't use it to make the
  // first request.
  const { isFetching, error, askedAt } = useAppSelector(selectPcfp);
  const status = useAppSelector(selectPcfpWithdrawStatus);
  // Any other status, such as CREATING or CREATED, switches the following off.
  const isIdle = status === STATE_STATUS.NOT_CREATED || status === STATE_STATUS.CREATE_FAILED;
  // Serves both useFollow and the retry link, so either way the same summary in the store is
  // renewed.
  const reloadPlan = () => void dispatch(fetchPCFPSummary());

  // A new summary would close the view that tells of a withdrawal, and that brings its own.
  useFollow(WALLET, reloadPlan, {
    askedAt,
    enabled: from === 'pcfp' && isIdle && askedAt !== undefined,
    hasFailed: !isFetching && !!error,
  });

  // A fund of 0 is a known balance and is shown as a figure. Only null and undefined become an
  // undefined amount, which leads to the spinner or the retry link.
  return from === 'pcfp'
    ? {
        amount: fund == null ? undefined : rupees(fund),
        isLoading: isFetching,
        reload: reloadPlan,
      }
    : { amount: data && rupees(data.totals?.balance), isLoading, reload };
}

/**
 * The hooks are called here and not in the header, so a change in the balance renders this part
 * again without the title and the back button.
 */
function Balance({ from }: { from: WithdrawalMode }) {
  const { amount, isLoading, reload } = useBalance(from);
  // Comes before the look at isLoading, so a known amount stays in view while a reload runs.
  if (amount !== undefined) {
    return (
      <Typography variant="heading_24" style={styles.text}>
        {amount}
      </Typography>
    );
  }
  return isLoading ? (
    <Spinner size="small" color={colors.white} />
  ) : (
    <RetryLink color={colors.white} style={styles.retry} onRetry={reload} />
  );
}

export function WithdrawBalanceHeader({ from }: { from: WithdrawalMode }) {
  const t = useT();
  const { goBack } = useAppNavigation();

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
        <Balance from={from} />
      </View>
    </View>
  );
}

/**
 * The link's negative margin takes back 12 of the header's right padding of 16, which leaves its
 * box 4 from the edge.
 */
const styles = StyleSheet.create({
  header: { paddingRight: 16, paddingBottom: 10, backgroundColor: colors.primary },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 60 },
  balanceRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingLeft: 16,
  },
  text: { color: colors.white },
  words: { flex: 1 },
  retry: { marginRight: -12 },
});
