import type { EarlyReply, EarlyRequest } from './types';

type Sent = { path: string; token?: string; reply: Promise<EarlyReply> };

// Left by the built page (scripts/earlyBoot.ts).
const page = window as { earlyBoot?: Sent };

export const earlyRequest: EarlyRequest = {
  take(path, token) {
    const sent = page.earlyBoot;
    if (sent?.path !== path) return undefined;
    delete page.earlyBoot;
    return sent.token === token ? sent.reply : undefined;
  },
};
