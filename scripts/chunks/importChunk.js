/** What `import()` becomes in the browser build. */
module.exports = async function importChunk(moduleId) {
  await window.appChunks.load(moduleId);
  return require.importAll(moduleId);
};
