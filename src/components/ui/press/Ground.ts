import { createContext } from 'react';
import type { View } from 'react-native';

import { elementOf, type Standing, STEADY_AFTER_MS } from './standing';

/** Both systems' scrollers know the view that holds their content, and a long list knows its scroller. */
export type Scroller = {
  getInnerViewRef?: () => View | null;
  getNativeScrollRef?: () => unknown;
};

function contentOf(scroller: Scroller | null) {
  const inner = scroller?.getInnerViewRef
    ? scroller
    : (scroller?.getNativeScrollRef?.() as Scroller);
  return elementOf(inner?.getInnerViewRef?.());
}

type Place = { x: number; y: number };

/** Less than this no finger notices. */
const SLACK = 8;

/**
 * What can slide together: the rows of a list, or the controls of a page that scrolls. It knows where
 * each stood, and lays a glass over those that have moved, or have come between. Places are counted
 * from the top of what scrolls: so scrolling is no change, nor is what the keyboard does.
 */
export class Ground {
  private readonly parts = new Map<Standing, unknown>();
  private places = new Map<unknown, Place>();
  /** Where each stood in the last frame. A list moves its rows about before it shows them. */
  private seen = this.places;

  /** `lookAgain` asks for a `look` once all that changes now is in place, before anyone sees it. */
  constructor(private readonly lookAgain: () => void) {}

  /** Whatever has another `name` is another thing. */
  add(one: Standing, name: unknown = one) {
    this.parts.set(one, name);
    this.lookAgain();
    return () => {
      this.parts.delete(one);
      this.lookAgain();
    };
  }

  look(scroller: Scroller | null) {
    const top = contentOf(scroller)?.getBoundingClientRect();
    // A covered screen may have no size. When it comes back, all stands where it stood.
    if (!top?.width) return;
    const before = this.seen;
    this.places = new Map();
    requestAnimationFrame(() => (this.seen = this.places));
    const heights = Array.from(before.values(), ({ y }) => y);
    const [first, last] = [Math.min(...heights) - SLACK, Math.max(...heights) + SLACK];
    for (const [one, name] of this.parts) {
      const box = elementOf(one.view())?.getBoundingClientRect();
      if (!box) continue;
      const place = { x: box.left - top.left, y: box.top - top.top };
      const from = before.get(name);
      const hasSlid = from
        ? Math.hypot(place.x - from.x, place.y - from.y) > SLACK
        : place.y > first && place.y < last;
      if (hasSlid) one.cover(STEADY_AFTER_MS);
      this.places.set(name, place);
    }
  }
}

export const GroundContext = createContext<Ground | undefined>(undefined);

/** A row slides as a whole: its controls needn't watch. */
export const IsInRow = createContext(false);
