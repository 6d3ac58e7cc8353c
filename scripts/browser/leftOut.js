// Stands in for library code that the app never runs (see swaps.js). Whoever does run it is told.
module.exports = new Proxy(
  { __esModule: true },
  {
    get: (known, name) =>
      known[name] ??
      function leftOut() {
        throw new Error(`"${String(name)}" is left out by scripts/browser/swaps.js.`);
      },
  },
);
