import type { Tabs } from './types';

/** On a phone the app runs once. */
export const tabs: Tabs = {
  hold: async () => () => {},
  onStored() {},
};
