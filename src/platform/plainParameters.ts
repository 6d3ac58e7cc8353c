/** The counting services take texts and numbers only: a list or a record would fail the event. */
export function plainParameters(parameters: object = {}): Record<string, string | number> {
  return Object.fromEntries(
    Object.entries(parameters)
      .map(([name, value]) => [name, typeof value === 'boolean' ? String(value) : value])
      .filter(([, value]) => typeof value === 'string' || Number.isFinite(value)),
  );
}
