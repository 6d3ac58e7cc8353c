import type { Action } from '@reduxjs/toolkit';

import { type EffectGroup, startGroups } from '@/effects/handlers';
import { createAppStore } from '@/store/createAppStore';

let running: ReturnType<typeof createAppStore>[] = [];
let told: Action[] = [];

afterEach(async () => {
  for (const { effects, persistor } of running) {
    effects.cancel();
    persistor.pause();
    await persistor.flush();
  }
  running = [];
  told = [];
});

/** Sends the actions to this test's store, whether it has been started yet or not. */
export function tellEveryStore(...actions: Action[]) {
  told.push(...actions);
  for (const { store } of running) actions.forEach((action) => store.dispatch(action));
}

/** The real store with the given effect groups, restored from the test's device. */
export async function startStore(...groups: EffectGroup[]) {
  const app = createAppStore(startGroups(groups));
  running.push(app);
  await new Promise<void>((resolve) =>
    app.persistor.subscribe(() => app.persistor.getState().bootstrapped && resolve()),
  );
  told.forEach((action) => app.store.dispatch(action));
  return app;
}

const realSetTimeout = setTimeout;

/** Lets everything run that waits for storage or for a promise that is already kept. */
export const settle = () => new Promise((resolve) => realSetTimeout(resolve));
