import type { Id, OpenRecord } from '../reply';

type Text = string | null;

/** The service sends a count now as a number, now as text: read it with `countOf`. */
export type Count = number | string | null;

export const countOf = (count: Count | undefined) =>
  Math.max(0, Number.parseInt(String(count), 10) || 0);

/** A member's role, by the `position` of a leader's record. */
export const ROLE_LABELS = {
  MANAGER: 'मैनेजर',
  DIRECTOR: 'डायरेक्टर',
  MEMBER: 'मैम्बर',
  LEADER: 'पार्टनर',
};

/** Nothing for a position that is no role. */
export const roleLabelOf = (position: unknown) =>
  Object.entries(ROLE_LABELS).find(([role]) => role === (position || 'LEADER'))?.[1];

/** The `content` of a post without a text. */
export const NO_TEXT = '_blank';

export type WallAuthor = {
  /** A leader's `user_id`. */
  id?: Id;
  name?: Text;
  image?: Text;
  /** The role's label. */
  title?: Text;
  city?: Text;
  created_at?: Text;
  updated_at?: Text;
};

export type WallAttachment = { type: 'image' | 'gif' | 'video'; url: string; meta?: OpenRecord };

export type WallComment = { comment?: Text; created_at?: Text; of_user?: WallAuthor | null };

export type WallPoll = { id?: Id; start_time?: Text; end_time?: Text };

export type WallPost = {
  uuid: string;
  type?: 'post' | 'poll';
  content?: Text;
  attachments?: WallAttachment[] | null;
  author?: WallAuthor | null;
  poll?: WallPoll | null;
  has_user_liked?: boolean;
  no_of_likes?: Count;
  no_of_comments?: Count;
  no_of_shares?: Count;
  is_reported?: boolean;
  is_reviewed?: boolean;
  login_user_has_followed?: boolean;
  comments?: WallComment[] | null;
  created_at?: Text;
  /** The next page begins after it. */
  updated_at_ts?: Id;
  // Older links, from which nothing is drawn.
  img_link?: Text;
  video_link?: Text;
  gif_link?: Text;
  own_reactions?: { like?: unknown[] | null } | null;
};

export type WallUnreadData = { notification?: { count?: Count; display_type?: Text } | null };

export type PollAnswer = { id: Id; answer?: Text; count?: Count };

export type PollData = {
  poll?: (WallPoll & { question?: Text; show_results_without_vote?: boolean }) | null;
  poll_answers?: PollAnswer[] | null;
  /** The id of the leader's answer. */
  user_vote?: Id | null;
};

export type UserFollowStat = {
  user?: (WallAuthor & { user_title?: Text }) | null;
  post_count?: Count;
  follower_count?: Count;
  following_count?: Count;
  login_user_has_followed?: boolean;
};

export type FollowRow = { user?: WallAuthor | null; login_user_has_followed?: boolean };

export type FollowList = {
  /** Without the asking leader, who is `login_user`. */
  follower_list?: FollowRow[] | null;
  following_list?: FollowRow[] | null;
  login_user_has_followed?: boolean;
  login_user?: WallAuthor | null;
};

export type WallNotification = {
  _id: Id;
  title?: Text;
  body?: Text;
  banner?: Text;
  from_user?: WallAuthor | null;
  action_type?: Text;
  redirection_data?: { post_id?: Id; user_id?: Id } | null;
  created_at_timestamp?: number;
};
