import { isLocalBuild, localOrigin } from '../settings';
import { openStream } from './stream';
import type { InboxRows } from './types';

export { deliverToOutbox, recordInOutbox } from './outbox';

const listeners = new Set<(row: { kind: string }) => void>();
let isListening = false;

/** The local service's SMS overtakes its reply, and so comes before the screen that reads it. */
let unreadSms: { row: { kind: string }; arrivedAt: number } | undefined;
const SMS_KEPT_MS = 10_000;

/** Hears what the phone page sends to the running app. Hears nothing in a real build. */
export function onInbox<Kind extends keyof InboxRows>(
  kind: Kind,
  listener: (row: InboxRows[Kind]) => void,
): () => void {
  if (isLocalBuild && !isListening) {
    isListening = true;
    openStream(`${localOrigin}/_local/inbox`, (json) => {
      const row = JSON.parse(json);
      if (row.kind === 'sms') unreadSms = { row, arrivedAt: Date.now() };
      for (const hear of [...listeners]) hear(row);
    });
  }
  const hear = (row: { kind: string }) => {
    if (row.kind !== kind) return;
    if (row === unreadSms?.row) unreadSms = undefined;
    listener(row as InboxRows[Kind] & typeof row);
  };
  listeners.add(hear);
  if (unreadSms && Date.now() - unreadSms.arrivedAt < SMS_KEPT_MS) hear(unreadSms.row);
  return () => void listeners.delete(hear);
}
