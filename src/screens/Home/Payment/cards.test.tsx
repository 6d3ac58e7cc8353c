import { act, fireEvent, screen } from '@testing-library/react-native';

import type { LeaderUser } from '@/api/records/leader';
import { getText, type RawKey, setText } from '@/platform/storage';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';

import { leaderPhones } from '../../../../service/neighbourhood/leaderPhones';
import { outbox } from '../../../../testing/outbox';
import { endPayment, gatewayData } from '../../../../testing/payment';
import { renderScreen, shownRoute } from '../../../../testing/screen';
import { withLocalService } from '../../../../testing/service';
import { AddressPromptModal } from './AddressPromptModal';
import { LeaderPaymentWidget } from './LeaderPaymentWidget';

const remote = withLocalService();

const SATURDAY = new Date(2026, 0, 3, 12);
const PARTS = {
  received: 'We have recieved your payment',
  address: 'Fill address',
  prompt: 'अपना पता भरें',
  refunded: 'Your payment has been refunded',
  pay: 'Complete registration',
};

type Stored = Partial<Record<RawKey, string>>;

beforeEach(() => jest.useFakeTimers({ now: SATURDAY, doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

function Home() {
  return (
    <>
      <AddressPromptModal />
      <LeaderPaymentWidget user={useAppSelector(selectUser)} />
    </>
  );
}

async function wait(ms: number) {
  await act(remote.quiet);
  await act(remote.quiet);
  await act(() => jest.advanceTimersByTimeAsync(ms));
}

async function openHome(fields: LeaderUser, stored: Stored = {}, waitMs = 1500) {
  for (const [key, text] of Object.entries(stored)) await setText(key as RawKey, text);
  await remote.signIn({ phone_number: leaderPhones.feePending, language: 'en', ...fields });
  await renderScreen('Home', { draw: Home, after: gatewayData });
  await wait(waitMs);
}

const shownParts = () =>
  Object.entries(PARTS).flatMap(([name, text]) => (screen.queryByText(text) ? [name] : []));
const events = () => outbox('event').map(({ name, payload }) => [name, payload]);

test.each<[string, LeaderUser, Stored, string[]]>([
  ['PAYMENT_PENDING', {}, {}, ['pay']],
  ['PAYMENT_DONE', {}, {}, ['received', 'address', 'prompt']],
  ['PAYMENT_DONE', {}, { payment_done: 'true', address_added: 'true' }, ['address']],
  ['PAYMENT_DONE', {}, { address_added: 'false' }, ['received', 'address', 'prompt']],
  ['PAYMENT_DONE', {}, { address_added: '{' }, ['received', 'address']],
  ['PAYMENT_DONE', { address1: 'House 4' }, {}, ['received']],
  ['ZERO_PAYMENT', {}, {}, ['address']],
  ['APPROVED', {}, {}, ['address']],
  ['LEADER_APPROVED', {}, {}, []],
  ['PAYMENT_REFUNDED', {}, {}, ['refunded', 'pay']],
  ['PAYMENT_REFUNDED', {}, { showRefundModal: 'true' }, ['pay']],
])('%s %j on a phone with %j shows %j', async (leader_state, fields, stored, parts) => {
  await openHome({ leader_state, ...fields }, stored);
  expect(shownParts()).toEqual(parts);
});

test('the received notice shows once on a phone, the refund notice until it is closed', async () => {
  await openHome({ leader_state: 'PAYMENT_DONE', address1: 'House 4' });
  screen.unmount();
  await openHome({});
  expect(shownParts()).toEqual([]);

  screen.unmount();
  await openHome({ leader_state: 'PAYMENT_REFUNDED' });
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(shownParts()).toEqual(['pay']);
  expect(await getText('showRefundModal')).toBe('true');
});

test.each([
  [PARTS.prompt, 1500, 'modal', { source: 'payment_flow', fromCiAddressModal: true }],
  [PARTS.address, 0, 'card', { source: 'payment_flow' }],
])('"%s" opens the address form, and no prompt covers it', async (label, ms, source, params) => {
  await openHome({ leader_state: 'PAYMENT_DONE' }, {}, ms);
  fireEvent.press(screen.getByText(label));
  await wait(1500);

  expect(shownRoute()).toEqual({ name: 'TLAddress', params });
  expect(events()).toEqual([['Address modal clicked', { leader_state: 'PAYMENT_DONE', source }]]);
  expect(screen.queryByTestId('address-prompt', { includeHiddenElements: true })).toBeNull();
});

test.each<[string, Stored, boolean, string | null]>([
  ['PAYMENT_PENDING', { PPM: '6', SHOW_IJ_FLOW: 'false' }, true, '0'],
  ['PAYMENT_PENDING', { PPM: '6' }, true, '0'],
  ['PAYMENT_PENDING', {}, false, null],
  ['PAYMENT_PENDING', { PPM: '5' }, false, '5'],
  ['PAYMENT_PENDING', { PPM: '6', SHOW_IJ_FLOW: 'true' }, false, '6'],
  ['PAYMENT_PENDING', { PPM: '6', SHOW_IJ_FLOW: '{' }, false, '6'],
  ['PAYMENT_REFUNDED', { PPM: '6' }, false, '6'],
])('on a Saturday, %s with %j is reminded: %s', async (leader_state, stored, isShown, nextDay) => {
  await openHome({ leader_state }, stored);
  expect(screen.queryByTestId('fee-reminder') !== null).toBe(isShown);
  expect(await getText('PPM')).toBe(nextDay);
});

test('the reminder closes and starts the payment', async () => {
  await openHome({}, { PPM: '6' });
  fireEvent.press(screen.getAllByText(PARTS.pay).at(-1)!);
  await wait(0);

  expect(screen.queryByTestId('fee-reminder')).toBeNull();
  expect(events().slice(0, 2)).toEqual([
    ['Payment Modal Clicked', { leader_state: 'PAYMENT_PENDING' }],
    ['Payment Widget Clicked', { amount: 199, source: 'homepage' }],
  ]);
  await endPayment('back');
});
