import { createContext, useLayoutEffect, useRef, useState } from 'react';

import { STOPS_AFTER_MS, typesNow } from './lastPress';

function newSlide() {
  let begunAt = -Infinity;
  return {
    begin: () => void (begunAt = performance.now()),
    isUnderWay: () => performance.now() < begunAt + STOPS_AFTER_MS,
  };
}

/** Around each row of a list: when another has gone, it slides up, and takes no press for a moment. */
export const RowSlide = createContext(newSlide());

/** The value of `RowSlide` for a list with these rows. */
export function useRowSlide(keys: readonly string[]) {
  const [slide] = useState(newSlide);
  const places = useRef(new Map<string, number>());

  useLayoutEffect(() => {
    const slidesUp = keys.some((key, place) => place < (places.current.get(key) ?? 0));
    if (slidesUp && !typesNow()) slide.begin();
    places.current = new Map(keys.map((key, place) => [key, place]));
  }, [keys, slide]);

  return slide;
}
