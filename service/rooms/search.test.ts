import type { SearchReply } from '../../src/api/records/search';
import { withRooms } from '../../testing/rooms';
import { leaderPhones } from '../neighbourhood/leaderPhones';

const { as } = withRooms();

async function search(searchTerm: string, phone: string = leaderPhones.approved) {
  const leader = await as(phone);
  const params = { searchTerm };
  return (await leader.get<Required<SearchReply>>('/leader/search/products', { params })).data;
}

test.each([
  ['चक्की आटा', /Chakki Atta/],
  ['ATTA sunehri', /^Sunehri .*Atta/],
  ['khetwala', /^Khetwala/],
])('"%s" finds only what is called so', async (term, name) => {
  const { searchResults } = await search(term);
  expect(searchResults.length).toBeGreaterThan(0);
  expect(searchResults.filter((one) => !name.test(one.product_name_en ?? ''))).toEqual([]);
});

test('each leader has the own recent searches, also in the boot parameters', async () => {
  for (const term of ['ghee', 'att', 'atta', 'no such thing', '   ']) await search(term);
  expect((await search('dal', leaderPhones.busy)).recentSearches).toEqual(['dal']);

  const { data: boot } = await (await as(leaderPhones.approved)).get('/leader/setup-3');
  expect(boot.categoryList.tags[0]).toMatchObject({
    id: 'recent-searches',
    tags: ['atta', 'ghee'],
  });
});

test("a request is kept for its leader alone, and one of blanks isn't", async () => {
  const meena = await as(leaderPhones.busy);
  const ask = (requestProduct: string) =>
    meena.post('/leader/add-request-product', { requestProduct });
  expect((await ask('  ')).status).toBe(400);
  await ask('गुड़');
  expect((await meena.get('/leader/request-product')).data).toMatchObject([
    { request_product: 'गुड़' },
  ]);
});
