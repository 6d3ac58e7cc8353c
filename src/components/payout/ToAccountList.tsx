import { useEffect, useEffectEvent } from 'react';

import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';

import { modeOf } from './accounts';

/** Stands for a screen that a link opened without an account: the list takes its place. */
export function ToAccountList() {
  const { from } = useRouteParams();
  const { replace } = useAppNavigation();
  const leave = useEffectEvent(() => replace('WithdrawMoney', { from: modeOf(from) }));

  useEffect(() => leave(), []);
  return null;
}
