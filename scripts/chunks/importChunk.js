// What `import()` becomes in the browser build. The page lists the files that each import needs.
const loading = new Map();

function loadScript(address) {
  if (loading.has(address)) return loading.get(address);
  const loaded = new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = address;
    script.onload = resolve;
    script.onerror = () => {
      // Forgotten, so that trying again asks again.
      loading.delete(address);
      script.remove();
      const error = new Error(`${address} could not be loaded`);
      reject(Object.assign(error, { name: 'AsyncRequireError' }));
    };
    document.head.append(script);
  });
  loading.set(address, loaded);
  return loaded;
}

module.exports = async function importChunk(moduleId) {
  const { folder, files, imports } = window.appChunks;
  await Promise.all((imports[moduleId] ?? []).map((index) => loadScript(folder + files[index])));
  return require.importAll(moduleId);
};
