import { recordInOutbox } from '@/platform/localService';
import type { OutboxKind } from '@/platform/localService/types';

/** What the stand-ins of that kind were told during this test. */
export function outbox(kind: OutboxKind) {
  const rows = jest.mocked(recordInOutbox).mock.calls.filter(([rowKind]) => rowKind === kind);
  return rows.map(([, fields]) => fields as Record<string, unknown>);
}
