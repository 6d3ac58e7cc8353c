import { type RefObject, use, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

import { GroundContext, IsInRow } from './Ground';
import { lastTouch } from './lastTouch';
import { coverUnderFinger, elementOf, stand, type Standing } from './standing';
import { useGlass } from './useGlass';

/**
 * For one control: the glass over it, to be drawn right after it. What is new under her last touch is
 * covered until she can have seen it, also when only an answer has enabled it.
 */
export function useStanding(view: RefObject<View | null>, isOn: boolean) {
  const ground = use(GroundContext);
  const isInRow = use(IsInRow);
  const { glass, lay } = useGlass();
  const self = useRef<Standing>(null);
  /** When it could be pressed last. */
  const wasOn = useRef({ from: Infinity, to: Infinity });

  useLayoutEffect(() => {
    const one: Standing = {
      view: () => view.current,
      cover(forMs, spot) {
        const box = elementOf(view.current);
        if (!box) return;
        const { offsetLeft: left, offsetTop: top, offsetWidth: width, offsetHeight: height } = box;
        const part = spot ?? { left: 0, top: 0, width, height };
        lay(forMs, { ...part, left: left + part.left, top: top + part.top }, !!spot);
      },
    };
    self.current = one;
    const leaveGround = isInRow ? undefined : ground?.add(one);
    const leave = stand(one);
    return () => {
      leave();
      leaveGround?.();
    };
  }, [view, ground, isInRow, lay]);

  useLayoutEffect(() => {
    const now = performance.now();
    const { from, to } = wasOn.current;
    wasOn.current = isOn ? { from: now, to: Infinity } : { from, to: now };
    const touchedAt = lastTouch().at;
    const wasSeen = from <= touchedAt && touchedAt < to;
    // What her own choice has enabled stands beside that choice, not under it.
    if (isOn && !wasSeen && self.current)
      coverUnderFinger(self.current, from === Infinity ? undefined : 0);
  }, [isOn]);

  return glass;
}
