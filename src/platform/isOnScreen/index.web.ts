import type { Drawn } from '.';

/** Whether that part of the page can be seen: not scrolled away, nor on a covered screen. */
export function isOnScreen(part: Drawn) {
  const {
    width = 0,
    top = 0,
    bottom = 0,
  } = (part as unknown as Element | null)?.getBoundingClientRect() ?? {};
  return width > 0 && bottom > 0 && top < window.innerHeight;
}
