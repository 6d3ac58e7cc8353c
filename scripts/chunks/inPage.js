// Stands in the built page. It loads the app's scripts, starts the app, and says what happens when one
// doesn't arrive, or a page comes in its place: a hotspot's, or the host's own for a missing file. The
// two main scripts are asked for again with growing pauses, then the page itself says that the app
// can't run. Of any other the import fails, so that its screen offers to try again, and the app looks
// for a newer build (`platform/updates`): this one's files may have been deleted.
{
  const { folder, main, english, starts, files, imports, first } = window.appChunks;
  const PAUSES_MS = [1000, 2000, 4000, 8000];
  const loading = new Map();
  const stored = (key) => {
    try {
      return localStorage[key];
    } catch {
      // The browser is to keep nothing. The app can live with that.
      return undefined;
    }
  };

  const loadScript = (name) =>
    new Promise((resolve, reject) => {
      const script = document.createElement('script');
      script.src = folder + name;
      script.onerror = () => {
        script.remove();
        const error = new Error(`${name} could not be loaded`);
        reject(Object.assign(error, { name: 'AsyncRequireError' }));
      };
      // Set by the file's last line (resplit.ts).
      script.onload = () => (script.hasRun ? resolve() : script.onerror());
      document.head.append(script);
    });

  async function loadPatiently(name) {
    for (const pause of PAUSES_MS) {
      try {
        return await loadScript(name);
      } catch {
        await new Promise((resolve) => setTimeout(resolve, pause));
      }
    }
    return loadScript(name);
  }

  function loadOnce(index) {
    if (!loading.has(index)) {
      const loaded = loadScript(files[index]);
      loading.set(index, loaded);
      // Forgotten, so that trying again asks again.
      loaded.catch(() => loading.delete(index));
    }
    return loading.get(index);
  }

  const loadFiles = (indexes) => Promise.all(indexes.map(loadOnce));

  window.appChunks.load = (moduleId) => {
    // On a bad line, her press is long past when the failure is known.
    const detail = { hasPressed: navigator.userActivation?.isActive };
    const loaded = loadFiles(imports[moduleId] ?? []);
    loaded.catch(() => dispatchEvent(new CustomEvent('missingscript', { detail })));
    return loaded;
  };

  const mainScripts = main.map(loadPatiently);

  // Hindi is in the main script. Who reads English needs those texts as much: "no internet" is one.
  if (stored('root')?.includes('\\"language\\":\\"en\\"')) {
    for (const index of english) loading.set(index, loadPatiently(files[index]));
  }

  Promise.all([...mainScripts, ...loading.values()]).then(
    () => starts.forEach((id) => window.__r(id)),
    () => document.getElementById('failure').removeAttribute('hidden'),
  );

  // When one has arrived, the other is nearly here, and the first screen's files may set out. What
  // fails here is asked for again when needed.
  Promise.any(mainScripts)
    .then(() => loadFiles(stored('user_token') ? first.signedIn : first.signedOut))
    .catch(() => {});
}
