const GOES_ON_MS = 150;

let scrolledAt = -Infinity;

addEventListener('scroll', () => (scrolledAt = performance.now()), {
  capture: true,
  passive: true,
});

/** Whether anything on the page moves under a finger, or still rolls on. */
export const isScrolling = () => performance.now() - scrolledAt < GOES_ON_MS;
