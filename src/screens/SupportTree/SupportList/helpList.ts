import { recordOf } from '@/api/outcome';
import { recordsIn } from '@/api/reply';
import { getSupportItemOrList } from '@/api/support';
import { setDissatReasons } from '@/store/slices/support';
import { store } from '@/store/store';

/** Asks for a list of the tree. One that brings reasons for low ratings leaves them in the store. */
export async function loadHelpList(id: string) {
  const reply = recordOf(await getSupportItemOrList({ id, type: 'LIST', item_id: '' }));
  const node = reply.config ?? {};
  const reasons = recordsIn(node.plTicketDisSatisfactionReasons);
  if (reasons.length > 0) store.dispatch(setDissatReasons(reasons));
  return { node, tickets: recordsIn(reply.tickets) };
}
