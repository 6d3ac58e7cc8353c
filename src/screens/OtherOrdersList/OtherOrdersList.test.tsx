import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { pressInAlert } from '../../../testing/feedback';
import { renderScreen } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();
const CANCEL = '/leader/cancel-leader-custom-sku-order';

async function askToCancel() {
  await remote.signIn({ language: 'en' });
  await renderScreen('OtherOrdersList');
  fireEvent.press(await screen.findByText('Cancel Order'));
}

test('a paid order is cancelled once, and shows so', async () => {
  await remote.answer({ method: 'POST', path: CANCEL, delayMs: 300 });
  await askToCancel();
  await pressInAlert('Cancel Order');
  await pressInAlert('Cancel Order');

  expect(await screen.findByText('CANCELLED')).toBeOnTheScreen();
  expect(screen.queryByText('Cancel Order')).toBeNull();
  expect(await remote.bodies(CANCEL)).toEqual([{ juspay_order_id: '470002' }]);
});

test('a refused cancel leaves the order and its button', async () => {
  await remote.fail('POST', CANCEL, 403);
  await askToCancel();
  await pressInAlert('Cancel Order');
  await act(remote.quiet);

  await waitFor(() => expect(screen.getByRole('button', { name: 'Cancel Order' })).toBeEnabled());
});
