import type { EarlyReply, EarlyRequest } from './types';

type Sent = { token?: string; reply: Promise<EarlyReply> };

// Left by the built page (scripts/earlyBoot.ts).
const page = window as { earlyRequests?: Map<string, Sent> };

export const earlyRequest: EarlyRequest = {
  take(path, token) {
    const sent = page.earlyRequests?.get(path);
    page.earlyRequests?.delete(path);
    return sent && sent.token === token ? sent.reply : undefined;
  },
};
