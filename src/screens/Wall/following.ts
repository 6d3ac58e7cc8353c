import type { FollowRow } from '@/api/records/wall';
import type { Id } from '@/api/reply';
import { selectIsFollowing, setFollowing } from '@/store/slices/wall';
import { store } from '@/store/store';

let presses = 0;

/** By member: the number of the last press that the service accepted. */
const lastPress = new Map<string, number>();

export function notePress(followedUserId: Id, isFollowed: boolean) {
  presses += 1;
  lastPress.set(String(followedUserId), presses);
  store.dispatch(setFollowing({ followedUserId, isFollowed }));
}

/**
 * Called before a request; what it returns stores the reply's follow flags for every button.
 * A flag that was asked for before a press is older than that press, and is left out.
 */
export function expectFollowFlags() {
  const pressesBefore = presses;

  return (rows: readonly FollowRow[]) => {
    for (const { user, login_user_has_followed } of rows) {
      if (!user?.id || (lastPress.get(String(user.id)) ?? 0) > pressesBefore) continue;
      const isFollowed = Boolean(login_user_has_followed);
      if (selectIsFollowing(store.getState(), user.id) !== isFollowed)
        store.dispatch(setFollowing({ followedUserId: user.id, isFollowed }));
    }
  };
}
