import type { Tabs } from './types';

export const tabs: Tabs = {
  async alone(name, steps) {
    // A page that came over plain http has no locks.
    const { locks } = navigator as Partial<Navigator>;
    if (!locks) return steps();
    return locks.request(name, { ifAvailable: true }, async (lock) => (lock ? steps() : undefined));
  },
  onStored(key, listener) {
    addEventListener('storage', (event) => event.key === key && listener(event.newValue));
  },
};
