import { isLocalBuild, localOrigin } from '../settings';
import { openStream } from './stream';
import type { InboxRows } from './types';

export { recordInOutbox } from './outbox';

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
