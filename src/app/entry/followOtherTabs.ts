import { ORDER_STATE } from '@/api/changes';
import { lifecycle } from '@/platform/lifecycle';
import { LAST_LEADER_ID } from '@/platform/storage';
import { tabs } from '@/platform/tabs';
import { tellChanged } from '@/store/changes';
import { selectLeaderId } from '@/store/slices/auth';
import { store } from '@/store/store';

// What is stored is the next leader's by then: nothing is cleared.
tabs.onStored(LAST_LEADER_ID, (leaderId) => {
  const own = selectLeaderId(store.getState());
  if (own && leaderId && own !== leaderId) lifecycle.restart();
});

// An order has gone out there, or has ended.
tabs.onStored('unconfirmedOrders', () => tellChanged('cart', ...ORDER_STATE));
