/*
 * Checks the walkthrough's two ways out, skipping and starting, and the playlist link on its first
 * page. Settings go into the store before the screen is rendered, page turns are made by fake
 * scroll events, and results are read from the store's sync status and the event outbox.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScrollView } from 'react-native';

import type { AppSettings } from '@/api/records/boot';
import { links } from '@/platform/links';
import { setLanguage } from '@/store/slices/auth';
import { selectSyncStatus, setAppSettings } from '@/store/slices/configReducer';

import { outbox } from '../../../../testing/outbox';
import { renderScreen } from '../../../../testing/screen';

const picture = { image: 'https://pictures.example/slide.png', width: 320, height: 200 };
/**
 * The nested pair is the third page; being an array is what gives it the start button.
 */
const THREE_SLIDES = { WALKTHROUGH: { images: [picture, picture, [picture, picture]] } };

const open = (settings: AppSettings = THREE_SLIDES) =>
  renderScreen('Walkthrough', { after: [setLanguage('en'), setAppSettings(settings)] });

/**
 * Page 2 becomes an offset of 720 in a window 360 wide.
 */
const swipeTo = (page: number) =>
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
    nativeEvent: { contentOffset: { x: page * 360 }, layoutMeasurement: { width: 360 } },
  });

// The swipe goes to index 1, reported as page 2. Without settings there are no slides to turn, so
// the same swipe leaves it at 1.
test.each([
  [THREE_SLIDES, 2],
  [{}, 1],
])('skipping tells the page and asks for a sync', async (settings, carousel_number) => {
  const store = await open(settings);
  swipeTo(1);
  fireEvent.press(screen.getByText('Skip'));

  expect(selectSyncStatus(store.getState())).toBe('FETCHING');
  expect(outbox('event')).toMatchObject([
    { name: 'Walkthrough Skipped', payload: { carousel_number } },
  ]);
});

test('the third page has the start button in place of "Skip"', async () => {
  await open();
  expect(screen.queryByText('Start earning now')).toBeNull();
  swipeTo(2);
  expect(screen.queryByText('Skip')).toBeNull();

  fireEvent.press(screen.getByText('Start earning now'));
  // One spinner is in the button and the other takes the place of "Skip" in the header.
  expect(screen.getAllByRole('progressbar')).toHaveLength(2);
  expect(outbox('event')).toMatchObject([{ name: 'Get Started' }]);
});

test.each([
  [true, /^vnd\.youtube:/],
  [false, /^https:/],
])('with the YouTube app (%s) the playlist opens at %s', async (hasApp, address) => {
  jest.spyOn(links, 'canOpenURL').mockResolvedValue(hasApp);
  const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
  await open();
  // Both single-picture slides carry the link while page 0 is showing, so the first of them is
  // taken.
  fireEvent.press(screen.getAllByText('To know more click here')[0]!);
  // The address is opened after an awaited check, hence the wait.
  await waitFor(() => expect(openURL).toHaveBeenCalledWith(expect.stringMatching(address)));
});
