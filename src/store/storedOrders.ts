import type { OrderCompletion } from '@/api/records/payment';
import type { Id } from '@/api/reply';
import { getData, setData } from '@/platform/storage';

/** An order that the service has not confirmed yet. It is stored from before it can be paid. */
export type StoredOrder<Details = unknown> = {
  completion: OrderCompletion;
  /** All else that its end needs, which may come after a restart. It holds no names. */
  details: Details;
  storedAt: number;
  /** How the gateway ended. */
  gatewayStatus?: unknown;
  /**
   * "inGateway": the payment page has opened, and how it ended is not known.
   * "accepted": the service has taken it, but doesn't show it yet.
   */
  stage?: 'inGateway' | 'accepted';
};

type Orders = Record<string, StoredOrder[]>;

/** Whom or what an order is for. It begins with its leader: another may sign in on this phone. */
export const orderKey = (leaderId: string, { name }: { name: string }, subject: Id) =>
  `${leaderId}/${name}/${subject}`;

/** The joining fee, of which each leader pays one. */
export const FEE = { name: 'registration-fee', subject: 'fee' };

/** Nothing when the phone can't read them now: they may be there all the same. */
async function readStored(): Promise<Orders | undefined> {
  let hasFailed = false;
  const stored = await getData<Orders>('unconfirmedOrders', () => void (hasFailed = true));
  return hasFailed ? undefined : (stored ?? {});
}

type OrdersChange = (orders: Orders) => Orders;

/** Not written yet. While the stored orders can't be read, writing would wipe them out. */
let changes: OrdersChange[] = [];

const changed = (orders: Orders) => changes.reduce((now, change) => change(now), orders);

let lastWriting = Promise.resolve();

/** One after the other, so that no change writes back what another has just taken out. */
function writeChanges(): Promise<void> {
  lastWriting = lastWriting.then(async () => {
    const stored = changes.length > 0 ? await readStored() : undefined;
    if (!stored) return;
    const orders = changed(stored);
    changes = [];
    await setData('unconfirmedOrders', orders);
  });
  return lastWriting;
}

function changeOrders(change: OrdersChange) {
  changes.push(change);
  return writeChanges();
}

async function readOrders(): Promise<Orders> {
  await writeChanges();
  return changed((await readStored()) ?? {});
}

export const storedOrdersOf = async <Details>(key: string) =>
  ((await readOrders())[key] ?? []) as StoredOrder<Details>[];

/** The keys under which this leader's orders are stored. */
export const orderKeysOf = async (leaderId: string) =>
  Object.keys(await readOrders()).filter((key) => key.startsWith(`${leaderId}/`));

const without = (orders: StoredOrder[] = [], { completion }: StoredOrder) =>
  orders.filter((one) => String(one.completion.order_id) !== String(completion.order_id));

export const storeOrder = (key: string, order: StoredOrder) =>
  changeOrders((orders) => ({ ...orders, [key]: [...without(orders[key], order), order] }));

/** Forgets one order, or all under the key. */
export const forgetOrder = (key: string, order?: StoredOrder) =>
  changeOrders(({ [key]: held, ...others }) => {
    const rest = order ? without(held, order) : [];
    return rest.length > 0 ? { ...others, [key]: rest } : others;
  });
