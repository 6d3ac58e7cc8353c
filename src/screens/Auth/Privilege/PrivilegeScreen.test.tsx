import { act, fireEvent, screen } from '@testing-library/react-native';

import type { LeaderUser } from '@/api/records/leader';
import { links } from '@/platform/links';
import { customerAppLink } from '@/platform/settings';

import { lastAlert } from '../../../../testing/feedback';
import { renderScreen } from '../../../../testing/screen';
import { withLocalService } from '../../../../testing/service';

const remote = withLocalService();
const SHOP = 'https://shop.example/asha';

async function open(flags: LeaderUser, status = 200, app_share_link = SHOP) {
  await remote.signIn(flags);
  const body = { leader_name: 'Asha', app_share_link };
  await remote.answer({ method: 'GET', path: '/leader/find-my-leader', status, body });
  const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
  await renderScreen('PrivilegeScreen');
  fireEvent.press(await screen.findByText('आर्डर करें'));
  await act(async () => {});
  return openURL;
}

test.each([
  [{ already_a_cx: true, already_a_cx_wo_order: true }, 'आप " Asha जी'],
  [{ already_a_cx: true, already_a_cx_wo_order: false }, 'आप “Asha जी'],
])("%j names the leader and opens that leader's shop", async (flags, beginning) => {
  expect(await open(flags)).toHaveBeenCalledWith(SHOP);
  expect(screen.getByText(`${beginning} के पेलोरिन स्टोर” के कस्टमर है I`)).toBeOnTheScreen();
});

test('without an answer there is no name, and the button opens the customer app', async () => {
  const openURL = await open({ already_a_cx: true, already_a_cx_wo_order: false }, 403);
  expect(openURL).toHaveBeenCalledWith(customerAppLink);
  expect(screen.getByText(/“ जी के/)).toBeOnTheScreen();
});

test('a link that may not be opened brings an alert', async () => {
  expect(await open({ already_a_cx: true }, 200, 'javascript:alert(1)')).not.toHaveBeenCalled();
  expect(lastAlert()).toMatchObject({ message: 'आगे नहीं जा सकते!', buttons: ['ठीक'] });
});
