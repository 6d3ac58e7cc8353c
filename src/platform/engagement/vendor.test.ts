/*
 * Checks, against a mocked native module, that the library gets copies of the payloads and that
 * only messages with a `wzrk_pn` key are shown.
 */
import { engagement } from './index.vendor';

const mockNative = {
  recordEvent: jest.fn(),
  recordChargedEvent: jest.fn(),
  createNotification: jest.fn(),
};
// Only the native side is replaced, so the library's own script still rewrites dates. A name that
// `mockNative` lacks yields a function returning an empty object.
jest.mock('clevertap-react-native/src/NativeCleverTapModule', () => ({
  __esModule: true,
  default: new Proxy(
    {},
    { get: (_module, name: keyof typeof mockNative) => mockNative?.[name] ?? (() => ({})) },
  ),
}));

test("the caller's payload keeps its dates", () => {
  const day = new Date(1_700_000_000_000);
  const order = { placed: day, cart_items: [{ due: day }] };
  engagement.recordEvent('Order Viewed', order);
  engagement.recordChargedEvent('Order Completed', order, order.cart_items);

  expect(order).toEqual({ placed: day, cart_items: [{ due: day }] });
  // 1,700,000,000,000 milliseconds become 1,700,000,000 seconds behind `$D_`.
  expect(mockNative.recordChargedEvent.mock.lastCall[1]).toEqual([{ due: '$D_1700000000' }]);
});

test('the service shows its own push messages, and no others', () => {
  engagement.showOwnMessage({ type: 'FEED_REFRESH_EVENT' });
  engagement.showOwnMessage({ wzrk_pn: 'true' });
  expect(mockNative.createNotification.mock.calls).toEqual([[{ wzrk_pn: 'true' }]]);
});
