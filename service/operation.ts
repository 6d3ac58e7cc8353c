import type { Answer as AppAnswer } from '../src/api/reply';
import * as router from './router';
import type { UnnamedFields } from './unnamedFields';

/** A function of `src/api`. Rooms import it as a type only: the app's client never runs here. */
type Operation = (...args: never[]) => AppAnswer<unknown>;

type ReplyOf<Asker extends Operation> = NonNullable<Awaited<ReturnType<Asker>>>['data'];

/** Nearly every field of a reply is optional, so a renamed one shows only as a field too many. */
type KnownToApp<Sent, Reply> = [UnnamedFields<Sent, Reply>] extends [never]
  ? unknown
  : { "Name these fields in the app's reply type, or don't send them": UnnamedFields<Sent, Reply> };

type PathFor<Asker> = [Asker] extends [never]
  ? "Name the app's operation that asks here: get<typeof getAllOrders>(…)"
  : string;

/** A route whose answer the compiler has held against the app's reply type. */
export type ApiRoute = router.Route & { isTypedByApp: true };

function apiRoute(route: typeof router.get) {
  return <Asker extends Operation = never, Body = Record<string, unknown>>(
    path: PathFor<Asker>,
  ) => ({
    answer: <Sent extends ReplyOf<Asker> | router.Answer>(
      answer: ((call: router.Call<Body>) => Sent) &
        KnownToApp<Exclude<Sent, router.Answer>, ReplyOf<Asker>>,
    ): ApiRoute => ({ ...route<Body>(path, answer), isTypedByApp: true }),
  });
}

/** `get<typeof getAllOrders>('/leader/orders-list').answer((call) => …)` */
export const get = apiRoute(router.get);
export const post = apiRoute(router.post);
export const patch = apiRoute(router.patch);
export const del = apiRoute(router.del);
