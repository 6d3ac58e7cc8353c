import type { TicketPayloadEntry } from '@/api/records/support';
import { recordsIn } from '@/api/reply';
import { getData, setData } from '@/platform/storage';

const KEY = 'unsentTicketAnswers';

const readAll = async () => recordsIn(await getData<TicketPayloadEntry[]>(KEY));

const without = (answers: TicketPayloadEntry[], others: TicketPayloadEntry[]) =>
  answers.filter(({ dataKey }) => !others.some((one) => one.dataKey === dataKey));

/** What the leader had entered there when a ticket last failed. */
export const unsentAnswerTo = async (dataKey: string | null | undefined) =>
  (await readAll()).find((answer) => answer.dataKey === dataKey)?.value;

/** Says whether just these were kept already, since an earlier try had failed. */
export async function keepAnswers(walk: TicketPayloadEntry[]) {
  const kept = await readAll();
  const entered = walk.filter(({ render }) => render === 'FORM' || render === 'ORDER_ITEMS');
  await setData(KEY, [...without(kept, entered), ...entered]);
  const texts = new Set(kept.map((answer) => JSON.stringify(answer)));
  return entered.every((answer) => texts.has(JSON.stringify(answer)));
}

export const dropAnswers = async (walk: TicketPayloadEntry[]) =>
  setData(KEY, without(await readAll(), walk));
