/*
 * Replays actions through `stateAfter` and checks the trail of help answers and the ticket dialog.
 */
import { stateAfter } from '../../../testing/state';
import { showCreateTicketModal, updateSupportTicketPayload } from './support';

const answer = (dataKey: string, value = 'old') => ({ dataKey, render: 'LIST', value });
const [a, b, c] = [answer('a'), answer('b'), answer('c')] as const;

// 'd' is new, so all three answers stay. 'b' stands second, so only a stays, and 'a' stands first,
// so none does.
test.each([
  ['d', [a, b, c]],
  ['b', [a]],
  ['a', []],
])('a new answer to %s follows the answers that led to it', (question, kept) => {
  const given = [a, b, c, answer(question, 'new')].map((one) => updateSupportTicketPayload(one));
  expect(stateAfter(...given).support.ticketPayload).toEqual([...kept, answer(question, 'new')]);
});

test("one ticket's dialog shows nothing of the one before", () => {
  const { support } = stateAfter(
    showCreateTicketModal({ show: true, id: 5, message: 'Made', endingMessage: 'Thanks' }),
    showCreateTicketModal({ show: true, message: 'Failed' }),
  );
  // The second call names neither an id nor an ending message, so 5 and 'Thanks' must be gone.
  expect(support).toMatchObject({
    showDialog: true,
    message: 'Failed',
    ticketId: undefined,
    endingMessage: undefined,
  });
});
