/*
 * Checks that pages can be read in stretches without losing or repeating an item, and that the
 * home feed carries on from what the boot parameters delivered. It also asks for every known
 * entity as two different leaders, and covers unknown pages and visitors who aren't signed in.
 */
import type { CmsEntity } from '../../src/api/records/entity';
import { withRooms } from '../../testing/rooms';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { familyEntries } from '../pages/families';
import { SELLING_TIPS_PAGE } from '../pages/sellingTips';

const { api, as } = withRooms();

/**
 * Gives the ids in page order; an entity without a list counts as empty.
 */
const idsOf = ({ list_items }: CmsEntity) => list_items?.map((item) => item?.cms_item_id) ?? [];

test('a page comes in parts that join without a gap, in the leader’s language', async () => {
  const leader = await as(leaderPhones.approved, { language: 'en' });
  const ask = async (query: string) =>
    (await leader.get(`/cms/item?id=${SELLING_TIPS_PAGE}&${query}`)).data;
  const parts = await Promise.all(
    ['', 'offset=10&limit=15', 'offset=25&limit=15', 'offset=28'].map(ask),
  );

  // The page has 28 items. No query gives the default ten (0 to 9), then come 10 to 24 and 25 to
  // 27, and an offset of 28 is just past the end, which gives an empty list and no error.
  expect(parts.map((part) => idsOf(part).length)).toEqual([10, 15, 3, 0]);
  // `complete=true` lifts the limit, so the joined parts can be compared with the page read in one
  // go.
  expect(parts.flatMap(idsOf)).toEqual(idsOf(await ask('complete=true')));
  expect(parts[0].list_items[0].data.pl_title).toBe('Send one offer every morning');
});

test('the feed goes on where the boot parameters end', async () => {
  const leader = await as(leaderPhones.approved);
  const first = idsOf((await leader.get('/leader/setup-3')).data.homePage);
  // The limit of 500 is meant to bring the rest of the feed in one request.
  const feed = async (offset: number) =>
    idsOf((await leader.get(`/cms/home-page-2?limit=500&offset=${offset}`)).data);
  // Were the first part empty, the comparison below would hold without proving anything.
  expect(first).not.toEqual([]);
  expect([...first, ...(await feed(first.length))]).toEqual(await feed(0));
});

test.each([leaderPhones.approved, leaderPhones.newcomer])(
  'every entity can be put together for %s',
  async (phone) => {
    const leader = await as(phone);
    // Each status is paired with its id, so a failure names the entity that caused it.
    const statuses = await Promise.all(
      familyEntries.map(async ({ id }) => [id, (await leader.get(`/cms/item?id=${id}`)).status]),
    );
    // An entity that doesn't concern the leader is not found; none may fail.
    expect(statuses.filter(([, status]) => status !== 200 && status !== 404)).toEqual([]);
  },
);

test('an unknown page is not found, and a stranger gets none', async () => {
  // 'nothing' turns into NaN as a number, which matches no page.
  expect((await (await as(leaderPhones.approved)).get('/cms/item?id=nothing')).status).toBe(404);
  expect((await api().get(`/cms/item?id=${SELLING_TIPS_PAGE}`)).status).toBe(401);
});
