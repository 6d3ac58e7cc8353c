import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { DeviceEventEmitter, Modal } from 'react-native';

import { isServiceReachable } from '@/api/reachability';
import { LoadingScreen } from '@/components/ui/feedback/LoadingScreen';
import { ToastHost } from '@/components/ui/feedback/ToastHost';
import { Dialog } from '@/components/ui/modals/Dialog';
import { network } from '@/platform/network';
import { permissions } from '@/platform/permissions';
import { showToast } from '@/platform/toast';
import { setLanguage, setTeamLeaderDetails } from '@/store/slices/auth';
import { failureSyncUser, selectSyncStatus } from '@/store/slices/configReducer';
import { showSettingsModal } from '@/store/slices/misc';
import { setCurrentRouteName } from '@/store/slices/navigation';
import { hideSnackbar, showSnackbar } from '@/store/slices/snackbar';

import { outbox } from '../../../testing/outbox';
import { renderWithStore } from '../../../testing/render';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { FloatingSupportButton } from './FloatingSupportButton';
import { NetworkIndicator } from './NetworkIndicator';
import { OpenSettings } from './OpenSettings';
import { SnackbarHost } from './SnackbarHost';

jest.mock('@/api/reachability');

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

describe('the no-internet screen', () => {
  const probe = jest.mocked(isServiceReachable);
  const isShown = () => screen.queryByText('Oops! No Internet') !== null;
  const show = () =>
    renderWithStore(<NetworkIndicator />, { after: [setLanguage('en'), failureSyncUser()] });

  test('ignores one lost request, shows after two, and leaves by itself', async () => {
    probe.mockResolvedValue(false);
    const store = await show();
    await pass(0);
    expect(isShown()).toBe(false);
    await pass(1000);
    expect(isShown()).toBe(true);

    probe.mockResolvedValue(true);
    await pass(3000);
    expect(isShown()).toBe(false);
    expect(selectSyncStatus(store.getState())).toBe('FETCHING');
  });

  test('shows at once when the link goes, and an older answer does not take it away', async () => {
    const subscribe = jest.spyOn(network, 'subscribe');
    let answerLate = (_: boolean) => {};
    probe.mockResolvedValue(false);
    probe.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
    await show();
    await act(async () => subscribe.mock.lastCall?.[0](false));
    await act(async () => answerLate(true));
    await act(async () => fireEvent.press(screen.getByText('Try again')));
    expect(isShown()).toBe(true);

    probe.mockResolvedValue(true);
    await act(async () => fireEvent.press(screen.getByText('Try again')));
    expect(isShown()).toBe(false);
  });
});

describe('the snackbar', () => {
  test('slides away after three seconds, and every new message gets its own three', async () => {
    const store = await renderWithStore(<SnackbarHost />, { after: [showSnackbar({})] });
    await pass(2900);
    expect(screen.queryByText('Error')).not.toBeNull();
    await pass(1000);
    expect(screen.toJSON()).toBeNull();

    for (const message of ['Again', 'Again', 'Another']) {
      act(() => void store.dispatch(showSnackbar({ message })));
      await pass(2900);
      expect(screen.queryByText(message)).not.toBeNull();
    }
    act(() => void store.dispatch(hideSnackbar()));
    expect(screen.toJSON()).toBeNull();
  });

  test('stays when told to, with its action in capitals', async () => {
    const actionHandler = jest.fn();
    await renderWithStore(<SnackbarHost />, {
      after: [showSnackbar({ message: '', autoHide: false, actionText: 'Okay', actionHandler })],
    });
    await pass(10_000);
    fireEvent.press(screen.getByText('OKAY'));

    expect(actionHandler).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('Error')).toBeNull();
  });

  test.each([
    ['Home', 64],
    ['Timeline', 64],
    ['Passbook', 45],
  ])('on %s stands %d above the edge, clear of any tabs', async (route, bottom) => {
    await renderWithStore(<SnackbarHost />, {
      after: [setCurrentRouteName(route), showSnackbar({})],
    });
    expect(screen.root).toHaveStyle({ bottom });
  });

  test('stays above the keyboard', async () => {
    await renderWithStore(<SnackbarHost />, { after: [showSnackbar({})] });
    act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 280 } }));
    expect(screen.root).toHaveStyle({ bottom: 288 });

    act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
    expect(screen.root).toHaveStyle({ bottom: 45 });
  });

  test('shows in an open dialog, and outlives it', async () => {
    await renderWithStore(
      <>
        <SnackbarHost />
        <OpenSettings />
      </>,
      { after: [setLanguage('en'), showSettingsModal(), showSnackbar({ message: 'Refused' })] },
    );
    expect(screen.getAllByText('Refused')).toHaveLength(1);
    expect(within(screen.UNSAFE_getByType(Modal)).queryByText('Refused')).not.toBeNull();

    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    expect(screen.queryByText('Refused')).not.toBeNull();
  });
});

test.each([
  ['a dialog', (visible: boolean) => <Dialog visible={visible} />],
  ['a bare modal', (visible: boolean) => <LoadingScreen visible={visible} />],
])('a toast shows beside the snackbar over %s, and outlives it', async (_, modal) => {
  const app = (visible: boolean) => (
    <>
      <ToastHost />
      <SnackbarHost />
      {modal(visible)}
    </>
  );
  await renderWithStore(app(true), { after: [showSnackbar({ message: 'Refused' })] });
  act(() => showToast('success', 'Saved', 2000));
  expect(screen.getAllByText('Saved')).toHaveLength(1);
  expect(within(screen.UNSAFE_getByType(Modal)).getAllByText(/Saved|Refused/)).toHaveLength(2);

  screen.rerender(app(false));
  expect(screen.queryByText('Saved')).not.toBeNull();
  await pass(2000);
  expect(screen.queryByText('Saved')).toBeNull();
});

test('the settings prompt stays when the settings fail to open, and its cross closes it', async () => {
  const open = jest.spyOn(permissions, 'openSettings').mockRejectedValue(new Error('No such page'));
  await renderWithStore(<OpenSettings />, { after: [setLanguage('en'), showSettingsModal()] });
  await act(async () => fireEvent.press(screen.getByText('Allow location')));
  expect(open).toHaveBeenCalledTimes(1);

  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(screen.toJSON()).toBeNull();
});

describe('the help button', () => {
  const show = (route: string, leader_state?: string) =>
    renderScreen('Home', {
      draw: FloatingSupportButton,
      after: [setTeamLeaderDetails({ leader_state, language: 'en' }), setCurrentRouteName(route)],
    });
  const supportTree = { name: 'SupportTree', params: { headerName: 'Support' } };
  const helpPage = { name: 'DynamicCMSListing', params: { entityId: '25408', app_name: 'pl' } };
  const started = { name: 'Support Ticket Started', payload: { source: 'Icon' } };

  test.each(['', 'orders', 'Customers'])('is absent on "%s"', async (route) => {
    await show(route);
    expect(screen.queryByLabelText('Help')).toBeNull();
  });

  test.each([
    ['Home', 'LEADER_APPROVED', supportTree, [started]],
    ['Orders', 'LEADER_SUSPENDED', supportTree, [started]],
    ['Home', 'PAYMENT_PENDING', helpPage, []],
  ])('on %s leads a leader in %s on', async (route, state, opened, events) => {
    await show(route, state);
    fireEvent.press(screen.getByLabelText('Help'));

    expect(shownRoute()).toEqual(opened);
    expect(outbox('event')).toMatchObject(events);
  });
});
