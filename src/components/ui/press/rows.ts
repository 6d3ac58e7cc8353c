import { createContext, useLayoutEffect, useRef, useState } from 'react';

import { isPressing } from './lastPress';

/** Longer than a finger takes to stop once its aim has gone. */
const STEADY_AFTER_MS = 500;

function newSlide() {
  let begunAt = -Infinity;
  return {
    begin: () => void (begunAt = performance.now()),
    isUnderWay: () => performance.now() < begunAt + STEADY_AFTER_MS,
  };
}

/** Around each row of a list: when another has gone, it slides up, and takes no press for a moment. */
export const RowSlide = createContext(newSlide());

/** The value of `RowSlide` for a list that has `count` rows. */
export function useRowSlide(count: number) {
  const [slide] = useState(newSlide);
  const before = useRef(count);

  useLayoutEffect(() => {
    // Where she types, she has the list grow shorter herself.
    if (count < before.current && isPressing()) slide.begin();
    before.current = count;
  }, [count, slide]);

  return slide;
}
