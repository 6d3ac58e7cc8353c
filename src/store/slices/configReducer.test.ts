/*
 * Checks that small updates merge into the held configuration, that a sync overwrites it and
 * brings its defaults, and that the selectors work without settings. Each table row names a field,
 * the actions to run and the value that the field must end with.
 */
import { stateAfter } from '../../../testing/state';
import { disableEarlyJourneyWhenComplete, disableInitialJourneyWhenComplete } from './auth';
import * as config from './configReducer';

const synced = config.successSyncUser({
  appSettings: { SHOW_TIMELINE: true },
  earlyJourney: { enableEJ: true, enableIJ: true },
});

// After an empty sync the title stands alone in `appSettings`, because the sync has put undefined
// over the starting settings. The early journey rows differ since one action replaces the whole
// record and the other changes a single flag.
test.each([
  ['appSettings', [synced], { SHOW_TIMELINE: true }],
  [
    'appSettings',
    [synced, config.setAppSettings({ OB_VIDEO_URL: 'v' })],
    { SHOW_TIMELINE: true, OB_VIDEO_URL: 'v' },
  ],
  ['appSettings', [config.successSyncUser(), config.setHeaderTitle('Oil')], { headerTitle: 'Oil' }],
  ['enableWallPolls', [synced], true],
  ['enableWallPolls', [config.successSyncUser({ enableWallPolls: false })], false],
  ['earlyJourney', [synced, disableEarlyJourneyWhenComplete()], { enableEJ: false }],
  [
    'earlyJourney',
    [synced, disableInitialJourneyWhenComplete()],
    { enableEJ: true, enableIJ: false },
  ],
  [
    'juspayStatus',
    [config.updateJuspayStatus({ preFetch: true }), config.updateJuspayStatus({ initiate: true })],
    { preFetch: true, createHyperServices: false, initiate: true },
  ],
  [
    'pzoCx',
    [
      config.handlePzoCxData({ summary: { status: 'NEW_REQUESTS', newRequests: 2 } }),
      config.handlePzoCxData({ summary: { newRequests: 1 } }),
    ],
    { summary: { status: 'NEW_REQUESTS', newRequests: 1 }, customersList: [] },
  ],
] as const)('%s after %j', (field, actions, expected) => {
  expect(stateAfter(...actions).configReducer[field]).toEqual(expected);
});

test('readers bear a sync without settings', () => {
  const state = stateAfter(config.successSyncUser());
  expect(config.selectPageEntityId(state, 'THANK_YOU_PAGE')).toBeUndefined();
  // `toBe` compares references: the fallback must be one shared object, not a new one for each
  // call.
  expect(config.selectAppSettings(state)).toBe(config.selectAppSettings({ ...state }));
});
