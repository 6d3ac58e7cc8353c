import { NavigationContainer } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { DeviceEventEmitter } from 'react-native';

import { Form } from '@/components/ui/forms/Form';
import { familyRoutes } from '@/navigation/families';
import { stackScreenOptions } from '@/navigation/home/stackScreenOptions';
import { Stack } from '@/navigation/stacks';
import type { RouteParams } from '@/routes/params';
import { navigationRef } from '@/routes/references';
import { ROUTE_NAMES, type RouteName, type ScreenName } from '@/routes/tree';

import { renderWithStore } from './render';

type Setting = Parameters<typeof renderWithStore>[1] & {
  params?: RouteParams;
  /** The routes that are open under the screen: Home, unless it is Home itself. */
  beneath?: RouteName[];
  /** Further routes that show their real screen. All others are blank. */
  also?: ScreenName[];
  /** Drawn instead of the route's own screen: for a part that needs a screen around it. */
  draw?: ComponentType;
};

// The stack opens and closes its cards on later frames, also without animation, and no test waits for those.
globalThis.requestAnimationFrame = (draw) =>
  Number(setTimeout(() => act(() => draw(performance.now()))));

const Blank = () => null;

/** Opens a family's screen, with its shared header, in a real stack that knows every route. */
export async function renderScreen(name: ScreenName, setting: Setting = {}) {
  const { params, beneath = name === 'Home' ? [] : ['Home'], also = [], draw } = setting;
  const screens = new Map<RouteName, ComponentType>(draw && [[name, draw]]);
  for (const real of draw ? also : [name, ...also]) {
    const load = familyRoutes[real];
    if (!load) throw new Error(`No family in navigation/families.ts has a screen for ${real}.`);
    screens.set(real, await load());
  }
  const routes = [...beneath.map((lower) => ({ name: lower })), { name, params }];

  return renderWithStore(
    <NavigationContainer ref={navigationRef} initialState={{ routes }} onUnhandledAction={() => {}}>
      <Stack.Navigator
        screenLayout={({ children }) => <Form>{children}</Form>}
        screenOptions={(screen) => ({ ...stackScreenOptions(screen), animation: 'none' })}
      >
        {ROUTE_NAMES.map((route) => (
          <Stack.Screen key={route} name={route} component={screens.get(route) ?? Blank} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
    setting,
  );
}

export function shownRoute() {
  const route = navigationRef.getCurrentRoute();
  return { name: route?.name, params: route?.params };
}

/** The names in the stack of `renderScreen`, the lowest first. */
export const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

export const pressBackKey = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));
