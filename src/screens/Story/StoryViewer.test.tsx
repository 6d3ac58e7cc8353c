/*
 * Drives the whole story screen through its buttons, its progress bar, its media and the cube's
 * touch handlers, and checks what runs, what is reported and where the app ends up. The lists
 * given to openStories become the faces of the cube, and its second argument picks the one to
 * open. The runningBar helper gives the duration of the bar that is running, or undefined while
 * none runs, which is how the tests tell a held story from a running one.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { CmsEntity } from '@/api/records/entity';
import { shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';
import { appState } from '@/platform/appState';
import { NavigationService } from '@/routes/NavigationService';
import { selectViewedStories } from '@/store/slices/misc';

import { shownRoute } from '../../../testing/screen';
import { openStories, payloadsOf, pressButton } from '../../../testing/stories';
import { lastVideo } from '../../../testing/video';

// Nothing leaves the app when Share is pressed, so the test must play the return itself.
jest.mock('@/components/sharing/shareOnWhatsapp');

/** Without media, its bar runs at once. */
const story = (pl_title: string, fields: CmsEntity = {}): CmsEntity => ({ pl_title, ...fields });
const picture = { sub_type: 'full_background', image_link: 'https://pictures.example/1.png' };
const video = { sub_type: 'video_card_with_details', video_link: 'https://videos.example/1.mp4' };
const linked = { link: 'https://link.example/?app_screen=Search', link_type: 'INTERNAL' };
const sharing = (PL = {}) => ({ sharingTemplates: { PL, CX: {} } });

const seen = () => payloadsOf('Story Viewed').map(({ story_name }) => story_name);
const isSpinning = () => screen.queryByRole('progressbar') !== null;

test('stories run one after another, a list counts as watched at its last, and the end closes', async () => {
  const { store, runningBar, finishBar } = await openStories([
    [story('a', { autoscroll_millisecond: 0 }), story('b', { autoscroll_millisecond: 8000 })],
    [story('c')],
  ]);
  const watched = () => selectViewedStories(store.getState());
  // A duration of 0 falls back to 5000. Nothing is watched yet, since 'a' is not the last story of
  // its list.
  expect([runningBar(), watched()]).toEqual([5000, []]);
  await finishBar();
  expect([runningBar(), watched()]).toEqual([8000, [1]]);
  await finishBar();
  // 'c' is both first and last in its list, so the list counts as watched as soon as it is shown.
  expect(watched()).toEqual([1, 2]);
  await finishBar();
  expect(seen()).toEqual(['a', 'b', 'c']);
  expect(shownRoute().name).toBe('Home');
});

test('a step back finds a list where it was left, and does nothing before the very first', async () => {
  await openStories([[story('a'), story('b')], [story('c')]]);
  for (const step of ['Next', 'Next', 'Previous', 'Previous', 'Previous']) {
    await pressButton(`${step} story`);
  }
  // The first list comes back at 'b', where it was left, and each return reports the story again.
  // The fifth press adds nothing.
  expect(seen()).toEqual(['a', 'b', 'c', 'b', 'a']);
  expect(shownRoute().name).toBe('Story');
});

test.each([
  ['fails', undefined],
  ['is cut short', '{"list_items": [{'],
])(
  'a list that %s has no spinner, leaves the others, and can be asked for again',
  async (_, reply) => {
    const lists = [reply, [story('b')]];
    await openStories(lists);
    expect(isSpinning()).toBe(false);
    await pressButton('Next story');
    await pressButton('Previous story');
    // The array is changed in place, so asking again for the first list now brings a story.
    lists[0] = [story('a')];
    await pressButton('Try again');
    // A list that failed still reports a view, without a story name, each time it is entered.
    expect(seen()).toEqual([undefined, 'b', undefined, 'a']);
  },
);

test('a list without stories says so', async () => {
  await openStories([[]]);
  expect(screen.getByText('No stories here yet')).toBeOnTheScreen();
  expect(screen.queryByText('Try again')).toBeNull();
});

test.each<[string, CmsEntity, () => unknown]>([
  ['a picture’s end', picture, () => fireEvent(screen.getByTestId('story-picture'), 'loadEnd')],
  ['a video that loads', video, () => lastVideo().load(60)],
  [
    'a video that fails',
    video,
    () => act(() => lastVideo().player.emit('statusChange', { status: 'error' })),
  ],
])('the bar waits for %s', async (_, media, endLoading) => {
  const { runningBar } = await openStories([[story('a', media)]]);
  expect([isSpinning(), runningBar()]).toEqual([true, undefined]);
  // A failed video ends the wait as well, so broken media cannot hold up the list.
  await endLoading();
  expect([isSpinning(), runningBar()]).toEqual([false, 5000]);
});

test.each<[CmsEntity, string, string]>([
  [{ ...linked, ...sharing() }, 'yes', 'yes'],
  [{ ...linked, ...sharing(), sub_type: 'full_background_no_cta' }, 'no', 'no'],
  [{ ...linked, ...sharing(), sub_type: 'full_background_without_share' }, 'yes', 'no'],
  [{ link: linked.link, sharingTemplates: { CX: {} } }, 'no', 'no'],
  [{ sharingTemplates: { PL: {} } }, 'no', 'no'],
])('the buttons of %j: details %s, share %s', async (fields, details_button, share_button) => {
  await openStories([[story('a', fields)]]);
  const shows = (name: string) => (screen.queryByRole('button', { name }) ? 'yes' : 'no');
  // One sub_type takes away both buttons and the other only Share. A link without a link_type
  // brings no details, and the last two rows, each with only one of the two templates, bring no
  // Share.
  expect([shows('View details'), shows('Share')]).toEqual([details_button, share_button]);
  expect(payloadsOf('Story Viewed')).toMatchObject([{ details_button, share_button }]);
});

/**
 * Positions count from 0, so the second list has position 1 although its name is 'List 2'.
 */
const placed = {
  list_name: 'List 2',
  story_name: 'a',
  story_position: 0,
  list_position: 1,
  current_list_position: 1,
};

// With an image, the link is added to the message and the event carries only the list's name.
// Without one, the link is left out and the event tells the story and its place too.
test.each([
  [
    { template: 'Ask $$leaderName, $$leaderName', image_link: 'p.png' },
    { message: 'Ask Sunita, $$leaderName \n shop/1', image: 'p.png' },
    { list_name: 'List 2' },
  ],
  [{ template: 'Ask $$leaderName' }, { message: 'Ask Sunita' }, placed],
  [{}, { message: '' }, placed],
])('sharing %j holds the story until the app is back', async (template, shared, payload) => {
  // Spied on before the screen opens, so that listeners added from then on are caught and can be
  // called below.
  const subscribe = jest.spyOn(appState, 'subscribe');
  const stories = [story('a', { ...sharing(template), sharingLink: 'shop/1' })];
  const { runningBar } = await openStories([[], stories], 1);
  await pressButton('Share');
  expect(jest.mocked(shareOnWhatsapp).mock.calls).toEqual([[shared]]);
  expect(payloadsOf('Story Shared')).toEqual([payload]);
  expect(runningBar()).toBeUndefined();
  // Tells every listener that the app is active again, which ends the hold.
  act(() => subscribe.mock.calls.forEach(([hear]) => hear('active')));
  expect(runningBar()).toBe(5000);
});

test('the details open over a held story, which runs on at the return', async () => {
  const { runningBar } = await openStories([[], [story('a')], [story('b', linked)]], 1);
  await pressButton('Next story');
  await pressButton('View details');
  expect([shownRoute().name, runningBar()]).toEqual(['Search', undefined]);
  expect(payloadsOf('Story Viewed').at(-1)).toMatchObject({ list_position: 2 });
  // For this third list list_position is 3, counted from 1, while current_list_position and the
  // 'Story Viewed' event count from 0 and give 2.
  expect(payloadsOf('Story See Details')).toMatchObject([
    { list_position: 3, current_list_position: 2 },
  ]);
  await act(async () => NavigationService.goBack());
  expect(runningBar()).toBe(5000);
});

test('a drag that the system cancels ends its pause and stays on the list', async () => {
  const { runningBar } = await openStories([[story('a')], [story('b')]]);
  const cube = () => screen.getByTestId('story-cube').props;
  act(() => void cube().onResponderGrant());
  expect(runningBar()).toBeUndefined();
  // The system took the touch away, so no release follows. The bar may run only once the cube has
  // come to rest, hence the wait below.
  act(() => void cube().onResponderTerminate());
  await waitFor(() => expect(runningBar()).toBe(5000));
  expect(seen()).toEqual(['a']);
});
