import { act, fireEvent, screen } from '@testing-library/react-native';

import { withEarlyJourney } from '../../../../testing/earlyJourney';
import { outbox } from '../../../../testing/outbox';
import { openRoutes } from '../../../../testing/screen';
import { lastVideo } from '../../../../testing/video';

const CONTINUE = 'Chaliye! aage badhte hein';
const REPLAY = 'Dobara video dekhein';

const { open, press } = withEarlyJourney('FullPageVideoModal');

afterEach(() => jest.useRealTimers());

/**
 * Waits for the player's controls first, since the video is shown only after a short delay. It has
 * to be called again after a replay, which mounts a new player.
 */
async function playingVideo() {
  await screen.findByLabelText(/controls/i);
  return lastVideo();
}

test('the video ends on the welcome page, can be watched again, and gives way to the quiz', async () => {
  await open();
  expect(screen.queryByText(CONTINUE)).toBeNull();
  (await playingVideo()).end();
  await press(REPLAY);
  expect(screen.queryByText(CONTINUE)).toBeNull();
  (await playingVideo()).end();
  await press(CONTINUE);

  expect(openRoutes()).toEqual(['OnBoardingQuestionaire']);
  // A replay gives no second "Video Started", because that event belongs to the mount of the
  // screen.
  expect(outbox('event').map(({ name }) => name)).toEqual([
    'Video Started',
    'Video completed',
    'Video Dobara Dekhe',
    'Video completed',
    'Video Aage Badhe',
  ]);
});

test("a video that can't be played leaves the way on open, and doesn't count as watched", async () => {
  await open();
  const { player } = await playingVideo();
  act(() => void player.emit('statusChange', { status: 'error' }));
  expect(screen.getByText(CONTINUE)).toBeOnTheScreen();
  expect(outbox('event').map(({ name }) => name)).toEqual(['Video Started']);
});

test.each([
  ['that has not begun to load after 15 s gives way', false],
  ['that has loaded plays on', true],
])('a video %s', async (_what, loads) => {
  await open();
  // Ending the first video on the real clock gets the start delay out of the way. The fake clock
  // then covers only the load limit that the replay starts.
  (await playingVideo()).end();
  jest.useFakeTimers();
  fireEvent.press(screen.getByText(REPLAY));
  if (loads) act(() => void lastVideo().player.emit('sourceLoad', { duration: 60 }));

  // One millisecond before the limit nothing may change in either case. The next one brings the
  // end page, unless the load has stopped the timer.
  act(() => jest.advanceTimersByTime(14_999));
  expect(screen.queryByText(CONTINUE)).toBeNull();
  act(() => jest.advanceTimersByTime(1));
  expect(screen.queryByText(CONTINUE) === null).toBe(loads);
});

test('without a video there is only the way on', async () => {
  await open({ journey: { videoScreen: null } });
  expect(screen.getByText(CONTINUE)).toBeOnTheScreen();
  expect(screen.queryByText(REPLAY)).toBeNull();
});
