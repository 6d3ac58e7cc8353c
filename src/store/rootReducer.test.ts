/*
 * Checks what remains of a leader's data once she signs out or another leader takes her place. A
 * series of actions plants one marker text in many slices, then the event under test is applied,
 * and the slices that still contain the marker are listed. Two further tests cover the restoring
 * of dropped fields and the identity of an unchanged state.
 */
import { stateAfter } from '../../testing/state';
import { reduceRoot } from './rootReducer';
import { getBrownLogisticsType } from './slices/brown';
import { viewCartLiteSuccess } from './slices/cart';
import { successSyncUser } from './slices/configReducer';
import { contestActions } from './slices/contest';
import { setSelectedContact } from './slices/customer';
import { fetchedDelayedData } from './slices/delayedDataReducer';
import { updateViewedStories } from './slices/misc';
import { setPCFPSummary } from './slices/pcfp';
import { dailyTaskActions } from './slices/plTask';
import { setRRDInfo } from './slices/rrd';
import { getVacationDetails } from './slices/vacation';
import { leaderChanged, resetRedux } from './storeActions';

const MARK = 'of the former leader';
/**
 * The cast to `never` lets this one record stand for the argument of any creator.
 */
const hers = { note: MARK } as never;

const aDayOfWork = [
  successSyncUser({ whatsAppMsg: { msg: MARK }, walkthrough: hers }),
  setSelectedContact({ user_id: 7, user_name: MARK }),
  viewCartLiteSuccess({ result: [hers] }, 7),
  fetchedDelayedData({ plRating: hers, checkOrderRating: hers }),
  updateViewedStories([MARK]),
  getVacationDetails.success(hers),
  getBrownLogisticsType.success(hers),
  contestActions.getMyCustomersContest.success(hers),
  dailyTaskActions.getWalletData.success(hers),
  dailyTaskActions.showSnackbarPlTask({ snackbar: true, name: MARK }),
];

/**
 * Searching the JSON text finds the marker at any depth of a slice.
 */
const slicesWithMark = (state: object) =>
  Object.entries(state).flatMap(([key, slice]) =>
    JSON.stringify(slice).includes(MARK) ? key : [],
  );

// The expected names follow the order of the reducers in the root table, since `toEqual` on arrays
// minds the order. `reduceRoot` gives special treatment to `resetRedux` alone, not to
// `leaderChanged`.
test.each([
  [
    'a sign-out',
    resetRedux(),
    ['configReducer', 'delayedDataReducer', 'vacation', 'plTask', 'contest', 'brown'],
  ],
  ['another leader', leaderChanged(), []],
])("what %s leaves of a leader's data", (_event, action, slices) => {
  expect(slicesWithMark(stateAfter(...aDayOfWork, action))).toEqual(slices);
});

// A field that a reply added and the reset left behind would fail this comparison too.
test('a sign-out brings back the fields that a reply had dropped', () => {
  const state = stateAfter(setPCFPSummary({ total_fund_balance: 1 }), setRRDInfo({}), resetRedux());
  expect(state).toEqual(stateAfter());
});

// `toBe` asks for the same object, which spares subscribers needless work after unrelated actions.
test('an action that no slice knows leaves the very same state', () => {
  const state = stateAfter(...aDayOfWork);
  expect(reduceRoot(state, { type: 'SHOW_SNACKBAR_TASK' })).toBe(state);
});
