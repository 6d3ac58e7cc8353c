import { createContext } from 'react';
import type { View } from 'react-native';

import { coverFinger } from './ChangeGlass';
import { isStillAt, lastTouch } from './lastTouch';
import {
  coverIfNew,
  coverSlid,
  coverUnderFinger,
  elementOf,
  slidSince,
  type Standing,
  STEADY_AFTER_MS,
} from './standing';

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

/** Longer than a scroller takes for a way that the app sends it. */
const SCROLLS_FOR_MS = 600;

/** Longer than one frame of it, also on a slow phone. */
const FRAME_MS = 100;

/** Less than this no finger notices. What fades in within a list or page may rise so far. */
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
      slidSince.delete(one);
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
    const { at, goesOn } = lastTouch();
    const goesOnHere = goesOn && performance.now() - at < STEADY_AFTER_MS;
    const heights = Array.from(before.values(), ({ y }) => y);
    const [first, last] = [Math.min(...heights) - SLACK, Math.max(...heights) + SLACK];
    for (const [one, name] of this.parts) {
      const box = elementOf(one.view())?.getBoundingClientRect();
      if (!box) continue;
      const place = { x: box.left - top.left, y: box.top - top.top };
      const from = before.get(name);
      const way = from && Math.hypot(place.x - from.x, place.y - from.y);
      const hasSlid =
        way === undefined
          ? // What her own act brings, as plus after "add", she goes on with.
            !goesOnHere && place.y > first && place.y < last
          : way > SLACK;
      if (hasSlid) coverSlid(one);
      if (way) coverIfNew(one);
      this.places.set(name, place);
    }
  }

  /** The app scrolls by itself: all that comes to lie where she pressed is new there. */
  followScroll(scroller: Scroller | null) {
    const touch = lastTouch();
    if (touch.goesOn || touch.isAway) return;
    const until = performance.now() + SCROLLS_FOR_MS;
    const topNow = () => contentOf(scroller)?.getBoundingClientRect().top;
    let top = topNow();
    const follow = () => {
      if (!isStillAt(touch)) return;
      const before = top;
      top = topNow();
      if (top !== before) {
        coverFinger(FRAME_MS, touch);
        for (const one of this.parts.keys()) coverUnderFinger(one, 0, touch);
      }
      if (performance.now() < until) requestAnimationFrame(follow);
    };
    requestAnimationFrame(follow);
  }
}

export const GroundContext = createContext<Ground | undefined>(undefined);

/** A row slides as a whole: its controls needn't watch. */
export const IsInRow = createContext(false);
