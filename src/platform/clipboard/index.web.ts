/*
 * Copies through the browser's clipboard; a refusal or a missing clipboard gives false, not an
 * error.
 */
import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  async copy(text) {
    try {
      await navigator.clipboard.writeText(text);
      return true;
    } catch {
      return false;
    }
  },
};
