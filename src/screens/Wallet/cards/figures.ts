import { rupeesAsSent } from '@/api/records/money';
import type { WalletFigure } from '@/api/records/wallet';
import { recordsIn } from '@/api/reply';

export type Figure = { title: string; value: string };

export const figuresOf = (data: WalletFigure[] | null | undefined): Figure[] =>
  recordsIn(data).map(({ label, value }) => ({
    title: label ?? '',
    value: value == null ? '' : rupeesAsSent(value),
  }));
