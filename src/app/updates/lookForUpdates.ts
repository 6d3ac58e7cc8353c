import { loadNewestBuild, updateByItself } from '@/effects/updates/updater';
import { appState } from '@/platform/appState';
import { links } from '@/platform/links';
import { updates } from '@/platform/updates';
import type { RootState } from '@/store/rootReducer';
import { selectCurrentRouteName } from '@/store/slices/navigation';

const HOME = 'Home';
const PAUSE_MS = 10 * 60_000;

type Store = { getState(): RootState; subscribe(listener: () => void): () => void };

/** Looks at the start and on Home, where a restart costs the leader nothing. Returns the way to stop. */
export function lookForUpdates(store: Store) {
  let route = selectCurrentRouteName(store.getState());
  let isOnFirstScreen = true;
  let nextLookAt = Date.now() + PAUSE_MS;

  async function look() {
    nextLookAt = Date.now() + PAUSE_MS;
    const outcome = await updateByItself(() => isOnFirstScreen || route === HOME);
    if (outcome === 'putOff') nextLookAt = 0;
  }

  const stopFollowingRoutes = store.subscribe(() => {
    const former = route;
    route = selectCurrentRouteName(store.getState());
    if (route === former) return;
    if (former) isOnFirstScreen = false;
    if (route === HOME && Date.now() >= nextLookAt) void look();
  });
  const stopFollowingAppState = appState.subscribe((state) => {
    if (state === 'active' && route === HOME) void look();
  });
  // A newer build has replaced the script. Unasked, the app restarts only once for that build.
  const stopHearingOfScripts = updates.onMissingScript(
    (hasPressed) => void (hasPressed ? loadNewestBuild() : updateByItself(() => true)),
  );
  // A restart would lose the link that the leader came for.
  links.getInitialURL().then((link) => (link ? undefined : look()), look);

  return () => {
    stopFollowingRoutes();
    stopFollowingAppState();
    stopHearingOfScripts();
  };
}
