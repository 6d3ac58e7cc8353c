/*
 * Runs the service calls behind the return list: its first page, further pages, cancelling a
 * return and scheduling a pickup. Reads go through load, which turns the answer into a success or
 * failure action. Writes go through change, which also reloads the list when the answer is lost,
 * as the write may or may not have been booked.
 */
import { call, put, race, take } from 'typed-redux-saga';

import type { Answer } from '@/api/reply';
import { fetchReturnOrdersV2, returnRequestCancelV2, scheduleRVPPickupDate } from '@/api/returns';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { ifLost } from '@/behaviour/ifLost';
import { type EffectGroup, latest } from '@/effects/handlers';
import { isSignOut, load } from '@/effects/load';
import { t } from '@/i18n';
import { showToast } from '@/platform/toast';
import { refetchOrderDetails } from '@/store/slices/misc';
import * as returns from '@/store/slices/returnOrders';
import { colors } from '@/theme/colors';

/**
 * Used both for list requests and after writes. A newer list request ends the load, so an older
 * answer can't overwrite it. Called without a request, it asks for the list with no query.
 */
const loadFirstPage = (request: Parameters<typeof fetchReturnOrdersV2>[0] = {}) =>
  load({
    ask: () => fetchReturnOrdersV2(request),
    loaded: (page) => returns.fetchReturnOrderListSuccess(page, request.query),
    failed: () => returns.fetchReturnOrdersFailure(),
    endsOn: returns.fetchReturnOrderListRequest.match,
  });

/** Gives what the service accepted. Without an answer, the list shows what it holds. */
function* change<Body>(write: Answer<Body>) {
  let isLost = false;
  // A sign-out that comes first leaves accepted undefined, so both callers stop there and show
  // nothing to the next user.
  const { accepted } = yield* race({
    accepted: call(() => ifAccepted(ifLost(write, () => (isLost = true)))),
    signedOut: take(isSignOut),
  });
  // The flag is set while the call runs, so it can be read only after the race is over.
  if (isLost) yield* loadFirstPage();
  return accepted;
}

export const returnOrdersWatchers: EffectGroup = [
  latest(returns.fetchReturnOrderListRequest, ({ payload }) => loadFirstPage(payload)),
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
    // The order's details may lie beneath the list, and get their return button back.
    yield* put(refetchOrderDetails());
    yield* loadFirstPage();
  }),
  latest(returns.pickupRVPScheduleReq, function* ({ payload }) {
    // Unlike a cancellation, an accepted pickup day doesn't reload the list; it fills the modal
    // with the service's words, and the button reads OK when cta_text is empty.
    const accepted = yield* change(scheduleRVPPickupDate(payload));
    if (!accepted) return;
    const { heading, message, cta_text } = accepted.body ?? {};
    const buttons = [{ text: cta_text || t('common/ok'), color: colors.primary }];
    yield* put(returns.setModalValues({ heading, message, buttons }));
  }),
];
