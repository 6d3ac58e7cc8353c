/**
 * Takes the bundler's scripts apart into modules, each with its id, its code and the ids it
 * depends on. `readModules` cuts a script where a line begins with `__d(`, and `readModule` reads
 * the dependencies off each definition's end. It sorts them into those needed at once and those
 * behind an `import()`, then writes the definition anew with a plain list and no paths.
 */
export type Module = {
  id: number;
  code: string;
  needs: number[];
  /** The modules behind its `import()` calls, with the file's name where it has its own. */
  imports: Map<number, string | undefined>;
};

const DEFINITION_END = /,(\d+),(\[[\d,nul]*\]|\{(?:"\d+":\w+,)*"paths":\{[^{}]*\}\})\);(?=\s|$)/g;

const IMPORT_CALL = /\(([\w$]+)\[(\d+)\],\1\.paths\b/g;

function readModule(text: string): Module {
  // The last match, because a module's own code may hold something that looks like an end.
  const end = [...text.matchAll(DEFINITION_END)].at(-1);
  if (!end) throw new Error(`The bundler wrote a module in an unknown form: …${text.slice(-120)}`);
  const { paths = {}, ...byPosition } = JSON.parse(end[2] ?? '');
  const all = Object.values<number | null>(byPosition);

  // These are positions in the dependency list, not module ids: with `"2":3` in the list, `d[2]`
  // imports module 3.
  const importedAt = [...text.matchAll(IMPORT_CALL)].map((call) => Number(call[2]));
  const imported = all.filter((id, at): id is number => id !== null && importedAt.includes(at));
  const needs = all.filter((id, at): id is number => id !== null && !importedAt.includes(at));
  // `/app/Story-ab12.js` gives the name `Story`. An import without a path keeps undefined.
  const imports = new Map(imported.map((id) => [id, paths[id]?.replace(/.*\/|-\w+\.js$/g, '')]));
  const definition = `${text.slice(0, end.index)},${end[1]},${JSON.stringify(all)});\n`;
  return { id: Number(end[1]), code: definition, needs, imports };
}

/** The module definitions of one of the bundler's scripts. */
export function readModules(script: string): Module[] {
  return script
    .split(/^(?=__d\()/m)
    .filter((text) => text.startsWith('__d('))
    .map(readModule);
}
