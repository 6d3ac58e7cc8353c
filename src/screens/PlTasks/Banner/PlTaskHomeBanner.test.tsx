/*
 * Runs the home banner against a seeded store, with the service, downloads and sharing replaced by
 * mocks. Each test calls open first, presses a share button and then moves fake time forward to
 * see which step has happened. What went out is read back from the calls of the mocks: the files,
 * the WhatsApp texts and the posts marked as done. The texts follow their files after a delay, so
 * much here depends on exact milliseconds.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { TodayDailyTasks } from '@/api/records/task';
import { postTaskDone } from '@/api/tasks';
import { t } from '@/i18n';
import { files } from '@/platform/files';
import { links } from '@/platform/links';
import { sharing } from '@/platform/sharing';
import { NavigationService } from '@/routes/NavigationService';
import { dailyTaskActions } from '@/store/slices/plTask';

import { toasts } from '../../../../testing/feedback';
import { renderScreen, shownRoute } from '../../../../testing/screen';
import { timeToMidnight } from './dayBodies';
import { PlTaskHomeBanner } from './PlTaskHomeBanner';

jest.mock('@/api/tasks');

/**
 * A picture with a link, a video without one, and a post already done, which gets no tile.
 */
const POSTS = [
  { id: 1, banner_image: 'one.png', share_message: 'One', link: 'shop/1' },
  { id: 2, video_link: 'two.mp4', share_message: 'Two' },
  { id: 3, banner_image: 'three.png', task_done_at: 'today' },
];
const UNDER_WAY = { totalTasks: 3, doneTasks: 1, promotion: { totalTasks: 3, doneTasks: 1 } };

const text = (name: string) => t(`components/PlTaskHomeBanner/${name}`);
/**
 * Also lets promises settle, so pass(0) is enough for a step that waits on no timer.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * The place counts the tiles on view from 0, not the post IDs: share(1) sends post 2.
 */
const share = (place: number) => fireEvent.press(screen.getAllByText(text('doShare'))[place]!);
const sharedFiles = () =>
  jest.mocked(sharing.shareFiles).mock.calls.map(([one]) => one.files[0]?.source);
/**
 * Takes the text out of each opened address, up to the next &. The texts in POSTS must therefore
 * hold none.
 */
const sharedTexts = () =>
  jest
    .mocked(links.openURL)
    .mock.calls.map(([url]) => /text=([^&]*)/.exec(decodeURIComponent(url))?.[1]);
const markedIds = () => jest.mocked(postTaskDone).mock.calls.map(([{ id }]) => id);
/**
 * Looks among hidden elements too, so null means that the modal is not there at all.
 */
const modal = () =>
  screen.queryByText(t('components/PlSubTask/link'), { includeHiddenElements: true });

async function open(today: TodayDailyTasks = UNDER_WAY) {
  // The reset drops the calls of an earlier test, which markedIds would otherwise count.
  jest.mocked(postTaskDone).mockReset().mockResolvedValue({ status: 200, data: {} });
  jest.spyOn(links, 'openURL').mockResolvedValue();
  jest.spyOn(sharing, 'shareFiles').mockResolvedValue();
  jest.spyOn(sharing, 'needsTap').mockReturnValue(false);
  // Hands the source back unchanged, so that sharedFiles can tell which post a file came from.
  jest
    .spyOn(files, 'download')
    .mockImplementation(async (source, name, type) => ({ uri: '', source, name, type }));
  const after = [
    dailyTaskActions.getTodayDailyTasks.success(today),
    dailyTaskActions.getPromotionData.success({ data: POSTS }),
  ];
  await renderScreen('Home', { draw: PlTaskHomeBanner, after });
  // Fake timers start only when the screen has been drawn, so rendering still runs on real ones.
  jest.useFakeTimers();
}

afterEach(() => jest.useRealTimers());

// The rows are an untouched day with customers waiting, an untouched day without them, and a
// finished day. The last has its count as the string '3', which must still equal the total of 3.
test.each([
  [
    { totalTasks: 5, doneTasks: 0, 'abandoned-cart': { totalTasks: 2 } },
    'viewCustomersList',
    'PlTasks',
  ],
  [{ totalTasks: 3, doneTasks: 0 }, 'continueCompletingTask', 'PlTasks'],
  [{ totalTasks: 3, doneTasks: '3' }, 'seeTodayCompletedTask', 'NayaPost'],
])('%j: "%s" opens %s', async (today, label, route) => {
  await open(today);
  fireEvent.press(screen.getByText(text(label)));
  await pass(0);
  expect(shownRoute().name).toBe(route);
});

// With no tasks the banner draws nothing. At 21:59:30 there are 120.5 minutes left, cut to 120 and
// shown as 2 hours; at 23:19:30 the 40.5 left show as 40 minutes.
test('it counts hours to midnight, and then minutes', async () => {
  await open({});
  expect(screen.queryByTestId('task-banner')).toBeNull();
  const at = (hour: number, minute: number) =>
    timeToMidnight(new Date(2024, 2, 7, hour, minute, 30).getTime(), t);
  expect([at(21, 59), at(23, 19), at(23, 59)]).toEqual(['2 घंटे बचे', '40 मिनट बचे', '0 मिनट बचे']);
});

// The second share starts 1000 ms after the first. At 5999 ms neither text has gone out, and by
// 7000 ms both have, in the order of the presses and not of the tiles.
test('two shares side by side each send their own text, and mark their own post', async () => {
  await open();
  share(1);
  await pass(1000);
  share(0);
  await pass(4999);
  expect(sharedFiles()).toEqual(['two.mp4', 'one.png']);
  expect(sharedTexts()).toEqual([]);
  await pass(1001);
  expect(sharedTexts()).toEqual(['Two\n', 'One\nshop/1']);
  expect(markedIds()).toEqual([2, 1]);
  expect(modal()).toBeNull();
});

// Ten seconds away from the banner send nothing. The share is kept, and its text goes out within
// two seconds of coming back.
test('the text waits, without its modal, while another screen is on view', async () => {
  await open();
  share(0);
  act(() => NavigationService.navigate('PageNotFound'));
  await pass(10_000);
  expect(modal()).toBeNull();
  expect(sharedTexts()).toEqual([]);
  act(() => void NavigationService.goBack());
  await pass(2000);
  expect(markedIds()).toEqual([1]);
  expect(toasts()).toEqual([
    t('components/PlSubTask/sharedImage'),
    t('components/PlSubTask/sharedLink'),
  ]);
});

// The file and the text each need a tap of their own, so the loop checks them in that order:
// nothing by itself, then one share after the press.
test('a step that comes too late for a browser waits for a tap', async () => {
  await open();
  jest.spyOn(sharing, 'needsTap').mockReturnValue(true);
  share(1);
  for (const shared of [sharedFiles, sharedTexts]) {
    await pass(10_000);
    expect(shared()).toEqual([]);
    fireEvent.press(screen.getByText(t('components/PlSubTask/shareWhatsapp')));
    await pass(0);
    expect(shared()).toHaveLength(1);
  }
});

test('a video that cannot be fetched is neither shared nor marked', async () => {
  await open();
  jest.mocked(files.download).mockRejectedValue(new Error('Offline'));
  share(1);
  await pass(10_000);
  expect([sharedFiles(), sharedTexts(), markedIds()]).toEqual([[], [], []]);
});

// Unlike a video, a missing picture does not stop the text. The post is not marked, as its picture
// was never shared.
test('a picture that cannot be fetched is told, and its post stays open after the text', async () => {
  await open();
  jest.mocked(files.download).mockRejectedValue(new Error('Offline'));
  share(0);
  await pass(10_000);
  expect([sharedFiles(), sharedTexts(), markedIds()]).toEqual([[], ['One\nshop/1'], []]);
  expect(toasts()).toContain(t('components/PlSubTask/imageMissing'));
  expect(modal()).toBeNull();
});
