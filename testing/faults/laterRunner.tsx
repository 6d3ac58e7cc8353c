import { act, screen } from '@testing-library/react-native';

import { purchases } from '@/app/overlays/purchases';
import { useStoredOrders } from '@/behaviour/payment/useStoredOrders';
import { fetchMeWatchers } from '@/effects/fetchMe';
import { LeaderPaymentWidget } from '@/screens/Home/Payment/LeaderPaymentWidget';
import { useAppSelector } from '@/store/hooks';
import { getUserDetailsByTokenRequest, selectUser } from '@/store/slices/auth';
import { store } from '@/store/store';

import { leaderPhones } from '../../service/neighbourhood/leaderPhones';
import { endInGateway, endPayment, orderOnPaymentPage } from '../payment';
import { renderScreen } from '../screen';
import { goOfflineAt, mendLine } from './line';
import { type Remote, rest, type Row } from './row';

/** What can come between a payment and its order. Each time, the leader does nothing about it. */
export const LATER_FAULTS = ['restart', 'otherLeader', 'settlesLate', 'endsInGateway'] as const;

type LaterFault = (typeof LATER_FAULTS)[number];

function Home() {
  useStoredOrders(purchases);
  return <LeaderPaymentWidget user={useAppSelector(selectUser)} />;
}

/** After a restart or a sign-in the leader is on Home, and presses nothing. */
async function startAgain(remote: Remote) {
  screen.unmount();
  await renderScreen('Home', { draw: Home, effects: [fetchMeWatchers] });
  store.dispatch(getUserDetailsByTokenRequest());
  await rest(remote);
}

const STEPS: Record<LaterFault, (remote: Remote, row: Row) => Promise<unknown>> = {
  async restart(_remote, row) {
    goOfflineAt(row.path);
    await endPayment('paid');
  },

  async otherLeader(remote, row) {
    const { phone_number } = selectUser(store.getState());
    await remote.signIn({ phone_number: leaderPhones.busy });
    await endPayment('paid');
    await startAgain(remote);
    expect(await remote.requests(row.path)).toEqual([]);
    screen.unmount();
    await remote.signIn({ phone_number });
  },

  async settlesLate(remote) {
    const order_id = orderOnPaymentPage()?.order_id;
    await endPayment('pending');
    await rest(remote);
    await remote.record({ kind: 'payment', order_id, status: 'success' });
  },

  async endsInGateway(remote) {
    const { moneyComes } = await endInGateway(remote);
    await moneyComes();
  },
};

export async function runLaterCell(remote: Remote, row: Row, fault: LaterFault) {
  await row.open(remote);
  await rest(remote);
  const before = row.bookings(remote.ledger);
  row.send();
  await rest(remote);
  await STEPS[fault](remote, row);
  await rest(remote);
  const booked = () => row.bookings(remote.ledger) - before;
  expect(booked()).toBe(0);

  mendLine();
  await startAgain(remote);
  expect(booked()).toBe(1);
  const sent = (await remote.requests(row.path)).length;
  await startAgain(remote);
  expect(await remote.requests(row.path)).toHaveLength(sent);
  await act(remote.quiet);
}
