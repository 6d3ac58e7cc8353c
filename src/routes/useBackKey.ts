import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { backKey } from '@/platform/backKey';

import { navigationRef } from './references';

const onReady = (listener: () => void) => navigationRef.addListener('ready', listener);

/** Hears the back key while the screen is focused. Returning true keeps the press from going on. */
export function useBackKey(onPress: () => boolean, isEnabled = true) {
  // The newest listener is asked first, so a screen subscribes only after the navigator has.
  const isNavigatorReady = useSyncExternalStore(onReady, navigationRef.isReady);
  const isListening = useIsFocused() && isEnabled && isNavigatorReady;
  const hear = useEffectEvent(onPress);

  useEffect(() => (isListening ? backKey.subscribe(() => hear()) : undefined), [isListening]);
}
