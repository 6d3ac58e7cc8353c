/*
 * Decides where a support node leads: to the end of the walk, to a sent report, or to another
 * screen. An answer comes in through `answerNode`, which puts it into the ticket payload in the
 * store and then calls `supportNextAction`. That order matters, because the params of the next
 * screen are read from the same payload. An action that has neither a branch nor an entry in the
 * map pushes nothing.
 */
import type {
  SupportNextAction,
  SupportTreeNode,
  TicketAnswer,
  TicketPayloadEntry,
} from '@/api/records/support';
import { reportSupport } from '@/api/support';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { t } from '@/i18n';
import { NavigationService } from '@/routes/NavigationService';
import type { RouteParams } from '@/routes/params';
import type { ScreenName } from '@/routes/tree';
import { selectTicketPayload, updateSupportTicketPayload } from '@/store/slices/support';
import { store } from '@/store/store';

import { showNotice } from '../showNotice';
import { createSupportTicket } from './createSupportTicket';
import { endWalkBy, isWalkEnding } from './sending';
import { HELP_SCREENS, resetToHome, resetToRootList } from './stacks';

const SCREENS = new Map<SupportNextAction | null | undefined, ScreenName>([
  ['GOTO_ITEM', 'SupportItem'],
  ['GOTO_LIST', 'SupportTree'],
  ['GOTO_SUPPORT_TICKETS', 'SupportTickets'],
  ['ORDER_DETAILS', 'OrderDetails'],
  ['CHANGE_ADDRESS', 'LocationViaAddress'],
  ['UPDATE_BANK_DETAILS', 'WithdrawMoney'],
  ['CHANGE_KYC', 'KYCSetup'],
]);

const ORDER_LIST_KEYS = [
  'DELIVERED_ORDERS',
  'TRACK_UNDELIVERED_ORDERS',
  'CANCEL_UNDELIVERED_ORDERS',
  'ORDER_LIST_V2',
  'PREPAID_DELIVERED_ORDERS',
  'RTO_ORDERS',
  'HAVENOT_RECEIVED_ORDERS',
];

/**
 * An entry counts only if it was rendered as `ORDER_ITEMS` under one of these keys. The first such
 * entry wins, and without one the screen gets an empty `item_id`.
 */
const chosenOrder = () =>
  selectTicketPayload(store.getState()).find(
    ({ dataKey, render }) => render === 'ORDER_ITEMS' && ORDER_LIST_KEYS.includes(dataKey),
  )?.value;

async function report(reportType: string) {
  const accepted = await ifAccepted(reportSupport({ reportType }));
  if (!accepted) return;
  showNotice(accepted.body?.message ?? '', {
    actionText: t('screens/SupportTree/utils/okay'),
    hideAfterMs: 5000,
  });
  // Looked up after the answer has come, so a leader who has left the help screens meanwhile still
  // sees the notice but is not pulled back to the root list.
  if (HELP_SCREENS.some(NavigationService.isOnView)) resetToRootList();
}

export function finishSupportFlow({ createTicket }: SupportTreeNode) {
  if (createTicket) void createSupportTicket();
  else resetToHome();
}

/** Goes where the node leads. */
export function supportNextAction(node: SupportTreeNode) {
  // Tested first: a node of the type `EXIT` ends the walk even if its `nextAction` names a screen.
  if (node.nextAction === 'EXIT' || node.item_type === 'EXIT') return finishSupportFlow(node);
  if (node.nextAction === 'REPORT') return void endWalkBy(() => report(node.dataKey ?? ''));

  const screen = SCREENS.get(node.nextAction);
  const params: RouteParams = {
    id: node.nextId,
    order_id: node.query_item_id ?? '',
    fromSupport: true,
    item_id: chosenOrder() ?? '',
  };
  if (screen) NavigationService.push(screen, params);
}

/**
 * Keeps the leader's answer to the node's question, if there is one, and goes on. A form that
 * answers late names the answers on its `way`: its walk may have been left by then.
 */
export function answerNode(
  node: SupportTreeNode,
  value?: TicketAnswer,
  way: TicketPayloadEntry[] = [],
) {
  // Returns before the store is touched, so a press during the ending adds nothing to the payload.
  if (isWalkEnding()) return;
  if (value !== undefined) {
    const question = { dataKey: node.dataKey ?? '', render: node.render ?? undefined };
    // The answers of the way are dispatched before the node's own. Without a `value` neither is
    // kept.
    for (const answer of [...way, { ...question, value }]) {
      store.dispatch(updateSupportTicketPayload(answer));
    }
  }
  supportNextAction(node);
}
