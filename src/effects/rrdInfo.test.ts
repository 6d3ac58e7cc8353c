/*
 * Checks what remains of the overview, deliveries and refunds when the refunds come, are refused,
 * are cut short or fail, and after a sign-out.
 */
import { fetchRRDInfo, setRRDInfo } from '@/store/slices/rrd';
import { resetRedux } from '@/store/storeActions';

import { withLocalService } from '../../testing/service';
import { startStore } from '../../testing/store';
import { rrdInfoWatchers } from './rrdInfo';

const remote = withLocalService();

const REFUNDS = '/leader/my-deliveries-v2/refunds';
const earlier = {
  overviewData: { status: 'completed' },
  refundsData: { customers: [{ user_name: 'Ram' }] },
};
const overviewData = { status: 'pending' };
const deliveryReturnData = { customers: [{ user_name: 'Asha' }] };
const refundsData = { customers: [{ user_name: 'Meena' }] };

async function loading(refunds: object) {
  await remote.answer({ path: '/leader/my-deliveries-v2/overview', body: overviewData });
  await remote.answer({
    path: '/leader/my-deliveries-v2/deliveries-pickups',
    body: deliveryReturnData,
  });
  // The same answer is ready four times, so a repeated request meets the same outcome.
  await remote.answer({ path: REFUNDS, times: 4, ...refunds });
  const { store } = await startStore(rrdInfoWatchers);
  // Earlier data is put in first, to show which parts a failed load keeps.
  store.dispatch(setRRDInfo(earlier));
  store.dispatch(fetchRRDInfo());
  return store;
}

/**
 * The overview and deliveries are new, the refunds still the earlier ones, and the load is marked
 * as failed.
 */
const withEarlierRefunds = { ...earlier, overviewData, deliveryReturnData, load: 'failed' };

// A 404 or a broken body costs only the refunds. With a 503 nothing new is stored, so even the
// overview stays 'completed'.
test.each([
  [
    'come',
    { body: refundsData },
    { overviewData, deliveryReturnData, refundsData, load: undefined },
  ],
  ['are refused', { status: 404 }, withEarlierRefunds],
  ['are cut short', { body: '{"customers": [' }, withEarlierRefunds],
  ['fail', { status: 503 }, { ...earlier, load: 'failed' }],
])('the work to mark when the refunds %s', async (_how, refunds, rrd) => {
  const store = await loading(refunds);
  await remote.quiet();
  expect(store.getState().rrd).toMatchObject(rrd);
});

test('after a sign-out nothing more is asked or stored', async () => {
  const store = await loading({ body: refundsData });
  store.dispatch(resetRedux());
  await remote.quiet();
  expect(store.getState().rrd.overviewData).toEqual({});
  // The refunds had an answer waiting, so the empty list means that they were never asked for.
  expect(await remote.requests(REFUNDS)).toEqual([]);
});
