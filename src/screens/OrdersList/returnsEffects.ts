import { call, put, race, select, take } from 'typed-redux-saga';

import type { Answer } from '@/api/reply';
import { fetchReturnOrdersV2, returnRequestCancelV2, scheduleRVPPickupDate } from '@/api/returns';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { type EffectGroup, latest } from '@/effects/handlers';
import { isSignOut, load } from '@/effects/load';
import { loadList } from '@/effects/loadList';
import { t } from '@/i18n';
import { showToast } from '@/platform/toast';
import * as returns from '@/store/slices/returnOrders';
import { colors } from '@/theme/colors';

function* change<Body>(write: Answer<Body>) {
  const { accepted } = yield* race({
    accepted: call(() => ifAccepted(write)),
    signedOut: take(isSignOut),
  });
  return accepted;
}

export const returnOrdersWatchers: EffectGroup = [
  latest(returns.fetchReturnOrderListRequest, function* ({ payload }) {
    yield* loadList({
      name: 'returnOrders',
      held: yield* select(returns.selectReturnOrders),
      askPage: (offset) => fetchReturnOrdersV2({ ...payload, offset }),
      rowsOf: (page) => page.data,
      keyOf: returns.returnKeyOf,
      loaded: (data, count) => returns.fetchReturnOrderListSuccess({ data, count }),
      failed: () => returns.fetchReturnOrdersFailure(),
    });
  }),
  latest(returns.fetchMoreReturnOrdersRequest, ({ payload }) =>
    load({
      ask: () => fetchReturnOrdersV2(payload),
      loaded: returns.fetchMoreReturnOrdersSuccess,
      failed: () => returns.fetchMoreReturnOrdersFailure(),
      // A page of the former list must not follow the first page of the new one.
      endsOn: ({ type }) =>
        type === returns.fetchReturnOrderListRequest.type ||
        type === returns.fetchReturnOrderListSuccess.type,
    }),
  ),
  latest(returns.cancelReturnRequest, function* ({ payload }) {
    const accepted = yield* change(returnRequestCancelV2(payload));
    if (!accepted) return;
    showToast('success', accepted.body?.message);
    yield* put(returns.fetchReturnOrderListRequest({ replace: true }));
  }),
  latest(returns.pickupRVPScheduleReq, function* ({ payload }) {
    const accepted = yield* change(scheduleRVPPickupDate(payload));
    if (!accepted) return;
    const { heading, message, cta_text } = accepted.body ?? {};
    const buttons = [{ text: cta_text || t('common/ok'), color: colors.primary }];
    yield* put(returns.setModalValues({ heading, message, buttons }));
  }),
];
