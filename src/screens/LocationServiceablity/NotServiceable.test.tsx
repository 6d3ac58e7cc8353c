/*
 * Renders the not-serviceable screen with a stubbed phone and app state, and checks the back key,
 * the way to the map and the settings prompt. The last table draws a small button through the same
 * wrapper the screen uses, to see how the route and the permission together set the location flags
 * in the store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { withGetLocationAndNavigate } from '@/components/location/withGetLocationAndNavigate';
import { TextButton } from '@/components/ui/buttons/TextButton';
import { appState } from '@/platform/appState';
import { lifecycle } from '@/platform/lifecycle';
import { showSettingsModal } from '@/store/slices/misc';
import { setCurrentRouteName } from '@/store/slices/navigation';

import { lastAlert, pressInAlert } from '../../../testing/feedback';
import { phoneAt, SERVED } from '../../../testing/location';
import { pressBackKey, renderScreen, shownRoute } from '../../../testing/screen';

const changeLocation = () => fireEvent.press(screen.getByText('लोकेशन बदलें'));

test('the second back press asks to exit, and "No" starts the count again', async () => {
  const exit = jest.spyOn(lifecycle, 'exit').mockImplementation(() => {});
  await renderScreen('NotServicable');
  pressBackKey();
  expect(lastAlert()).toBeUndefined();
  pressBackKey();
  await pressInAlert('नहीं');

  // Forgets the alert of the first round; otherwise it would still be the last one, and the check
  // after a single press would fail.
  jest.mocked(Alert.alert).mockClear();
  pressBackKey();
  expect(lastAlert()).toBeUndefined();
  pressBackKey();
  await pressInAlert('हाँ');
  expect(exit).toHaveBeenCalled();
});

test('the map is told where the leader came from, and the count outlives the visit', async () => {
  const params = { fromSupport: true, fromEnterAddress: true };
  await renderScreen('NotServicable', { params });
  pressBackKey();
  changeLocation();
  expect(shownRoute()).toEqual({ name: 'LocationViaAddress', params });

  pressBackKey();
  expect(shownRoute().name).toBe('NotServicable');
  expect(lastAlert()).toBeUndefined();
  // The press before the visit was the first and the one on the map only came back, so this is the
  // second and it asks.
  pressBackKey();
  expect(lastAlert()?.buttons).toEqual(['हाँ', 'नहीं']);
});

test('the settings prompt closes when the leader returns with the permission', async () => {
  const subscribe = jest.spyOn(appState, 'subscribe');
  // Calls the latest subscriber by hand, as if the app had come to the front, and lets the updates
  // it causes settle.
  const comeBack = () => act(async () => subscribe.mock.lastCall?.[0]('active'));
  const store = await renderScreen('NotServicable', { after: [showSettingsModal()] });

  // A return without the permission must leave the prompt open.
  phoneAt(SERVED, 'denied');
  await comeBack();
  expect(store.getState().misc.settingsModal).toBe(true);
  phoneAt(SERVED);
  await comeBack();
  expect(store.getState().misc.settingsModal).toBe(false);
});

// Each row holds the route, the permission answer, whether the search is shown and whether the
// settings prompt opens. A denial turns the search on from 'NotServicable' but not from 'Home'.
test.each([
  ['Home', 'denied', false, false],
  ['NotServicable', 'granted', false, false],
  ['NotServicable', 'denied', true, false],
  ['NotServicable', 'never_ask_again', true, true],
] as const)(
  'the way to the map from %s, the permission %s',
  async (route, answer, search, prompt) => {
    phoneAt(SERVED, answer);
    const draw = withGetLocationAndNavigate(
      ({ getLocationAndNavigate }) => (
        <TextButton label="लोकेशन बदलें" onPress={getLocationAndNavigate} />
      ),
      { fromDrawer: true },
    );
    const store = await renderScreen(route, { draw, after: [setCurrentRouteName(route)] });
    changeLocation();

    await waitFor(() =>
      expect(shownRoute()).toEqual({ name: 'LocationViaAddress', params: { fromDrawer: true } }),
    );
    expect(store.getState().misc).toMatchObject({
      showLocationSearch: search,
      askLocationInside: !search,
      settingsModal: prompt,
    });
  },
);
