export const USER_TOKEN = 'user_token' as const;
export const LAST_LEADER_ID = 'lastLeaderId' as const;
export const CUSTOMERS_CONTACTS = 'CUSTOMERS_CONTACTS' as const;
export const IS_NEW_USER = 'IS_NEW_USER' as const;
export const SHOW_IJ_FLOW = 'SHOW_IJ_FLOW' as const;
export const SHOW_WALK_THROUGH = 'SHOW_WALK_THROUGH' as const;
export const PAYMENT_PENDING_MODAL = 'PPM' as const;

/** What a leader has entered of the identity papers, and not yet handed in. */
export const KYC_KEYS = [
  'kyc_user_photo',
  'kyc_aadhar_number',
  'kyc_aadhar_front',
  'kyc_aadhar_back',
  'kyc_pan_number',
  'kyc_pan_image',
  'kyc_address_document',
] as const;

/** What a registration leaves for the new leader's first days. */
export const NEW_LEADER_MARKS = [
  'newlyCreatedUser',
  'navigateWhatsappScreenForNewUser',
  'showWelcomeTLtoTlToNew',
  'signupSessionVideo',
  'startSession',
  'signup_add_req',
] as const;

/** The form's slot for which a photo is being taken, and since when. */
export const PHOTO_SLOT = 'photoSlot' as const;

/** Keys that hold plain text, exactly as written. */
export type RawKey =
  | typeof USER_TOKEN
  | typeof LAST_LEADER_ID
  | typeof CUSTOMERS_CONTACTS
  | typeof IS_NEW_USER
  | typeof SHOW_IJ_FLOW
  | typeof SHOW_WALK_THROUGH
  | typeof PAYMENT_PENDING_MODAL
  | (typeof KYC_KEYS)[number]
  | (typeof NEW_LEADER_MARKS)[number]
  | 'root'
  | 'installationId'
  | 'restartedForBuild'
  | 'isUserLoggedIn'
  | 'isUserLoggedInFirst'
  | 'firstTimeLoggedIn'
  | 'lastContactUpdate'
  | 'streamToken'
  | 'bootParams'
  | 'userDataInAsync'
  | 'TRACKING_INFO'
  | 'lastCheckedForAppUpdate'
  | 'nudgeIntervalForAppUpdate'
  | 'products_category'
  | 'times_onboarding_video_shown'
  | 'lastRatingModalShown'
  | 'bannersShowInADay'
  | 'shouldShowBannersPopUp'
  | 'showPLToPLWelcome'
  | 'shouldShowWaStoryShareIns'
  | 'address_added'
  | 'payment_done'
  | 'showRefundModal'
  | 'pzocxWarningModalShownAt'
  | 'isMoneyWithdrawed'
  | 'SHOW_OTP_ONBOARDING'
  | 'plWallSessionParams'
  | 'WALL_LAST_ACCESSED_TS_KEY';

/** Keys that hold the JSON text of `{value}`. */
export type WrappedKey =
  | typeof PHOTO_SLOT
  | 'selectedContact'
  | 'cmsViewedStories'
  | 'cmsSubmittedPolls'
  | 'installReferrer'
  | 'unconfirmedOrders'
  | 'unsentTicketAnswers'
  | 'balancesBeforeDoubt'
  | 'remoteSettings'
  | 'savedPictures'
  | 'APPLINK_INSTALL_FIRED'
  | 'REFERER_NAVIGATED'
  | 'INVITED_FRIENDS'
  | 'INVITE_FRIENDS_CONTACTS_DATA';

export type StorageKey = RawKey | WrappedKey;

/** What lies in Android's encrypted store. */
export const SECRET_KEYS: StorageKey[] = [USER_TOKEN, ...KYC_KEYS];

/** What goes when another leader signs in. All else belongs to the phone, or names its leader. */
export const LEADER_KEYS: StorageKey[] = [
  ...KYC_KEYS,
  ...NEW_LEADER_MARKS,
  'times_onboarding_video_shown',
  PHOTO_SLOT,
  CUSTOMERS_CONTACTS,
  IS_NEW_USER,
  SHOW_IJ_FLOW,
  'selectedContact',
  'products_category',
  'cmsViewedStories',
  'cmsSubmittedPolls',
  'unsentTicketAnswers',
  'INVITED_FRIENDS',
  'INVITE_FRIENDS_CONTACTS_DATA',
  'plWallSessionParams',
  'WALL_LAST_ACCESSED_TS_KEY',
];
