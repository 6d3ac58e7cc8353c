import { CommonActions, StackActions, type NavigationAction } from '@react-navigation/native';

import type { RouteParams } from './params';
import { navigationRef } from './references';

function dispatch(action: NavigationAction) {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
}

export const NavigationService = {
  dispatch,
  navigate: (name: string, params?: RouteParams) =>
    dispatch(CommonActions.navigate(name, params, { pop: true })),
  push: (name: string, params?: RouteParams) => dispatch(StackActions.push(name, params)),
};
