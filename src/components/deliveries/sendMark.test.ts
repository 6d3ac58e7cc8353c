/*
 * Runs sendMark against a local service, once for each kind of mark and action in the table. The
 * request is first made to fail, which must give undefined and tell of one failure. Then only the
 * answer is lost, and sendMark must find the mark at the service and tell of nothing more.
 */
import * as api from '@/api/deliveries';
import type { Answer, Id, Notice } from '@/api/reply';
import type { Mark } from '@/store/slices/rrdMark';

import { orderIds } from '../../../service/trade/firstDay/orders';
import { returnIds } from '../../../service/trade/firstDay/returns';
import { loseAnswer } from '../../../testing/faults/line';
import { withLocalService } from '../../../testing/service';
import { sendMark } from './sendMark';

const remote = withLocalService();

/**
 * The row that takes a delivery back derives its path from this one, by turning '/mark' into
 * '/unmark'.
 */
const DELIVERED = '/leader/mark-cx-order-as-delivered-2-single';

// The path in a row must be the one its sender posts to, because the faults are set by path.
test.each<[Mark['kind'], Mark['action'], Id, string, (id: Id) => Answer<Notice>]>([
  ['delivery', 'confirmDelivery', orderIds.toDeliver, DELIVERED, api.markDelivery],
  [
    'delivery',
    'unmarkDelivery',
    orderIds.deliveredToday,
    DELIVERED.replace('/mark', '/unmark'),
    api.unMarkDelivery,
  ],
  [
    'delivery',
    'confirmCancelReturnReq',
    returnIds.whole,
    '/leader/rvp/cancel-v2',
    api.rejectDelivery,
  ],
  [
    'pickup',
    'confirmPickup',
    returnIds.toPickUp,
    `/leader/rvp/mark-picked-from-cx/${returnIds.toPickUp}`,
    api.markPickup,
  ],
  [
    'refund',
    'confirmRefund',
    returnIds.toRefund,
    `/leader/mark-refunded-to-cx/${returnIds.toRefund}`,
    api.markRefunded,
  ],
])(
  'a %s’s %s whose answer was lost stands, and one that never arrived does not',
  async (...row) => {
    const [kind, action, id, path, send] = row;
    const tellFailure = jest.fn();
    // Both attempts share this closure and its tellFailure, so the count of one at the end covers
    // the two together.
    const sendIt = () => sendMark({ kind, action, id }, () => send(id), tellFailure);
    await remote.signIn();
    await remote.fail('POST', path);
    expect(await sendIt()).toBeUndefined();
    expect(tellFailure).toHaveBeenCalledTimes(1);

    // This case must come second: here the mark does reach the service, and the failing case needs
    // one that doesn't stand there yet.
    loseAnswer(path);
    expect(await sendIt()).toEqual({ found: true });
    expect(tellFailure).toHaveBeenCalledTimes(1);
  },
);
