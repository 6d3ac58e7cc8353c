import { act, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { selectSnackbar } from '@/store/slices/snackbar';

import { toasts } from '../feedback';
import { endPayment, orderOnPaymentPage } from '../payment';
import { goOfflineAt, holdAnswer, loseAnswer, mendLine } from './line';
import { type Fault, type Remote, rest, type Row, shows } from './row';

const isWaiting = () =>
  screen.queryAllByRole('progressbar').length +
    screen.queryAllByRole('button', { busy: true }).length >
  0;

/** Late enough that no button takes it for the second half of a double tap. */
function sendAgainLater(row: Row) {
  const { now } = performance;
  const later = performance.now() + 5000;
  performance.now = () => later;
  try {
    row.send();
  } finally {
    performance.now = now;
  }
}

async function begin(remote: Remote, row: Row) {
  const store = await row.open(remote);
  await rest(remote);
  const before = row.bookings(remote.ledger);
  let hadSnackbar = false;
  store.subscribe(() => (hadSnackbar ||= selectSnackbar(store.getState()).shouldShow));

  return {
    booked: () => row.bookings(remote.ledger) - before,
    isTold: () =>
      hadSnackbar ||
      toasts().length + jest.mocked(Alert.alert).mock.calls.length > 0 ||
      (!!row.failureText && shows(row.failureText)),
    async pay() {
      if (!row.isPaidOnline) return;
      await rest(remote);
      await endPayment('paid');
    },
  };
}

async function pressAgainMeanwhile(remote: Remote, row: Row, fault: 'twice' | 'slow') {
  const { booked, pay } = await begin(remote, row);
  const held = holdAnswer(row.path);
  // Within one `act`, the second press comes before the first has been drawn.
  if (fault === 'twice') act(() => [1, 2].forEach(row.send));
  else row.send();
  await pay();
  await waitFor(() => expect(held.release).toBeDefined());
  const meanwhile = { waits: isWaiting(), success: row.showsSuccess() };
  if (fault === 'slow') sendAgainLater(row);
  held.release?.();
  await rest(remote);

  expect(meanwhile).toEqual({ waits: true, success: false });
  expect(await remote.requests(row.path)).toHaveLength(1);
  expect({ booked: booked(), success: row.showsSuccess(), waits: isWaiting() }).toEqual({
    booked: 1,
    success: true,
    waits: false,
  });
}

async function failAndTryAgain(remote: Remote, row: Row, fault: 'lost' | 'offline' | number) {
  const { booked, isTold, pay } = await begin(remote, row);
  if (typeof fault === 'number') await remote.fail('POST', row.path, fault);
  const trap = fault === 'lost' ? loseAnswer(row.path) : undefined;
  if (fault === 'offline') goOfflineAt(row.path);
  row.send();
  await pay();
  await rest(remote);

  expect({ booked: booked(), waits: isWaiting() }).toEqual({
    booked: fault === 'lost' ? 1 : 0,
    waits: false,
  });
  // A screen may find out by itself that a write without an answer has arrived.
  if (trap?.hasSprung && row.showsSuccess()) return;
  expect({ success: row.showsSuccess(), told: isTold(), kept: row.keepsInput?.() ?? true }).toEqual(
    {
      success: false,
      told: true,
      kept: true,
    },
  );

  mendLine();
  await row.recover?.();
  sendAgainLater(row);
  await rest(remote);
  // Only a 400 says for sure that the service will not count the money.
  if (fault === 400) await pay();
  await rest(remote);

  expect({ booked: booked(), waits: isWaiting(), asksForMoney: !!orderOnPaymentPage() }).toEqual({
    booked: 1,
    waits: false,
    asksForMoney: false,
  });
  if (fault !== 'lost') expect(row.showsSuccess()).toBe(true);
}

/** One cell of the table. Whatever goes wrong, the leader presses again, and ends with one booking. */
export const runCell = (remote: Remote, row: Row, fault: Fault) =>
  fault === 'twice' || fault === 'slow'
    ? pressAgainMeanwhile(remote, row, fault)
    : failAndTryAgain(remote, row, fault);
