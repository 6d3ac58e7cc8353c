import type { OpenRecord } from '../reply';

/** The group with the id "recent-searches" holds the leader's own searches. */
export type SearchTagGroup = OpenRecord & { id?: string | number; tags?: unknown[] };

/** What the search screen offers before anything is typed. */
export type SearchTags = {
  tags?: SearchTagGroup[];
  input_placeholder?: string;
  no_products_found_message?: string;
};
