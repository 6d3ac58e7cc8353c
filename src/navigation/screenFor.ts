import type { ComponentType } from 'react';

import type { FamilyRoutes, LoadScreen } from '@/routes/familyRoutes';

import { familyRoutes } from './families';
import { lazyScreen, withTextsAndEffects } from './lazyScreen';

const loadMissingScreen = async () =>
  (await import('@/components/pageNotFound/PageNotFound')).MissingScreen;

/** Their orders end on the success screen. Were its script lost only then, the leader would order again. */
const ORDERING: (keyof FamilyRoutes)[] = ['ConfirmOrder', 'CustomProductDetails'];

const withSuccessScreen =
  (load: LoadScreen): LoadScreen =>
  async () =>
    (await Promise.all([load(), familyRoutes.PlaceOrderSuccess?.()]))[0];

function loaderOf(name: keyof FamilyRoutes) {
  const own = familyRoutes[name] ?? loadMissingScreen;
  const load = ORDERING.includes(name) ? withSuccessScreen(own) : own;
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
