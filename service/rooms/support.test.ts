/*
 * Tests the support routes over the test client: the help tree, the life of a ticket and the
 * requests that must be refused. The walk through the tree compares what the routes lead to with
 * the lists and items they are built from. The ticket test depends on its order, since each step
 * counts on the ids and states left by the one before.
 */
import { withRooms } from '../../testing/rooms';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { ticketIds } from '../support/firstTickets';
import { HELP_ITEMS } from '../support/items';
import { HELP_LISTS, ROOT_LIST } from '../support/lists';
import { orderIds } from '../trade/firstDay/orders';

const { as } = withRooms();

/**
 * Builds the answers for a damaged order. The photo address holds a double quote, so that the
 * ticket test can see it escaped inside the src attribute.
 */
const damaged = (orderId: number, description = 'Torn') => ({
  response: [
    { dataKey: 'ORDER_ISSUE', render: 'LIST_ITEM', value: 'DAMAGED_GOODS' },
    { dataKey: 'DELIVERED_ORDERS', render: 'ORDER_ITEMS', value: String(orderId) },
    {
      dataKey: 'DAMAGE_FORM',
      render: 'FORM',
      value: { description, photos: ['http://a/"b'], inputType: 'images' },
    },
  ],
});

test('every node of the tree is reached from the root, and no way ends in nothing', async () => {
  const leader = await as(leaderPhones.approved);
  // The loop below pushes onto this array while it runs, and for...of also visits what is added,
  // so this one entry grows into the whole tree. The walk ends only as long as no node leads back
  // to an earlier one.
  const ways = [{ nextAction: 'GOTO_LIST', nextId: ROOT_LIST }];
  for (const { nextAction, nextId: id } of ways) {
    const type = nextAction.replace('GOTO_', '');
    const { config } = (await leader.get('/support/v2/pl/config', { params: { id, type } })).data;
    // A list offers the steps of all its children, while an item is itself the one step. An id
    // without a node brings no config, so reading from it fails the test.
    const steps: typeof ways =
      type === 'LIST' ? config.children.flatMap(({ data }: { data: unknown }) => data) : [config];
    ways.push(...steps.filter(({ nextId }) => nextId));
  }
  expect(new Set(ways.map(({ nextId }) => nextId))).toEqual(
    new Set([...HELP_LISTS.keys(), ...HELP_ITEMS.keys()]),
  );
});

test('a problem has one open ticket, which holds its answers, escaped', async () => {
  const leader = await as(leaderPhones.approved, { language: 'en' });
  const raise = async (body: object) => (await leader.post('/support/pl/new', body)).data;
  const { id } = await raise(damaged(orderIds.rated, '<b>Torn'));
  // The same problem with the same order gives back the open ticket; another order, on the next
  // line, gets the next id.
  expect(await raise(damaged(orderIds.rated))).toEqual({ id, duplicate: true });
  expect(await raise(damaged(orderIds.returnable))).toEqual({ id: id + 1, duplicate: false });

  expect((await leader.get(`/support/pl/get-ticket?id=${id}`)).data).toMatchObject({
    subject: 'Goods were damaged or missing',
    cf_order_id: String(orderIds.rated),
    description_new: expect.stringMatching(
      /<p>&#60;b&#62;Torn<\/p><img src="http:\/\/a\/&#34;b" \/>$/,
    ),
  });

  await leader.post('/support/pl/cancel-ticket', { ticket_id: id });
  // The count is 2 although the limit lets one ticket through, because it is taken before the list
  // is cut into pages.
  expect((await leader.get('/support/pl/get-new?filter=cancelled&limit=1')).data).toMatchObject({
    list: [{ ticket_id: id, app_status: 'कैंसिल्ड' }],
    totalCount: { count: 2 },
  });
  // Once cancelled, the first ticket no longer stands in the way, so the same order gets a third
  // id.
  expect(await raise(damaged(orderIds.rated))).toEqual({ id: id + 2, duplicate: false });
});

// In the first two rows the ticket or order belongs to someone else. The others break a rule about
// the state of the ticket or the answers sent.
test.each([
  ['another leader’s ticket', leaderPhones.busy, 'cancel-ticket', { ticket_id: ticketIds.waiting }],
  ['another leader’s order', leaderPhones.busy, 'new', damaged(orderIds.rated)],
  ['a ticket without answers', leaderPhones.approved, 'new', { response: [] }],
  [
    'a reply to a closed ticket',
    leaderPhones.approved,
    'send-reply',
    { ticket_id: ticketIds.cancelled, reply: 'a' },
  ],
  [
    'cancelling a solved ticket',
    leaderPhones.approved,
    'cancel-ticket',
    { ticket_id: ticketIds.solved },
  ],
  [
    'rating an open ticket',
    leaderPhones.approved,
    'add-rating',
    { ticket_id: ticketIds.waiting, rating: 5 },
  ],
  [
    'a low rating without a reason',
    leaderPhones.approved,
    'add-rating',
    { ticket_id: ticketIds.solved, rating: 1 },
  ],
])('%s is refused', async (_, phone, operation, body) => {
  expect((await (await as(phone)).post(`/support/pl/${operation}`, body)).status).toBe(400);
});
