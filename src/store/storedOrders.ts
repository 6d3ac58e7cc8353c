import type { OrderCompletion } from '@/api/records/payment';
import { type Id, isRecord, recordsIn } from '@/api/reply';
import { getData, getText, LAST_LEADER_ID, removeData, setData } from '@/platform/storage';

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

/** Earlier versions kept the fee apart, under a key that did not name its leader. */
async function readFormerFee(onFailure: () => void): Promise<Orders> {
  const fee = await getData<StoredOrder & { isAccepted?: boolean }>('lastFeeCompletion', onFailure);
  if (!fee) return {};
  const { completion, storedAt, isAccepted } = fee;
  const key = orderKey((await getText(LAST_LEADER_ID)) ?? '', FEE, FEE.subject);
  return {
    [key]: [{ completion, storedAt, details: null, stage: isAccepted ? 'accepted' : undefined }],
  };
}

/** Nothing when the phone can't read them now: they may be there all the same. */
async function readStored(): Promise<Orders | undefined> {
  let hasFailed = false;
  const onFailure = () => void (hasFailed = true);
  const stored = await getData<Record<string, StoredOrder | StoredOrder[]>>(
    'unconfirmedOrders',
    onFailure,
  );
  // Earlier versions kept a single order under its key.
  const lists = Object.entries(isRecord(stored) ? stored : {}).map(([key, held]) => [
    key,
    recordsIn([held].flat()),
  ]);
  const orders = { ...(await readFormerFee(onFailure)), ...Object.fromEntries(lists) };
  return hasFailed ? undefined : orders;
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
    await removeData('lastFeeCompletion');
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

/** Before another leader's id takes the place of the former one's. */
export const keepFormerFee = () => changeOrders((orders) => orders);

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
