import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { backKey } from '@/platform/backKey';

/** Hears the back key while the screen is focused. Returning true keeps the press from going on. */
export function useBackKey(onPress: () => boolean, isEnabled = true) {
  const isListening = useIsFocused() && isEnabled;
  const hear = useEffectEvent(onPress);

  useEffect(() => (isListening ? backKey.subscribe(() => hear()) : undefined), [isListening]);
}
