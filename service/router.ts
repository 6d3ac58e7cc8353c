import type { IncomingHttpHeaders } from 'node:http';

import type { Ledger } from './ledger';
import type { Phone } from './phone';

export type Call<Body = Record<string, unknown>> = {
  params: Record<string, string>;
  query: Record<string, string>;
  headers: IncomingHttpHeaders;
  body: Body;
  /** The service's own address, for links to its pictures and pages. */
  origin: string;
  ledger: Ledger;
  phone: Phone;
};

/** What a route returns is answered as JSON with status 200, unless it is one of these. */
export class Answer {
  constructor(
    readonly status: number,
    readonly body: unknown,
    readonly headers: Record<string, string> = {},
  ) {}
}

/** Ends the request with that status, from anywhere inside a route. */
export function refuse(status: number, message: string, fields: object = {}): never {
  throw new Answer(status, { message, ...fields });
}

export type Route = { method: string; pattern: RegExp; answer: (call: Call<never>) => unknown };

/** In a path, `:name` takes one segment and `*name` takes the rest. */
function route(method: string) {
  return <Body = Record<string, unknown>>(
    path: string,
    answer: (call: Call<Body>) => unknown,
  ): Route => {
    const source = path
      .replaceAll('.', '\\.')
      .replace(/\*(\w+)/, '(?<$1>.+)')
      .replace(/:(\w+)/g, '(?<$1>[^/]+)');
    return { method, pattern: new RegExp(`^${source}/?$`), answer };
  };
}

export const get = route('GET');
export const post = route('POST');
export const put = route('PUT');
export const patch = route('PATCH');
export const del = route('DELETE');

function decode(segment: string) {
  try {
    return decodeURIComponent(segment);
  } catch {
    return refuse(400, `"${segment}" is not a well-formed path.`);
  }
}

/** The answer of the first route that fits; nothing when none does. */
export async function answerFrom(
  routes: Route[],
  method: string,
  path: string,
  call: Omit<Call<unknown>, 'params'>,
): Promise<Answer | undefined> {
  const found = routes.find((one) => one.method === method && one.pattern.test(path));
  if (!found) return undefined;
  try {
    const named = Object.entries(found.pattern.exec(path)?.groups ?? {});
    const params = Object.fromEntries(named.map(([name, text]) => [name, decode(text)]));
    const result = await found.answer({ ...call, params } as Call<never>);
    return result instanceof Answer ? result : new Answer(200, result === undefined ? {} : result);
  } catch (error) {
    if (error instanceof Answer) return error;
    console.error(error);
    return new Answer(500, { message: String(error) });
  }
}
