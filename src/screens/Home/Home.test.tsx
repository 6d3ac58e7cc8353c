import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { lifecycle } from '@/platform/lifecycle';
import { getText, setText } from '@/platform/storage';
import { NavigationService } from '@/routes/NavigationService';
import { setBranchIoParams } from '@/store/slices/auth';
import { failureSyncUser, selectSyncStatus, successSyncUser } from '@/store/slices/configReducer';
import { selectHomeMounted } from '@/store/slices/misc';

import { lastAlert, pressInAlert } from '../../../testing/feedback';
import { withHome } from '../../../testing/home';
import { pressBackKey, renderScreen, shownRoute } from '../../../testing/screen';
import { HomePageSkeleton } from './HomePageSkeleton';

const { remote, openHome, quiet } = withHome();

const leaveHome = () => act(() => NavigationService.navigate('Search'));
const returnHome = () => act(() => void NavigationService.goBack());

test('a failed sync offers another try; a rating that arrives after Home opens nothing', async () => {
  const store = await renderScreen('Home');
  expect(screen.getByTestId('home-skeleton')).toBeOnTheScreen();

  act(() => void store.dispatch(failureSyncUser(new Error('no network'))));
  expect(screen.queryByTestId('home-skeleton')).toBeNull();
  fireEvent.press(screen.getByText('Try again'));
  expect(selectSyncStatus(store.getState())).toBe('FETCHING');
  expect(screen.queryByTestId('home_visivle')).toBeNull();

  const boot = { checkPlOrderRating: true, homePage: { list_items: [null] } };
  act(() => void store.dispatch(successSyncUser(boot)));
  await quiet();
  expect(screen.getByTestId('home_visivle')).toBeOnTheScreen();
  expect(shownRoute().name).toBe('Home');
});

test.each([
  [true, { name: 'RateOrder', params: { for_order: false, modal: true, delivered_at: true } }],
  ['2024-05-10', { name: 'Home', params: undefined }],
])('Home created with checkPlOrderRating %p', async (checkPlOrderRating, route) => {
  await openHome({ checkPlOrderRating });
  expect(shownRoute()).toEqual(route);
});

test('Home created beneath another screen does not cover that with the rating', async () => {
  const Ticket = () => null;
  const after = [successSyncUser({ checkPlOrderRating: true, homePage: { list_items: [null] } })];
  await renderScreen('SupportTicket', { draw: Ticket, also: ['Home'], after });
  await quiet();
  expect(shownRoute().name).toBe('SupportTicket');
});

test('links wait while another screen covers Home', async () => {
  const store = await openHome();
  expect(selectHomeMounted(store.getState())).toBe(true);
  leaveHome();
  expect(selectHomeMounted(store.getState())).toBe(false);
  returnHome();
  expect(selectHomeMounted(store.getState())).toBe(true);
  await quiet();
});

describe('the back key', () => {
  test('leaves the app only after a yes', async () => {
    const exit = jest.spyOn(lifecycle, 'exit').mockImplementation(() => {});
    await openHome();
    pressBackKey();
    expect(lastAlert()).toMatchObject({ title: 'Exit', cancelable: false });
    await pressInAlert('No');
    expect(exit).not.toHaveBeenCalled();
    pressBackKey();
    await pressInAlert('Yes');
    expect(exit).toHaveBeenCalledTimes(1);
  });

  test('asks nothing while the fee is pending', async () => {
    await remote.signIn({ leader_state: 'PAYMENT_PENDING' });
    await openHome();
    await screen.findByText('Complete registration');
    pressBackKey();
    expect(lastAlert()).toBeUndefined();
  });
});

describe('the welcome', () => {
  const path = '/leader/get-leader-details';
  const referred = [setBranchIoParams({ teamLeaderId: 1 })];

  beforeEach(async () => {
    await remote.signIn({ phone_number: '9111111111', name: 'Meena Kumari', language: 'en' });
    await setText('showPLToPLWelcome', 'true');
    await setText('showWelcomeTLtoTlToNew', 'true');
  });

  test('is tried again at the next focus, names both leaders, and shows once', async () => {
    await remote.fail('GET', path);
    await openHome({}, referred);
    expect(screen.queryByText('Get started')).toBeNull();

    leaveHome();
    returnHome();
    expect(await screen.findByText('Welcome Meena !')).toBeOnTheScreen();
    expect(screen.getByText(/^Sunita Sharma and The Pelorin family/)).toBeOnTheScreen();
    fireEvent.press(screen.getByText('Get started'));
    expect(await getText('showPLToPLWelcome')).toBeNull();

    await setText('showPLToPLWelcome', 'true');
    leaveHome();
    returnHome();
    await quiet();
    expect(screen.queryByText('Get started')).toBeNull();
  });

  test('asks nothing for a leader whom nobody referred', async () => {
    await openHome();
    expect(await remote.requests(path)).toEqual([]);
  });
});

test('the skeleton goes half a second after the last change, and for good', () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  const isShownAfter = (ms: number) => {
    act(() => jest.advanceTimersByTime(ms));
    return screen.queryByTestId('home-skeleton') !== null;
  };

  render(<HomePageSkeleton stays />);
  const seen = [isShownAfter(5000)];
  screen.rerender(<HomePageSkeleton stays restartsOn={[1]} />);
  seen.push(isShownAfter(400));
  screen.rerender(<HomePageSkeleton restartsOn={[1]} />);
  seen.push(isShownAfter(90));
  screen.rerender(<HomePageSkeleton restartsOn={[2]} />);
  seen.push(isShownAfter(400), isShownAfter(100));
  screen.rerender(<HomePageSkeleton restartsOn={[3]} />);
  seen.push(isShownAfter(0));
  jest.useRealTimers();

  expect(seen).toEqual([true, true, true, true, false, false]);
});
