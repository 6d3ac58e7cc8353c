import { fireEvent, screen } from '@testing-library/react-native';
import { Button } from 'react-native';

import type { BootConfig } from '@/api/records/boot';
import { successSyncUser } from '@/store/slices/configReducer';

import { outbox } from '../../../testing/outbox';
import { renderWithStore } from '../../../testing/render';
import { withLocalService } from '../../../testing/service';
import { shareOnWhatsapp } from './shareOnWhatsapp';
import { useShareShop } from './useShareShop';

jest.mock('./shareOnWhatsapp');
const remote = withLocalService();

function ShareButton() {
  const [shareShop] = useShareShop();
  return <Button title="Share" onPress={shareShop} />;
}

async function pressShare(boot: BootConfig) {
  await renderWithStore(<ShareButton />, { after: [successSyncUser(boot)] });
  // A double tap is one share.
  fireEvent.press(screen.getByRole('button'));
  fireEvent.press(screen.getByRole('button'));
  await remote.quiet();
  return {
    events: outbox('event').map(({ name }) => name),
    shares: jest.mocked(shareOnWhatsapp).mock.calls.flat(),
  };
}

const whatsAppMsg = { msg: 'Visit my shop' };
const businessCard = { data: { transparent_url: 'held.png' } };
const message = whatsAppMsg.msg;

test.each<[string, BootConfig, number, object[]]>([
  [
    'the card that is held',
    { whatsAppMsg, businessCard },
    200,
    [{ message, image: 'held.png', invoke: 'BOTH' }],
  ],
  [
    'the service’s card when none is',
    { whatsAppMsg },
    200,
    [{ message, image: 'fetched.png', invoke: 'BOTH' }],
  ],
  ['the message alone when the card is refused', { whatsAppMsg }, 404, [{ message }]],
  ['the message alone when the request fails', { whatsAppMsg }, 400, [{ message }]],
  ['nothing without a message', { businessCard }, 200, []],
])('shares %s', async (_, boot, status, shares) => {
  await remote.signIn();
  await remote.answer({
    method: 'GET',
    path: '/leader/get-bcard',
    status,
    body: { transparent_url: 'fetched.png' },
  });
  expect(await pressShare(boot)).toEqual({ events: ['Shop Share'], shares });
});

test.each(['PAYMENT_PENDING', 'LEADER_SUSPENDED'])(
  'a %s leader shares nothing',
  async (leader_state) => {
    await remote.signIn({ leader_state });
    expect(await pressShare({ whatsAppMsg, businessCard })).toEqual({ events: [], shares: [] });
  },
);
