import type { ComponentType } from 'react';

import type { FamilyRoutes } from '@/routes/familyRoutes';

import { familyRoutes } from './families';
import { lazyScreen } from './lazyScreen';

const loadMissingScreen = async () =>
  (await import('@/screens/PageNotFound/PageNotFound')).MissingScreen;

const screens = new Map<keyof FamilyRoutes, ComponentType>();

/** The same component at every call, which fetches the screen's code when it is first drawn. */
export function screenFor(name: keyof FamilyRoutes): ComponentType {
  const screen = screens.get(name) ?? lazyScreen(familyRoutes[name] ?? loadMissingScreen);
  screens.set(name, screen);
  return screen;
}
