import { endPayment, orderOnPaymentPage } from '../../../testing/payment';
import { settle } from '../../../testing/store';
import { deliverToOutbox } from '../localService';
import { HyperSdkReact, onHyperEvent } from '.';

let mockIsLocal = true;
jest.mock('../settings', () => ({
  // A getter, so that `process` reads the present value at each call and a test can change the
  // build.
  get isLocalBuild() {
    return mockIsLocal;
  },
}));

const PAYLOAD = JSON.stringify({ order_id: '7', amount: 199 });
const heard = jest.fn();
onHyperEvent((json) => heard(JSON.parse(json)));

beforeEach(() => void (mockIsLocal = true));

test.each([
  [true, { error: false, payload: { status: 'success', order_id: '7' } }],
  [false, { error: true, payload: { status: 'api_failure', order_id: '7' } }],
])('"paid" waits for the local service (reached: %s), and ends once', async (isReached, result) => {
  let answer = (_isReached: boolean) => {};
  // Delivery hangs until the test calls `answer`, which keeps the payment between choice and
  // result.
  jest.mocked(deliverToOutbox).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  HyperSdkReact.process(PAYLOAD);

  const ending = endPayment('paid');
  await settle();
  // The page still counts as open, so the press is consumed, but the choice already made stands.
  expect(HyperSdkReact.onBackPressed()).toBe(true);
  await settle();
  expect(heard).not.toHaveBeenCalled();

  answer(isReached);
  await ending;
  expect(heard.mock.calls).toEqual([[{ event: 'process_result', ...result }]]);
  expect(HyperSdkReact.onBackPressed()).toBe(false);
});

test('a second payment does not take the place of an open one', () => {
  HyperSdkReact.process(PAYLOAD);
  expect(() => HyperSdkReact.process('{"order_id":"8"}')).toThrow();
  expect(orderOnPaymentPage()?.order_id).toBe('7');
});

test('a build that is not local shows no payment page', () => {
  mockIsLocal = false;
  expect(() => HyperSdkReact.process(PAYLOAD)).toThrow('no payment gateway');
  expect(orderOnPaymentPage()).toBeUndefined();
});
