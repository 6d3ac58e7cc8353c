/*
 * Serves the members' side of the wall: profiles, following and unfollowing, follower pages and
 * notifications. Routes about a member go through atMember, which finds the one named in the path
 * and derives both follow lists from the wall's single list of follows. Notifications have no
 * stored page position; the app passes the time of the last one it has to get older ones.
 */
import type { FollowRow, UserFollowStat } from '../../src/api/records/wall';
import type {
  followUser,
  getNotifications,
  getUserFollowerList,
  getUserFollowingList,
  getUserFollowStat,
  NotificationList,
  setNotificationStatus,
  unfollowUser,
  Wrapped,
} from '../../src/api/wall';
import { type ApiRoute, del, get, patch, post } from '../operation';
import { type Call, refuse } from '../router';
import { isFollowing, newestFirst, setFollow } from '../wall/book';
import { asNotification, markRead, noticesFor } from '../wall/notifications';
import { wallReader } from '../wall/reader';
import { postsOfMember } from './wallPosts';

/**
 * Shared by the follower, following and notification pages.
 */
const PAGE_SIZE = 12;

/**
 * Extends the wall reader with the member in the path. An id that is unknown or not a number is
 * refused here, so the handlers can count on found being there.
 */
function atMember(call: Call) {
  const reader = wallReader(call);
  const { wall, me, say } = reader;
  const id = Number(call.params.id);
  const found = reader.member(id) ?? refuse(400, say('यह सदस्य नहीं मिला', 'No such member'));
  // Sorted once before the two lists are filtered from it, so both run from the newest follow to
  // the oldest.
  const follows = newestFirst(wall.follows);

  // Pages count from 1: page 1 takes places 0 to 11, page 2 takes 12 to 23, and a page past the
  // end is empty. The flag in each row says whether the asking leader follows that member, not the
  // reverse.
  function rowsOf(ids: number[]): FollowRow[] {
    const start = (Number(call.params.page) - 1) * PAGE_SIZE;
    return ids.slice(start, start + PAGE_SIZE).map((one) => ({
      user: reader.member(one),
      login_user_has_followed: isFollowing(wall, me, one),
    }));
  }

  return {
    ...reader,
    id,
    found,
    followers: follows.filter(({ whom }) => whom === id).map(({ by }) => by),
    followings: follows.filter(({ by }) => by === id).map(({ whom }) => whom),
    rowsOf,
  };
}

function profile(call: Call): Wrapped<UserFollowStat> {
  const reader = atMember(call);
  const { id, me, found, followers, followings } = reader;
  return {
    data: {
      user: { ...found, user_title: found.title },
      post_count: postsOfMember(reader, id).length,
      follower_count: followers.length,
      following_count: followings.length,
      login_user_has_followed: followers.includes(me),
    },
  };
}

/**
 * Makes the handler for both routes: true follows, false unfollows. Either way the member must
 * exist and must not be the asking leader.
 */
const following = (follows: boolean) => (call: Call) => {
  const { wall, me, id, say } = atMember(call);
  if (id === me) refuse(400, say('आप खुद को फॉलो नहीं कर सकते', 'You cannot follow yourself'));
  setFollow(wall, me, id, follows);
};

function notifications(call: Call): NotificationList {
  const reader = wallReader(call);
  // A missing or unreadable time, and 0 as well, become Infinity, so the newest page is given. The
  // comparison below is strict, so the notice whose time is passed is not repeated.
  const after = Number(call.query.created_at_timestamp) || Infinity;
  const page = noticesFor(reader)
    .filter(({ at }) => at < after)
    .slice(0, PAGE_SIZE);
  // The app marks only those visited that lead to a post.
  for (const notice of page) if (notice.action_type === 'follow_user') markRead(reader, notice);
  return { results: page.map((notice) => asNotification(reader, notice)) };
}

export const wallMemberRoutes: ApiRoute[] = [
  get<typeof getUserFollowStat>('/wall/v1/community/user/:id/profile').answer(profile),
  post<typeof followUser>('/wall/v1/community/user/:id/follow').answer(following(true)),
  del<typeof unfollowUser>('/wall/v1/community/user/:id/follow').answer(following(false)),

  get<typeof getUserFollowerList>('/wall/v1/community/user/:id/followers/:page').answer((call) => {
    // The asking leader is taken out before the list is cut, so pages stay full, and is sent apart
    // as login_user. Whether she follows is read from the uncut list, where she still appears.
    const { followers, rowsOf, me, member } = atMember(call);
    return {
      data: {
        follower_list: rowsOf(followers.filter((id) => id !== me)),
        login_user_has_followed: followers.includes(me),
        login_user: member(me),
      },
    };
  }),

  get<typeof getUserFollowingList>('/wall/v1/community/user/:id/followings/:page').answer(
    (call) => {
      const { followings, rowsOf } = atMember(call);
      return { data: { following_list: rowsOf(followings) } };
    },
  ),

  get<typeof getNotifications>('/wall/v1/user/notification').answer(notifications),

  patch<typeof setNotificationStatus>('/wall/v1/user/notification/:id/visited').answer((call) => {
    const reader = wallReader(call);
    // Looks only among the reader's own notices. An id that is not there is passed over without a
    // refusal.
    const notice = noticesFor(reader).find(({ _id }) => _id === call.params.id);
    if (notice) markRead(reader, notice);
  }),
];
