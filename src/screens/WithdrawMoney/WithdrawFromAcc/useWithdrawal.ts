import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PCFP_EVENTS } from '@/analytics/eventGroups';
import { type Amount, formatMoney } from '@/api/records/money';
import type { FundAccount, WithdrawalMode } from '@/api/records/wallet';
import type { Id } from '@/api/reply';
import type { Withdrawal } from '@/api/wallet';
import {
  holdWithdrawal,
  releaseWithdrawal,
  useIsWithdrawing,
} from '@/components/payout/withdrawalHold';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector, useDispatch } from '@/store/hooks';
import * as plan from '@/store/slices/pcfp';
import * as wallet from '@/store/slices/wallet';

import { objectionTo } from './checks';
import { useOutcomeReport } from './useOutcomeReport';

export type PayableAccount = FundAccount & { id: Id };

/** The amount entry's state, and the way from its button to the effect that sends the money. */
export function useWithdrawal(account: PayableAccount, mode: WithdrawalMode) {
  const dispatch = useDispatch();
  const { isFocused } = useAppNavigation();
  const isOnTop = useIsFocused();
  const isBusy = useIsWithdrawing();
  const method = account.account_number ? 'bank' : 'upi';
  const reportOutcome = useOutcomeReport(mode, method);
  const balance = useAppSelector(
    mode === 'pcfp' ? plan.selectPcfpBalance : wallet.selectWalletBalance,
  );
  const [typed, setTyped] = useState('');
  const [isAll, setIsAll] = useState(false);
  const [complaint, setComplaint] = useState<string>();
  // Also a balance that comes after the box was ticked.
  const all = mode === 'pcfp' && balance != null ? formatMoney(balance) : (balance ?? '');
  const amount: Amount = isAll ? all : typed;
  /** Has the hold while it is checked. Once it is sent, the effect has it. */
  const unsent = useRef<Withdrawal>(undefined);

  function stop() {
    if (!unsent.current) return;
    unsent.current = undefined;
    releaseWithdrawal();
  }
  const stopOnLeaving = useEffectEvent(stop);
  useEffect(() => (isOnTop ? () => stopOnLeaving() : undefined), [isOnTop]);

  function enter(text: string, takesAll = false) {
    setTyped(text);
    setIsAll(takesAll);
  }

  function send(withdrawal: Withdrawal) {
    unsent.current = undefined;
    type('');
    reportOutcome();
    dispatch(mode === 'pcfp' ? plan.withdrawMoney(withdrawal) : wallet.withdrawMoney(withdrawal));
    if (mode === 'pcfp')
      trackEvent(PCFP_EVENTS.PCFP_DEBITED, { amount: withdrawal.amount, method });
  }

  async function withdraw() {
    if (amount === '' || !isFocused() || !holdWithdrawal()) return;
    const withdrawal = { fund_account_id: account.id, amount, mode: account.default_mode };
    unsent.current = withdrawal;

    const isWanted = () => unsent.current === withdrawal;
    const objection = await objectionTo(withdrawal, mode, isWanted);
    if (!isWanted()) return;
    // The navigator knows of a back press before this screen is drawn again.
    if (!objection && isFocused()) return send(withdrawal);
    if (objection?.complaint) setComplaint(objection.complaint);
    stop();
  }

  function type(text: string) {
    enter(text);
    setComplaint(undefined);
  }

  const toggleAll = () => enter('', !isAll);

  return { amount, complaint, isAll, isBusy, type, toggleAll, withdraw };
}
