import type { WallNotification } from '@/api/records/wall';
import { useLatestQuestion } from '@/behaviour/useLatestQuestion';
import { useAppNavigation } from '@/routes/useAppNavigation';

import { loadPost, loadProfile } from '../loads';
import { profileParamsOf } from '../member';

/** Fetches what a notification is about and opens it. After a failure the leader stays. */
export function useOpenNotification() {
  const { navigate, isFocused } = useAppNavigation();
  const ask = useLatestQuestion();

  return ({ _id, action_type, redirection_data }: WallNotification) => {
    const { post_id, user_id } = redirection_data ?? {};
    const isLatest = ask();
    const tap = { hasLedOn: false };

    async function open<Data>(load: Promise<{ data: Data } | undefined>, go: (data: Data) => void) {
      const found = await load.catch(() => undefined);
      // A notification about both a post and a follower opens both.
      if (!found || !isLatest() || !(isFocused() || tap.hasLedOn)) return;
      tap.hasLedOn = true;
      go(found.data);
    }

    if (post_id) {
      const origin = { sender: 'NOTIFICATION_SCREEN', notificationId: _id };
      void open(loadPost(post_id), (activity) =>
        navigate('CommentsScreen', { activity, ...origin }),
      );
    }
    if (action_type === 'follow_user' && user_id)
      void open(loadProfile(user_id), ({ user }) =>
        navigate('ProfileScreen', profileParamsOf(user)),
      );
  };
}
