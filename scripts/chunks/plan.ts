import type { Module } from './modules';

/** Modules that are loaded together, and the imports that need any of them. */
export type Chunk = { modules: Module[]; importers: Set<number> };

/** On a slow network, one more request takes about as long as this much script. */
const REQUEST_COST = 12_000;

function reachedFrom(entry: number, lazy: Map<number, Module>): Set<Module> {
  const reached = new Set<Module>();
  const visit = (id: number) => {
    const module = lazy.get(id);
    if (!module || reached.has(module)) return;
    reached.add(module);
    module.needs.forEach(visit);
  };
  visit(entry);
  return reached;
}

const sizeOf = (chunk: Chunk) => chunk.modules.reduce((sum, { code }) => sum + code.length, 0);

/** Requests saved, less the script that some imports would then load in vain. */
function gainOfJoining(one: Chunk, other: Chunk, sizes: Map<Chunk, number>): number {
  const shared = [...one.importers].filter((id) => other.importers.has(id)).length;
  const inVain = (chunk: Chunk, partner: Chunk) =>
    (sizes.get(chunk) ?? 0) * (partner.importers.size - shared);
  return shared * REQUEST_COST - inVain(one, other) - inVain(other, one);
}

function joinWhileWorthIt(chunks: Chunk[]): Chunk[] {
  const sizes = new Map(chunks.map((chunk) => [chunk, sizeOf(chunk)]));
  let best: { one: Chunk; other: Chunk; gain: number } | undefined;
  for (const [at, one] of chunks.entries()) {
    for (const other of chunks.slice(at + 1)) {
      const gain = gainOfJoining(one, other, sizes);
      if (gain > (best?.gain ?? 0)) best = { one, other, gain };
    }
  }
  if (!best) return chunks;

  const { one, other } = best;
  const joined = {
    modules: [...one.modules, ...other.modules],
    importers: new Set([...one.importers, ...other.importers]),
  };
  return joinWhileWorthIt([...chunks.filter((chunk) => chunk !== one && chunk !== other), joined]);
}

/**
 * Groups the lazy modules by who needs them, so that a screen loads little beyond its own.
 * `steps` are the imports on everybody's way in. What they need is cut by them alone: later screens
 * find it loaded, and one long file packs far better than twenty short ones.
 */
export function planChunks(lazyModules: Module[], entries: number[], steps: number[][] = []) {
  const lazy = new Map(lazyModules.map((module) => [module.id, module]));
  const reach = entries.map((entry) => ({ entry, modules: reachedFrom(entry, lazy) }));
  const onTheWayIn = new Map<string, Chunk>();
  const later = new Map<string, Chunk>();

  for (const module of lazy.values()) {
    const importers = reach.filter(({ modules }) => modules.has(module)).map(({ entry }) => entry);
    const needs = steps.map((step) => step.some((entry) => importers.includes(entry)));
    const [chunks, key] = needs.includes(true)
      ? [onTheWayIn, needs.join()]
      : [later, importers.join()];
    const chunk = chunks.get(key) ?? { modules: [], importers: new Set() };
    chunk.modules.push(module);
    importers.forEach((entry) => chunk.importers.add(entry));
    chunks.set(key, chunk);
  }
  return [...onTheWayIn.values(), ...joinWhileWorthIt([...later.values()])];
}
