/*
 * Runs the video list and its rows against a local service, and checks the requests sent, the
 * texts shown and the events reported. The service and the widgets are set up once, ahead of the
 * tests. Each test then opens the list or a single row, acts on it, and reads back what was
 * recorded.
 */
import { act, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';

import { t } from '@/i18n';
import { setLanguage } from '@/store/slices/auth';

import { reachListEnd, renderEntity, withWidgets } from '../../../testing/pages';
import { renderScreen } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { payloadsOf, pressButton } from '../../../testing/stories';
import { lastVideo } from '../../../testing/video';

const remote = withLocalService();
withWidgets();

const TWELVE_LESSONS = '5700';

/**
 * English is set because the tests look for English texts. The params come after the default id,
 * so a test can replace it.
 */
async function openList(params: object) {
  await remote.signIn({ language: 'en' });
  await renderScreen('TrainingVideoListing', {
    params: { cms_item_id: TWELVE_LESSONS, ...params },
    after: [setLanguage('en')],
  });
}

test('a list comes ten first, then five at a time, until a page is empty', async () => {
  await openList({ pl_title: 'Selling more' });
  await screen.findByText('How to win a contest');
  // Three arrivals at the end bring just two more requests, since the empty page stops the asking.
  for (let arrival = 0; arrival < 3; arrival++) {
    await reachListEnd();
    await act(remote.quiet);
  }
  await screen.findByText('Set a goal for each month');
  // Other items may be asked for on the same path, so only requests for this list's id are kept.
  const pages = (await remote.requests('/cms/item')).filter(
    ({ query }) => query.id === TWELVE_LESSONS,
  );
  // The offset moves by the rows received, not by the limit. The second page asks for five and
  // brings two, so the third starts at 12 and not at 15.
  expect(pages.map(({ query }) => `${query.offset}+${query.limit}`)).toEqual([
    '0+10',
    '10+5',
    '12+5',
  ]);
  expect(payloadsOf('Training List Landing')).toEqual([{ list_name: 'Selling more' }]);
});

// One reply is an error status and the other is JSON that breaks off and can't be parsed. Both
// have to end in the same offer to try again.
test.each([
  ['is refused', { status: 404 }],
  ['is cut short', { body: '{"list_items": [{' }],
])('a list without a name that %s, then turns out empty, ends its spinner', async (_, reply) => {
  await remote.answer({ method: 'GET', path: '/cms/item', ...reply });
  await openList({});
  await screen.findByText('Try again');
  // Replaces the failing answer before the button is pressed, so that the retry meets an empty
  // list.
  await remote.answer({ method: 'GET', path: '/cms/item', body: { list_items: [] } });
  await pressButton('Try again');
  await screen.findByText('No videos here yet');
  expect(screen.getByRole('heading', { name: 'Partners Training Videos' })).toBeOnTheScreen();
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(payloadsOf('Training List Landing')).toEqual([]);
});

test('a row plays its video, closes at the end, and reports the first opening only', async () => {
  const video_link = 'https://videos.example/1.mp4';
  await renderEntity({
    type: 'BANNER',
    fromTrainingVideoListing: true,
    title_ref: 'Lesson',
    video_link,
  });
  await pressButton('Lesson');
  const video = lastVideo();
  expect(video.player.source).toBe(video_link);
  video.load(20);
  video.end();
  await pressButton('Close');
  expect(screen.queryByText('Close')).toBeNull();
  // The second opening must leave the count at one, as the row is still mounted and remembers the
  // first.
  await pressButton('Lesson');
  expect(payloadsOf('Video Played')).toEqual([{ video_name: 'Lesson' }]);
});

test('a YouTube row opens the embedded player, which adds its own report at each opening', async () => {
  await renderEntity({
    type: 'BANNER',
    sub_type: 'youtube_video',
    fromTrainingVideoListing: true,
    title_ref: 'Lesson',
    video_link: 'https://youtu.be/v1b2C3d4E_-',
  });
  await pressButton('Lesson');
  expect(screen.UNSAFE_getByType(WebView).props.source.html).toMatch('/embed/v1b2C3d4E_-?');
  // One report comes from the row and one from the player. The next opening adds only the
  // player's, which makes three.
  expect(payloadsOf('Video Played')).toHaveLength(2);
  await pressButton(t('common/close'));
  expect(screen.UNSAFE_queryByType(WebView)).toBeNull();
  await pressButton('Lesson');
  expect(payloadsOf('Video Played')).toEqual(Array(3).fill({ video_name: 'Lesson' }));
});
