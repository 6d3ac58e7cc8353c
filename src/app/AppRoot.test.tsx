import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { reportError } from '@/analytics/crashReports';
import { TRANSITION_MS } from '@/components/location/useAfterOpening';
import { setData, setText, USER_TOKEN } from '@/platform/storage';
import { NavigationService } from '@/routes/NavigationService';
import { navigationRef } from '@/routes/references';
import { resetRedux } from '@/store/storeActions';

import { withLocalService } from '../../testing/service';
import { everyStop, paramsOf } from '../../testing/visits';
import { AppRoot } from './AppRoot';
import { store } from './appStore';

jest.mock('@/analytics/crashReports', () => ({ reportError: jest.fn() }));

const remote = withLocalService();

// The journeys never run Android's twins: here every screen meets them, under the real root.
test.each(everyStop)(
  '$route opens on Android without a crash report or a warning',
  async (stop) => {
    const warnings = (['error', 'warn'] as const).map((level) => jest.spyOn(console, level));
    await remote.answer({ path: '/leader/banners', body: { data: [] }, times: 100 });
    const token = stop.as ? await remote.setLeader(stop.as) : undefined;
    if (token) await setText(USER_TOKEN, token);
    if (stop.chosen) await setData('selectedContact', stop.chosen);
    const params = await paramsOf(stop, remote, token);

    render(<AppRoot />);
    await waitFor(() => expect(navigationRef.isReady()).toBe(true));
    await act(remote.quiet);
    await act(remote.quiet);
    if (stop.chosenOn) {
      const { route, control } = stop.chosenOn;
      await act(async () => NavigationService.navigate(route));
      fireEvent.press(await screen.findByLabelText(control));
    }
    if (!stop.isFirstScreen) await act(async () => NavigationService.navigate(stop.route, params));
    await act(remote.quiet);
    // Some screens begin their work only when they have slid in.
    await act(() => new Promise((done) => setTimeout(done, TRANSITION_MS)));
    await act(remote.quiet);
    const shown = navigationRef.getCurrentRoute()?.name;

    screen.unmount();
    store.dispatch(resetRedux());
    expect(shown).toBe(stop.route);
    expect(jest.mocked(reportError).mock.calls).toEqual([]);
    expect(warnings.flatMap((warning) => warning.mock.calls)).toEqual([]);
  },
);
