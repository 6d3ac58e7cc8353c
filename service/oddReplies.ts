import type { OddReply, Phone } from './phone';
import { Answer } from './router';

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

const changed =
  (change: (body: unknown) => unknown) =>
  ({ body }: Answer) =>
    new Answer(200, change(JSON.parse(JSON.stringify(body))));

/** What the app has to bear in place of a reply. */
export const ODD_REPLIES: Record<OddReply, (usual: Answer) => Answer> = {
  '500': () => new Answer(500, {}),
  '{}': () => new Answer(200, {}),
  'null fields': changed(withNullFields),
  'null values': changed(withNullValues),
};

/** The answer that the app gets: the usual one, unless an odd reply is asked for. */
export function oddOrUsual({ oddity }: Phone, method: string, path: string, usual: Answer) {
  if (method !== 'GET' || path !== oddity.path || !oddity.reply) return usual;
  oddity.wasGiven = true;
  return ODD_REPLIES[oddity.reply](usual);
}
