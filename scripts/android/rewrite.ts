type Generated = { modResults: { contents: string } };

/** Changes a file of the generated project, and fails aloud when its template has changed. */
export function rewrite<Mod extends Generated>(mod: Mod, place: RegExp, replacement: string) {
  if (!place.test(mod.modResults.contents)) {
    throw new Error(`The generated Android project has no ${place}: prebuild it with --clean.`);
  }
  mod.modResults.contents = mod.modResults.contents.replace(place, replacement);
  return mod;
}
