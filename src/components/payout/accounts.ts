import type { FundAccount, WithdrawalMode } from '@/api/records/wallet';

export const isUpi = (account: Pick<FundAccount, 'account_type'>) => account.account_type === 'vpa';

/** A link may name any mode. */
export const modeOf = (from: unknown): WithdrawalMode => (from === 'pcfp' ? 'pcfp' : 'default');

/** "501002345678" reads "50XXXXXXXX78". */
export function renderMaskedAccountNumber(accountNumber: FundAccount['account_number']) {
  const text = String(accountNumber ?? '');
  if (text.length <= 4) return text;
  return text.slice(0, 2) + text.slice(2, -2).replace(/\d/g, 'X') + text.slice(-2);
}
