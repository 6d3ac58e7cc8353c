/*
 * Sets up and steers support screens in tests. `supportDesk` renders a blank root with the support
 * screens registered, signs a leader in through the given service, then pushes the wanted screen.
 * `press` and `wait` drive whatever is on show. `holdUploads` replaces the photo picker and the
 * upload, so that a test decides when each upload ends.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { uploadMediaImage } from '@/api/media';
import type { LeaderUser } from '@/api/records/leader';
import { permissions } from '@/platform/permissions';
import { photos } from '@/platform/photos';
import { NavigationService } from '@/routes/NavigationService';
import type { RouteParams } from '@/routes/params';
import type { ScreenName } from '@/routes/tree';

import { renderScreen } from './screen';
import type { withLocalService } from './service';

const SCREENS: ScreenName[] = [
  'SupportTree',
  'SupportItem',
  'SupportTickets',
  'SupportTicket',
  'PollForm',
  'RaiseTicket',
];

export const press = async (name: string | RegExp, times = 1) => {
  // The control is found once and pressed without a pause between presses, so `times` of 2 works
  // as a double tap on the same element.
  const control = await screen.findByRole('button', { name });
  for (let count = 0; count < times; count++) fireEvent.press(control);
};

export const wait = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

const Blank = () => null;

/** Opens a screen of the support desk over Home, for a leader who reads English. */
export const supportDesk = (remote: ReturnType<typeof withLocalService>) =>
  async function open(name: ScreenName, params?: RouteParams, leader?: LeaderUser) {
    const store = await renderScreen('Bottoms' as ScreenName, {
      draw: Blank,
      beneath: [],
      also: SCREENS,
    });
    // `leader` is spread last, so a language passed in it wins over English. Sign-in is awaited
    // before the push, so the screen opens with the leader already signed in.
    await act(() => remote.signIn({ language: 'en', ...leader }));
    act(() => NavigationService.push(name, params));
    await act(remote.quiet);
    return store;
  };

/** Every pick brings a photo, whose upload ends when the test says so. Mock `@/api/media` first. */
export function holdUploads() {
  const photo = { uri: 'file:///a', name: 'a.jpg', type: 'image/jpeg', pickedType: 'image/jpeg' };
  // Holds one resolver for each upload begun, oldest first. `finishNext` settles one per call and
  // does nothing when none waits; called without a url, it still answers 200, with `url`
  // undefined.
  const waiting: ((url?: string) => void)[] = [];
  jest.spyOn(permissions, 'check').mockResolvedValue(true);
  jest.spyOn(photos, 'pick').mockResolvedValue({ kind: 'photo', photo });
  jest.spyOn(photos, 'discard').mockReturnValue();
  jest
    .mocked(uploadMediaImage)
    .mockImplementation(
      () =>
        new Promise((resolve) => waiting.push((url) => resolve({ status: 200, data: { url } }))),
    );
  return { finishNext: (url?: string) => act(async () => waiting.shift()?.(url)) };
}
