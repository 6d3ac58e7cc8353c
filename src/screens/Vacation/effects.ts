import { select } from 'typed-redux-saga';

import { getVacationInfo } from '@/api/vacation';
import { type EffectGroup, latest } from '@/effects/handlers';
import { load } from '@/effects/load';
import { getVacationDetails, selectVacationRequest } from '@/store/slices/vacation';

function* vacationEffect() {
  const { fetched } = yield* select(selectVacationRequest);
  yield* load({
    ask: getVacationInfo,
    loaded: (record) => [
      getVacationDetails.success(record),
      ...(fetched ? [] : [getVacationDetails.fetched()]),
    ],
    failed: (err) => getVacationDetails.error({ err }),
  });
}

export const vacationWatchers: EffectGroup = [latest(getVacationDetails.pending, vacationEffect)];
