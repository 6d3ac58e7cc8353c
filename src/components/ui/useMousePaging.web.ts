import { useEffect, type RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** A mouse that moved less than this has clicked. */
const SLIP = 5;

function followMouse(track: HTMLElement, start: PointerEvent, onRelease: () => void) {
  const drag = new AbortController();
  const { signal } = drag;
  const startLeft = track.scrollLeft;
  let isSwipe = false;

  function move({ clientX }: PointerEvent) {
    isSwipe ||= Math.abs(clientX - start.clientX) > SLIP;
    if (!isSwipe) return;
    // Snapping would pull the page back at every step.
    track.style.scrollSnapType = 'none';
    track.scrollLeft = startLeft + start.clientX - clientX;
  }

  function release({ clientX }: PointerEvent) {
    onRelease();
    if (!isSwipe) return drag.abort();
    const page = Math.round(startLeft / track.clientWidth) + Math.sign(start.clientX - clientX);
    // Not `scrollTo`: ScrollView has put its own in that place.
    track.scroll({ left: page * track.clientWidth, behavior: 'smooth' });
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
  onHold: (isHeld: boolean) => void,
) {
  useEffect(() => {
    const track: HTMLElement | undefined = scroller.current?.getScrollableNode();
    if (!track) return;
    const shown = new AbortController();
    const { signal } = shown;
    const snapAgain = () => track.style.removeProperty('scroll-snap-type');

    function press(event: PointerEvent) {
      if (event.pointerType !== 'mouse') return snapAgain();
      if (event.button !== 0 || !track) return;
      onHold(true);
      followMouse(track, event, () => onHold(false));
    }

    track.addEventListener('pointerdown', press, { signal });
    track.addEventListener('wheel', snapAgain, { passive: true, signal });
    return () => shown.abort();
  }, [scroller, onHold]);
}
