import { NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';

/** Where a product list is a block among others, and no page of its own. */
export const cmsRootRoutes = ['Home', 'PlaceOrderSuccess', 'Savlo', 'ConfirmOrder'];

/** The route that a widget is drawn on. The wallet's landing counts as its stack. */
export function usePageRoute() {
  const name = use(NavigationRouteContext)?.name ?? '';
  const routeName = name === 'Sav lo' ? 'Savlo' : name;
  return { routeName, isRootRoute: cmsRootRoutes.includes(routeName) };
}
