import { useEffect, useRef } from 'react';
import { Dimensions, type View } from 'react-native';

const LOOK_EVERY_MS = 250;

/** Within a window's height below the window. On a hidden screen nothing has a width. */
function isNear(mark: View | null) {
  const place = (mark as Partial<Element> | null)?.getBoundingClientRect?.();
  return !place || (place.width > 0 && place.top < 2 * Dimensions.get('window').height);
}

/**
 * Inside another scrolling page a list is as high as its rows, so it believes itself at its end
 * after every page. Its signal is held back here until `mark`, drawn at that end, really comes near.
 */
export function useNearEnd(onNearEnd: () => void) {
  const mark = useRef<View>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function signalEnd() {
    clearTimeout(timer.current);
    if (isNear(mark.current)) onNearEnd();
    else timer.current = setTimeout(signalEnd, LOOK_EVERY_MS);
  }

  return { mark, signalEnd };
}
