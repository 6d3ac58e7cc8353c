/*
 * Walks through the support screens as a leader would and checks three things: the bodies that
 * reached the local service, the routes that are open, and what the store holds. Special answers,
 * failures and delays are registered on `remote` before the step that needs them. Checks that
 * something was sent once, or not at all, come after `remote.quiet`, since too early a look would
 * pass for the wrong reason. Uploads are mocked, so that a test can decide when a photo is done.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { removeData, USER_TOKEN } from '@/platform/storage';
import { NavigationService } from '@/routes/NavigationService';
import { selectSnackbar } from '@/store/slices/snackbar';
import { selectDissatReasons, selectSupport, selectTicketPayload } from '@/store/slices/support';
import { resetRedux } from '@/store/storeActions';

import { orderIds } from '../../../service/trade/firstDay/orders';
import { pressInAlert } from '../../../testing/feedback';
import { outbox } from '../../../testing/outbox';
import { openRoutes, pressBackKey, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { holdUploads, press, supportDesk, wait } from '../../../testing/support';

jest.mock('@/api/media');
jest.mock('@/platform/uploadForm', () => ({ uploadFormOf: async () => ({}) }));

const remote = withLocalService();
const open = supportDesk(remote);

const CONFIG = '/support/v2/pl/config';
const NEW = '/support/pl/new';
const REPORT = '/support/v2/pl/report';

const created = () => outbox('event').filter(({ name }) => name === 'Support Ticket Created');
/**
 * `changeText` hands over the whole new text of the field, so a second call replaces the first
 * text and does not add to it.
 */
const write = async (text: string) =>
  fireEvent.changeText(await screen.findByLabelText('What happened?'), text);
/**
 * Puts `config` in place of the usual answer to a request for a list or an item, so it has to be
 * called before the screen that asks is opened.
 */
const answerWith = (config: object, delayMs = 0) =>
  remote.answer({ path: CONFIG, body: { config }, delayMs });

test('a chosen order is handed on, up to its details; deeper lists keep the reasons', async () => {
  const store = await open('SupportTree');
  await press('Orders and deliveries');
  await press('Where is my order?');
  const search = await screen.findByPlaceholderText(' Search order');
  // A search without a match has to show the empty text; the next search, by the order's number,
  // brings the order back for the choice below.
  fireEvent.changeText(search, 'nobody');
  expect(screen.getByText('No Orders')).toBeVisible();
  fireEvent.changeText(search, String(orderIds.packed));
  await press(/Select Order/, 2);
  await press(/See the order/, 2);

  // Lists and items are pushed, not swapped, so each step of the walk keeps its own entry and the
  // back key can retrace it.
  expect(openRoutes()).toEqual([
    'Bottoms',
    'SupportTree',
    'SupportTree',
    'SupportItem',
    'SupportItem',
    'OrderDetails',
  ]);
  expect(shownRoute().params).toMatchObject({
    order_id: String(orderIds.packed),
    fromSupport: true,
  });
  expect(selectDissatReasons(store.getState())).not.toHaveLength(0);
});

test('a form waits for its photo, and its ticket goes out once', async () => {
  // Holds the upload back until `finishNext`, which leaves time to see that `Submit` is disabled
  // while the photo is still on its way.
  const uploads = holdUploads();
  await open('SupportTree');
  await press('Another problem');
  await write('Torn');
  await press('फोटो डालें');
  await act(remote.quiet);
  await pressInAlert('गैलरी से');
  expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
  await uploads.finishNext('http://pictures/1');

  // The answer takes 600 ms, so the ticket stays pending for a while after it was sent. The wait
  // of 1100 ms outlasts that delay before the next press.
  await remote.answer({ method: 'POST', path: NEW, delayMs: 600 });
  await press('Submit', 2);
  await wait(1100);
  await press('Submit');
  await press('View registered issue');
  await wait(1100);
  await act(remote.quiet);
  await act(remote.quiet);
  await act(remote.quiet);

  const value = { description: 'Torn', photos: ['http://pictures/1'], inputType: 'images' };
  // Compares the full list of bodies, so a second ticket would fail here too. The answers stand in
  // the order of the walk: first the list entry, then the form.
  expect(await remote.bodies(NEW)).toEqual([
    {
      response: [
        { dataKey: 'ISSUE_TYPE', render: 'LIST_ITEM', value: 'OTHER_HELP' },
        { dataKey: 'OTHER_FORM', render: 'FORM', value },
      ],
    },
  ]);
  expect(JSON.stringify(created())).toContain('other help');
  // The form is no longer on the stack, so going back from the new ticket leads to the tickets and
  // not to a form that was already sent.
  expect(openRoutes()).toEqual(['Bottoms', 'SupportTree', 'SupportTickets', 'SupportTicket']);
});

test('a form rests from the press on, also during its delay', async () => {
  await open('SupportItem', { id: 'OTHER_FORM' });
  await write('Torn');
  await press('Submit');
  // Would replace "Torn" with a blank if the form still took input after the press. The body below
  // shows that it did not.
  await write(' ');
  // The ticket does not leave at once, so the test polls until the one body has arrived.
  await waitFor(async () => expect(await remote.bodies(NEW)).toHaveLength(1));
  expect(JSON.stringify(await remote.bodies(NEW))).toContain('Torn');
});

test('what a linked form left behind is not part of the next walk', async () => {
  const store = await open('SupportItem', { id: 'TRACK_ORDER' });
  await press(/See the order/);
  // Following the link has stored one answer. This makes sure that there is something to clear
  // before the root list opens.
  expect(selectTicketPayload(store.getState())).toHaveLength(1);
  act(() => NavigationService.reset({ routes: [{ name: 'Bottoms' }, { name: 'SupportTree' }] }));
  await act(remote.quiet);
  expect(selectTicketPayload(store.getState())).toEqual([]);
});

// The 200 stands among the failures on purpose: a successful status with an empty body does not
// count as a created ticket.
test.each([
  [200, {}],
  [501, {}],
  [403, {}],
])(
  'a ticket from a list that is answered %s %j fails, and leads to the root list',
  async (status, body) => {
    const store = await open('SupportTree', undefined, { is_suspended: true });
    await remote.fail('POST', NEW, status, body);
    await press('My account is suspended', 2);
    await screen.findByText(/Please try after sometime/);
    expect(screen.queryByText('View registered issue')).toBeNull();
    await press('Go to support');
    await act(remote.quiet);

    // One body shows that the failed ticket was tried once and not repeated on the way to the root
    // list.
    expect(await remote.bodies(NEW)).toHaveLength(1);
    expect(created()).toEqual([]);
    expect(openRoutes()).toEqual(['Bottoms', 'SupportTree']);
    expect(selectTicketPayload(store.getState())).toEqual([]);
  },
);

test('a ticket that is answered after a sign-out leaves no dialog to the next leader', async () => {
  const store = await open('SupportTree', undefined, { is_suspended: true });
  // The delay of 100 ms keeps the ticket unanswered while the token is removed and the store is
  // reset.
  await remote.answer({ method: 'POST', path: NEW, delayMs: 100 });
  await press('My account is suspended');
  await act(async () => {
    await removeData(USER_TOKEN);
    store.dispatch(resetRedux());
  });
  await act(remote.quiet);
  // Without this check the test would also pass if no ticket had been sent, as then no dialog
  // could open either.
  expect(await remote.bodies(NEW)).toHaveLength(1);
  expect(selectSupport(store.getState()).showDialog).toBe(false);
});

test.each([
  [false, ['Bottoms', 'SupportTree']],
  [true, ['Bottoms']],
])('a report, when the leader has left meanwhile: %s', async (leaves, routes) => {
  const store = await open('SupportTree', { id: 'APP_HELP' });
  await remote.answer({ method: 'POST', path: REPORT, body: {} });
  await press('The app is slow', 2);
  if (leaves) pressBackKey();
  await act(remote.quiet);

  expect(await remote.bodies(REPORT)).toEqual([{ reportType: 'APP_ISSUE' }]);
  // The notice appears in both cases, also after the leader has left. The body has no `message`,
  // so `report` falls back to an empty text.
  expect(selectSnackbar(store.getState())).toMatchObject({ shouldShow: true, message: '' });
  expect(openRoutes()).toEqual(routes);
  // Route names alone can't tell the root list from the `APP_HELP` list, as both are
  // `SupportTree`; the params can.
  expect(shownRoute().params).not.toEqual(expect.objectContaining({ id: 'APP_HELP' }));
});

test.each([
  ['SupportTree', false, 1],
  ['SupportItem', false, 1],
  ['SupportTree', true, 0],
  ['SupportItem', true, 0],
] as const)(
  'a node that ends the walk at %s, closed before it: %s',
  async (name, closes, tickets) => {
    await open('SupportTree');
    // Set after the root list has opened, so that it meets the request of the screen pushed next
    // and not that of the root.
    await answerWith({ item_type: 'EXIT', createTicket: true });
    act(() => NavigationService.push(name, { id: 'LAST' }));
    if (closes) pressBackKey();
    // The first wait covers the node's config, whose arrival may start the ticket; the second
    // covers the ticket itself.
    await act(remote.quiet);
    await act(remote.quiet);
    expect(await remote.bodies(NEW)).toHaveLength(tickets);
  },
);

test('an item without `render` has failed, and can be asked for again', async () => {
  // Lacks `render`, so the item can't be shown. The retry then has to bring the service's own
  // item.
  await answerWith({ title: 'Odd' });
  await open('SupportItem', { id: 'COMMISSION_FAQ' });
  await press(/Try again/i);
  expect(await screen.findByText(/reaches your wallet/)).toBeVisible();
  expect(screen.queryByText('Submit')).toBeNull();
});

// A missing id and an empty one both stand for the root list, which shows a ticket. A list asked
// for by name shows none, though it has the same entry.
test.each([
  [undefined, 1],
  ['', 1],
  ['PL_MAIN_LIST_V3', 0],
])('the list with the id %j shows %s ticket', async (id, count) => {
  await open('SupportTree', { id });
  expect(screen.getByText('Another problem')).toBeVisible();
  // The `queryAll` form gives an empty array where `getAll` would throw, so a count of 0 can be
  // checked as well.
  expect(screen.queryAllByText(/Ticket number/)).toHaveLength(count);
});
