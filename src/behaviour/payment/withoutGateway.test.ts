import { showAlert } from '@/platform/alert';

import { startStore } from '../../../testing/store';
import { payOrder } from './attempt';

jest.mock('@/platform/alert');
jest.mock('@/platform/settings', () => ({
  ...jest.requireActual('@/platform/settings'),
  isLocalBuild: false,
}));

test('a real build without a gateway says that it takes no online payment', async () => {
  await startStore();
  const complete = jest.fn();
  const purchase = {
    name: 'order',
    touches: [],
    complete,
    onCompleted() {},
    onRefused() {},
    onNotPaid() {},
  };
  const order = { order_id: '7', juspayProcessPayload: {} };
  const create = jest.fn().mockResolvedValue({ status: 200, data: order });

  const ending = await payOrder(
    { purchase, leaderId: '', key: '7' },
    { method: 'JUSPAY', details: {}, create },
  );

  expect(ending).toEqual({ kind: 'notStarted' });
  expect(complete).not.toHaveBeenCalled();
  expect(jest.mocked(showAlert).mock.calls).toEqual([['', 'यहाँ ऑनलाइन पेमेंट उपलब्ध नहीं है।']]);
});
