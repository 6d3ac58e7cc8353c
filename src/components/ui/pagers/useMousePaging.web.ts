import { type RefObject, useEffect } from 'react';
import type { ScrollView } from 'react-native';

import type { MousePaging } from './useMousePaging.types';

/** A mouse that moved less than this has clicked. */
const SLIP = 5;

function followMouse(track: HTMLElement, start: PointerEvent, { onHold, rowHeight }: MousePaging) {
  const drag = new AbortController();
  const { signal } = drag;
  const axis = rowHeight ? 'scrollTop' : 'scrollLeft';
  const startOffset = track[axis];
  const pullOf = ({ clientX, clientY }: PointerEvent) =>
    rowHeight ? start.clientY - clientY : start.clientX - clientX;
  let isSwipe = false;

  function move(event: PointerEvent) {
    isSwipe ||= Math.abs(pullOf(event)) > SLIP;
    if (!isSwipe) return;
    // Snapping would pull the page back at every step.
    track.style.scrollSnapType = 'none';
    track[axis] = startOffset + pullOf(event);
  }

  function restingPlace(pull: number) {
    if (rowHeight) return { top: Math.round(track.scrollTop / rowHeight) * rowHeight };
    const page = Math.round(startOffset / track.clientWidth) + Math.sign(pull);
    return { left: page * track.clientWidth };
  }

  function release(event: PointerEvent) {
    onHold?.(false);
    if (!isSwipe) return drag.abort();
    // Not `scrollTo`: ScrollView has put its own in that place.
    track.scroll({ ...restingPlace(pullOf(event)), behavior: 'smooth' });
    // The click that ends a swipe presses nothing; it comes before any timer.
    window.addEventListener('click', (click) => click.stopPropagation(), { capture: true, signal });
    setTimeout(() => drag.abort());
  }

  window.addEventListener('pointermove', move, { signal });
  window.addEventListener('pointerup', release, { signal });
  window.addEventListener('pointercancel', release, { signal });
  window.addEventListener('selectstart', (event) => event.preventDefault(), { signal });
}

/** A browser scrolls by touch and wheel only: this lets a mouse swipe the pages too. */
export function useMousePaging(
  scroller: RefObject<ScrollView | null>,
  { onHold, rowHeight, disabled }: MousePaging,
) {
  useEffect(() => {
    const track: HTMLElement | undefined = scroller.current?.getScrollableNode();
    if (!track || disabled) return;
    const shown = new AbortController();
    const { signal } = shown;
    const snapAgain = () => track.style.removeProperty('scroll-snap-type');

    function press(event: PointerEvent) {
      if (event.pointerType !== 'mouse') return snapAgain();
      if (event.button !== 0 || !track) return;
      onHold?.(true);
      followMouse(track, event, { onHold, rowHeight });
    }

    track.addEventListener('pointerdown', press, { signal });
    track.addEventListener('wheel', snapAgain, { passive: true, signal });
    return () => shown.abort();
  }, [scroller, onHold, rowHeight, disabled]);
}
