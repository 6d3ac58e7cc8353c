/*
 * Drives the leave routes over HTTP as the approved leader, and reads the leave record back after
 * the writes to see what they did. Small builders turn days into a route name and a body, and
 * `after` posts them in order. The expected balances count on a fresh start of 2 paid and 1 unpaid
 * days left in every case, with one day of leave already ahead.
 */
import { withRooms } from '../../testing/rooms';
import { dayFromToday as day } from '../neighbourhood/days';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { FIRST_LEAVE } from '../trade/leave';

const { as } = withRooms();

const PATH = '/leader/pl-vacation-v2';
const TAKEN = day(FIRST_LEAVE.ahead);

const add = (...vacation_dates: string[]) => ['add-vacation', { vacation_dates }] as const;
const move = (from: string, to: string) =>
  ['update-vacation', { remove_vacation_dates: [from], add_vacation_dates: [to] }] as const;
const remove = (date: string) => ['delete-vacation', { vacation_dates: [date] }] as const;

/**
 * Posts the writes one at a time, as a later one may touch a day that an earlier one marked, and
 * reads the record only when the last has been answered.
 */
async function after(...writes: (readonly [string, object])[]) {
  const leader = await as(leaderPhones.approved);
  const replies = [];
  for (const [name, body] of writes) replies.push(await leader.post(`${PATH}/${name}`, body));
  return { replies, record: (await leader.get(`${PATH}/get-vacation-info`)).data };
}

test('marked, moved and deleted days change the lists and the balances', async () => {
  // Days 11 and 12 use up the 2 paid days, so day 13 becomes unpaid and stays unpaid when it moves
  // to day 3. Moving day 11 onto itself is accepted. Deleting day 12 gives one paid day back: 1
  // paid and 0 unpaid are left.
  const { replies, record } = await after(
    add(day(11), day(12), day(13)),
    move(day(13), day(3)),
    move(day(11), day(11)),
    remove(day(12)),
  );
  expect(replies.map(({ status }) => status)).toEqual([200, 200, 200, 200]);
  expect(record).toMatchObject({
    paid_leaves: { value: 1 },
    unpaid_leaves: { value: 0 },
    upcoming_leaves: [
      { vacation_date: day(3), type: 'UNPAID' },
      { vacation_date: TAKEN, type: 'PAID' },
      { vacation_date: day(11), type: 'PAID' },
    ],
  });
});

// A refusal covers the whole request: of four new days three would fit the balance of 2 and 1, yet
// none is marked, and a free day sent along with a taken one is not kept either.
test.each([
  ['a taken day', add(day(11), TAKEN)],
  ['a closed day', add(day(9))],
  ['a cancelled day', add(day(7))],
  ['tomorrow', add(day(1))],
  ['a day too far ahead', add(day(46))],
  ['no day', add('soon')],
  ['more days than are left', add(day(11), day(12), day(13), day(14))],
  ['a move onto a closed day', move(TAKEN, day(9))],
  ['a move of a working day', move(day(11), day(12))],
  ['deleting a past day', remove(day(FIRST_LEAVE.behind))],
])('%s is refused, and nothing changes', async (_what, write) => {
  const { replies, record } = await after(write);
  expect(replies).toMatchObject([{ status: 400, data: { message: expect.any(String) } }]);
  expect(record).toMatchObject({
    paid_leaves: { value: 2 },
    unpaid_leaves: { value: 1 },
    upcoming_leaves: [{ vacation_date: TAKEN }],
  });
});

test.each([
  [leaderPhones.onLeave, true],
  [leaderPhones.approved, undefined],
])('the start of %s asks for the pop-up: %s', async (phone, isAsked) => {
  // Away from a day of leave the field is missing from the reply, not false, hence `undefined`.
  const { data } = await (await as(phone)).get('/leader/setup-3');
  expect(data.showVacationModal).toBe(isAsked);
});
