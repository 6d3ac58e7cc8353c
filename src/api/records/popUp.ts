import type { Id, OpenRecord } from '../reply';

/** An offer that Home shows over its feed. */
export type PopUpBanner = {
  id?: Id;
  /** How often a day one phone may offer it. Without a number: never. */
  num_of_times_in_day?: number | null;
  banner_url?: string | null;
  clickable?: boolean | null;
  options?: {
    type?: 'internal' | 'external' | null;
    params?: {
      screen?: string | null;
      payload?: OpenRecord | null;
      isDynamic?: boolean | null;
      /** An address whose placeholders name fields of the leader's record. */
      linking_template?: string | null;
      linking_link?: string | null;
    } | null;
  } | null;
};
