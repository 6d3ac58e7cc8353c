import { ABANDONED_CART, PROMOTION, WALLET_BALANCE_EXPIRY } from '@/api/records/task';
import {
  dailyTaskActions as tasks,
  selectAbandonedBusinessTips,
  selectAbandonedCartData,
  selectAbandonedFeedback,
  selectPromotionBusinessTips,
  selectPromotionCartData,
  selectWalletBusinessTips,
  selectWalletCartData,
  selectWalletFeedback,
} from '@/store/slices/plTask';

/** For each kind of task, the requests that load its entries in the store, and their selectors. */
export const KINDS = {
  [ABANDONED_CART]: {
    data: { request: tasks.getAbandonedCartData, select: selectAbandonedCartData },
    tips: { request: tasks.getAbandonedBusinessTips, select: selectAbandonedBusinessTips },
    reasons: { request: tasks.getAbandonedFeedback, select: selectAbandonedFeedback },
  },
  [WALLET_BALANCE_EXPIRY]: {
    data: { request: tasks.getWalletData, select: selectWalletCartData },
    tips: { request: tasks.getWalletBusinessTips, select: selectWalletBusinessTips },
    reasons: { request: tasks.getWalletFeedback, select: selectWalletFeedback },
  },
  [PROMOTION]: {
    data: { request: tasks.getPromotionData, select: selectPromotionCartData },
    tips: { request: tasks.getPromotionBusinessTips, select: selectPromotionBusinessTips },
    reasons: undefined,
  },
};
