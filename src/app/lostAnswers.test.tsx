import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { AxiosError, type InternalAxiosRequestConfig } from 'axios';

import { addToCart } from '@/api/cart';
import { apiClient } from '@/api/http';
import { recordsIn } from '@/api/reply';
import { getTaskData } from '@/api/tasks';
import { timedAdapter } from '@/api/timedAdapter';
import { leaderWatchers } from '@/effects/leader';
import { ordersWatchers } from '@/effects/orders';
import { contacts } from '@/platform/contacts';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';
import { NavigationService } from '@/routes/NavigationService';
import { brownLogisticsWatchers } from '@/screens/BrownLogistics/effects';
import { returnOrdersWatchers } from '@/screens/OrdersList/returnsEffects';
import { plTaskWatchers } from '@/screens/PlTasks/effects';
import { noteWarning } from '@/screens/PzoCx/Card/warning';

import { carts } from '../../service/neighbourhood/carts';
import { customersOf } from '../../service/neighbourhood/customers';
import { dayFromToday } from '../../service/neighbourhood/days';
import { leaderPhones } from '../../service/neighbourhood/leaderPhones';
import { orders, returns } from '../../service/trade/books';
import { returnIds } from '../../service/trade/firstDay/returns';
import { offerIds } from '../../service/trade/partnerOffers';
import { ASHA, ghee, smallGhee } from '../../testing/cart';
import { mendLine } from '../../testing/faults/line';
import { rest, shows } from '../../testing/faults/row';
import { toasts } from '../../testing/feedback';
import { outbox } from '../../testing/outbox';
import { renderScreen, shownRoute } from '../../testing/screen';
import { withLocalService } from '../../testing/service';

const remote = withLocalService();

const TRY_LATER = 'Try again later';

function cutOff(request: InternalAxiosRequestConfig): never {
  throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, request);
}

/** The next such write arrives, and its answer is lost: with `thenOffline`, so is all that follows. */
function loseAnswer(path: RegExp, { thenOffline = false } = {}) {
  let isLost = false;
  apiClient.defaults.adapter = async (request) => {
    if (isLost && thenOffline) return cutOff(request);
    const answer = await timedAdapter(request);
    if (isLost || !path.test(apiClient.getUri(request))) return answer;
    isLost = true;
    return cutOff(request);
  };
}

/** The next such write is refused without a word. */
function refuse(path: RegExp) {
  apiClient.defaults.adapter = async (request) => {
    if (!path.test(apiClient.getUri(request))) return timedAdapter(request);
    mendLine();
    const response = { status: 400, data: {}, statusText: '', headers: {}, config: request };
    throw new AxiosError('Refused', AxiosError.ERR_BAD_REQUEST, request, undefined, response);
  };
}

/** Late enough that no button takes the next press for the second half of a double tap. */
function waitAMoment() {
  const later = performance.now() + 5000;
  jest.spyOn(performance, 'now').mockReturnValue(later);
}

async function press(text: string | RegExp) {
  fireEvent.press(screen.getAllByText(text)[0]!);
  await rest(remote);
}

const inCart = (skuId: string) =>
  remote.ledger.open(carts)[ASHA]?.find(({ sku_id }) => sku_id === skuId)?.quantity;

const answerOffer = (name: string) => () => {
  const offer = screen.queryByTestId(`request-${offerIds.fresh}`);
  if (offer) fireEvent.press(within(offer).getByRole('button', { name }));
  return rest(remote);
};

const theReturn = () => remote.ledger.open(returns).find(({ id }) => id === returnIds.toPickUp);

async function openReturn() {
  const book = remote.ledger.open(returns);
  book.splice(0, book.length, theReturn()!);
  await renderScreen('OrdersList', { effects: [ordersWatchers, returnOrdersWatchers] });
  await press('रिटर्न');
}

async function chooseDay(day: RegExp) {
  await press('Change pickup day');
  await press(day);
  await press('सबमिट करें ');
}

async function doneTasks() {
  const reply = await getTaskData({ subtype: 'wallet-balance-expiry' });
  return recordsIn(reply?.data.data).filter((task) => task.task_done_at);
}

type Write = {
  path: RegExp;
  open: () => Promise<unknown>;
  /** From the first press to the last. */
  send: () => Promise<unknown>;
  /** The service holds it, and only once. */
  stands: () => boolean | Promise<boolean>;
  showsSuccess: () => boolean;
};

const WRITES = {
  offer: {
    path: /brown-logistics\/accept$/,
    open: () => renderScreen('BrownLogistics', { effects: [brownLogisticsWatchers] }),
    send: answerOffer('Accept'),
    stands: () => remote.ledger.open(orders).filter((one) => one.isPartnerOrder).length === 1,
    showsSuccess: () => !screen.queryByTestId(`request-${offerIds.fresh}`),
  },

  neighbour: {
    path: /pl-jodo$/,
    async open() {
      await noteWarning();
      await renderScreen('PzoCx');
    },
    async send() {
      fireEvent.press(screen.getAllByRole('button', { name: 'जोड़ें' })[0]!);
      await rest(remote);
    },
    stands: () =>
      customersOf(remote.ledger, leaderPhones.approved).filter(({ name }) => name === 'Pooja Rawat')
        .length === 1,
    showsSuccess: () => !shows('Pooja Rawat'),
  },

  call: {
    path: /mark-task-done/,
    open: () => renderScreen('CashbackTask', { effects: [plTaskWatchers] }),
    async send() {
      fireEvent.press(screen.getAllByRole('button', { name: 'Call' })[0]!);
      await rest(remote);
    },
    stands: async () => (await doneTasks()).length === 1,
    showsSuccess: () => shows('Continue the Task'),
  },

  piece: {
    path: /add-to-cart$/,
    async open() {
      await renderScreen('Customer', { params: { sku_id: ghee.id }, effects: [leaderWatchers] });
      await addToCart({ userId: ASHA, skuId: ghee.id, quantity: 3 });
    },
    async send() {
      // After a failure she is on Home, and the customer is chosen.
      if (shownRoute().name === 'Home')
        act(() => NavigationService.push('Customer', { sku_id: ghee.id }));
      fireEvent.press(await screen.findByLabelText(/^Asha Mehta:/));
      await rest(remote);
    },
    stands: () => inCart(ghee.id) === 4,
    showsSuccess: () => outbox('event').some(({ name }) => name === 'Product Added'),
  },

  cancelledReturn: {
    path: /rvp\/cancel-v2$/,
    open: openReturn,
    async send() {
      await press('Cancel return');
      await press('Yes, cancel it');
    },
    stands: () => theReturn()?.state === 'cancelled',
    showsSuccess: () => toasts().includes('The return is cancelled'),
  },

  pickupDay: {
    path: /rvp\/schedule$/,
    open: openReturn,
    send: () => chooseDay(/^Tomorrow/),
    stands: () => theReturn()?.pickupDay === dayFromToday(1),
    showsSuccess: () => shows('The pickup is booked'),
  },
} satisfies Record<string, Write>;

async function open(write: Write) {
  jest.spyOn(links, 'openURL').mockResolvedValue();
  jest.spyOn(permissions, 'check').mockResolvedValue(true);
  jest.spyOn(contacts, 'read').mockResolvedValue([]);
  await remote.signIn({ language: 'en' });
  await remote.answer({ path: '/leader/brown-logistics/config', body: {}, times: 9 });
  await write.open();
  await rest(remote);
  expect(await write.stands()).toBe(false);
}

describe.each(Object.entries<Write>(WRITES))('%s', (_, write) => {
  test('stands, and is not told as failed, when only its answer was lost', async () => {
    await open(write);
    loseAnswer(write.path);
    await write.send();
    expect([write.showsSuccess(), await write.stands()]).toEqual([true, true]);
    expect(toasts()).not.toContain(TRY_LATER);
  });

  test('that was refused is told as failed, and counts once at the next try', async () => {
    await open(write);
    refuse(write.path);
    await write.send();
    expect([write.showsSuccess(), await write.stands()]).toEqual([false, false]);
    expect(toasts()).toContain(TRY_LATER);

    waitAMoment();
    await write.send();
    expect([write.showsSuccess(), await write.stands()]).toEqual([true, true]);
  });
});

type Changed = {
  write: Write;
  /** What she does next, once the line is back. */
  goOn: () => Promise<unknown>;
  held: () => unknown;
  expected: unknown;
};

test.each<[string, Changed]>([
  [
    'an offer that she then rejects stays accepted',
    {
      write: WRITES.offer,
      goOn: answerOffer('Reject'),
      held: async () => [
        WRITES.offer.stands(),
        await remote.bodies('/leader/brown-logistics/reject'),
        toasts().at(-1),
      ],
      expected: [true, [], expect.stringContaining('Your changes were not sent')],
    },
  ],
  [
    'a piece that she adds again is there once, beside what has come meanwhile',
    {
      write: WRITES.piece,
      async goOn() {
        await addToCart({ userId: ASHA, skuId: smallGhee.id, quantity: 1 });
        await WRITES.piece.send();
      },
      held: () => [inCart(ghee.id), inCart(smallGhee.id)],
      expected: [4, 1],
    },
  ],
  [
    'a pickup day gives way to the one that she then chooses',
    {
      write: WRITES.pickupDay,
      goOn: () => chooseDay(/^In two days/),
      held: () => theReturn()?.pickupDay,
      expected: dayFromToday(2),
    },
  ],
  [
    'a call for which she then gives a reason is one task done',
    {
      write: WRITES.call,
      async goOn() {
        await press('Complete your task');
        await press('Did not pick up');
      },
      held: async () => (await doneTasks()).map(({ comment }) => comment),
      expected: ['Did not pick up'],
    },
  ],
])('lost before the line broke, %s', async (_, { write, goOn, held, expected }) => {
  await open(write);
  loseAnswer(write.path, { thenOffline: true });
  await write.send();
  expect(toasts()).toContain(TRY_LATER);

  mendLine();
  waitAMoment();
  await goOn();
  expect(await held()).toEqual(expected);
});

test('a piece that never arrived is not mistaken for those that the cart held before', async () => {
  await open(WRITES.piece);
  await remote.fail('POST', '/leader/add-to-cart');
  await WRITES.piece.send();
  expect(toasts()).toEqual([TRY_LATER]);
  await WRITES.piece.send();
  expect(WRITES.piece.stands()).toBe(true);
});
