import type { Id } from '../reply';

/** The group with the id "recent-searches" holds the leader's own searches. */
export type SearchTagGroup = {
  id?: Id;
  title?: string;
  category_url?: string;
  icon?: string | null;
  /** The colours of the group's block, and of its keywords. */
  view_bg?: string | null;
  text_bg?: string | null;
  tags?: unknown[];
};

/** What the search screen offers before anything is typed. */
export type SearchTags = {
  tags?: SearchTagGroup[];
  input_placeholder?: string;
  no_products_found_message?: string;
};
