/*
 * Joins the slices into one state and adds the sign-out, which no single slice handles by itself
 * here. An action first passes `reduceRoot`; for `resetRedux` the state is rebuilt from the
 * initial values that some reducers carry, and then the combined reducer runs on the result as for
 * other actions. Which slices are reset depends on how each was built: a `classicSlice` exposes
 * its `initialState`, an `entitySlice` does not.
 */
import { type Action, combineReducers } from '@reduxjs/toolkit';

import { auth } from './slices/auth';
import { brown } from './slices/brown';
import { cart } from './slices/cart';
import { categories } from './slices/categories';
import { configReducer } from './slices/configReducer';
import { contest } from './slices/contest';
import { customer } from './slices/customer';
import { deepLink } from './slices/deepLink';
import { delayedDataReducer } from './slices/delayedDataReducer';
import { home } from './slices/home';
import { leader } from './slices/leader';
import { lgl } from './slices/lgl';
import { misc } from './slices/misc';
import { myDeliveries } from './slices/myDeliveries';
import { navigation } from './slices/navigation';
import { nudge } from './slices/nudge';
import { orders } from './slices/orders';
import { payModal } from './slices/payModal';
import { pcfp } from './slices/pcfp';
import { plTask } from './slices/plTask';
import { products } from './slices/products';
import { qtySelection } from './slices/qtySelection';
import { refresh } from './slices/refresh';
import { returnOrders } from './slices/returnOrders';
import { rrd } from './slices/rrd';
import { selectedProduct } from './slices/selectedProduct';
import { share } from './slices/share';
import { shop } from './slices/shop';
import { shopPerformance } from './slices/shopPerformance';
import { snackbar } from './slices/snackbar';
import { support } from './slices/support';
import { vacation } from './slices/vacation';
import { wall } from './slices/wall';
import { wallet } from './slices/wallet';
import { resetRedux } from './storeActions';

/**
 * These keys are the names of the slices in the state. Persistence refers to `auth` and `customer`
 * by name, so renaming either here means changing it there as well.
 */
const rootReducer = {
  auth,
  products,
  selectedProduct,
  orders,
  support,
  leader,
  configReducer,
  cart,
  share,
  categories,
  snackbar,
  misc,
  navigation,
  deepLink,
  wallet,
  wall,
  home,
  customer,
  qtySelection,
  payModal,
  lgl,
  nudge,
  pcfp,
  delayedDataReducer,
  refresh,
  returnOrders,
  vacation,
  shop,
  shopPerformance,
  plTask,
  myDeliveries,
  contest,
  rrd,
  brown,
};

const combined = combineReducers(rootReducer);

/**
 * Derived from the table above, so a new slice appears in the type without further work.
 */
export type RootState = ReturnType<typeof combined>;

/** Only declared fields go back to their initial values; the others stay on purpose. */
function reset(state: RootState): RootState {
  const slices = Object.entries(rootReducer).map(([key, reducer]) => {
    const slice = state[key as keyof RootState];
    // The initial values are spread last and win. A slice `{ a: 5, extra: 1 }` with the initial
    // state `{ a: 0 }` becomes `{ a: 0, extra: 1 }`.
    return [key, 'initialState' in reducer ? { ...slice, ...reducer.initialState } : slice];
  });
  return Object.fromEntries(slices);
}

export function reduceRoot(state: RootState | undefined, action: Action): RootState {
  // An undefined state, as at start-up, skips the reset, and each reducer supplies its own
  // default.
  return combined(state && resetRedux.match(action) ? reset(state) : state, action);
}
