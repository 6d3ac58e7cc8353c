const holds = new Set<symbol>();

/** No update begins and the app doesn't restart until the returned function is called. */
export function holdUpdates(): () => void {
  const hold = Symbol();
  holds.add(hold);
  return () => void holds.delete(hold);
}

export const areUpdatesHeld = () => holds.size > 0;
