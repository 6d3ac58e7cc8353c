import { createElement, type ReactElement, useSyncExternalStore } from 'react';
import type { Saga } from 'redux-saga';

import { startGroups } from '@/effects/handlers';
import { provideScreenEffects } from '@/effects/screenEffects';
import { createSignal } from '@/store/signal';

let overlays: ReactElement | null = null;
const { subscribe, tell } = createSignal();

/** Effects and overlays that the sign-in can do without come with the first screen behind it. */
export function connectScreens(runEffect: (effect: Saga) => unknown) {
  provideScreenEffects(async () => {
    const [{ screenEffectGroups }, { ScreenOverlays }] = await Promise.all([
      import('./screenEffectGroups'),
      import('./overlays/ScreenOverlays'),
    ]);
    runEffect(startGroups(screenEffectGroups));
    overlays = createElement(ScreenOverlays);
    tell();
  });
}

export const useScreenOverlays = () => useSyncExternalStore(subscribe, () => overlays);
