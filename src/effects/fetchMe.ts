import { put, select } from 'typed-redux-saga';

import { setBugsnagCrashlytics } from '@/analytics/identity';
import { getDropDownOptions, getUserDetails } from '@/api/account';
import {
  fetchMeEnded,
  getUserDetailsByTokenRequest,
  isSuspended,
  resetFetchMeCompleted,
  setFetchMeCompleted,
  setTeamLeaderDetails,
  showSuspensionModal,
} from '@/store/slices/auth';
import { selectConfig } from '@/store/slices/configReducer';
import { getSupportConfigs } from '@/store/slices/support';

import { handOverKeptLink } from './deepLink';
import { type EffectGroup, latest, sideTask } from './handlers';
import { dropFormerLeader } from './leaderChange';
import { currentSession, reportUnlessFromClient } from './session';

function* fetchMeWorker({ payload }: ReturnType<typeof getUserDetailsByTokenRequest>) {
  try {
    yield* put(resetFetchMeCompleted());
    const session = yield* currentSession();
    const me = yield* session.ask(getUserDetails);
    const { supportTicket, plDropDownOptions } = yield* session.ask(getDropDownOptions);
    yield* dropFormerLeader(me.id);
    yield* session.confirm();

    const { earlyJourney } = yield* select(selectConfig);
    yield* put(setTeamLeaderDetails({ ...me, supportTicket, plDropDownOptions, earlyJourney }));
    yield* sideTask(setBugsnagCrashlytics, me);

    if (!payload?.doNotShowSuspensionModal) yield* put(showSuspensionModal(isSuspended(me)));
    if (isSuspended(me)) yield* put(getSupportConfigs());

    yield* handOverKeptLink();
    yield* put(setFetchMeCompleted());
  } catch (error) {
    reportUnlessFromClient(error);
  }
  yield* put(fetchMeEnded());
}

export const fetchMeWatchers: EffectGroup = [latest(getUserDetailsByTokenRequest, fetchMeWorker)];
