import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';

import { NavigationService } from './NavigationService';
import type { ReceivedParams, RouteParams, SentParams } from './params';
import { navigationRef } from './references';
import type { RouteName } from './tree';

export type HeaderOptions = { headerRight?: ComponentType; IsRightIconDropDown?: () => ReactNode };

const NO_PARAMS = {};

/** The parameters of the screen around the caller. */
export const useRouteParams = <Name extends RouteName>() =>
  (useRoute().params ?? NO_PARAMS) as ReceivedParams<Name>;

/** How a screen, or any part of one, moves on and back. */
export function useAppNavigation() {
  const screen = useNavigation<NavigationProp<ParamListBase>>();
  const { navigate, push, reset, toggleDrawer, closeDrawer } = NavigationService;

  return {
    navigate,
    push,
    reset,
    toggleDrawer,
    closeDrawer,
    // These two act on this screen alone: a second press or a late reply closes no other one.
    goBack() {
      if (screen.isFocused()) NavigationService.goBack();
      else screen.dispatch({ ...StackActions.pop(), target: screen.getState().key });
    },
    replace<Name extends RouteName>(name: Name, params?: SentParams<Name>) {
      // A screen that a link starts the app with can ask before the navigator is ready.
      if (screen.isFocused() && navigationRef.isReady()) NavigationService.replace(name, params);
      else
        screen.dispatch({ ...StackActions.replace(name, params), target: screen.getState().key });
    },
    isFocused: () => screen.isFocused(),
    setParams: (params: RouteParams) => screen.setParams(params),
    setHeaderOptions: (options: HeaderOptions) => screen.setOptions(options),
  };
}
