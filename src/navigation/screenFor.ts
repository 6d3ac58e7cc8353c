import type { ComponentType } from 'react';

import type { FamilyRoutes } from '@/routes/familyRoutes';

import { familyRoutes } from './families';
import { lazyScreen, withTextsAndEffects } from './lazyScreen';

const loadMissingScreen = async () =>
  (await import('@/components/pageNotFound/PageNotFound')).MissingScreen;

function loaderOf(name: keyof FamilyRoutes) {
  const load = familyRoutes[name] ?? loadMissingScreen;
  // All that the first screen needs comes with the main script.
  return name === 'EnterPhone' ? load : withTextsAndEffects(load);
}

const screens = new Map<keyof FamilyRoutes, ComponentType>();

/** The same component at every call, which fetches the screen's code when it is first drawn. */
export function screenFor(name: keyof FamilyRoutes): ComponentType {
  const screen = screens.get(name) ?? lazyScreen(loaderOf(name));
  screens.set(name, screen);
  return screen;
}
