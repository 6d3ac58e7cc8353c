/*
 * Tests what becomes of a complaint when its sending fails or its answer is lost, run against a
 * local service. The tests walk through the real screens, then compare what the user sees with the
 * request bodies that the service received. They cover where a failure is told, that the answers
 * are kept for a second try, and that a complaint on an open ticket becomes one reply and not two.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { NavigationService } from '@/routes/NavigationService';
import { selectSnackbar } from '@/store/slices/snackbar';
import { selectSupport } from '@/store/slices/support';

import { orderIds } from '../../../service/trade/firstDay/orders';
import { loseAnswer } from '../../../testing/faults/line';
import { pressInAlert } from '../../../testing/feedback';
import { openRoutes, pressBackKey, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { holdUploads, press, supportDesk, wait } from '../../../testing/support';

jest.mock('@/api/media');
jest.mock('@/platform/uploadForm', () => ({ uploadFormOf: async () => ({}) }));

const remote = withLocalService();
const open = supportDesk(remote);

const NEW = '/support/pl/new';
/**
 * Counts the photos by their remove buttons, so an empty list means that the form holds none.
 */
const photos = () => screen.queryAllByLabelText(/remove/i);
const words = () => screen.findByLabelText('What happened?');

/**
 * The 300 ms hold the failure back, so that the test can leave the form before the answer arrives.
 */
const failNext = () =>
  remote.answer({ method: 'POST', path: NEW, status: 501, body: {}, delayMs: 300 });

/**
 * Waits out the delay between the press and the sending. A test that must act during this delay
 * presses Submit itself.
 */
async function submit() {
  await press('Submit');
  await wait(1050);
}

async function openItem(id: string) {
  act(() => NavigationService.push('SupportItem', { id }));
  await act(remote.quiet);
}

// The last column tells who reports the failure: true for the dialog of the help screens, false
// for the snackbar shown elsewhere.
test.each<[string, () => void, boolean]>([
  ['on the form', () => {}, true],
  ['back on the list', pressBackKey, true],
  ['among her tickets', () => act(() => NavigationService.push('SupportTickets')), false],
  ['at home', () => [1, 2].forEach(pressBackKey), false],
])('a ticket fails while she is %s: it is told, and can be sent again', async (_, go, inHelp) => {
  const uploads = holdUploads();
  const store = await open('SupportTree');
  await openItem('OTHER_FORM');
  fireEvent.changeText(await words(), 'Torn');
  await press('फोटो डालें');
  await act(remote.quiet);
  await pressInAlert('गैलरी से');
  await uploads.finishNext('http://pictures/1');
  await failNext();
  await submit();
  go();
  await act(remote.quiet);

  expect(selectSupport(store.getState()).showDialog).toBe(inHelp);
  if (inHelp) {
    await press('Go to support');
  } else {
    const { message, actionHandler } = selectSnackbar(store.getState());
    expect(message).toBe('Customer support: Please try after sometime.');
    act(() => actionHandler?.());
  }
  // Both ways back end at the root list: the dialog's button and the snackbar's action.
  expect(shownRoute()).toMatchObject({ name: 'SupportTree' });

  await openItem('OTHER_FORM');
  expect(await words()).toHaveDisplayValue('Torn');
  expect(photos()).toHaveLength(1);
  await submit();
  await press('Okay');
  // The second body must equal the first, which proves that the text and the photo came back
  // unchanged.
  const [failed, sent] = await remote.bodies(NEW);
  expect(sent).toEqual(failed);

  // After a success the kept answers are gone, so the form opens empty.
  await openItem('OTHER_FORM');
  expect(await words()).toHaveDisplayValue('');
  expect(photos()).toHaveLength(0);
});

test('a form that is left during its delay sends the whole walk, and its order stands first again', async () => {
  await open('SupportTree');
  await openItem('DELIVERED_ORDERS');
  await press(`Select Order ${orderIds.returnable}`);
  fireEvent.changeText(await words(), 'Torn');
  await failNext();
  await press('Submit');
  // Goes back from the form, the order list and the root list, before the delay is over. Only the
  // home route is left when the ticket is sent.
  [1, 2, 3].forEach(pressBackKey);
  expect(openRoutes()).toEqual(['Bottoms']);
  await wait(1050);
  await act(remote.quiet);
  // Both steps must be there, the chosen order and the form, although their screens are closed.
  expect(await remote.bodies(NEW)).toEqual([
    {
      response: [
        expect.objectContaining({ dataKey: 'DELIVERED_ORDERS' }),
        expect.objectContaining({ dataKey: 'DAMAGE_FORM' }),
      ],
    },
  ]);

  await openItem('DELIVERED_ORDERS');
  const [first] = screen.getAllByRole('button', { name: /Select Order/ });
  expect(first).toHaveAccessibleName(`Select Order ${orderIds.returnable}`);
});

describe('a complaint while its ticket is open', () => {
  const REPLY = '/support/pl/send-reply';

  async function complain(text: string) {
    await openItem('OTHER_FORM');
    fireEvent.changeText(await words(), text);
    await submit();
    await act(remote.quiet);
  }

  test('goes to the ticket as a reply, and stays in the form only if that fails', async () => {
    await open('SupportTree');
    await complain('Torn');
    await press('Okay');
    // Set after the first ticket went through, so only the reply that the second complaint turns
    // into fails.
    await remote.fail('POST', REPLY);
    await complain('And <wet>,\ntoo');
    await press('Go to support');

    await openItem('OTHER_FORM');
    // The angle brackets and the line break check that her text survives the way into the reply's
    // HTML and back.
    expect(await words()).toHaveDisplayValue('And <wet>,\ntoo');
    await submit();
    await press('View registered issue');
    expect(await screen.findByText('And <wet>,\ntoo')).toBeOnTheScreen();
    expect(await remote.bodies(REPLY)).toHaveLength(2);
    await openItem('OTHER_FORM');
    expect(await words()).toHaveDisplayValue('');
  });

  test('is not repeated there after the answer to the ticket was lost', async () => {
    await open('SupportTree');
    loseAnswer(NEW);
    await complain('And <wet>,\ntoo');
    await press('Okay');
    // The ticket was raised although its answer was lost. Her words already stand in it, so no
    // reply may follow.
    expect(await remote.bodies(REPLY)).toEqual([]);
  });

  test('is not repeated there after the answer to the reply was lost', async () => {
    await open('SupportTree');
    await complain('Torn');
    await press('Okay');
    // With this request failing too, the app can't check whether the reply arrived, so it has to
    // report a failure. The next try finds the words in the ticket and sends nothing more.
    await remote.fail('GET', '/support/pl/get-ticket');
    loseAnswer(REPLY);
    await complain('And <wet>,\ntoo');
    await press('Go to support');

    await complain('And <wet>,\ntoo');
    await press('Okay');
    expect(await remote.bodies(REPLY)).toHaveLength(1);
  });
});
