import { getText, setText } from '@/platform/storage';

import { countVideoSession } from './useOnboardingVideo';

const COUNT = 'times_onboarding_video_shown';

test.each([
  // The limit and the stored count; then whether it is due, the new count, and the sign-up's mark.
  [2, null, true, '1', 'true'],
  [2, '1', true, '2', 'true'],
  [2, '2', false, '2', null],
  [2, 'many', false, 'many', null],
  [undefined, null, true, '1', 'true'],
  [-1, null, false, '1', 'true'],
  ['3', null, false, null, 'true'],
])('with the limit %p and the count %p, due is %p', async (limit, count, ...outcome) => {
  await setText('signupSessionVideo', 'true');
  await setText('startSession', 'true');
  if (count) await setText(COUNT, count);

  const isDue = await countVideoSession(limit);
  expect([isDue, await getText(COUNT), await getText('signupSessionVideo')]).toEqual(outcome);
  expect(await countVideoSession(limit)).toBe(false);
  expect(await getText('startSession')).toBeNull();
});
