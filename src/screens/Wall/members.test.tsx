import { act, fireEvent, screen } from '@testing-library/react-native';

import * as shares from '@/components/sharing/shares';
import { t } from '@/i18n';
import { sharing } from '@/platform/sharing';
import { NavigationService } from '@/routes/NavigationService';
import type { ScreenName } from '@/routes/tree';

import { leaderPhones } from '../../../service/neighbourhood/leaderPhones';
import { reachListEnd } from '../../../testing/pages';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { leaveAndReturn } from '../../../testing/wall';

const remote = withLocalService();

const MEENA = 102;
const KOMAL = 109;
const NOTIFICATIONS = '/wall/v1/user/notification';

const quiet = () => act(remote.quiet);

async function open(name: ScreenName, params = {}, phone: string = leaderPhones.approved) {
  await remote.signIn({ language: 'en', phone_number: phone });
  const store = await renderScreen(name, { params });
  await quiet();
  // A short list asks for its next page as soon as it is drawn.
  await quiet();
  return store;
}

describe('a profile', () => {
  test('counts a new follower, and a like', async () => {
    await open('ProfileScreen', { userId: MEENA });
    expect(screen.getByRole('button', { name: /18.*फॉलोवर्स/ })).toBeOnTheScreen();
    fireEvent.press(screen.getByText('फॉलो'));
    await screen.findByRole('button', { name: /19.*फॉलोवर्स/ });

    fireEvent.press(screen.getAllByRole('checkbox')[0]!);
    expect(screen.getByRole('checkbox', { checked: true })).toBeOnTheScreen();
    await quiet();
  });

  test('shares with two blanks before each further line', async () => {
    jest.spyOn(sharing, 'isInstalled').mockResolvedValue(true);
    const passOn = jest.spyOn(shares, 'shareTextonWhatsApp').mockResolvedValue();
    await open('ProfileScreen', { userId: 101 });
    fireEvent.press(screen.getByLabelText(/^Share/));
    await quiet();
    // The changed count redraws the short list, which asks for its next page again.
    await quiet();
    expect(passOn.mock.lastCall?.[0]).toMatch(/^\S.*\n {2}\n {2}पोस्ट.*\n {2}\n {2}पेलोरिन.*$/);
  });

  test('of a member without posts shows none of the former one’s, and reloads at a return', async () => {
    await open('ProfileScreen', { userId: MEENA });
    act(() => NavigationService.navigate('ProfileScreen', { userId: KOMAL }));
    await screen.findByText('कोई पोस्ट अपलोड नहीं की गई है |');
    await leaveAndReturn();
    await quiet();
    expect(await remote.requests(`/wall/v1/community/user/${KOMAL}/profile`)).toHaveLength(2);
  });

  test('that is the leader’s own has no follow button, also from a link', async () => {
    await open('ProfileScreen', { userId: '5001' });
    expect(screen.getByText('3 पोस्ट्स')).toBeOnTheScreen();
    expect(screen.queryByText('फॉलो')).toBeNull();
  });
});

test('the followers begin with the leader herself, and an empty page is asked for again', async () => {
  await open('UserListScreen', { type: 'Follower', userId: MEENA }, leaderPhones.feePaid);
  for (let times = 0; times < 3; times++) {
    await reachListEnd();
    await quiet();
  }
  expect(screen.getByText('(18)')).toBeOnTheScreen();
  expect(screen.getAllByRole('button')[1]).toHaveTextContent(/Anita Kumari/);
  const pages = (await remote.requests()).map(({ path }) => path.split('/followers/')[1]);
  expect(pages.filter(Boolean).join('')).toMatch(/^1233+$/);
});

describe('notifications', () => {
  test('each run of a day has its heading', async () => {
    const days = ['2024-03-08T00:01', '2024-03-07T23:59', '2024-03-07T08:00', '2023-03-08T09:00'];
    const results = days.map((day) => ({ _id: day, created_at_timestamp: Date.parse(day) }));
    await remote.answer({ method: 'GET', path: NOTIFICATIONS, body: { results }, times: 9 });
    await open('Notification');
    const headings = screen.getAllByText(/^March/).map(({ props }) => props.children);
    expect(headings).toEqual(['March 8', 'March 7', 'March 8']);
  });

  test.each([
    [/commented on your post/, 'CommentsScreen', { sender: 'NOTIFICATION_SCREEN' }],
    [/started following you/, 'ProfileScreen', { userId: expect.any(Number) }],
  ])('%s opens %s', async (words, name, params) => {
    await open('Notification');
    fireEvent.press(screen.getAllByText(words)[0]!);
    await quiet();
    expect(shownRoute()).toMatchObject({ name, params });
  });

  test('a leader without any reads so', async () => {
    await open('Notification', {}, leaderPhones.feeWaived);
    expect(screen.getByText(t('screens/Wall/Notifications/noNotifications'))).toBeOnTheScreen();
  });
});
