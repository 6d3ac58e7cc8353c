/*
 * Passes the window's online and offline events to a listener as true and false until one abort
 * removes both.
 */
import type { Network } from './types';

export const network: Network = {
  subscribe(listener) {
    const listening = new AbortController();
    window.addEventListener('online', () => listener(true), { signal: listening.signal });
    window.addEventListener('offline', () => listener(false), { signal: listening.signal });
    return () => listening.abort();
  },
};
