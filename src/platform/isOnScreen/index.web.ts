import type { Drawn } from '.';

/** Whether that part of the page can be seen: not scrolled away, nor on a covered screen. */
export function isOnScreen(part: Drawn) {
  const box = (part as unknown as Element | null)?.getBoundingClientRect();
  return !!box && box.width > 0 && box.bottom > 0 && box.top < window.innerHeight;
}
