const COLUMN_SHARE = 0.18;
const WIDEST_LABEL = 100;
const LABEL_GAP = 4;

/** The first column stands at the row's left edge and the last at its right; `pitch` is from icon to icon. */
export function stepLayout(count: number, rowWidth: number) {
  const column = rowWidth * Math.min(COLUMN_SHARE, 1 / count);
  const pitch = (rowWidth - column) / Math.max(1, count - 1);
  return { column, pitch, label: Math.min(WIDEST_LABEL, pitch - LABEL_GAP) };
}
