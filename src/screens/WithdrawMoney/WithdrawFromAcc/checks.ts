import { failureBody, failureStatus, isFormerSession } from '@/api/failure';
import { recordOf } from '@/api/outcome';
import { type Amount, roundToPaise } from '@/api/records/money';
import type { WithdrawalMode } from '@/api/records/wallet';
import { listOf } from '@/api/reply';
import { getPCFPSummary } from '@/api/savingsPlan';
import { type AmountCheck, validateAmount, type Withdrawal } from '@/api/wallet';
import { tellIfUntold } from '@/behaviour/ifAccepted';
import { warnMoneyMayHaveGone } from '@/components/payout/sendWithdrawal';
import { balanceBeforeDoubt, endDoubt } from '@/components/payout/withdrawalDoubt';
import { isWithdrawingElsewhere } from '@/components/payout/withdrawalHold';
import { reportUnlessFromClient } from '@/effects/session';
import { loadWallet } from '@/effects/walletSummary';
import { t } from '@/i18n';
import { tellChanged } from '@/store/changes';
import { selectPcfpBalance, setPCFPSummary } from '@/store/slices/pcfp';
import { store } from '@/store/store';

/** What stops a withdrawal. The `complaint` goes under the amount. */
type Objection = { complaint?: string };

const LEAST_FROM_PLAN = 10;

async function loadFigure(mode: WithdrawalMode) {
  if (mode === 'default') return (await loadWallet()).totals?.balance;
  const summary = recordOf(await getPCFPSummary());
  store.dispatch(setPCFPSummary(summary));
  return summary.total_fund_balance;
}

/** After a withdrawal without an answer: is the balance still the one from before it? */
async function clearDoubt(
  mode: WithdrawalMode,
  isWanted: () => boolean,
): Promise<Objection | undefined> {
  const before = await balanceBeforeDoubt(mode);
  if (before === undefined) return undefined;

  const figure = await loadFigure(mode);
  // She has left, and may have withdrawn again since: the doubt is that withdrawal's by now.
  if (!isWanted()) return {};
  if (figure == null) return { complaint: t('common/tryLater') };
  await endDoubt(mode);
  if (before !== null && roundToPaise(before) === roundToPaise(figure)) return undefined;
  warnMoneyMayHaveGone();
  return {};
}

/** Nothing is refused by a fund that is unknown, or that may have grown since it was loaded. */
async function checkAgainstFund(amount: Amount): Promise<Objection | undefined> {
  const asked = Number(amount);
  if (Number.isNaN(asked) || asked < LEAST_FROM_PLAN) {
    return { complaint: t('screens/WithdrawMoney/WithdrawContent/withdrawMin10rs') };
  }
  if (asked <= roundToPaise(selectPcfpBalance(store.getState()))) return undefined;

  const fund = await loadFigure('pcfp');
  if (fund == null) return { complaint: t('common/tryLater') };
  if (asked <= roundToPaise(fund)) return undefined;
  return { complaint: t('screens/WithdrawMoney/WithdrawContent/insufficientBal') };
}

function objectionIn(check?: AmountCheck | null): Objection | undefined {
  const errors = listOf(check?.errors);
  return errors.length > 0 ? { complaint: errors[0]?.message || t('common/tryLater') } : undefined;
}

/** A check that fails without a list of errors stops nothing: the withdrawal checks again. */
async function checkAtService({ amount, mode }: Withdrawal): Promise<Objection | undefined> {
  try {
    return objectionIn((await validateAmount(amount, mode))?.data);
  } catch (error) {
    const isSignedOut = isFormerSession(error) || failureStatus(error) === 401;
    return isSignedOut ? {} : objectionIn(failureBody(error));
  }
}

async function checkAgainstBalance(withdrawal: Withdrawal) {
  const objection = await checkAtService(withdrawal);
  // Money may have gone out elsewhere.
  if (objection?.complaint) tellChanged('wallet');
  return objection;
}

/** All that comes between the press and the sending. It never fails. */
export async function objectionTo(
  withdrawal: Withdrawal,
  mode: WithdrawalMode,
  isWanted: () => boolean,
) {
  try {
    if (await isWithdrawingElsewhere())
      return { complaint: t('screens/WithdrawMoney/WithdrawContent/withdrawalUnderWay') };
    return (
      (await clearDoubt(mode, isWanted)) ??
      (await (mode === 'pcfp'
        ? checkAgainstFund(withdrawal.amount)
        : checkAgainstBalance(withdrawal)))
    );
  } catch (error) {
    reportUnlessFromClient(error);
    tellIfUntold(error);
    return {};
  }
}
