export type Query = Record<string, string>;

/** An internal link's parameters as they are written. It needs exactly one "?". */
export function readRawQuery(link: string): Record<string, string | undefined> {
  const [, query, ...more] = link.split('?');
  if (query === undefined || more.length > 0) return {};
  return Object.fromEntries(query.split('&').map((pair) => pair.split('=')));
}

function decode(text: string) {
  try {
    return decodeURIComponent(text.replaceAll('+', ' '));
  } catch {
    return text;
  }
}

/** An address's parameters, decoded. The last of a repeated key wins; a malformed escape stays. */
export function readQuery(url: string): Query {
  const pairs = /^[^?#]*\?([^#]*)/.exec(url)?.[1]?.split('&') ?? [];
  return Object.fromEntries(
    pairs.filter(Boolean).map((pair) => {
      const [key = '', ...value] = pair.split('=');
      return [decode(key), decode(value.join('='))];
    }),
  );
}

export function toQueryString(query: Query): string {
  const pairs = Object.entries(query).map((pair) => pair.map(encodeURIComponent).join('='));
  return `?${pairs.join('&')}`;
}
