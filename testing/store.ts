import { startGroups, type EffectGroup } from '@/effects/handlers';
import { createAppStore } from '@/store/createAppStore';

let running: ReturnType<typeof createAppStore>[] = [];

afterEach(async () => {
  for (const { effects, persistor } of running) {
    effects.cancel();
    persistor.pause();
    await persistor.flush();
  }
  running = [];
});

/** The real store with the given effect groups, restored from the test's device. */
export async function startStore(...groups: EffectGroup[]) {
  const app = createAppStore(startGroups(groups));
  running.push(app);
  await new Promise<void>((resolve) =>
    app.persistor.subscribe(() => app.persistor.getState().bootstrapped && resolve()),
  );
  return app;
}

const realSetTimeout = setTimeout;

/** Lets everything run that waits for storage or for a promise that is already kept. */
export const settle = () => new Promise((resolve) => realSetTimeout(resolve));
