import { get, type Manner, post } from './client';
import type { CartReply } from './records/cart';
import type { CartPage, CouponRecord } from './records/cartPage';
import type { Id } from './reply';

type CartChange = { userId?: Id; skuId?: Id; quantity?: number };

export type LightCart = CartReply & {
  /** Why the change was not made, or only in part: a text for the leader. */
  error?: string;
  quantityAdded?: number;
};

/** `quantity` is the line's new total; 0 removes the line. */
export const setCartItem = (change: CartChange = {}) =>
  post<LightCart>('/leader/set-cart-item', { body: change, touches: ['cart'] });

/** `quantity` is added to what the line holds. */
export const addToCart = (change: CartChange = {}) =>
  post<LightCart>('/leader/add-to-cart', { body: change, touches: ['cart'] });

export const viewCart = ({ userId }: { userId?: Id }) =>
  post<CartReply>('/leader/view-cart-new', { body: { userId }, touches: [] });

export const viewCartLite = ({ userId }: { userId?: Id }, manner?: Manner) =>
  get<LightCart>('/leader/view-cart-light', { userId }, manner);

export const getCartCMS = (userId: Id) => get<CartPage>('/leader/view-cart-cms', { userId });

export const applyCouponCode = (body: { couponCode?: string; user_id?: Id } = {}) =>
  post('/leader/apply-coupon', { body, touches: ['cart'] });

export const removeCouponCode = (body: { user_id?: Id } = {}) =>
  post('/leader/remove-coupon', { body, touches: ['cart'] });

export const getCouponsForUser = (user_id: Id) =>
  get<{ coupons?: CouponRecord[] }>('leader/get-coupons', { user_id });

// Not named after its path: React would take a function that begins with "use" for a hook.
export const applyCashBack = (user_id: Id) =>
  post('/leader/use-cashback', { body: { user_id }, touches: ['cart'] });

export const dontUseCashBack = (user_id: Id) =>
  post('/leader/dont-use-cashback', { body: { user_id }, touches: ['cart'] });
