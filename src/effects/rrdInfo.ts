/*
 * Asks the service for three parts of the RRD info, one after the other, and stores them in a
 * single write, so a part that brings no usable record can fall back to the held one. The whole
 * load races against sign-out, which cancels it before a late reply reaches the store.
 */
import { call, put, race, select, take } from 'typed-redux-saga';

import { getDeliveriesOverview, getDeliveryReturn, getRefunds } from '@/api/deliveries';
import { outcomeOf } from '@/api/outcome';
import { type Answer, isRecord } from '@/api/reply';
import { fetchRRDInfo, selectRrdInfo, setRRDInfo } from '@/store/slices/rrd';

import { type EffectGroup, latest } from './handlers';
import { isSignOut } from './load';

/**
 * Gives undefined both for a refusal and for an accepted body that is no record, so the caller can
 * fall back with `??`. A call that throws isn't caught here: it skips the remaining requests and
 * ends in the caller's catch.
 */
function* recordIfAny<Body>(ask: () => Answer<Body>) {
  const outcome = outcomeOf<Body>(yield* call(ask));
  return outcome.kind === 'accepted' && isRecord(outcome.body) ? outcome.body : undefined;
}

/** A part that the service refuses stays as it was. When a call fails, all three do. */
function* loadRrdInfo() {
  try {
    const overview = yield* recordIfAny(getDeliveriesOverview);
    const deliveries = yield* recordIfAny(getDeliveryReturn);
    const refunds = yield* recordIfAny(getRefunds);
    // Only now: a mark may have been accepted meanwhile.
    const held = yield* select(selectRrdInfo);
    yield* put(
      setRRDInfo({
        overviewData: overview ?? held.overviewData,
        deliveryReturnData: deliveries ?? held.deliveryReturnData,
        refundsData: refunds ?? held.refundsData,
        load: overview && deliveries && refunds ? undefined : 'failed',
      }),
    );
  } catch {
    yield* put(setRRDInfo({ ...(yield* select(selectRrdInfo)), load: 'failed' }));
  }
}

export const rrdInfoWatchers: EffectGroup = [
  latest(fetchRRDInfo, () => race([call(loadRrdInfo), take(isSignOut)])),
];
