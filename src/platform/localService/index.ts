import { isLocalBuild, localOrigin } from '../settings';
import { openStream } from './stream';
import type { InboxRows, OutboxKind } from './types';

let lastDelivery: Promise<unknown> = Promise.resolve();

/** A stand-in records what it was told; rows arrive in order. Does nothing in a real build. */
export function recordInOutbox(kind: OutboxKind, fields: object): void {
  if (!isLocalBuild) return;
  const body = JSON.stringify({ ...fields, kind });
  const headers = { 'Content-Type': 'application/json' };
  lastDelivery = lastDelivery
    .then(() => fetch(`${localOrigin}/_local/outbox`, { method: 'POST', headers, body }))
    .catch(() => {});
}

const listeners = new Set<(row: { kind: string }) => void>();
let isListening = false;

/** Hears what the phone page sends to the running app. Hears nothing in a real build. */
export function onInbox<Kind extends keyof InboxRows>(
  kind: Kind,
  listener: (row: InboxRows[Kind]) => void,
): () => void {
  if (isLocalBuild && !isListening) {
    isListening = true;
    openStream(`${localOrigin}/_local/inbox`, (json) => {
      const row = JSON.parse(json);
      for (const hear of [...listeners]) hear(row);
    });
  }
  const hear = (row: { kind: string }) => {
    if (row.kind === kind) listener(row as InboxRows[Kind] & typeof row);
  };
  listeners.add(hear);
  return () => void listeners.delete(hear);
}
