/*
 * Gives a screen a function that reloads its data and a flag that says whether a pull is still on
 * show. The name of the current route picks an entry from a table, which holds the actions to
 * dispatch and a selector for the loading flag to watch. A pull dispatches the actions and raises
 * the flag, and the first render that finds nothing being fetched lowers it again.
 */
import { useRoute } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { type ComponentType, useState } from 'react';

import { useAppSelector, useDispatch } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { getAllCategories } from '@/store/slices/categories';
import { getAllUsers } from '@/store/slices/leader';
import { getAllOrdersReq } from '@/store/slices/orders';
import { getProductRequest } from '@/store/slices/products';

export type PullToRefreshProps = {
  pulledFunc: (event?: unknown, isPulled?: boolean) => void;
  isPulled: boolean;
};

type Refresh = {
  actions(reload: { replace: true; isPulled: boolean }): UnknownAction[];
  isFetching(state: RootState): boolean;
};

const HOT_DEALS = { catName: 'hot-deals', offsetValue: 0, limit: 10, fromScreen: 'Catalogue' };

const REFRESH_BY_ROUTE: Record<string, Refresh> = {
  Catalogue: {
    actions: (reload) => [
      getProductRequest({ ...HOT_DEALS, category: {}, ...reload }),
      getAllCategories(),
    ],
    isFetching: (state) => state.products.isFetchingProducts,
  },
  Customers: {
    actions: (reload) => [getAllUsers({ offset: 0, limit: 10, ...reload })],
    isFetching: (state) => state.leader.isFetchingUsers,
  },
  Orders: {
    actions: (reload) => [getAllOrdersReq(reload)],
    isFetching: (state) => state.orders.loading,
  },
  Home: {
    actions: () => [getAllCategories()],
    isFetching: (state) => state.leader.isFetchingOffers,
  },
};

function usePullToRefresh(): PullToRefreshProps {
  const dispatch = useDispatch();
  // Undefined on a route that the table doesn't list, such as Passbook: nothing is dispatched
  // then, and the fetching flag reads false.
  const refresh = REFRESH_BY_ROUTE[useRoute().name];
  const isFetching = useAppSelector((state) => refresh?.isFetching(state) ?? false);
  const [wasPulled, setWasPulled] = useState(false);
  // Lowered during the render, so React repeats the render before it shows the old flag. A pull
  // stays on show only if its actions have raised the loading flag by the next render.
  if (wasPulled && !isFetching) setWasPulled(false);

  return {
    isPulled: wasPulled,
    // Called without a second argument it reloads quietly: the actions carry `isPulled: false` and
    // no pull is shown.
    pulledFunc(_event, isPulled = false) {
      refresh?.actions({ replace: true, isPulled }).forEach((action) => dispatch(action));
      if (isPulled) setWasPulled(true);
    },
  };
}

/** Hands a screen the way to reload the shared data of its route. */
export function withPullToRefresh<Props extends object>(
  Screen: ComponentType<Props & PullToRefreshProps>,
) {
  return function RefreshedByPull(props: Props) {
    const pull = usePullToRefresh();
    return <Screen {...props} {...pull} />;
  };
}
