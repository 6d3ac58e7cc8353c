import type { Route } from '@playwright/test';

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const mapFields = (record: object, change: (value: unknown) => unknown) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value)]));

/** The outermost record's fields; in a list, each entry's. */
function withNullFields(body: unknown): unknown {
  if (Array.isArray(body)) return body.map(withNullFields);
  return isRecord(body) ? mapFields(body, () => null) : null;
}

/** Lists and records keep their shape; every text, number and flag in them is null. */
function withNullValues(body: unknown): unknown {
  if (Array.isArray(body)) return body.map(withNullValues);
  return isRecord(body) ? mapFields(body, withNullValues) : null;
}

const changed = (change: (body: unknown) => unknown) => async (route: Route) =>
  route.fulfill({ json: change(await (await route.fetch()).json()) });

export const ODD_REPLIES = {
  '500': (route: Route) => route.fulfill({ status: 500, json: {} }),
  '{}': (route: Route) => route.fulfill({ json: {} }),
  'null fields': changed(withNullFields),
  'null values': changed(withNullValues),
};
