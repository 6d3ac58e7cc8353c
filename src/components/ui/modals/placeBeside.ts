type Size = { width: number; height: number };

export type Box = Size & { x: number; y: number };

const SIDE_MARGIN = 8;
/** Clear of the status bar and the system's keys. */
const END_MARGIN = 48;

/** Lays a card against its anchor, growing to where the window has more room. */
export function placeBeside(anchor: Box, window: Size) {
  const left = Math.max(anchor.x, SIDE_MARGIN);
  const right = Math.max(window.width - anchor.x - anchor.width, SIDE_MARGIN);
  const roomAbove = anchor.y;
  const roomBelow = window.height - anchor.y - anchor.height;

  return {
    ...(left < right ? { left } : { right }),
    ...(roomAbove > roomBelow
      ? { bottom: roomBelow + anchor.height }
      : { top: roomAbove + anchor.height }),
    maxWidth: window.width - Math.min(left, right) - SIDE_MARGIN,
    maxHeight: Math.max(roomAbove, roomBelow) - END_MARGIN,
  };
}
