import type { DeviceStores, TextStore } from './types';

const local: TextStore = {
  getItem: async (key) => localStorage.getItem(key),
  setItem: async (key, text) => localStorage.setItem(key, text),
  removeItem: async (key) => localStorage.removeItem(key),
};

export const stores: DeviceStores = { plain: local, secret: local };
