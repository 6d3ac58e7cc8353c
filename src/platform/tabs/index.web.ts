import type { Tabs } from './types';

const nothingToFree = () => {};

export const tabs: Tabs = {
  async hold(name) {
    // A page that came over plain http has no locks.
    const { locks } = navigator as Partial<Navigator>;
    if (!locks) return nothingToFree;
    return new Promise((answer) => {
      const untilFreed = (lock: Lock | null) =>
        lock ? new Promise<void>((free) => answer(free)) : answer(undefined);
      locks.request(name, { ifAvailable: true }, untilFreed).catch(() => answer(nothingToFree));
    });
  },
  onStored(key, listener) {
    addEventListener('storage', (event) => event.key === key && listener(event.newValue));
  },
};
