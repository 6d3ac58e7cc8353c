import { del, get, patch, post } from './client';
import { path } from './paths';
import type { Id, OpenRecord } from './reply';

const MOST_SEEN_POSTS = 200;

export type PostFilter = { last_updated_at_timestamp?: Id; page?: number };

export type Timeline = { results?: OpenRecord[]; wallDisabled?: boolean; unread_data?: OpenRecord };

export type NewPost = {
  content: string;
  attachments: { type: 'image' | 'gif' | 'video'; url: string; meta: OpenRecord }[];
  created_from_template?: unknown;
};

export type MemberProfile = {
  user?: OpenRecord;
  post_count?: number;
  follower_count?: number;
  following_count?: number;
  login_user_has_followed?: boolean;
  stats?: unknown;
};

export type FollowLists = {
  follower_list?: OpenRecord[];
  following_list?: OpenRecord[];
  login_user_has_followed?: unknown;
  login_user?: unknown;
};

function seenPosts(seen: { uuid: Id }[]) {
  if (seen.length > MOST_SEEN_POSTS) return { post_ids_count: MOST_SEEN_POSTS };
  const post_ids = Object.fromEntries(seen.map(({ uuid }) => [uuid, true]));
  return { post_ids, post_ids_count: Object.keys(post_ids).length };
}

export const getAllPostData = (filter: PostFilter = {}, seen: { uuid: Id }[] = []) =>
  post<Timeline>('wall/v3/community/post-list', { ...filter, ...seenPosts(seen) });

export const fetchPostDataFromPostId = (postId: Id) =>
  get<{ data?: OpenRecord }>(path`wall/v1/community/post/${postId}`);

/** Later pages begin `after` the `updated_at_ts` of the last post shown. */
export const getUserPost = (userId: Id, after?: Id) =>
  get<{ results?: OpenRecord[] }>(
    path`wall/v1/community/user/${userId}/post-list`,
    after ? { last_updated_at_timestamp: after } : {},
  );

export const submitPost = (newPost: NewPost) => post<OpenRecord>('wall/v2/community/post', newPost);

export const likePost = (postId: Id) => post(path`wall/v1/community/post/${postId}/like`);

export const unlikePost = (postId: Id) => del(path`wall/v1/community/post/${postId}/like`);

export const commentPost = (postId: Id, body: { comment: string }) =>
  post<{ data?: OpenRecord }>(path`wall/v1/community/post/${postId}/comment`, body);

export const sharePost = (postId: Id) => post(path`wall/v1/community/post/${postId}/share`);

export const followUser = (userId: Id) => post(path`wall/v1/community/user/${userId}/follow`);

export const unfollowUser = (userId: Id) => del(path`wall/v1/community/user/${userId}/follow`);

export const getUserFollowStat = (userId: Id) =>
  get<{ data?: MemberProfile }>(path`wall/v1/community/user/${userId}/profile`);

export const getUserFollowerList = (userId: Id, page = 1) =>
  get<{ data?: FollowLists }>(path`wall/v1/community/user/${userId}/followers/${page}`);

export const getUserFollowingList = (userId: Id, page = 1) =>
  get<{ data?: FollowLists }>(path`wall/v1/community/user/${userId}/followings/${page}`);

/** Later pages begin `after` the `created_at_timestamp` of the last notification shown. */
export const getNotifications = (after?: Id) =>
  get<{ results?: OpenRecord[] }>(
    'wall/v1/user/notification',
    after ? { created_at_timestamp: after, type: 'wall-notification' } : {},
  );

export const setNotificationStatus = (id: Id) =>
  patch(path`wall/v1/user/notification/${id}/visited`);

export const startWallSession = () => post<{ data?: { _id?: Id } }>('wall/v1/user/session/wall');

export const endWallSession = (id: Id, endTimeMs?: number) =>
  patch(path`wall/v1/user/session/${id}/end`, endTimeMs ? { end_time: endTimeMs } : {});

export const trackPostVisitedImpression = (userId: Id, data: unknown[]) =>
  post(path`/analytics/wall-impression/${userId}`, { type: 'post_visited', data });
