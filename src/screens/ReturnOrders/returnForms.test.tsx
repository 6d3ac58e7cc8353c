/*
 * Tests the return form, the plain support form and the whole-order declaration by rendering their
 * routes against a local service. Most tests press what a leader would press, then check the
 * requests the service received and the routes left open. Lost answers and double taps get special
 * care, because a request must not be booked twice.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { ApiFailure } from '@/api/failure';
import * as media from '@/api/media';
import { bodyOf } from '@/api/outcome';
import type { RvpOrderItem } from '@/api/records/orderDetails';
import * as returns from '@/api/returns';
import { permissions } from '@/platform/permissions';
import { photos } from '@/platform/photos';
import { changesSoFar, lastChangeOf } from '@/store/changes';
import { successSyncUser } from '@/store/slices/configReducer';
import { setSelectedOrder } from '@/store/slices/orders';

import { orderIds } from '../../../service/trade/firstDay/orders';
import { lastAlert, pressInAlert, toasts } from '../../../testing/feedback';
import { outbox } from '../../../testing/outbox';
import { openRoutes, pressBackKey, renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { startStore } from '../../../testing/store';

// Uploads get an empty form, so no test has to read a real file.
jest.mock('@/platform/uploadForm', () => ({ uploadFormOf: async () => ({}) }));

const remote = withLocalService();
beforeEach(() => remote.signIn({ language: 'en' }));

const SUBMIT = 'सबमिट करें';
const TICKETS = '/leader/rvp/submit';

const sent = (path: string) => remote.bodies(path);

/**
 * Where several controls share a name, the last one is pressed. Waiting comes only after all
 * presses, so naming SUBMIT twice makes a double tap before the first answer is in.
 */
async function press(...texts: (string | RegExp)[]) {
  for (const name of texts) fireEvent.press(screen.getAllByRole(/button|radio/, { name }).at(-1)!);
  await act(remote.quiet);
}

async function product() {
  // The client reads the session from a store, and the former test's knows another service.
  await startStore();
  return bodyOf(await returns.getRvpOrderDetails(orderIds.returnable)).items![0];
}

describe('the return form', () => {
  // The given fields override those of the service's item, which lets a test change a single rule,
  // such as a window of 0 days.
  async function openForm(fields: RvpOrderItem = {}) {
    const rvpData = { ...(await product()), ...fields };
    return renderScreen('SelectProduct', {
      params: { rvpData },
      beneath: ['Home', 'OrderDetails'],
    });
  }

  // Three ways to owe no pickup day: the reason, an empty window, and scheduling switched off.
  // Only the last leaves scheduled_date out, hence undefined there and an empty string in the
  // others.
  test.each([
    ['It was not in the packet', {}, ''],
    ['The customer doesn’t like it', { return_window_days: 0 }, ''],
    ['The customer doesn’t like it', { allow_scheduling: false }, undefined],
  ])('"%s" with %j asks for no day, and goes out once', async (reason, fields, day) => {
    await openForm(fields);
    const before = changesSoFar();
    await press(reason, SUBMIT, SUBMIT);

    const tickets = (await sent(TICKETS)) as returns.RvpTicket[];
    // A list of exactly one day also proves that the second press sent nothing.
    expect(tickets.map((ticket) => ticket.scheduled_date)).toEqual([day]);
    expect(lastChangeOf(['orders'])).toBeGreaterThan(before);
    await press('See orders');
    // The form itself is gone from the stack; the orders lie on what was beneath it.
    expect(openRoutes()).toEqual(['Home', 'OrderDetails', 'OrdersList']);
  });

  test('without words for its success it closes at once', async () => {
    // This reason needs no pickup, so the form can be sent without a day, and the option carries
    // no success words.
    const reasons = [{ key: 'ITEM_MISSING', label: 'Missing' }];
    await openForm({ options: [{ key: 'REFUND', enabled: true, reasons }] });
    await press('Missing', SUBMIT);
    expect(openRoutes()).toEqual(['Home', 'OrderDetails', 'OrdersList']);
  });

  test('it waits for a photo, and sends what another type hides', async () => {
    // The promise below replaces this as soon as it is created, so the test decides when the
    // upload ends.
    let finish = () => {};
    const photo = { uri: 'file:///a', name: 'a', type: 'image/jpeg', pickedType: 'image/jpeg' };
    jest.spyOn(permissions, 'request').mockResolvedValue('granted');
    jest.spyOn(photos, 'pick').mockResolvedValue({ kind: 'photo', photo });
    jest.spyOn(photos, 'discard').mockReturnValue();
    jest
      .spyOn(media, 'uploadImage')
      .mockReturnValue(
        new Promise((done) => (finish = () => done({ status: 200, data: { url: 'photo-1' } }))),
      );
    await openForm();
    // The submit press comes before any photo is added; the empty list of tickets further down
    // shows that it sent nothing.
    await press('A wrong product came', SUBMIT, 'फोटो डालें');
    await pressInAlert('गैलरी से');
    fireEvent.changeText(screen.getByLabelText('What is wrong?'), 'Salt');

    // Changing the type takes the submit button away until a reason is chosen again, and a single
    // radio stays checked.
    await press('Replace');
    expect(screen.queryByText(SUBMIT)).toBeNull();
    expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
    // The upload is still open here, so this press must not send the ticket without its photo.
    await press('It was not in the packet', SUBMIT);
    expect(await sent(TICKETS)).toEqual([]);

    // Once the upload ends, the same press goes through. The comment and the photo were given
    // under the former type, and the ticket still carries them.
    await act(async () => finish());
    await press(SUBMIT);
    expect(await sent(TICKETS)).toMatchObject([
      { request_type: 'REPLACE', user_comment: 'Salt', image_upload: ['photo-1'] },
    ]);
  });

  test('a camera that is blocked leads to the settings', async () => {
    jest.spyOn(permissions, 'request').mockResolvedValue('never_ask_again');
    await openForm();
    await press('It is damaged', 'फोटो डालें');
    await pressInAlert('कैमरे से');
    expect(lastAlert()?.message).toBe('Please grant us Camera access to continue');
  });

  // The middle column lists what is pressed in the second form before sending, so the two rows
  // differ only in whether the ticket is the same as the lost one.
  test.each([
    ['the same ticket counts as sent', [], 'Return requested'],
    ['another one is not confirmed', ['Replace'], SUBMIT],
  ])('after a lost answer, from a new form, %s', async (_, changes, shown) => {
    // The real function is kept, so the service books the ticket while the client sees a lost
    // connection. The mock applies once; later calls reach the service as usual.
    const submit = returns.submitRvpTicket;
    jest.spyOn(returns, 'submitRvpTicket').mockImplementationOnce(async (ticket) => {
      await submit(ticket);
      throw new ApiFailure('noConnection');
    });
    const rvpData = await product();
    await openForm();
    // The look at the order fails too, so the first form can't find out that its ticket arrived.
    await remote.fail('GET', `/leader/rvp/order-v2/${orderIds.returnable}`);
    await press('It was not in the packet', SUBMIT);
    expect(toasts()).toEqual(['Try again later']);

    screen.unmount();
    // These fields were read before the ticket was booked. Laid over the fresh item, they make it
    // returnable again, as a form opened from older details would have it.
    await openForm(rvpData);
    await press(...changes, 'It was not in the packet', SUBMIT);
    expect(screen.getByText(shown)).toBeOnTheScreen();
    // One toast comes from the first form. The changed ticket adds a second, while the same ticket
    // adds none; either way the service holds a single ticket.
    expect(toasts()).toHaveLength(1 + changes.length);
    expect(await sent(TICKETS)).toHaveLength(1);
  });
});

test('the plain form sends a replacement for any other origin, once', async () => {
  const itemId = String((await product())?.order_item_id);
  await renderScreen('OrderSupport', {
    params: { isFrom: 'elsewhere', itemId, quantity: '1' },
    after: [setSelectedOrder(orderIds.returnable), successSyncUser({})],
  });
  // A press without any text must send nothing: the one request expected below carries the text
  // typed afterwards.
  await press('Submit');
  fireEvent.changeText(screen.getByPlaceholderText('Type here...'), 'Torn');
  // The button is looked up once and pressed twice with no wait between, so the second tap falls
  // before the answer.
  const button = screen.getByRole('button', { name: 'Submit' });
  fireEvent.press(button);
  fireEvent.press(button);
  await act(remote.quiet);

  // The quantity came in as the string '1' and goes out as a number.
  expect(await sent('/leader/request-replace-order-item')).toEqual([
    { description: 'Torn', orderId: orderIds.returnable, itemId, image: [], quantity: 1 },
  ]);
  expect(outbox('event').map(({ name }) => name)).toContain('Replacement Requested');
  expect(screen.getByText(/has been processed/)).toBeOnTheScreen();
  await press('Okay');
  expect(shownRoute().name).toBe('SelectProduct');
});

// The late first try is played by calling the API directly between two presses of the button.
test('the plain form looks for a request that got no answer', async () => {
  const path = '/leader/request-return-order-item';
  const complaint = {
    orderId: orderIds.returnable,
    itemId: (await product())?.order_item_id ?? '',
  };
  await renderScreen('OrderSupport', {
    params: { isFrom: 'return', itemId: complaint.itemId },
    after: [setSelectedOrder(complaint.orderId), successSyncUser({})],
  });
  await act(remote.quiet);
  fireEvent.changeText(screen.getByPlaceholderText('Type here...'), 'Torn');
  await remote.fail('POST', path, 504);
  await press('Submit');
  await returns.returnRequest({ ...complaint, description: 'The first try, arriving late' });

  await press('Submit');
  expect(screen.getByText(/has been raised/)).toBeOnTheScreen();
  // The try that failed and the late one make two, so the second press found the request and sent
  // no third.
  expect(await sent(path)).toHaveLength(2);
});

describe('the declaration', () => {
  const order_id = orderIds.toDeliver;

  // With the details already open beneath, the stack must end the same as over Home alone: the
  // route is returned to, not opened twice.
  test.each([[['Home']], [['Home', 'OrderDetails']]] as const)(
    'over %j it gives way to the order',
    async (beneath) => {
      await renderScreen('ReturnCompleteOrder', { params: { order_id }, beneath: [...beneath] });
      await act(remote.quiet);
      await press('Return the whole order');
      expect(toasts()).toEqual(['Tick the box first']);

      fireEvent.press(screen.getByRole('checkbox'));
      await press('Return the whole order');
      await press('See the order');
      expect(openRoutes()).toEqual(['Home', 'OrderDetails']);
      expect(shownRoute().params).toEqual({ order_id, fromDeclarationSubmit: true });
    },
  );

  // One case has an id without a page to declare, the other has no id at all. Both offer no tick
  // box, and the back key still works.
  test.each([{ order_id: 1 }, {}])('with %j there is nothing to declare', async (params) => {
    await renderScreen('ReturnCompleteOrder', { params });
    await act(remote.quiet);
    expect(screen.queryByRole('checkbox')).toBeNull();
    pressBackKey();
    expect(openRoutes()).toEqual(['Home']);
  });
});
