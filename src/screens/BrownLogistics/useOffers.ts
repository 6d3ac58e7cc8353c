import { useRef, useState } from 'react';

import {
  acceptRejectBrownLogisticsOrder,
  getAcceptedRequests,
  getPendingRequests,
} from '@/api/brownLogistics';
import { failureBody } from '@/api/failure';
import { recordOf } from '@/api/outcome';
import type { BrownLogisticsRequest, Decision } from '@/api/records/brownLogistics';
import { recordsIn } from '@/api/reply';
import { tellIfUntold } from '@/behaviour/ifAccepted';
import { sendOnce } from '@/behaviour/sendOnce';
import { useLoad } from '@/behaviour/useLoad';
import { t } from '@/i18n';
import { useDispatch } from '@/store/hooks';
import { hideSnackbar, showSnackbar } from '@/store/slices/snackbar';

const GONE: unknown[] = ['ORDER_ALREADY_MAPPED', 'ALREADY_TOOK_ACTION'];

type Offer = { request: BrownLogisticsRequest; isNew: boolean };

const orderIdOf = ({ order_id }: BrownLogisticsRequest) => String(order_id ?? '');

async function loadOffers() {
  const { new_requests, old_requests } = recordOf(await getPendingRequests());
  const offers: Offer[] = [
    ...recordsIn(new_requests).map((request) => ({ request, isNew: true })),
    ...recordsIn(old_requests).map((request) => ({ request, isNew: false })),
  ];
  return { data: offers };
}

/** An accepted offer is among her deliveries; one that was turned down is only offered no more. */
async function hasArrived(orderId: string, type: Decision) {
  const isIt = (request: BrownLogisticsRequest) => orderIdOf(request) === orderId;
  if (type === 'reject') return !(await loadOffers()).data.some(({ request }) => isIt(request));
  const { to_be_delivered_orders, delivered_orders } = recordOf(await getAcceptedRequests());
  return [...recordsIn(to_be_delivered_orders), ...recordsIn(delivered_orders)].some(isIt);
}

/** The open offers, the new ones first. Each takes one answer at a time, and waits for no other. */
export function useOffers({ onAccepted, onGone }: Record<'onAccepted' | 'onGone', () => void>) {
  const dispatch = useDispatch();
  const load = useLoad(loadOffers, [], { follows: ['deliveries'] });
  const held = useRef(new Map<string, Decision>());
  const [underWay, setUnderWay] = useState(new Map<string, Decision>());

  function confirm(orderId: string, type: Decision) {
    dispatch(
      showSnackbar({
        message: t(`screens/BrownLogistics/${type}edMessage`),
        position: 'bottom',
        bottom: 0,
        autoHide: true,
        actionText: 'Okay',
        actionHandler: () => dispatch(hideSnackbar()),
      }),
    );
    // It is not offered again while the list reloads, nor when that fails.
    load.update((offers) => offers.filter(({ request }) => orderIdOf(request) !== orderId));
    if (type === 'accept') onAccepted();
  }

  function tellFailure(error: unknown) {
    if (GONE.includes(failureBody(error)?.error)) onGone();
    else tellIfUntold(error);
  }

  async function actOnRequest(request: BrownLogisticsRequest, type: Decision) {
    const orderId = orderIdOf(request);
    if (held.current.has(orderId)) return;
    setUnderWay(new Map(held.current.set(orderId, type)));
    const sent = await sendOnce(
      `offer ${orderId}`,
      () => acceptRejectBrownLogisticsOrder({ order_id: request.order_id ?? '', type }),
      () => hasArrived(orderId, type),
      { input: type, standsAlone: true, tellFailure },
    );
    if (sent?.found || sent?.body?.success === true) confirm(orderId, type);
    held.current.delete(orderId);
    setUnderWay(new Map(held.current));
  }

  return {
    load,
    actOnRequest,
    answerUnderWay: (request: BrownLogisticsRequest) => underWay.get(orderIdOf(request)),
  };
}
