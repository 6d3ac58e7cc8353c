import { getText, USER_TOKEN } from '@/platform/storage';

import type { Change } from './changes';

/** What the client needs of the app above it. */
export type AppHooks = {
  storedToken(): string | null;
  showMessage(text: string, bottom?: number): void;
  signOut(): void;
  reportError(error: unknown): void;
  /**
   * Called as a write goes out. What it returns is called once the write has ended: whatever shows one
   * of these then loads again. That gives the count of changes up to which the answer is current.
   */
  beginWrite(changes: readonly Change[]): () => number;
};

let app: AppHooks | undefined;

export function handToClient(hooks: AppHooks | undefined) {
  app = hooks;
}

export const appHooks = () => app;

/** The session token: the store's, else the device's (the store may not be restored yet). */
export async function getTokenZ(): Promise<string | undefined> {
  return app?.storedToken() || (await getText(USER_TOKEN)) || undefined;
}

/** The token on the device, for the service's own web pages. Nothing when it can't be read. */
export async function getToken(): Promise<{ token: string } | undefined> {
  let isUnreadable = false;
  const token = await getText(USER_TOKEN, (error) => {
    isUnreadable = true;
    app?.reportError(error);
  });
  return isUnreadable ? undefined : { token: token ?? '' };
}
