// What `import()` becomes in the browser build. The page lists the files that each import needs.
const { folder, files, imports, first } = window.appChunks;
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

const loadFiles = (indexes) =>
  Promise.all(indexes.map((index) => loadScript(folder + files[index])));

module.exports = async function importChunk(moduleId) {
  await loadFiles(imports[moduleId] ?? []);
  return require.importAll(moduleId);
};

function firstFiles() {
  if (!localStorage.user_token) return first.signedOut;
  const readsEnglish = localStorage.root?.includes('\\"language\\":\\"en\\"');
  return [...first.signedIn, ...(readsEnglish ? first.en : first.hi)];
}

// This runs before the app. The main script had the network to itself; now the first screen's
// files travel while the phone works through it. What fails here is asked for again when needed.
(async () => loadFiles(firstFiles()))().catch(() => {});
