/** The rows with a further page behind them. With `keyOf`, none that they hold already comes twice. */
export function withPage<Row>(
  rows: readonly Row[],
  page: readonly Row[],
  keyOf?: (row: Row) => unknown,
): readonly Row[] {
  const known = new Set(keyOf && rows.map(keyOf));
  const added = keyOf ? page.filter((row) => !known.has(keyOf(row))) : page;
  // The same array when nothing was added: for a new one, the list would ask for the next page again.
  return added.length === 0 ? rows : [...rows, ...added];
}
