import { call, put, race, take } from 'typed-redux-saga';

import { getDeliveriesOverview, getDeliveryReturn, getRefunds } from '@/api/deliveries';
import { outcomeOf } from '@/api/outcome';
import type { Answer } from '@/api/reply';
import { fetchRRDInfo, setRRDInfo } from '@/store/slices/rrd';

import { latest, type EffectGroup } from './handlers';
import { isSignOut } from './load';

/** A list that the service refuses or leaves empty is left out: the others still hold. */
function* bodyIfAny<Body>(ask: () => Answer<Body>) {
  const outcome = outcomeOf<Body>(yield* call(ask));
  return (outcome.kind === 'accepted' && outcome.body) || undefined;
}

function* loadRrdInfo() {
  try {
    const overviewData = yield* bodyIfAny(getDeliveriesOverview);
    const deliveryReturnData = yield* bodyIfAny(getDeliveryReturn);
    const refundsData = yield* bodyIfAny(getRefunds);
    yield* put(setRRDInfo({ overviewData, deliveryReturnData, refundsData }));
  } catch {
    // The work as last loaded stays; the next focus or marking asks again.
  }
}

export const rrdInfoWatchers: EffectGroup = [
  latest(fetchRRDInfo, () => race([call(loadRrdInfo), take(isSignOut)])),
];
