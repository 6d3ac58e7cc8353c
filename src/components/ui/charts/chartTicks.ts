const MOST_STEPS = 4;

/** Round whole numbers from below the least value to above the greatest: always two or more. */
export function chartTicks(values: number[]) {
  const least = values.length ? Math.min(...values) : 0;
  const greatest = values.length ? Math.max(...values) : 0;
  const rough = Math.max(1, (greatest - least) / MOST_STEPS);
  const magnitude = 10 ** Math.floor(Math.log10(rough));
  const step = magnitude * ([1, 2, 5].find((times) => times * magnitude >= rough) ?? 10);

  // A level line runs through the middle, unless that would show sales below zero.
  const margin = least === greatest ? 1 : 0;
  const first = Math.floor(least / step) - (least === 0 ? 0 : margin);
  const last = Math.ceil(greatest / step) + margin;
  return Array.from({ length: last - first + 1 }, (_, index) => (first + index) * step);
}
