import type { OpenRecord } from '../reply';

export type SupportTreeNode = OpenRecord & { children?: SupportTreeNode[] };

/** One answer on the way to a ticket: the question, the kind of control, and what was given. */
export type TicketPayloadEntry = { dataKey: string; render?: string; value: unknown };
