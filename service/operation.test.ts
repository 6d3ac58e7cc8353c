import type { Answer } from '../src/api/reply';
import { type ApiRoute, get } from './operation';
import * as router from './router';

type GetShop = () => Answer<{ name?: string; orders?: { total?: number }[] | null }>;

const shop = get<GetShop>('/shop');

// The compiler is the judge here: a marked line that it lets through fails the types.
const routes: ApiRoute[] = [
  shop.answer(() => ({ name: 'Asha', orders: [{ total: 99 }] })),
  shop.answer(() => new router.Answer(400, { error: 'CLOSED' })),
  // @ts-expect-error a field of another type
  shop.answer(() => ({ name: null })),
  // @ts-expect-error a field that the app knows by another name
  shop.answer(() => ({ name: 'Asha', orders: [{ total: 99, sum: 99 }] })),
  // @ts-expect-error no operation is named
  get('/shop').answer(() => ({})),
  // @ts-expect-error a route that goes round the check
  router.get('/shop', () => ({})),
];

test('a typed route answers at its path', async () => {
  const answer = await router.answerFrom(routes, 'GET', '/shop', {} as router.Call);
  expect(answer).toMatchObject({ status: 200, body: { name: 'Asha' } });
});
