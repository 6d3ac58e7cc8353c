/*
 * Loads one item of the support tree and shows it as a form or as a list of orders to choose from.
 * The loaded node and any unsent answer to it travel together into `Item`, which passes the given
 * answer on to `answerNode`. `HelpStep` gets the newest node, while the content below it may still
 * be the former one.
 */
import { useState } from 'react';

import { recordOf } from '@/api/outcome';
import type { SupportItemNode, TicketAnswer } from '@/api/records/support';
import { type Id, recordsIn } from '@/api/reply';
import { getSupportItemOrList } from '@/api/support';
import { useLoad } from '@/behaviour/useLoad';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { LoadingView } from '@/components/ui/feedback/LoadingView';
import { useRouteParams } from '@/routes/useAppNavigation';
import { selectTicketPayload } from '@/store/slices/support';
import { store } from '@/store/store';

import { NoHelpHere } from '../components/NoHelpHere';
import { HelpStep } from '../flow/HelpStep';
import { answerNode } from '../flow/supportNextAction';
import { unsentAnswerTo } from '../flow/unsentAnswers';
import { useHeaderTitle } from '../useHeaderTitle';
import { SupportForm } from './SupportForm';
import { SupportOrderList } from './SupportOrderList';

async function askItem(id: string | undefined, item_id: Id) {
  const { config: node } = recordOf(await getSupportItemOrList({ id, type: 'ITEM', item_id }));
  // An exit may come without a `render`, so it passes. A node that has neither gives no data at
  // all.
  if (!node?.render && node?.item_type !== 'EXIT') return undefined;
  // The unsent answer is awaited before the node is handed out, because `SupportForm` reads it
  // only at mount and would miss one that came later.
  return { data: { id, node, unsent: await unsentAnswerTo(node.dataKey) } };
}

type ItemProps = { node: SupportItemNode; unsent: TicketAnswer | undefined };

function Item({ node, unsent }: ItemProps) {
  // Read once, when the item mounts, without subscribing to the store. The form therefore answers
  // with the payload as it stood on opening, whatever is dispatched afterwards.
  const [way] = useState(() => selectTicketPayload(store.getState()));
  if (node.render === 'FORM') {
    const items = recordsIn(node.children);
    return (
      <SupportForm
        items={items}
        unsent={unsent}
        onSubmit={(answers) => answerNode(node, answers, way)}
      />
    );
  }
  if (node.render === 'ORDER_ITEMS') {
    const orders = recordsIn(node.children);
    return (
      <SupportOrderList orders={orders} chosenId={unsent} onSubmit={(id) => answerNode(node, id)} />
    );
  }
  // Only an exit that is neither a form nor an order list gets here and stays blank. Any other
  // unknown `render` ends in the notice below.
  if (node.item_type === 'EXIT') return null;
  return <NoHelpHere />;
}

export function SupportItem() {
  const { id, item_id = '' } = useRouteParams<'SupportItem'>();
  // Asked again, a last step could raise its ticket twice.
  const load = useLoad(() => askItem(id, item_id), [id, item_id], { outlastsDay: true });

  // When a link names another item, the former one stays until that has come.
  const [shown, setShown] = useState(load.data);
  // Setting state during the render makes React start over before it paints. The comparison with
  // `shown` ends this after one round, since the two are then equal.
  if (!load.isLoading && shown !== load.data) setShown(load.data);
  // The title is undefined while nothing is shown but an empty text for an item without one, which
  // keeps the two cases apart.
  useHeaderTitle(shown && (shown.node.title ?? ''));

  return (
    <HelpStep node={load.data?.node}>
      {shown && <Item key={shown.id} {...shown} />}
      {!shown && (load.hasFailed ? <FailedLoad onRetry={load.reload} /> : <LoadingView />)}
    </HelpStep>
  );
}
