import { act, fireEvent, screen } from '@testing-library/react-native';

import type { BootParams } from '@/api/records/boot';
import { SuspensionModal } from '@/components/suspension/SuspensionModal';
import { links } from '@/platform/links';
import { APP_PLAY_STORE_URL } from '@/platform/settings';
import { showSuspensionModal } from '@/store/slices/auth';
import { successSyncUser, syncUser } from '@/store/slices/configReducer';

import { renderWithStore } from '../../../testing/render';
import { settle } from '../../../testing/store';
import { UpdateAppModal } from './UpdateAppModal';

jest.mock('@/platform/updates', () => ({ updates: { findNewerBuild: async () => undefined } }));

const open = (version: BootParams['version']) =>
  renderWithStore(
    <>
      <UpdateAppModal />
      <SuspensionModal />
    </>,
    { after: [successSyncUser({ version })] },
  );

test.each([undefined, {}, { versionId: 17 }])('this build is spared at %j', async (version) => {
  await open(version);
  expect(screen.queryByText('Update')).toBeNull();
});

test('it leads to the store when no newer build can be downloaded, and nothing leads past it', async () => {
  const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
  const store = await open({ versionId: 18 });
  fireEvent.press(screen.getByText('Update'));
  await act(settle);
  expect(openURL).toHaveBeenCalledWith(APP_PLAY_STORE_URL);

  act(() => [syncUser(), showSuspensionModal(true)].forEach((action) => store.dispatch(action)));
  await act(settle);
  expect(screen.getAllByRole('button')).toEqual([screen.getByRole('button', { name: 'Update' })]);
});
