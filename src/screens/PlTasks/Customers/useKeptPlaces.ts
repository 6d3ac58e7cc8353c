import { useState } from 'react';

/**
 * The rows in the places that they had when the page opened, and new ones last. A call can't be taken
 * back: so no customer may slide to where another has just been called.
 */
export function useKeptPlaces<Row>(rows: readonly Row[], idOf: (row: Row) => unknown) {
  const [places, setPlaces] = useState<readonly unknown[]>([]);
  const added = rows.map(idOf).filter((id) => !places.includes(id));
  if (added.length > 0) setPlaces([...places, ...added]);
  const placeOf = (row: Row) => places.indexOf(idOf(row));
  return [...rows].sort((one, other) => placeOf(one) - placeOf(other));
}
