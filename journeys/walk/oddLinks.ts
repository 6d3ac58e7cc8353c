import { readdirSync, readFileSync } from 'node:fs';

const PARAMS = 'src/routes/params';

/** The name of every parameter that any route declares. */
const names = new Set(
  readdirSync(PARAMS).flatMap((file) =>
    [...readFileSync(`${PARAMS}/${file}`, 'utf8').matchAll(/(\w+)\??: /g)].map(([, name]) => name),
  ),
);
// These two name the route itself.
names.delete('screen');
names.delete('params');

/** The links to a screen: without parameters, and with every parameter set to each odd text. */
export function oddLinksTo(pattern: string) {
  const queries = ['', '../x', '%', 'undefined'].map((text) => ({
    text,
    query: [...names].map((name) => `${name}=${encodeURIComponent(text)}`).join('&'),
  }));
  return [
    { text: 'no parameters', url: `pelorin-leader://${pattern.replace(/\/:\w+/g, '')}` },
    ...queries.map(({ text, query }) => ({
      text: `parameters "${text}"`,
      url: `pelorin-leader://${pattern.replace(/:\w+/g, encodeURIComponent(text))}?${query}`,
    })),
  ];
}

type Tree = { screens?: Record<string, string | (Tree & { path?: string })> };

/** The path pattern of each screen that a link can open. */
export function linkedPaths({ screens = {} }: Tree, above: string[] = []): [string, string][] {
  return Object.entries(screens).flatMap(([name, entry]): [string, string][] =>
    typeof entry === 'string'
      ? [[name, [...above, entry].join('/')]]
      : linkedPaths(entry, [...above, entry.path ?? '']),
  );
}
