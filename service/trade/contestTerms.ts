import type { Picture } from '../media/picture';
import type { Words } from '../neighbourhood/language';

export type Contest = {
  id: number;
  name: Words;
  /** Of its banner. Without them it has none. */
  colours?: Picture['colours'];
  /** Held for leaders elsewhere: those of this town may only look. */
  isViewOnly?: boolean;
  startsAt: string;
  endsAt: string;
  paysAt: string;
  slabs: { low: number; payout: number }[];
  /** The phones of the leaders who have seen their result. */
  seenBy: string[];
};
