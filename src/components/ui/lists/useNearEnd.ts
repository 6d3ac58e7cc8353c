import { useEffect, useRef } from 'react';
import { Dimensions, type View } from 'react-native';

const LOOK_EVERY_MS = 250;

/** On a hidden screen nothing has a width, and nothing is near. */
function isNear(mark: View | null, windowsAhead: number) {
  const place = (mark as Partial<Element> | null)?.getBoundingClientRect?.();
  const reach = (1 + windowsAhead) * Dimensions.get('window').height;
  return !place || (place.width > 0 && place.top <= reach);
}

/**
 * Inside another scrolling page a list is as high as its rows, so it believes itself at its end
 * after every page. Its signal is held back here until `mark`, drawn at that end, really comes near.
 */
export function useNearEnd(windowsAhead: number, onNearEnd: () => void) {
  const mark = useRef<View>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function signalEnd() {
    clearTimeout(timer.current);
    if (isNear(mark.current, windowsAhead)) onNearEnd();
    else timer.current = setTimeout(signalEnd, LOOK_EVERY_MS);
  }

  return { mark, signalEnd };
}
