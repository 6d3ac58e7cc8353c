/*
 * Signs in as four leaders and checks the journey each is shown: the priority of the current
 * level, the number of levels still ahead and the blacklist mark. The next level to show has to be
 * the first of those ahead, or an empty object once none is left, as for the leader on level 4.
 */
import type { LglData } from '../../src/api/records/ladder';
import { withRooms } from '../../testing/rooms';
import { leaderPhones } from '../neighbourhood/leaderPhones';

const { as } = withRooms();

test.each([
  ['approved', 1, 3, false],
  ['verifiedByCall', 0, 4, false],
  ['onTopLevel', 4, 0, false],
  ['blacklisted', 0, 4, true],
] as const)('the leader "%s" stands on level %d', async (who, priority, ahead, blacklisted) => {
  const leader = await as(leaderPhones[who]);
  const { data } = await leader.get<LglData>('/leader/lgl/my-journey');
  expect(data).toMatchObject({ currentLevel: { priority }, blacklisted });
  expect(data.inCompleteLevels).toHaveLength(ahead);
  expect(data.nextLevelToShow).toEqual(data.inCompleteLevels?.[0] ?? {});
});
