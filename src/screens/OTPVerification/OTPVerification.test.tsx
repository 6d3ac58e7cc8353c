/*
 * Tests the code screen against a local service, through the same boxes and button that a leader
 * uses. The helpers set the stored first visit, open the screen, type a code and press the button.
 * Checks then look at the requests that were sent, the alerts and toasts, and the routes left
 * open. The stored visit must be set before the screen opens, because the screen reads it on
 * mounting.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { getText, setText } from '@/platform/storage';
import type { RouteName } from '@/routes/tree';

import { FIRST_CODE, orderIds } from '../../../service/trade/firstDay/orders';
import { loseAnswer } from '../../../testing/faults/line';
import { lastAlert, toasts } from '../../../testing/feedback';
import { openRoutes, renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();

const DELIVER = '/leader/mark-cx-order-as-delivered-2-single';
const DELIVERY = { action: 'confirmDelivery', id: 7 };
const HOUR_MS = 3_600_000;

/**
 * Stores the date as a JSON string, the same form that the screen itself writes.
 */
const firstVisitedAgo = (hours: number) =>
  setText('SHOW_OTP_ONBOARDING', JSON.stringify(new Date(Date.now() - hours * HOUR_MS)));
const boxes = () => screen.getAllByLabelText(/digit/i);
/**
 * An empty box reads as '_', so a gap stays visible in the expected text.
 */
const typed = () =>
  boxes()
    .map((box) => box.props.value || '_')
    .join('');
const type = (box: number, text: string) => fireEvent.changeText(boxes()[box]!, text);
const verifyButton = () => screen.getByRole('button', { name: 'Verify OTP' });

async function open(params: Record<string, unknown>, beneath?: RouteName[]) {
  await renderScreen('OTPVerification', { params, beneath });
  await act(() => remote.signIn({ language: 'en' }));
}

/**
 * The whole code goes into the first box, which spreads it only if its length equals the number of
 * boxes. The button is pressed twice on purpose, so that a double press which sent two requests
 * would show up.
 */
async function verify(code = '1234') {
  type(0, code);
  const button = verifyButton();
  fireEvent.press(button);
  fireEvent.press(button);
  await act(remote.quiet);
}

// Eight days are 192 hours: 191 still counts as new, 192 no longer does. Without a stored visit
// the screen starts the period itself.
test.each([
  [undefined, true],
  [191, true],
  [192, false],
])('%s hours after the first visit, the walkthrough shows: %s', async (hours, shows) => {
  if (hours) await firstVisitedAgo(hours);
  await open(DELIVERY);
  expect(!!screen.queryByText('ऑर्डर लिस्ट पेज')).toBe(shows);
  expect(await getText('SHOW_OTP_ONBOARDING')).toMatch(/^"\d{4}-.*Z"$/);
});

// Each set of params lacks the action, the id or both. Leaving runs in a timer, hence the waitFor.
test.each([{}, { action: 'confirmDelivery' }, { id: '7' }])(
  'a link with %j goes back',
  async (params) => {
    await open(params);
    await waitFor(() => expect(openRoutes()).toEqual(['Home']));
  },
);

describe('the code', () => {
  // 500 hours is past the limit of 192, so the boxes show without the walkthrough.
  beforeEach(() => firstVisitedAgo(500));

  test('counts only when every box holds a digit', async () => {
    await open({ ...DELIVERY, otpLength: '6' });
    type(0, '1');
    // The code is '1' and so has no fourth place yet: the '2' lands directly behind it.
    type(3, '2');
    // Two digits are neither a single digit nor a full code of six, so nothing changes; the letter
    // below is refused too.
    type(1, '23');
    type(2, 'x');
    expect(typed()).toBe('12____');
    type(4, '654321');
    expect(verifyButton()).toBeEnabled();
    // Clearing the third box leaves '65 321', still six characters long, and the blank is what
    // disables the button.
    type(2, '');
    expect(typed()).toBe('65_321');
    expect(verifyButton()).toBeDisabled();
  });

  test.each([
    ['confirmPickup', '/leader/rvp/mark-picked-from-cx/7', {}],
    ['confirmRefund', '/leader/mark-refunded-to-cx/7', {}],
    ['confirmCancelReturnReq', '/leader/rvp/cancel-v2', { return_req_id: 7, type: 'cx_rto' }],
  ])('completes %s once, and goes back', async (action, path, fields) => {
    await remote.answer({ method: 'POST', path, body: { toastMessage: 'Done' } });
    await open({ action, id: 7 });
    await verify();
    // A list with exactly one body shows that the second press sent nothing.
    expect(await remote.bodies(path)).toEqual([{ otp: '1234', ...fields }]);
    expect(toasts()).toEqual(['Done']);
    expect(openRoutes()).toEqual(['Home']);
  });

  // In both cases one OrderDetails remains, on top: an older one directly beneath is removed,
  // while MyDeliveries stays.
  test.each<[RouteName, RouteName[]]>([
    ['OrderDetails', ['Home', 'OrderDetails']],
    ['MyDeliveries', ['Home', 'MyDeliveries', 'OrderDetails']],
  ])('of a delivery opened from %s ends on fresh details', async (opener, routes) => {
    await remote.answer({ method: 'POST', path: DELIVER, body: {} });
    await open(DELIVERY, ['Home', opener]);
    await verify();
    expect(openRoutes()).toEqual(routes);
    expect(shownRoute().params).toEqual({ order_id: 7 });
  });

  // The service gets the right code but its answer is dropped; the leader must still see a success
  // and no alert.
  test('that was right counts, though its answer was lost', async () => {
    await open({ ...DELIVERY, id: orderIds.needsCode }, ['Home', 'OrderDetails']);
    loseAnswer(DELIVER);
    await verify(FIRST_CODE);
    expect(lastAlert()).toBeUndefined();
    expect(openRoutes()).toEqual(['Home', 'OrderDetails']);
  });

  // The first two statuses are reported as a wrong code, the last as a passing failure. The typed
  // code stays in each case, so it can be sent again.
  test.each([
    [412, 'Invalid OTP'],
    [403, 'Invalid OTP'],
    [504, 'Try again later'],
  ])('stays as typed after a %d, with "%s"', async (status, title) => {
    await remote.fail('POST', DELIVER, status, { error: 'OTP_VERIFICATION_FAILED' });
    await open(DELIVERY);
    await verify();
    expect(lastAlert()?.title).toBe(title);
    expect(typed()).toBe('1234');
    expect(verifyButton()).toBeEnabled();
  });
});
