import type { FamilyRoutes } from '@/routes/familyRoutes';

export const withdrawMoneyRoutes: FamilyRoutes = {
  WithdrawMoney: async () => (await import('./AccountList/WithdrawMoney')).WithdrawMoney,
  WithdrawFromAcc: async () => (await import('./WithdrawFromAcc/WithdrawFromAcc')).WithdrawFromAcc,
};
