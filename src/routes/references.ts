import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** The route on view; empty until the navigation state first changes. */
export const routeNameRef = { current: '' };

/** The routes shown since the app started, oldest first, repeats included. */
export const previousScreens = { current: [] as string[] };
