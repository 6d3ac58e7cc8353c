import { act, fireEvent, screen } from '@testing-library/react-native';

import * as wall from '@/api/wall';
import { NavigationService } from '@/routes/NavigationService';

import { andSettle, openScreens, startNavigator } from '../../../../testing/navigator';
import { NayaPost } from './NayaPost';

const { navigate, goBack } = NavigationService;

async function write(from: 'Home' | 'Timeline') {
  jest.spyOn(wall, 'getUserPost').mockResolvedValue({ status: 200, data: {} });
  await startNavigator({ screens: { NayaPost: async () => NayaPost } });
  await andSettle(() => navigate(from));
  await andSettle(() => navigate('NayaPost'));
  fireEvent.changeText(screen.getByPlaceholderText('Start typing here'), 'New stock');
}

async function pressTab(name: string) {
  await andSettle(() => fireEvent.press(screen.getByTestId(name)));
  await act(() => jest.advanceTimersByTimeAsync(500));
}

test.each(['Home', 'Timeline'] as const)(
  'a draft begun over %s outlasts a way through its author’s profile',
  async (from) => {
    await write(from);
    await andSettle(() => fireEvent.press(screen.getByText('Sunita')));
    await andSettle(() => navigate('CommentsScreen'));
    await andSettle(() => navigate('UserListScreen'));
    const above = ['ProfileScreen', 'CommentsScreen', 'UserListScreen'];
    expect(openScreens()).toEqual([from, 'NayaPost', ...above]);

    for (let open = above.length; open > 0; open--) await andSettle(goBack);
    expect(screen.getByDisplayValue('New stock')).toBeOnTheScreen();
  },
);

test('a press on the wall’s own tab closes only an empty composer', async () => {
  await write('Timeline');
  for (const tab of ['StreamStack', 'Shop', 'StreamStack']) await pressTab(tab);
  expect(openScreens()).toEqual(['Timeline', 'NayaPost']);

  fireEvent.changeText(screen.getByDisplayValue('New stock'), '');
  await pressTab('StreamStack');
  expect(openScreens()).toEqual(['Timeline']);
});
