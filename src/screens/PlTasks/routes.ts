import type { FamilyRoutes } from '@/routes/familyRoutes';

export const taskRoutes: FamilyRoutes = {
  PlTasks: async () => (await import('./Overview/PlTasks')).PlTasks,
  CartTask: async () => (await import('./Customers/CartAbandonedScreen')).CartAbandonedScreen,
  CashbackTask: async () => (await import('./Customers/WalletExpiryScreen')).WalletExpiryScreen,
  PromotionTask: async () => (await import('./Promotion/PromotionScreen')).PromotionScreen,
};
