import type { EarlyReply, EarlyRequest } from './types';

type Sent = { token?: string; reply: Promise<EarlyReply> };

// Left by the built page (scripts/earlyBoot.ts).
const page = window as { earlyRequests?: Map<string, Sent> };

/** Whoever asks later than this wants to know how things stand now. */
const FRESH_FOR_MS = 60_000;

export const earlyRequest: EarlyRequest = {
  take(path, token) {
    const sent = page.earlyRequests?.get(path);
    page.earlyRequests?.delete(path);
    const isFresh = performance.now() < FRESH_FOR_MS;
    return isFresh && sent?.token === token ? sent?.reply : undefined;
  },
};
