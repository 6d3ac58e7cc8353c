import { waitFor } from '@testing-library/react-native';

import { setLang } from '@/api/account';
import { answerEarlyJourneyQuestionaire } from '@/api/earlyJourney';
import { authWatchers } from '@/effects/auth';
import { rrdInfoWatchers } from '@/effects/rrdInfo';
import { pickRootScreen } from '@/navigation/gate';
import { HyperSdkReact } from '@/platform/paymentGateway';
import { push } from '@/platform/push';
import { getData, getText, LAST_LEADER_ID, setData, setText, USER_TOKEN } from '@/platform/storage';
import * as auth from '@/store/slices/auth';
import { viewCartLiteRequest } from '@/store/slices/cart';
import * as config from '@/store/slices/configReducer';
import { handleDeepLinkNavigation, setDeepLinkParams } from '@/store/slices/deepLink';
import { fetchRRDInfo } from '@/store/slices/rrd';
import { showSnackbar } from '@/store/slices/snackbar';
import { getSupportConfigs } from '@/store/slices/support';
import { leaderChanged, resetRedux } from '@/store/storeActions';

import { leaderPhones } from '../../../service/neighbourhood/leaderPhones';
import { startWatchedStore } from '../../../testing/actions';
import { withLocalService } from '../../../testing/service';
import { appSetupWatchers } from './watchers';

const BOOT = '/leader/setup-3';
const REACTIVATION = '/leader/check-pl-reactivation-data';
const OPTIONS = '/leader/pl-profile-dropdown-option-1';
const OVERVIEW = '/leader/my-deliveries-v2/overview';
const PUSH = '/leader/set-one-signal-user-id';
const LINK = { url: 'pelorin-leader://open?app_screen=Orders' };

const remote = withLocalService();

beforeEach(() => void jest.spyOn(push, 'getToken').mockResolvedValue('push-token'));

async function keepTokenOf(phone: string, fields?: object) {
  const token = await remote.setLeader(phone, fields);
  await setText(USER_TOKEN, token);
  return token;
}

async function beginStart() {
  const app = await startWatchedStore(appSetupWatchers, authWatchers);
  app.store.dispatch(setDeepLinkParams(LINK));
  app.store.dispatch(config.invokeAppSetup());
  return app;
}

async function start() {
  const app = await beginStart();
  await app.untilSent(config.invokeComplete);
  return { ...app, ...app.store.getState() };
}

const untilAsked = (path: string) =>
  waitFor(async () => expect(await remote.requests(path)).not.toEqual([]));

test('with a token, the leader is in the store before the gate opens and a kept link goes', async () => {
  const token = await keepTokenOf(leaderPhones.approved);
  await setData('selectedContact', { user_id: 70001 });
  await setText('signupSessionVideo', 'true');
  await remote.setBoot({ feedStaleDelayMs: 5, minimumPostViewTime: 0, enableWallPolls: false });
  const app = await start();

  const steps = [
    auth.updateContact,
    config.successSyncUser,
    auth.setTeamLeaderDetails,
    viewCartLiteRequest,
    fetchRRDInfo,
    auth.restoreToken,
    handleDeepLinkNavigation,
    auth.setFetchMeCompleted,
  ];
  expect(app.orderOf(...steps, leaderChanged)).toEqual(steps.map(({ type }) => type));
  expect(app.auth).toMatchObject({ userToken: token, showSuspensionModal: false });
  expect(app.auth.user).toMatchObject({
    name: 'Sunita Sharma',
    plDropDownOptions: expect.any(Array),
  });
  expect(app.refresh.feedStaleDelayMs).toBe(5);
  expect(app.configReducer).toMatchObject({ minimumPostViewTime: 1000, enableWallPolls: false });
  expect(app.deepLink.deepLinkParams).toEqual({});
  expect(await getText('startSession')).toBe('true');
  expect(await remote.bodies(PUSH)).toEqual([
    { versionName: '1.0.0', versionNumber: '1', fcm_token: 'push-token' },
  ]);
});

test('without a token, only the boot parameters are asked for, and a kept link stays', async () => {
  await setData('selectedContact', { user_id: 70001 });
  const app = await start();

  const paths = (await remote.requests()).map(({ path }) => path);
  expect(paths.filter((path) => path.startsWith('/leader/'))).toEqual([BOOT]);
  expect(app.configReducer.status).toBe('FETCHED');
  expect(app.auth).toMatchObject({ userToken: null, isLoading: false });
  expect(app.sent(viewCartLiteRequest)).toEqual([]);
  expect(app.deepLink.deepLinkParams).toEqual(LINK);
});

test.each([
  [true, null, true],
  [true, 'true', true],
  [true, 'false', false],
  [false, 'true', false],
])('questionnaire %s at the service and %s on the phone is %s', async (enableIJ, stored, isOn) => {
  await keepTokenOf(leaderPhones.approved, { earlyJourney: { enableIJ } });
  if (stored) await setText('SHOW_IJ_FLOW', stored);
  const app = await start();

  expect(app.auth.user.earlyJourney?.enableIJ).toBe(isOn);
  expect(app.configReducer.earlyJourney?.enableIJ).toBe(isOn);
});

test('a suspended leader meets the modal', async () => {
  await keepTokenOf(leaderPhones.suspended);
  const app = await start();

  expect(app.auth.showSuspensionModal).toBe(true);
  expect(app.sent(getSupportConfigs)).toHaveLength(1);
});

test.each([
  ['is fetched by itself', false, 'FETCHED', 'HomeStack'],
  ['that cannot be fetched fails the sync, which is repeated', true, 'FETCH_FAILED', 'AuthStack'],
])(
  'at a first start, a leader missing from the boot reply %s',
  async (_how, fails, status, root) => {
    await keepTokenOf(leaderPhones.approved);
    await remote.setBoot({ meResponse: null });
    if (fails) await remote.fail('GET', '/leader/me');
    const app = await start();

    expect(app.configReducer.status).toBe(status);
    expect(pickRootScreen(app.auth.userToken, app.auth.user)).toBe(root);
  },
);

test("the former leader's finished questionnaire does not switch off the next one's", async () => {
  await setText(LAST_LEADER_ID, 'somebody else');
  await setText('SHOW_IJ_FLOW', 'false');
  await keepTokenOf(leaderPhones.approved, { earlyJourney: { enableIJ: true } });

  expect((await start()).auth.user.earlyJourney?.enableIJ).toBe(true);
});

test("another leader's data goes before anything of the new one is stored", async () => {
  await setText(LAST_LEADER_ID, 'somebody else');
  await setData('selectedContact', { user_id: 70001 });
  await keepTokenOf(leaderPhones.feePaid);
  const app = await start();

  expect(app.orderOf(leaderChanged, config.successSyncUser, viewCartLiteRequest)).toEqual([
    leaderChanged.type,
    config.successSyncUser.type,
  ]);
  expect(await getData('selectedContact')).toBeUndefined();
});

describe('the payment gateway', () => {
  const records = { juspayPrefetchData: { a: 1 }, juspayInitiateData: { b: 2 } };

  test.each([
    [records, [['{"a":1}']], [['{"b":2}']]],
    [{ ...records, juspayPrefetchData: null }, [], []],
  ])('is warmed up at most once by %j', async (boot, preFetched, initiated) => {
    const preFetch = jest.spyOn(HyperSdkReact, 'preFetch');
    const initiate = jest.spyOn(HyperSdkReact, 'initiate');
    await remote.setBoot(boot);
    const app = await start();
    app.store.dispatch(auth.setLanguage('en'));
    await app.untilSent(auth.setFetchMeCompleted, 2);

    expect([preFetch.mock.calls, initiate.mock.calls]).toEqual([preFetched, initiated]);
  });

  test('fails alone, as push does', async () => {
    jest.spyOn(HyperSdkReact, 'preFetch').mockImplementation(() => {
      throw new Error('No gateway on this phone');
    });
    jest.spyOn(push, 'getToken').mockRejectedValue(new Error('No push services'));
    const token = await keepTokenOf(leaderPhones.approved);
    await remote.setBoot(records);
    const app = await start();

    expect([app.auth.userToken, app.configReducer.status]).toEqual([token, 'FETCHED']);
  });
});

test.each([
  [BOOT, 503, {}],
  [BOOT, 200, ''],
  [BOOT, 200, '{"meResponse":{"id'],
  [REACTIVATION, 404, {}],
  [OPTIONS, 503, {}],
])('%s answering %d %j fails the sync, and the token stays stored', async (path, status, body) => {
  const token = await keepTokenOf(leaderPhones.approved);
  await remote.fail('GET', path, status, body);
  const app = await start();

  expect(app.configReducer.status).toBe('FETCH_FAILED');
  expect(app.sent(auth.restoreToken)).toEqual([]);
  expect(await getText(USER_TOKEN)).toBe(token);
});

test('the leader hears of a failed sync once, not at each repeat', async () => {
  await keepTokenOf(leaderPhones.approved);
  await remote.answer({ method: 'GET', path: BOOT, status: 404, times: 2 });
  const app = await beginStart();
  await app.untilSent(config.failureSyncUser, 2);

  expect(app.sent(showSnackbar)).toHaveLength(1);
});

test("the refusal of a signed-out sync's deliveries spares a sign-in that follows at once", async () => {
  await remote.answer({ method: 'GET', path: OVERVIEW, status: 401, delayMs: 500 });
  const app = await startWatchedStore(appSetupWatchers, authWatchers, rrdInfoWatchers);
  app.store.dispatch(config.invokeAppSetup());
  await untilAsked(OVERVIEW);
  const token = await keepTokenOf(leaderPhones.approved);
  app.store.dispatch(config.syncUser());
  await remote.quiet();

  expect(app.sent(auth.signOutUser)).toEqual([]);
  expect(app.store.getState().auth.userToken).toBe(token);
});

test('a refused token signs out once, and is no failed sync', async () => {
  await setText(USER_TOKEN, 'expired');
  const app = await start();
  await app.untilSent(resetRedux);

  expect(app.orderOf(auth.signOutUser, config.failureSyncUser, auth.restoreToken)).toEqual([
    auth.signOutUser.type,
  ]);
});

test.each([
  ['nobody', undefined],
  ['another leader', leaderPhones.feePaid],
])('a slow sync of %s leaves alone the leader who signed in meanwhile', async (_, former) => {
  if (former) await keepTokenOf(former);
  await remote.answer({ method: 'GET', path: BOOT, delayMs: 1000 });
  const app = await beginStart();
  await untilAsked(BOOT);
  const token = await keepTokenOf(leaderPhones.approved);
  app.store.dispatch(config.syncUser());
  await app.untilSent(config.invokeComplete);
  await app.untilSent(auth.setFetchMeCompleted);

  expect(app.sent(auth.restoreToken)).toEqual([auth.restoreToken({ token })]);
  expect(app.sent(config.failureSyncUser)).toEqual([]);
});

test.each([auth.signOutUser(), resetRedux()])(
  'a sync does not bring back the token after $type',
  async (signOut) => {
    await keepTokenOf(leaderPhones.approved);
    await remote.answer({ method: 'GET', path: OPTIONS, delayMs: 1000 });
    const app = await beginStart();
    await untilAsked(OPTIONS);
    app.store.dispatch(signOut);
    await app.untilSent(config.invokeComplete);

    expect(app.orderOf(auth.restoreToken, config.failureSyncUser)).toEqual([]);
  },
);

test.each([
  [
    'a change of language',
    REACTIVATION,
    () => setLang({ language: 'en' }),
    auth.setLanguage('en'),
    { language: 'en' },
  ],
  [
    'the end of the early journey',
    OPTIONS,
    () => answerEarlyJourneyQuestionaire({ key: 'cms_2_viewed', value: true }),
    auth.disableEarlyJourneyWhenComplete(),
    { earlyJourney: { enableEJ: false } },
  ],
])('a slow sync does not undo %s', async (_what, slow, tellService, change, changed) => {
  await keepTokenOf(leaderPhones.approved, { earlyJourney: { enableEJ: true } });
  await remote.answer({ method: 'GET', path: slow, delayMs: 1000 });
  const app = await beginStart();
  await untilAsked(slow);
  await tellService();
  app.store.dispatch(change);
  await remote.quiet();

  expect(app.store.getState().auth.user).toMatchObject(changed);
});

test.each([
  [config.getAppBootParams, BOOT, { appSettings: { SHOW_TIMELINE: true }, version: { id: 9 } }],
  [config.getAppSettings, '/leader/app-settings', { SHOW_TIMELINE: true }],
])('%s merges the settings, and nothing else', async (ask, path, body) => {
  await remote.answer({ method: 'GET', path, body });
  const { store, untilSent } = await startWatchedStore(appSetupWatchers);
  const before = store.getState().configReducer;
  store.dispatch(ask());
  await untilSent(config.setAppSettings);

  expect(store.getState().configReducer).toEqual({
    ...before,
    appSettings: { ...before.appSettings, SHOW_TIMELINE: true },
  });
});
