import type { IfscDetails } from '../../src/api/wallet';

const BANKS = new Map([
  ['NAGR', 'Nagarik Sahakari Bank'],
  ['GRAM', 'Gramin Vikas Bank'],
]);
const BRANCHES = ['Main Bazaar', 'Station Road', 'Civil Lines', 'Gandhi Nagar'];

/** Every well-formed IFSC has a branch: four letters, a zero, and six letters or digits. */
export function branchOf(typed: string): IfscDetails | undefined {
  const ifsc = typed.toUpperCase();
  if (!/^[A-Z]{4}0[A-Z\d]{6}$/.test(ifsc)) return undefined;
  const bank = ifsc.slice(0, 4);
  return {
    BANK: BANKS.get(bank) ?? `${bank} Bank`,
    BRANCH: BRANCHES[parseInt(ifsc.slice(5), 36) % BRANCHES.length],
  };
}

export const isAccountNumber = (text: string) => /^\d{9,18}$/.test(text);

/** Every well-formed UPI id exists, unless it begins with "wrong". */
export const isUpiId = (text: string) => /^(?!wrong)[\w.-]{3,}@[a-z]{3,}$/i.test(text);
