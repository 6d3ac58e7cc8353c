import type { WalletSummary } from '@/api/records/wallet';
import { useFollow } from '@/behaviour/useFollow';
import { useIsInView } from '@/behaviour/useIsInView';
import { type Load, useLoad } from '@/behaviour/useLoad';
import { reportUnlessFromClient } from '@/effects/session';
import { loadWallet } from '@/effects/walletSummary';
import { useAppSelector } from '@/store/hooks';
import { selectWallet } from '@/store/slices/wallet';

export type Figures = Load<WalletSummary>;

const refresh = () => void loadWallet().catch(reportUnlessFromClient);

/**
 * The wallet's figures for a screen that shows those `held` in the store: asked for when there are
 * none, and again once they have changed. What is held stays until then, and when nothing comes.
 */
export function useWalletFigures(held: WalletSummary | null | undefined): Figures {
  const askedAt = useAppSelector((state) => selectWallet(state).summaryOf?.askedAt ?? 0);
  // A covered screen waits: the one on top is loading the same.
  const enabled = useIsInView() && !held;
  const missing = useLoad(async () => ({ data: await loadWallet() }), [], { enabled });
  useFollow(['wallet'], refresh, { askedAt, enabled: !!held });
  return { ...missing, data: held ?? undefined };
}
