import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ApiFailure } from '@/api/failure';
import { apiClient } from '@/api/http';
import * as support from '@/api/support';
import { NavigationService } from '@/routes/NavigationService';
import { selectSnackbar } from '@/store/slices/snackbar';

import { ticketIds } from '../../../service/support/firstTickets';
import { loseAnswer } from '../../../testing/faults/line';
import { toasts } from '../../../testing/feedback';
import { outbox } from '../../../testing/outbox';
import { openRoutes, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { holdUploads, press, supportDesk } from '../../../testing/support';

jest.mock('@/api/media');
jest.mock('@/platform/uploadForm', () => ({ uploadFormOf: async () => ({}) }));

const remote = withLocalService();
const open = supportDesk(remote);

const TICKET = '/support/pl/get-ticket';
const REPLY = '/support/pl/send-reply';
const RATE = '/support/pl/add-rating';
const CANCEL = '/support/pl/cancel-ticket';

const openTicket = (ticketId: number) => open('SupportTicket', { ticketId });
const box = () => screen.getByPlaceholderText('यहाँ मैसेज लिखें... ');
const thumbnails = () => screen.queryAllByLabelText(/remove/i, { includeHiddenElements: true });
const choose = async (name: string) =>
  fireEvent.press(await screen.findByRole('checkbox', { name }));
const events = (name: string) => outbox('event').filter((event) => event.name === name);

async function pickPhoto() {
  const gallery = await screen.findByText('गैलरी');
  await act(async () => fireEvent.press(gallery));
  await act(remote.quiet);
}

test('the filter acts as the finger goes down, and a failed page can be asked for again', async () => {
  await open('SupportTickets');
  await screen.findByText(new RegExp(`${ticketIds.ratedLow}`));
  await press('Filter');
  await remote.fail('GET', '/support/pl/get-new', 200, { list: [] });
  fireEvent(screen.getByRole('radio', { name: 'Cancelled' }), 'pressIn');
  await press(/Try again/i);
  expect(await screen.findByText(new RegExp(`${ticketIds.cancelled}`))).toBeVisible();
  expect(screen.getAllByText(/Ticket number/)).toHaveLength(1);
});

test('messages join their day wherever they stand, and the description comes last', async () => {
  const at = (day: number) => new Date(2024, 2, day, 15).toISOString();
  await remote.setTicket(ticketIds.waiting, {
    created_at: at(5),
    description_new: 'word 4',
    conversations: [
      { created_at: at(5), body: 'word 1' },
      { created_at: new Date().toISOString(), body: 'word old', body_new: 'word 2' },
      { created_at: at(5), body: 'word 3' },
    ],
  });
  await openTicket(ticketIds.waiting);
  expect(screen.getAllByText(/^(word|5th Mar 2024|आज)/).map(({ props }) => props.children)).toEqual(
    ['5th Mar 2024', 'word 1', 'word 3', 'word 4', 'आज ', 'word 2'],
  );
});

test.each([[undefined], [7]])('the screen closes when there is no ticket %s', async (ticketId) => {
  await open('SupportTicket', { ticketId });
  await waitFor(() => expect(openRoutes()).toEqual(['Bottoms']));
});

test('a reply that was begun doesn’t go along to another ticket', async () => {
  await openTicket(ticketIds.waiting);
  fireEvent.changeText(box(), 'For the first');
  act(() => NavigationService.navigate('SupportTicket', { ticketId: ticketIds.answered }));
  await screen.findByText('A delivery is late');
  expect(box()).toHaveDisplayValue('');
});

test('a reply goes out once, and clears only what it carried', async () => {
  const uploads = holdUploads();
  await openTicket(ticketIds.waiting);
  await press('Attach a photo');
  for (let count = 0; count < 4; count++) await pickPhoto();
  await uploads.finishNext('http://pictures/1');
  await uploads.finishNext(undefined);
  expect(toasts()).toEqual(['Can only send up to 3 photos', 'Error uploading photo']);
  expect(screen.getByRole('button', { name: 'Send' })).toBeDisabled();

  fireEvent.changeText(box(), 'First');
  await remote.fail('GET', TICKET);
  await press('Send', 2);
  fireEvent.changeText(box(), 'Second');
  await act(remote.quiet);

  expect(await remote.bodies(REPLY)).toEqual([
    { ticket_id: ticketIds.waiting, reply: expect.stringMatching(/First.*pictures\/1/) },
  ]);
  expect(box()).toHaveDisplayValue('Second');
  expect(thumbnails()).toHaveLength(1);
  expect(shownRoute().name).toBe('SupportTicket');
});

/** The reply arrives, but neither its answer nor the service's word on it comes back. */
async function loseTrackOf(text: string) {
  fireEvent.changeText(box(), text);
  loseAnswer(REPLY);
  await remote.fail('GET', TICKET);
  await press('Send');
}

test.each([
  ['still uploads', []],
  ['has arrived by then', ['http://pictures/1']],
])('a reply that fails comes back to the photo that it left behind, which %s', async (_, urls) => {
  const uploads = holdUploads();
  await openTicket(ticketIds.waiting);
  await press('Attach a photo');
  await pickPhoto();
  fireEvent.changeText(box(), 'Hello');
  await remote.answer({ method: 'POST', path: REPLY, status: 501, body: {}, delayMs: 300 });
  await press('Send');
  for (const url of urls) await uploads.finishNext(url);
  await waitFor(() => expect(box()).toHaveDisplayValue('Hello'));
  expect(thumbnails()).toHaveLength(1);
  expect(await remote.bodies(REPLY)).toMatchObject([{ reply: '<div> <div> Hello </div> </div>' }]);
});

test('a reply that stands does not go out again because its photo has failed meanwhile', async () => {
  const uploads = holdUploads();
  await openTicket(ticketIds.waiting);
  await press('Attach a photo');
  await pickPhoto();
  await loseTrackOf('Hello');
  await act(remote.quiet);
  await uploads.finishNext(undefined);
  expect(box()).toHaveDisplayValue('Hello');

  await press('Send');
  await act(remote.quiet);
  expect(box()).toHaveDisplayValue('');
  expect(await remote.bodies(REPLY)).toHaveLength(1);
});

test('a refused reply stays; one whose answer alone was lost is not kept for a second send', async () => {
  await openTicket(ticketIds.waiting);
  fireEvent.changeText(box(), 'Hello');
  await remote.fail('POST', REPLY);
  await press('Send');
  await act(remote.quiet);
  expect(box()).toHaveDisplayValue('Hello');

  await remote.answer({ method: 'POST', path: REPLY, delayMs: 5000 });
  const timeout = jest.replaceProperty(apiClient.defaults, 'timeout', 1500);
  await press('Send');
  expect(await screen.findByText('Hello')).toBeVisible();
  timeout.restore();
  await act(remote.quiet);
  expect(box()).toHaveDisplayValue('');
});

async function turnTo(ticketId: number) {
  act(() => NavigationService.navigate('SupportTicket', { ticketId }));
  await act(remote.quiet);
}

async function comeBack() {
  await turnTo(ticketIds.answered);
  await turnTo(ticketIds.waiting);
}

test.each([
  ['before she leaves', 0],
  ['after she has left', 300],
])('a reply that fails %s waits at its ticket until it has arrived', async (_, delayMs) => {
  const uploads = holdUploads();
  await openTicket(ticketIds.waiting);
  await press('Attach a photo');
  await pickPhoto();
  await uploads.finishNext('http://pictures/1');
  fireEvent.changeText(box(), 'Hello');
  await remote.answer({ method: 'POST', path: REPLY, status: 501, body: {}, delayMs });
  await press('Send');
  if (!delayMs) await act(remote.quiet);

  await turnTo(ticketIds.answered);
  expect(box()).toHaveDisplayValue('');
  await turnTo(ticketIds.waiting);
  expect(box()).toHaveDisplayValue('Hello');
  expect(thumbnails()).toHaveLength(1);

  loseAnswer(REPLY);
  await press('Send');
  await comeBack();
  expect(box()).toHaveDisplayValue('');
  expect(thumbnails()).toHaveLength(0);
  const [failed, sent, ...others] = await remote.bodies(REPLY);
  expect(sent).toEqual(failed);
  expect(others).toEqual([]);
});

test('after a reply that was found late, the next one whose answer is lost is found, too', async () => {
  await openTicket(ticketIds.waiting);
  await loseTrackOf('First');
  await act(remote.quiet);
  await comeBack();
  expect(box()).toHaveDisplayValue('First');
  await press('Send');
  await act(remote.quiet);

  fireEvent.changeText(box(), 'Second');
  loseAnswer(REPLY);
  await press('Send');
  await act(remote.quiet);
  expect(box()).toHaveDisplayValue('');
  expect(await remote.bodies(REPLY)).toHaveLength(2);
});

test('a reply that stands does not come back, though she has left it unsent once more', async () => {
  await openTicket(ticketIds.waiting);
  await loseTrackOf('First');
  fireEvent.changeText(box(), 'Second');
  await act(remote.quiet);
  for (const text of ['First', 'Second']) {
    await comeBack();
    expect(box()).toHaveDisplayValue(text);
  }
  for (const text of ['Second', '']) {
    await press('Send');
    await act(remote.quiet);
    expect(box()).toHaveDisplayValue(text);
  }
  expect(await remote.bodies(REPLY)).toHaveLength(2);
});

describe('with a first reply on its way', () => {
  const { sendReply } = support;
  let end: (reply: ReturnType<typeof sendReply>) => void;

  beforeEach(async () => {
    jest
      .spyOn(support, 'sendReply')
      .mockImplementationOnce(() => new Promise((resolve) => (end = resolve)));
    await openTicket(ticketIds.waiting);
    fireEvent.changeText(box(), 'First');
    await press('Send');
  });

  const arrives = () => Promise.resolve({ status: 200, data: {} });
  const fails = (reason: 'refused' | 'noConnection') => Promise.reject(new ApiFailure(reason));

  test('which fails once its ticket is open again, it comes back when the field is empty', async () => {
    await comeBack();
    fireEvent.changeText(box(), 'Second');
    await act(async () => end(fails('refused')));
    expect(box()).toHaveDisplayValue('Second');
    await press('Send');
    await act(remote.quiet);
    expect(box()).toHaveDisplayValue('First');
  });

  test('which is cut off, the next one that arrives is not taken for it', async () => {
    await comeBack();
    fireEvent.changeText(box(), 'Second');
    await press('Send');
    await act(async () => end(fails('noConnection')));
    await act(remote.quiet);
    expect(await remote.bodies(REPLY)).toMatchObject([
      { reply: expect.stringContaining('Second') },
    ]);
    expect(box()).toHaveDisplayValue('First');
  });

  test('which has arrived although nobody could say, only the next one comes back', async () => {
    await comeBack();
    fireEvent.changeText(box(), 'Second');
    await press('Send');
    await sendReply({ ticket_id: ticketIds.waiting, reply: 'First' });
    await remote.fail('GET', TICKET);
    await act(async () => end(fails('noConnection')));
    await act(remote.quiet);
    expect(await screen.findByText('First')).toBeOnTheScreen();
    expect(box()).toHaveDisplayValue('Second');
    await press('Send');
    await act(remote.quiet);
    expect(box()).toHaveDisplayValue('');
    expect(await remote.bodies(REPLY)).toHaveLength(2);
  });

  test.each([
    ['arrives', arrives, ['Second', '']],
    ['fails', () => fails('refused'), ['Second', 'First']],
  ])('which %s, what she writes meanwhile waits, too', async (_how, ending, texts) => {
    fireEvent.changeText(box(), 'Second');
    await turnTo(ticketIds.answered);
    await act(async () => end(ending()));
    await turnTo(ticketIds.waiting);
    for (const text of texts) {
      expect(box()).toHaveDisplayValue(text);
      if (text) await press('Send');
      await act(remote.quiet);
    }
  });
});

describe('while the ticket can’t be loaded again', () => {
  const { sendReply } = support;

  async function send(text?: string) {
    if (text) fireEvent.changeText(box(), text);
    await press('Send');
    await act(remote.quiet);
    await act(remote.quiet);
  }

  beforeEach(async () => {
    await openTicket(ticketIds.waiting);
    await remote.fail('GET', TICKET, 400);
  });

  test('a reply whose answer was lost is looked for before it is sent again', async () => {
    jest.spyOn(support, 'sendReply').mockImplementationOnce(async (reply) => {
      await sendReply(reply);
      throw new ApiFailure('timeOut');
    });
    await send('Hello');
    expect(box()).toHaveDisplayValue('Hello');

    await send();
    expect(box()).toHaveDisplayValue('');
    expect(await remote.bodies(REPLY)).toHaveLength(1);
  });

  test('an earlier reply is not taken for one that never arrived', async () => {
    await send('First');
    jest.spyOn(support, 'sendReply').mockRejectedValueOnce(new ApiFailure('timeOut'));
    await send('Second');
    expect(screen.getByText('First')).toBeVisible();
    expect(box()).toHaveDisplayValue('Second');
  });
});

test.each([
  [undefined, 1],
  [501, 0],
])('a cancellation that fails with %s leads to the open root list', async (status, accepted) => {
  const store = await open('SupportTree');
  await press('Trouble with the app');
  act(() => NavigationService.push('SupportTicket', { ticketId: ticketIds.waiting }));
  if (status) await remote.fail('POST', CANCEL, status);
  await press('Cancel Ticket');
  await press('Yes', 2);
  await act(remote.quiet);

  expect(await remote.bodies(CANCEL)).toHaveLength(1);
  expect(openRoutes()).toEqual(['Bottoms', 'SupportTree']);
  expect(events('Support Ticket Cancelled')).toHaveLength(accepted);
  expect(selectSnackbar(store.getState()).shouldShow).toBe(!!accepted);
  expect(toasts()).toHaveLength(1 - accepted);
});

test('a low rating is thanked for only once it is accepted, also after a link', async () => {
  await openTicket(ticketIds.solved);
  await press('Bad');
  await choose('It took too long');
  await choose('The problem is not solved');
  await remote.fail('POST', RATE, 501);
  await press('Submit', 2);
  await act(remote.quiet);
  expect(screen.queryByText('Thank you!')).toBeNull();

  await press('Submit');
  await screen.findByText('Thank you!');
  await press('Close');
  await screen.findByText('Your given');
  const sent = { rating: 2, ticket_id: ticketIds.solved, reasons: ['TOO_SLOW', 'NOT_SOLVED'] };
  expect(await remote.bodies(RATE)).toEqual([sent, sent]);
});

test('a low rating that is accepted after its modal has closed only reloads', async () => {
  await openTicket(ticketIds.solved);
  await press('Bad');
  await choose('It took too long');
  const close = screen.getByRole('button', { name: 'Close' });
  await press('Submit');
  fireEvent.press(close);
  await screen.findByText('Your given');
  expect(screen.queryByText('Thank you!')).toBeNull();
});

test('a high face takes no second tap, until its rating has failed', async () => {
  await remote.setTicket(ticketIds.solved, { cf_issue_level_1: null });
  await openTicket(ticketIds.solved);
  await remote.fail('POST', RATE, 501);
  await press('Good', 2);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Good' })).toBeEnabled());
  await press('Good');
  await screen.findByText('Your given');
  expect(await remote.bodies(RATE)).toHaveLength(2);
  expect(JSON.stringify(events('Support Ticket Rating'))).toContain('"type":""');
});
