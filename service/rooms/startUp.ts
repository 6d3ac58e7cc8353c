/*
 * Answers what the app asks while it starts: the boot parameters, the settings, the delayed data,
 * the next nudge and whether to offer an update. The boot answer is pieced together from the
 * catalogue, page, task and leave parameters and works with or without a signed-in leader. The
 * settings and update routes build that same answer and take one field from it, so an override
 * kept in the ledger reaches them as well. The delayed data and the nudge work from the leader's
 * record.
 */
import type { LeaderUser } from '../../src/api/records/leader';
import type {
  getAppBootParams,
  getAppSettings,
  getDelayedData,
  getNudge,
  shouldInAppUpdate,
} from '../../src/api/startUp';
import { bootOverrides } from '../neighbourhood/boot';
import { sayTo } from '../neighbourhood/language';
import { asSent, isLocated } from '../neighbourhood/leaders';
import { gatewayStart } from '../neighbourhood/payments';
import { ANSWER_FIELDS } from '../neighbourhood/profileQuestions';
import { readerOf } from '../neighbourhood/reader';
import { leaderIfSignedIn, signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, get } from '../operation';
import { deliveryRatingDetailsOf } from '../ratings/deliveryRatings';
import { isAskedToRateService, isAskedToReviewApp } from '../ratings/serviceRatings';
import { complaintReasons } from '../returns/reasons';
import type { Call } from '../router';
import { appSettings } from './appSettings';
import { catalogueParameters } from './catalogue';
import { earlyJourneyOf } from './earlyJourney';
import { leaveParameters } from './leave';
import { pageParameters } from './pages';
import { taskParameters } from './tasks';

const FEED_STALE_MS = 10 * 60_000;
const NEWEST = { versionId: 1, versionName: '1.0.0' };

/**
 * Numeric collation compares runs of digits as numbers, so '1.9.0' is older than '1.10.0', which a
 * plain string comparison would reverse. Equal versions give 0 and are not older. A version
 * without a name is read as NEWEST.
 */
const isOlder = (installed: string, { versionName = NEWEST.versionName }) =>
  installed.localeCompare(versionName, 'en', { numeric: true }) < 0;

/**
 * Reads its texts and share link from the record, so bootParameters calls it only when there is
 * one.
 */
const leaderParameters = (record: LeaderUser) => ({
  meResponse: asSent(record),
  ...gatewayStart,
  ReturnReasons: complaintReasons('refund', sayTo(record)),
  ReplaceReasons: complaintReasons('replacement', sayTo(record)),
  whatsAppMsg: {
    msg: sayTo(record)(
      `नमस्ते! मेरी पेलोरिन दुकान से घर का सामान कम दाम में मंगाएं: ${record.app_share_app_link}`,
      `Hello! Order household goods at low prices from my Pelorin shop: ${record.app_share_app_link}`,
    ),
  },
});

function bootParameters(call: Call) {
  // Without a signed-in leader the record is undefined, and spreading undefined adds no fields, so
  // such a caller gets only the common ones. The order of the spreads matters: a later one
  // replaces equal keys, and the ledger's overrides come last so that they win over all that is
  // computed above them.
  const record = leaderIfSignedIn(call)?.record;
  return {
    version: NEWEST,
    feedStaleDelayMs: FEED_STALE_MS,
    appSettings: appSettings(sayTo(record), call.origin),
    earlyJourney: earlyJourneyOf(record, call.origin),
    ...catalogueParameters(call),
    ...(record && leaderParameters(record)),
    ...(record && pageParameters(call)),
    ...(record && taskParameters(call)),
    ...(record && leaveParameters(call)),
    checkPlOrderRating: !!record && isAskedToRateService(readerOf(call)),
    ...call.ledger.open(bootOverrides),
  };
}

/** The one thing that the leader should do next, if there is any. */
function nudgeFor(record: LeaderUser) {
  // The checks run in order and the first that holds wins: a leader with neither a location nor an
  // address is asked for the location alone.
  const say = sayTo(record);
  if (!isLocated(record)) {
    return {
      text: say('अपनी दुकान की लोकेशन बताएं', 'Tell us where your shop is'),
      ctaText: say('लोकेशन दें', 'Give location'),
      navigateTo: 'Location',
    };
  }
  if (!record.address1) {
    return {
      text: say('डिलीवरी के लिए अपना पता पूरा करें', 'Complete your address for deliveries'),
      ctaText: say('पता भरें', 'Add address'),
      navigateTo: 'TLAddress',
    };
  }
  // One answered field is enough to end this nudge, because every field has to be null.
  if (ANSWER_FIELDS.every((field) => record[field] === null)) {
    return {
      text: say('अपने बारे में कुछ बताएं', 'Tell us a little about yourself'),
      ctaText: say('प्रोफ़ाइल भरें', 'Fill profile'),
      navigateTo: 'ProfileInfo',
    };
  }
  return null;
}

/**
 * A request without currentVersion counts as 1.0.0, so it is told to update only when the boot
 * version is higher than that.
 */
export const startUpRoutes: ApiRoute[] = [
  get<typeof getAppBootParams>('/leader/setup-3').answer(bootParameters),
  get<typeof getAppSettings>('/leader/app-settings').answer(
    (call) => bootParameters(call).appSettings,
  ),

  get<typeof getDelayedData>('/leader/delayed-setup-3').answer((call) => {
    const reader = readerOf(call);
    const { record } = reader.leader;
    // The details may be absent; checkOrderRating is then undefined rather than false.
    const deliveryRatingDetails = deliveryRatingDetailsOf(reader);
    return {
      deliveryRatingDetails,
      checkOrderRating: deliveryRatingDetails?.shouldShowDeliveryRatingModal,
      inAppRating: { show_app_rating_modal: isAskedToReviewApp(reader) },
      nudge: nudgeFor(record),
      plRating: { overall_rating: record.rating },
    };
  }),
  get<typeof getNudge>('/leader/nudges').answer((call) => nudgeFor(signedInLeader(call).record)),

  get<typeof shouldInAppUpdate>('/leader/show-inapp-update').answer((call) => ({
    show_update_modal: isOlder(
      call.query.currentVersion || NEWEST.versionName,
      bootParameters(call).version,
    ),
    update_type: 'FLEXIBLE',
    nudge_interval_days: 3,
  })),
];
