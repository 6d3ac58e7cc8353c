/*
 * Checks that changing one entry of the wall's state leaves its other entries alone.
 */
import { stateAfter } from '../../../testing/state';
import { addImpressionPosts, setFollowing, setPoll } from './wall';

const poll = (id: number, votes: number) => ({ poll: { id }, votes });
const follow = (followedUserId: number | string, isFollowed: boolean) =>
  setFollowing({ followedUserId, isFollowed });

// Poll 1 is replaced, poll 2 stays, and `setPoll()` without a poll changes nothing. The ids 5 and
// '5' meet in one entry, since object keys are strings.
test.each([
  [
    'polls',
    [setPoll(poll(1, 3)), setPoll(poll(2, 0)), setPoll(poll(1, 4)), setPoll()],
    { 1: poll(1, 4), 2: poll(2, 0) },
  ],
  ['following', [follow(5, true), follow(6, true), follow('5', false)], { 5: false, 6: true }],
  [
    'impressionPostIds',
    [addImpressionPosts([{ uuid: 'a' }]), addImpressionPosts([{ uuid: 'b' }])],
    [{ uuid: 'a' }, { uuid: 'b' }],
  ],
] as const)('a change to %s keeps what it does not name', (field, actions, expected) => {
  expect(stateAfter(...actions).wall[field]).toEqual(expected);
});
