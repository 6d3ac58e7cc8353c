import type { Tabs } from './types';

/** On a phone the app runs once. */
export const tabs: Tabs = {
  alone: (_name, steps) => steps(),
  onStored() {},
};
