import { del, get, type Manner, patch, post } from './client';
import { path } from './paths';
import type {
  FollowList,
  UserFollowStat,
  WallAttachment,
  WallComment,
  WallNotification,
  WallPost,
  WallUnreadData,
} from './records/wall';
import type { Id } from './reply';

const MOST_SEEN_POSTS = 200;

const QUIET = { isQuiet: true };

export type PostFilter = { last_updated_at_timestamp?: Id; page?: number };

export type PostList = { results?: WallPost[] | null };

export type Timeline = PostList & { wallDisabled?: boolean; unread_data?: WallUnreadData | null };

export type NewPost = {
  content: string;
  attachments: WallAttachment[];
  created_from_template?: boolean;
};

/** How most of the wall's replies carry their record. */
export type Wrapped<Data> = { data?: Data | null };

export type NotificationList = { results?: WallNotification[] | null };

function seenPosts(seen: readonly { uuid: Id }[]) {
  if (seen.length > MOST_SEEN_POSTS) return { post_ids_count: MOST_SEEN_POSTS };
  const post_ids = Object.fromEntries(seen.map(({ uuid }) => [uuid, true]));
  return { post_ids, post_ids_count: Object.keys(post_ids).length };
}

export const getAllPostData = (
  filter: PostFilter = {},
  seen: readonly { uuid: Id }[] = [],
  manner?: Manner,
) =>
  post<Timeline>('wall/v3/community/post-list', {
    body: { ...filter, ...seenPosts(seen) },
    touches: [],
    ...manner,
  });

export const fetchPostDataFromPostId = (postId: Id, manner?: Manner) =>
  get<Wrapped<WallPost>>(path`wall/v1/community/post/${postId}`, {}, manner);

/** Later pages begin `after` the `updated_at_ts` of the last post shown. */
export const getUserPost = (userId: Id, after?: Id, manner?: Manner) =>
  get<PostList>(
    path`wall/v1/community/user/${userId}/post-list`,
    after ? { last_updated_at_timestamp: after } : {},
    manner,
  );

export const submitPost = (newPost: NewPost) =>
  post<Wrapped<WallPost>>('wall/v2/community/post', { body: newPost, touches: ['wall'] });

export const likePost = (postId: Id) =>
  post(path`wall/v1/community/post/${postId}/like`, { touches: [] });

export const unlikePost = (postId: Id) =>
  del(path`wall/v1/community/post/${postId}/like`, { touches: [] });

export const commentPost = (postId: Id, body: { comment: string }) =>
  post<Wrapped<WallComment>>(path`wall/v1/community/post/${postId}/comment`, { body, touches: [] });

export const sharePost = (postId: Id) =>
  post(path`wall/v1/community/post/${postId}/share`, { touches: [] });

export const followUser = (userId: Id) =>
  post(path`wall/v1/community/user/${userId}/follow`, { touches: [] });

export const unfollowUser = (userId: Id) =>
  del(path`wall/v1/community/user/${userId}/follow`, { touches: [] });

export const getUserFollowStat = (userId: Id) =>
  get<Wrapped<UserFollowStat>>(path`wall/v1/community/user/${userId}/profile`);

export const getUserFollowerList = (userId: Id, page = 1) =>
  get<Wrapped<FollowList>>(path`wall/v1/community/user/${userId}/followers/${page}`);

export const getUserFollowingList = (userId: Id, page = 1) =>
  get<Wrapped<FollowList>>(path`wall/v1/community/user/${userId}/followings/${page}`);

/** Later pages begin `after` the `created_at_timestamp` of the last notification shown. */
export const getNotifications = (after?: Id) =>
  get<NotificationList>(
    'wall/v1/user/notification',
    after ? { created_at_timestamp: after, type: 'wall-notification' } : {},
  );

export const setNotificationStatus = (id: Id) =>
  patch(path`wall/v1/user/notification/${id}/visited`, { touches: [], ...QUIET });

export const startWallSession = () =>
  post<Wrapped<{ _id?: Id }>>('wall/v1/user/session/wall', { touches: [], ...QUIET });

export const endWallSession = (id: Id, endTimeMs?: number) =>
  patch(path`wall/v1/user/session/${id}/end`, {
    query: endTimeMs ? { end_time: endTimeMs } : {},
    touches: [],
    ...QUIET,
  });

export const trackPostVisitedImpression = (userId: Id, data: string[]) =>
  post(path`/analytics/wall-impression/${userId}`, {
    body: { type: 'post_visited', data },
    touches: [],
    ...QUIET,
  });
