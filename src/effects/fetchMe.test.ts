import { waitFor } from '@testing-library/react-native';

import { LAST_LEADER_ID, setText } from '@/platform/storage';
import * as auth from '@/store/slices/auth';
import { successSyncUser } from '@/store/slices/configReducer';
import { handleDeepLinkNavigation, setDeepLinkParams } from '@/store/slices/deepLink';
import { getSupportConfigs } from '@/store/slices/support';
import { leaderChanged } from '@/store/storeActions';

import { leaderPhones } from '../../service/neighbourhood/leaderPhones';
import { startWatchedStore } from '../../testing/actions';
import { withLocalService } from '../../testing/service';
import { fetchMeWatchers } from './fetchMe';

const remote = withLocalService();

async function signedIn() {
  const app = await startWatchedStore(fetchMeWatchers);
  await remote.signIn();

  async function fetchMe(options?: { doNotShowSuspensionModal?: boolean }) {
    app.store.dispatch(auth.getUserDetailsByTokenRequest(options));
    await app.untilSent(auth.fetchMeEnded);
    return app.store.getState().auth;
  }
  return { ...app, fetchMe };
}

test('the record comes with the questions and the journey; then a kept link goes', async () => {
  const app = await signedIn();
  await setText(LAST_LEADER_ID, 'somebody else');
  await remote.setLeader(leaderPhones.approved, { name: 'Sunita Verma' });
  app.store.dispatch(successSyncUser({ earlyJourney: { showCms1: true } }));
  app.store.dispatch(setDeepLinkParams({ app_screen: 'Orders' }));

  expect((await app.fetchMe()).user).toMatchObject({
    name: 'Sunita Verma',
    plDropDownOptions: expect.any(Array),
    earlyJourney: { showCms1: true },
  });
  const steps = [
    leaderChanged,
    auth.setTeamLeaderDetails,
    handleDeepLinkNavigation,
    auth.setFetchMeCompleted,
  ];
  expect(app.orderOf(...steps).slice(-4)).toEqual(steps.map(({ type }) => type));
});

test.each([
  { is_suspended: true, wasOpen: false, keep: false, isOpen: true },
  { is_suspended: true, wasOpen: false, keep: true, isOpen: false },
  { is_suspended: false, wasOpen: true, keep: false, isOpen: false },
])('the suspension modal: %j', async ({ is_suspended, wasOpen, keep, isOpen }) => {
  const app = await signedIn();
  await remote.setLeader(leaderPhones.approved, { is_suspended });
  app.store.dispatch(auth.showSuspensionModal(wasOpen));

  expect((await app.fetchMe({ doNotShowSuspensionModal: keep })).showSuspensionModal).toBe(isOpen);
  expect(app.sent(getSupportConfigs)).toHaveLength(is_suspended ? 1 : 0);
});

test.each([
  [503, {}],
  [200, '<html>Log in to this network</html>'],
])('after %d %j the former record stays, and the fetch is not completed', async (status, body) => {
  const app = await signedIn();
  app.store.dispatch(auth.setFetchMeCompleted());
  await remote.fail('GET', '/leader/me', status, body);

  expect(await app.fetchMe()).toMatchObject({
    user: { name: 'Sunita Sharma' },
    fetchMeCompleted: false,
  });
});

test("a former leader's record does not replace the next one's", async () => {
  const app = await signedIn();
  await remote.answer({ method: 'GET', path: '/leader/me', delayMs: 1000 });
  const fetched = app.fetchMe();
  await waitFor(async () => expect(await remote.requests('/leader/me')).toHaveLength(1));
  const { leader } = await remote.signIn({ phone_number: leaderPhones.feePaid });

  expect((await fetched).user).toEqual(leader);
});
