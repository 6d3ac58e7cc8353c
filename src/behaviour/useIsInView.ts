import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

/** `useIsFocused` for a part that may also stand outside every screen, where it is always in view. */
export function useIsInView() {
  const screen = use(NavigationContext);

  function subscribe(listener: () => void) {
    const stops = [screen?.addListener('focus', listener), screen?.addListener('blur', listener)];
    return () => stops.forEach((stop) => stop?.());
  }

  return useSyncExternalStore(subscribe, () => screen?.isFocused() ?? true);
}
