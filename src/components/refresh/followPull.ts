const SLOP = 8;
/** The disc follows at half the finger's pace. */
const DRAG_RATE = 0.5;

type PullListener = { onMove(distance: number): void; onRelease(distance: number): void };

/** Hears a finger that pulls a browser's scrolling element down from its top. */
export function followPull(scroller: HTMLElement, listener: PullListener): () => void {
  let start: Touch | undefined;
  let distance: number | undefined;

  function begin({ touches }: TouchEvent) {
    finish(0);
    start = touches.length === 1 && scroller.scrollTop < 1 ? touches[0] : undefined;
  }

  function move({ touches }: TouchEvent) {
    const touch = touches[0];
    if (!start || !touch) return;
    const down = touch.clientY - start.clientY;
    const aside = Math.abs(touch.clientX - start.clientX);
    if (distance === undefined && Math.max(Math.abs(down), aside) < SLOP) return;
    // A swipe that begins sideways or upwards belongs to a carousel or to the list.
    const isPull = distance !== undefined || down > aside;
    if (!isPull || scroller.scrollTop >= 1) return finish(0);
    distance = Math.max(0, (down - SLOP) * DRAG_RATE);
    listener.onMove(distance);
  }

  function finish(reached = distance ?? 0) {
    if (distance !== undefined) listener.onRelease(reached);
    start = distance = undefined;
  }

  const listening = new AbortController();
  const options = { passive: true, signal: listening.signal };
  scroller.addEventListener('touchstart', begin, options);
  scroller.addEventListener('touchmove', move, options);
  scroller.addEventListener('touchend', () => finish(), options);
  scroller.addEventListener('touchcancel', () => finish(0), options);
  // Otherwise the browser's own pull would reload the whole page.
  scroller.style.overscrollBehaviorY = 'none';

  return () => {
    listening.abort();
    finish(0);
  };
}
