import { selectIsFollowing } from '@/store/slices/wall';

import { startStore } from '../../../testing/store';
import { expectFollowFlags, notePress } from './following';

test('a flag that was asked for before a press does not undo it', async () => {
  const { store } = await startStore();
  const storeFlags = expectFollowFlags();
  notePress(1, true);
  storeFlags([{ user: { id: '1' } }, { user: { id: 2 }, login_user_has_followed: true }]);
  expect([1, 2].map((id) => selectIsFollowing(store.getState(), id))).toEqual([true, true]);
});
