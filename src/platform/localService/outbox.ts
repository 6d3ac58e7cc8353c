import { isLocalBuild, localOrigin } from '../settings';
import type { OutboxKind } from './types';

const waiting: string[] = [];
let isSending = false;

const DELIVERY_TIME_OUT_MS = 15_000;

async function postRows(rows: string[], options: RequestInit): Promise<boolean> {
  const reply = await fetch(`${localOrigin}/_local/outbox`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: `[${rows.join()}]`,
    ...options,
  });
  // A browser keeps a reply that nobody reads for as long as the page lives.
  await reply.text();
  return reply.ok;
}

/** One request at a time takes all that waits, so that the app's own calls keep the network. */
async function sendWaiting() {
  isSending = true;
  // The rows of one event travel together.
  await Promise.resolve();
  while (waiting.length > 0) {
    await postRows(waiting.splice(0), { priority: 'low' }).catch(() => {});
  }
  isSending = false;
}

function toJson(row: object) {
  const parents: unknown[] = [];
  return JSON.stringify(row, function (this: Record<string, unknown>, key, value) {
    // Read from the parent, before its `toJSON`: a failed request would tell its session token.
    const original = this[key];
    if (original instanceof Error) return { name: original.name, message: original.message };
    if (typeof value !== 'object' || value === null) return value;
    parents.length = parents.indexOf(this) + 1;
    if (parents.includes(value)) return '[circular]';
    parents.push(value);
    return value;
  });
}

/** A stand-in records what it was told; rows arrive in order. Does nothing in a real build. */
export function recordInOutbox(kind: OutboxKind, fields: object): void {
  if (!isLocalBuild) return;
  waiting.push(toJson({ ...fields, kind }));
  if (!isSending) void sendWaiting();
}

/** For a row that the local service must know before the app goes on. True once it has arrived. */
export async function deliverToOutbox(kind: OutboxKind, fields: object): Promise<boolean> {
  if (!isLocalBuild) return false;
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), DELIVERY_TIME_OUT_MS);
  try {
    return await postRows([toJson({ ...fields, kind })], { signal: patience.signal });
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
}
