import type { Id, OpenRecord } from '../reply';

/** The customer whom the leader orders for. */
export type Contact = OpenRecord & { user_id: Id; user_name?: string; user_phone?: string };
