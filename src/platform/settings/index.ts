import Constants from 'expo-constants';

import { installation } from './installation';
import type { Settings } from './readSettings';

const settings: Settings = Constants.expoConfig?.extra?.settings;

export const appEnv = settings.APP_ENV;
export const isLocalBuild = appEnv === 'local';
export const localOrigin = settings.LOCAL_SERVICE_URL || installation.localOrigin;

const absolute = (address: string) => (address.startsWith('/') ? localOrigin + address : address);

export const baseURL = absolute(settings.BASE_URL);
export const staticPageBaseURL = absolute(settings.STATIC_PAGE_URL);
export const publicSiteBaseURL = absolute(settings.PUBLIC_SITE_URL).replace(/\/$/, '');
export const mediaUploadURL = absolute(settings.MEDIA_UPLOAD_URL);
export const webBasePath = settings.WEB_BASE_PATH.replace(/\/$/, '');
export const servicePageHosts = settings.SERVICE_PAGE_HOSTS.split(',').filter(Boolean);

export const appVersion = installation.versionName ?? settings.VERSION_NAME;
export const appVersionCode = installation.versionCode ?? settings.VERSION_CODE;
export const codeBundleId = appVersion;
export const codePushKey = settings.CODEPUSH_KEY;

export const enableDeviceVerification = settings.ENABLE_DEVICE_VERIFICATION === 'true';
export const androidAppStore = settings.ANDROID_APP_STORE;
export const APP_PLAY_STORE_URL = settings.APP_PLAY_STORE_URL;
/** Empty for the app's own drawing. */
export const replayPictureURL = settings.REPLAY_PICTURE_URL;
/** Empty for the app's own drawing. */
export const quizRingPictureURL = settings.QUIZ_RING_PICTURE_URL;
/** Empty for the app's own drawing. */
export const permissionPictureURL = settings.PERMISSION_PICTURE_URL;
/** Empty for the app's own drawing. */
export const defaultAvatarURL = settings.DEFAULT_AVATAR_URL;
/** `{face}` stands for a rating's key word. Empty for the app's own drawing. */
export const ratingFaceURLs = {
  plain: settings.RATING_FACE_URL,
  highlighted: settings.RATING_FACE_HIGHLIGHTED_URL,
  animated: settings.RATING_FACE_ANIMATED_URL,
};
/** What the service sends for a leader without a photo. */
export const defaultLeaderImageURL = settings.DEFAULT_LEADER_IMAGE_URL;
/** Empty for the member's initials. */
export const defaultMemberPicture = absolute(settings.DEFAULT_MEMBER_PICTURE_URL);
export const profileCardPictureURL = settings.PROFILE_CARD_PICTURE_URL;
export const partnerFigurePictureURL = settings.PARTNER_FIGURE_PICTURE_URL;
export const requestsPatternURL = settings.REQUESTS_PATTERN_URL;
export const requestsDonePictureURL = settings.REQUESTS_DONE_PICTURE_URL;
export const couponPictureURL = settings.COUPON_PICTURE_URL;
export const walletPictureURL = settings.WALLET_PICTURE_URL;
export const successPictureURL = settings.SUCCESS_PICTURE_URL;
/** Each empty for the app's own drawing. */
export const markingPictureURLs = {
  refund: settings.REFUND_WORK_PICTURE_URL,
  pickup: settings.PICKUP_WORK_PICTURE_URL,
  delivery: settings.DELIVERY_WORK_PICTURE_URL,
  pickedUp: settings.PICKED_UP_PICTURE_URL,
  returned: settings.RETURNED_PICTURE_URL,
  delivered: settings.DELIVERED_PICTURE_URL,
  refundStrip: settings.REFUND_STRIP_PICTURE_URL,
};

export const customerAppLink = settings.CUSTOMER_APP_URL;
export const CUSTOMER_APP_DOWNLOAD_LINK = settings.CUSTOMER_APP_DOWNLOAD_LINK || customerAppLink;
export const trainingPlaylistWebLink = settings.TRAINING_PLAYLIST_URL;
export const trainingPlaylistAppLink = trainingPlaylistWebLink.replace(/^https?/, 'vnd.youtube');

/** Without a key, Android draws the app's own map, as the browser does. */
export const hasMapsKey = settings.MAPS_API_KEY !== '';
/** Empty for a plain grid. */
export const mapTileURLs = {
  terrain: settings.MAP_TILE_URL,
  satellite: settings.MAP_SATELLITE_TILE_URL || settings.MAP_TILE_URL,
};
export const mapTileCredit = settings.MAP_TILE_CREDIT;
/** Empty for the app's own drawing. */
export const locationPictureURL = settings.LOCATION_PICTURE_URL;
export const registrationFeeSkuId = settings.REGISTRATION_FEE_SKU_ID;

export const applinksBaseUrl = absolute(settings.APPLINKS_BASE_URL);
export const applinksKey = settings.APPLINKS_KEY;
export const applinksSecret = settings.APPLINKS_SECRET;

export const NATIVE_PREFIX = 'pelorin-leader://';
export const APPLINK_URI_SCHEME = 'pl-app://';
export const APPLINK_PREFIX = settings.APPLINK_PREFIX;
export const LEGACY_BRANCH_PREFIX = settings.LEGACY_BRANCH_PREFIX;
export const wallShareLink = settings.WALL_SHARE_URL || `${APPLINK_PREFIX}community001`;

/** The release number that the service's `version.versionId` is compared with. */
export const APP_VERSION = 17;
export const isPLApp = true;
