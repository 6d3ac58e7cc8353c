import type { Id } from '../reply';

/** The customer whom the leader orders for. */
export type Contact = {
  user_id: Id;
  user_name?: string;
  user_phone?: string;
  /** Set on the phone, for someone who was made a customer there. */
  saved?: boolean;
};
