import { call, put, race, select, take } from 'typed-redux-saga';

import { setBugsnagCrashlytics } from '@/analytics/identity';
import { checkReactivationReason, getDropDownOptions, getUserDetails } from '@/api/account';
import type { Manner } from '@/api/client';
import type { BootParams } from '@/api/records/boot';
import type { Contact } from '@/api/records/contact';
import { getAppBootParams } from '@/api/startUp';
import { handOverKeptLink } from '@/effects/deepLink';
import { sideTask } from '@/effects/handlers';
import { dropFormerLeader } from '@/effects/leaderChange';
import { currentSession, reportUnlessFromClient, type Session } from '@/effects/session';
import { getData, getText, setText } from '@/platform/storage';
import {
  getUserDetailsByTokenRequest,
  isSuspended,
  restoreToken,
  selectUser,
  setFetchMeCompleted,
  setLanguage,
  setTeamLeaderDetails,
  showSuspensionModal,
  signOutUser,
  updateContact,
} from '@/store/slices/auth';
import { viewCartLiteRequest } from '@/store/slices/cart';
import { failureSyncUser, setMinimumPostViewTime } from '@/store/slices/configReducer';
import { selectSelectedContact } from '@/store/slices/customer';
import { fetchRRDInfo } from '@/store/slices/rrd';
import { getSupportConfigs } from '@/store/slices/support';
import { resetRedux } from '@/store/storeActions';

import { spreadBootParams, withQuestionnaireChoice } from './bootParams';
import { registerPushToken } from './registerPushToken';

/** For a new leader, Home plays the onboarding video in each session, a few times. */
async function markVideoSession() {
  if (await getText('signupSessionVideo')) await setText('startSession', 'true');
}

function* loadBootParams(session: Session, manner?: Manner) {
  const reply = yield* session.ask(() => getAppBootParams(manner));
  if (session.token) {
    const { data_entered } = yield* session.ask(() => checkReactivationReason(manner));
    yield* put(updateContact({ data: data_entered }));
  }
  // Without any record the gate would ask for a name, so then a failed fetch is a failed sync.
  const lacksLeader = session.token && !reply.meResponse && !(yield* select(selectUser)).name;
  const meResponse = lacksLeader
    ? yield* session.ask(() => getUserDetails(false, manner))
    : reply.meResponse;
  yield* dropFormerLeader(meResponse?.id);
  // Home looks for it as soon as it has the boot parameters.
  yield* call(markVideoSession);
  const boot = yield* call(withQuestionnaireChoice, { ...reply, meResponse });
  yield* session.confirm();
  return boot;
}

function* storeLeader(
  session: Session,
  { meResponse: me, earlyJourney }: BootParams,
  manner?: Manner,
) {
  if (!me) {
    if (session.token) yield* put(getUserDetailsByTokenRequest());
    return;
  }
  if (session.token) {
    const held = yield* select(selectUser);
    const { supportTicket, plDropDownOptions } = yield* session.ask(() =>
      getDropDownOptions(manner),
    );
    // What she has changed meanwhile is missing from this record, which would undo it.
    const isOutdated = held !== (yield* select(selectUser));
    yield* put(
      isOutdated
        ? getUserDetailsByTokenRequest()
        : setTeamLeaderDetails({ ...me, earlyJourney, supportTicket, plDropDownOptions }),
    );
  }
  if (isSuspended(me)) {
    yield* put(showSuspensionModal(true));
    yield* put(getSupportConfigs());
  }
  yield* sideTask(setBugsnagCrashlytics, me);
}

function* previewChosenCart(session: Session) {
  const contact =
    (yield* select(selectSelectedContact)) ||
    (yield* call(() => getData<Contact | false>('selectedContact')));
  yield* session.confirm();
  if (session.token && contact && Object.keys(contact).length > 0) {
    yield* put(viewCartLiteRequest(contact));
  }
}

function* runSync(manner?: Manner) {
  const session = yield* currentSession();
  try {
    const boot = yield* loadBootParams(session, manner);
    yield* spreadBootParams(boot);
    yield* storeLeader(session, boot, manner);
    yield* previewChosenCart(session);
    if (boot.minimumPostViewTime) yield* put(setMinimumPostViewTime(boot.minimumPostViewTime));
    yield* put(fetchRRDInfo());
    yield* put(restoreToken({ token: session.token }));
    if (session.token) yield* handOverKeptLink();
    yield* put(setFetchMeCompleted());
    yield* sideTask(registerPushToken);
  } catch (error) {
    if (!(yield* session.isCurrent())) return;
    reportUnlessFromClient(error);
    yield* put(failureSyncUser(error));
  }
}

/** Brings the boot parameters, the leader and the session into the store; waits for its side tasks. */
export function* userSync(manner?: Manner) {
  yield* race([
    call(runSync, manner),
    // A sign-out begins before its token is gone. A new language is synced by itself, and a record from
    // before would undo it.
    take([signOutUser.type, resetRedux.type, setLanguage.type]),
  ]);
}
