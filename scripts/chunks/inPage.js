// Stands in the built page. It loads the app's scripts, and starts the app.
{
  const { folder, main, starts, files, imports, first } = window.appChunks;
  const loading = new Map();

  const loadScript = (address) =>
    new Promise((resolve, reject) => {
      const script = document.createElement('script');
      script.src = address;
      script.onload = resolve;
      script.onerror = () => {
        script.remove();
        const error = new Error(`${address} could not be loaded`);
        reject(Object.assign(error, { name: 'AsyncRequireError' }));
      };
      document.head.append(script);
    });

  function loadOnce(index) {
    if (!loading.has(index)) {
      const loaded = loadScript(folder + files[index]);
      loading.set(index, loaded);
      // Forgotten, so that trying again asks again.
      loaded.catch(() => loading.delete(index));
    }
    return loading.get(index);
  }

  const loadFiles = (indexes) => Promise.all(indexes.map(loadOnce));

  window.appChunks.load = (moduleId) => loadFiles(imports[moduleId] ?? []);

  const firstFiles = () => (localStorage.user_token ? first.signedIn : first.signedOut);

  addEventListener('DOMContentLoaded', () => starts.forEach((id) => window.__r(id)));

  const isMain = ({ name }) => main.some((file) => name.endsWith(file));

  // The main script comes in two files. When one has arrived, the other is nearly here, and the
  // first screen's files may set out. What fails here is asked for again when needed.
  new PerformanceObserver((list, observer) => {
    if (!list.getEntries().some(isMain)) return;
    observer.disconnect();
    (async () => loadFiles(firstFiles()))().catch(() => {});
  }).observe({ type: 'resource', buffered: true });
}
