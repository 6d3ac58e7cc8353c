// The services know an event by its text: odd spellings and double blanks are part of it.

export const HOMEPAGE_LOADED = 'Homepage Loaded';
/**
 * Has no handler in the advertising map; a purchase is reported there by
 * ORDER_FLOW_EVENTS.ORDER_COMPLETE.
 */
export const THANK_YOU_ORDER_DETAILS = 'Thank You Order Details';

/**
 * Two texts equal their keys but the third doesn't, so a key can't be used in place of its value.
 */
export const CMS_ENTITY_TYPE = {
  PRODUCT_LIST: 'PRODUCT_LIST',
  PRODUCT: 'PRODUCT',
  WA_MSG_BANNER: 'Whatsapp Message banner',
} as const;

/**
 * Skipping a walkthrough is named here, while stopping, completing and going on are in
 * WALKTHROUGH.
 */
export const CAROUSEL_WALKTHROUGH = {
  WALKTHORUGH_SKIPPED: 'Walkthrough Skipped',
  YOUTUBE_LINK_CLICKED: 'Youtube Link Clicked',
  GET_STARTED: 'Get Started',
} as const;

/**
 * SUCCESSFULL_LOGIN is the one entry with a handler in the advertising map, which logs it as
 * "login". NAME_VERIFIED reads "Name Submit", so look events up by their text and not by their
 * key.
 */
export const SIGNUP_FLOW_EVENTS = {
  NUMBER_ENTERED: 'Number Entered',
  NUMBER_VERIFIED: 'Number Verified',
  NAME_ENTERED: 'Name Entered',
  NAME_VERIFIED: 'Name Submit',
  REFERRAL_CODE_SUBMITTED: 'Referral Code Submitted',
  SUCCESSFULL_REGISTRATION: 'Successful Registration',
  SUCCESSFULL_LOGIN: 'Successful Login',
  ADDRESS_SUBMIT: 'Address Submit',
  RESEND_OTP: 'Resend OTP',
  CHANGE_NUMBER: 'Change Number',
} as const;

/**
 * The const assertion keeps each text as a literal type, so a union of the two can be derived from
 * this object. It works at compile time alone and doesn't freeze the object.
 */
export const SIGNUP_FLOW_SOURCES = {
  CALL_VERIFICATION: 'Call Verification',
  MANUALLY: 'Manually',
} as const;

/**
 * Two texts say "Products" and two say "Product"; the keys all use the singular and don't show the
 * difference.
 */
export const DISCOVERY_FLOW_EVENTS = {
  PRODUCT_SEARCH_ICON: 'Product Search Icon',
  PRODUCT_SEARCHED: 'Products Searched',
  PRODUCT_LIST_VIEWED: 'Product List Viewed',
  PRODUCT_SEARCHED_FILTER_CLICKED: 'Products Searched Filter Clicked',
} as const;

/**
 * ORDER_COMPLETE, ORDER_CANCELLED and PRODUCT_ADDED have handlers in the advertising map, which
 * reads these constants, so both sides follow a changed text. PRODUCT_REMOVED has none, so taking
 * a product out again is not passed on there.
 */
export const ORDER_FLOW_EVENTS = {
  PRODUCT_CLICKED: 'Product Clicked',
  PRODUCT_ADDED: 'Product Added',
  PRODUCT_REMOVED: 'Product Removed',
  PRODUCT_BUNDLED: 'Product Bundle',
  CHECKOUT_STARTED: 'Checkout Started',
  ORDER_COMPLETE: 'Order Completed',
  ORDER_CANCELLED: 'Order Cancelled',
  GO_TO_CX_APP_CLICK: 'Go to CX App Clicked',
  CX_SELECTED: 'Cx Selected',
  CX_CANCELLED: 'Cx Cancelled',
  PLACE_ORDER_CLICKED: 'Place Order Clicked',
  CONTACT_PERMISSION_GRANTED: 'Contact permission granted',
  CONTACT_PERMISSION_REJECTED: 'Contact permission denied',
  CONTACT_SYNCED: 'Contact Synced',
  NEW_CX_ADDED: 'New Cx Added',
  RETURN_REQUESTED: 'Return Requested',
  REPLACEMENT_REQUESTED: 'Replacement Requested',
  DELIVERY_RATING_STARTED: 'Delivery Rating Started',
  DELIVERY_RATING_POPUP_TRIGGER: 'Delivery Popup Trigger',
  DELIVERY_RATING_SUBMITED: 'Rating Submitted',
  PLAY_STORE_REDIRECT: 'Playstore redirect submitted',
  ADDRESS_CONFIRM_CLICK: 'Address Confirmed',
  CHANGE_ADDRESS_CLICK: 'Change Address triggered',
  DETAIL_CONFIRMATION_CLOSE_CLICK: 'Detail Confirmed Closed',
  DETAIL_CONFIRMATION_OPENED: 'Detail Confirmation Triggered',
} as const;

export const SUPPORT_FLOW = {
  SUPPORT_TICKET_STARTED: 'Support Ticket Started',
  SUPPORT_TICKET_CREATED: 'Support Ticket Created',
  SUPPORT_TICKET_CANCELLED: 'Support Ticket Cancelled',
  SUPPORT_TICKET_REOPENED: 'Support Ticket Reopened',
  SUPPORT_TICKET_RATING: 'Support Ticket Rating',
} as const;

/**
 * "Page Cx Add" is the one text here that doesn't start with "Cx", so a filter on that prefix
 * misses it.
 */
export const CUSTOMER_PAGE = {
  CX_PAGE_NAME_CLICKED: 'Cx Page Name Clicked',
  CX_PAGE_CX_ADD: 'Page Cx Add',
  CX_PAGE_APP_SHARE: 'Cx Page App Share',
  CX_DETAIL_MESSAGE: 'Cx Detail Message',
  CX_DETAIL_CALL: 'Cx Detail Call',
  CX_DETAIL_PLACE_ORDER: 'Cx Detail Place Order',
  CX_DETAIL_SHARE_BILL: 'Cx Detail Share Bill',
  CX_DETAIL_ALL_ORDERS: 'Cx Detail All Orders',
  CX_DETAIL_SHARE_CART: 'Cx Detail Share Cart',
  CX_DETAIL_DELETE: 'Cx Detail Delete',
} as const;

/**
 * "Apply Coupon" and "Coupon Applied" are two separate events that differ by little more than word
 * order, and are easily swapped.
 */
export const COUPON_FLOW_EVENTS = {
  APPLY_COUPON: 'Apply Coupon',
  COUPON_SELECTED: 'Coupon Selected',
  COUPON_APPLIED: 'Coupon Applied',
} as const;

/**
 * "List share" and "Banner share" have a small "s" where the other texts have a capital.
 */
export const SHARING_EVENTS = {
  GB_SHARE: 'GB Share',
  PRODUCT_SHARE: 'Product Share',
  LIST_SHARE: 'List share',
  BANNER_SHARE: 'Banner share',
  SHOP_SHARE: 'Shop Share',
  CART_SHSARE: 'Cart Share',
} as const;

export const DPG_EVENTS = {
  DPG_LANDING: 'DPG Landing',
  DPG_SHARE: 'DPG Share',
  DPG_SAVE: 'DPG Save',
  DPG_BANNER_TAP: 'DPG Banner Tap',
} as const;

/**
 * APP_LAUNCHED_CUSTOM is sent by logAppLaunchCustom, at most once in a process, and the test of
 * that function expects the literal text. MONEY_DEBITED starts with "Savlo" but is kept apart from
 * SAVLO_EVENTS.
 */
export const OTHER_EVENTS = {
  MESSAGE_LEADER: 'Message Leader',
  BANNER_CLICKED: 'Banner Clicked',
  MONEY_DEBITED: 'Savlo - Money Debited',
  APP_LAUNCHED_CUSTOM: 'APP_LAUNCHED_CUSTOM',
  LIST_THUMBNIL_CLICKED: 'List Thumbail Clicked',
  WEB_ENTITY_CLICKED: 'Web entity clicked',
} as const;

/**
 * "Video Played" is not among the video events of EARLY_JOURNEY, which tell starting, pausing,
 * resuming and completing apart.
 */
export const LEADER_TRAINING = {
  VIDEO_PLAYED: 'Video Played',
  LISTING_LANDING: 'Training List Landing',
} as const;

/**
 * Three texts carry a field name with underscores, such as no_of_family_members, where the key has
 * a shorter form. The saves of single fields end in a small "save", the general one in "Save".
 */
export const PROFILE_EVENTS = {
  PROFILE_EDIT: 'Profile Edit',
  PROFILE_SAVE: 'Profile Save',
  PROFILE_GENDER_SAVE: 'Profile gender save',
  PROFILE_AGE_SAVE: 'Profile age save',
  PROFILE_OCCUPATION_SAVE: 'Profile occupation save',
  PROFILE_AVAILABILITY_SAVE: 'Profile availability save',
  PROFILE_INCOME_SAVE: 'Profile income save',
  PROFILE_SOURCE_SAVE: 'Profile source save',
  PROFILE_FAMILY_MEMBERS_SAVE: 'Profile no_of_family_members save',
  PROFILE_GROCERY_SAVE: 'Profile grocery_spending save',
  PROFILE_VEHICLE_SAVE: 'Profile vehicle save',
  PROFILE_ALTERNATE_PHONE_SAVE: 'Profile alternate_phone save',
} as const;

export const DRAWER_EVENTS = {
  HAMBURGER_ITEM_CLICKED: 'Hamburger Item Clicked',
} as const;

export const PROFILE_EVENT_SOURCES = {
  PRIMARY: 'primary',
  ADDRESS: 'address',
  OTHERS: 'others',
} as const;

/**
 * "PType Cat Clicked" is also the text of an entry in SHOP_PERFORMANCE_EVENTS, so the name alone
 * doesn't tell which of the two was meant.
 */
export const CAT_NAV_EVENTS = {
  PRIMARY_CAT_CLICKED: 'Primary Cat Clicked',
  SUB_CAT_CLICKED: 'Sub Cat Clicked',
  PTYPE_CAT_CLICKED: 'PType Cat Clicked',
} as const;

export const CAT_NAV_SOURCES = {
  CAT_EX: 'CAT_EX',
  CAT_IN: 'CAT_IN',
} as const;

/**
 * Separate from DELIVERY_MARKED_BY_PL in ORDER_TRACKING, which has a text of its own.
 */
export const DELIVERY_PAGE_EVENTS = {
  DELIVERY_SUCCESS: 'Delivery Success Marked',
  DELIVERY_FAIL: 'Delivery Failure Marked',
} as const;

/**
 * ORDER_CANCEL is not ORDER_FLOW_EVENTS.ORDER_CANCELLED. Only the latter has a handler that sends
 * a cancellation to the attribution service, so one can't replace the other.
 */
export const MY_ORDERS_EVENTS = {
  ORDER_CARD_CLICK: 'My Order Tile Clicked',
  ORDER_SHARE: 'My Order Share Order',
  ORDER_RATE: 'My Order Rating',
  ORDER_CANCEL: 'My Order Cancel Order',
} as const;

export const PL_KYC = {
  KYC_LANDING: 'KYC Landing',
  KYC_SUBMIT: 'KYC Submit',
} as const;

export const LGL = {
  LGL_LANDING: 'LGL Landing',
  LGL_VIEW_DETAILS: 'LGL View Details',
  LGL_MODULE_CLICKED: 'LGL Module Clicked',
} as const;

export const STORY_EVENTS = {
  STORY_CLICKED: 'Story Clicked',
  STORY_VIEWED: 'Story Viewed',
  STORY_SHARED: 'Story Shared',
  STORY_SEE_DETAILS: 'Story See Details',
  STORY_POLL_ANSWERED: 'Story Poll Answered',
} as const;

/**
 * PLACE_ORDER exists in the next group too, with "Banner" added to its text. Both are strings, so
 * trackEvent accepts either and the compiler won't notice a mix-up.
 */
export const SELF_ORDER_BANNER = {
  PLACE_ORDER: 'Self Order Place Order',
  SEE_VIDEO: 'Self Order See Video',
} as const;

export const SELF_ORDER_BANNER_ONLY = {
  PLACE_ORDER: 'Self Order Place Order Banner',
} as const;

export const AGENT_CONTACT = {
  CALL: 'Call Agent',
} as const;

export const WidgetContactShop = {
  WIDGET_CONTACT_ADD_CTA: 'Widget Contact Add CTA',
} as const;

export const PCFP_EVENTS = {
  PCFP_DEBITED: 'PCFP debited',
} as const;

export const PL_PROFILE_EVENTS = {
  COMPLETE_PROFILE_CTA: 'Profile puri kare',
} as const;

/**
 * IJ_COMPLETED has a handler in the advertising map and goes out as "fb_ij_completed" and
 * "google_ij_completed". The other two have none.
 */
export const IJ_EVENTS = {
  IJ_SKIPPED: 'IJ Skipped',
  IJ_COMPLETED: 'IJ Completed',
  IJ_ANSWER_SUBMITTED: 'IJ Answer Submitted',
} as const;

/**
 * SUBMITTED and the two signup entries are passed on as milestones. The map spells the milestone
 * names itself, so "Location Submited" goes out as "fb_location_submitted", and a change of text
 * here doesn't alter that.
 */
export const LOCATION_EVENTS = {
  LANDING: 'Location Permission Landing',
  PERMISSION_GRANTED: 'Location Permission Granted',
  PERMISSION_DENIED: 'Location Permission Denied',
  SUBMITTED: 'Location Submited',
  SEARCHED: 'Location Searched',
  ANDROID_SETTINGS: 'Android Settings Screen',
  SERVICEABLE_SIGNUP: 'Serviceable signup',
  NOT_SERVICEABLE_SIGNUP: 'Not Serviceable signup',
} as const;

/**
 * These texts have "Servicable" where LOCATION_EVENTS has "Serviceable", so a search for one
 * spelling doesn't find the other.
 */
export const NON_SERVICEABLE_EVENTS = {
  LANDING: 'Non Servicable Landing',
  CHANGE_LOCATION: 'Non Servicable Change Location',
} as const;

/**
 * PAISE_NIKALE has two blanks after "Savlo"; a formatter or a tidy-up that joins them would make
 * it another event.
 */
export const SAVLO_EVENTS = {
  PAISE_NIKALE: 'Savlo  Paise Nikale',
  TRANSACTION_SUCCESSFUL: 'Savlo transaction successful',
  TRANSACTION_FAILED: 'Savlo transaction failed',
} as const;

/**
 * Commenting and posting have one event for the click and another for the finished act, so a
 * "Clicked" without its "Done" can mean an abandoned attempt.
 */
export const TIMELINE_EVENTS = {
  WALL_LANDING: 'Wall Landing',
  POST_LIKE: 'Post Like',
  POST_COMMENT_CLICKED: 'Post Comment Clicked',
  POST_SHARE: 'Post Share',
  POST_COMMENT_DONE: 'Post Comment Done',
  NEW_POST_CLICKED: 'New Post Clicked',
  NEW_POST_DONE: 'New Post Done',
  NEW_POST_TEXT_INPUT: 'New Post Text Input',
  NEW_POST_GALLERY: 'New Post Gallery',
  NEW_POST_CAMERA: 'New Post Camera',
  NEW_POST_MULTIPLE_IMAGES_SELECTED: 'New Post Multiple Images Selected',
  NEW_POST_IMAGE_LONG_PRESSED: 'New Post Image Long Pressed',
  NEW_POST_MEDIA_UPLOADED: 'New Post Media Uploaded',
  OPTION_CLICKED: 'Wall Poll Option Clicked',
  WALL_BELL_CLICKED: 'Wall Bell Clicked',
  TAG_FILTER_CLICKED: 'Tag Filter Clicked',
  WALL_PROFILE_LANDING: 'Wall Profile Landing',
  WALL_CRASH: 'Wall Crash',
} as const;

export const NOTIFICATION_EVENTS = {
  FPN_CLICKED: 'FPN_CLICKED',
} as const;

export const WALKTHROUGH = {
  STOPPED: 'Walkthrough Stopped',
  COMPLETED: 'Walkthrough Completed',
  NEXT: 'Walkthrough Next',
} as const;

/**
 * The yes and no answers have two blanks after "RTO" and differ in case, "yes" against "No". Build
 * neither from the other.
 */
export const ORDER_TRACKING = {
  SHIPMENTS_ICON_CLICK: 'SHIPMENTS_ICON_CLICK',
  DB_CALL_BUTTON_CLICKED: 'DB_CALL_BUTTON_CLICKED',
  REASON_RTO: 'reason RTO',
  REPORT_RTO_CLICKED: 'Report RTO clicked',
  REPORT_RTO_YES: 'Report RTO  yes',
  REPORT_RTO_NO: 'Report RTO  No',
  DELIVERY_MARKED_BY_PL: 'Delivery mark click by PL',
} as const;

export const PRIVILEGE_SCREEN = {
  ALREADY_CX: 'Already Cx',
} as const;

export const DISCARDED_SCREEN = {
  PL_DISCARDED: 'PL discarded',
} as const;

export const PZO_CX_SCREEN = {
  SCREEN_LANDED: 'PZO_CX screen Landed',
  CALL_BTN_CLICKED: 'PZO_CX call button clicked',
  DIST_CLICK: 'PZO_CX Distance Button Click',
  ACCEPT: 'PZO_CX Accept',
  REJECT: 'PZO_CX Reject',
  WIDGET_CLICKED: 'PZO_CX request Widget click',
} as const;

/**
 * The group and its first entry share a name. The event is SELF_DEACTIVATION.SELF_DEACTIVATION;
 * the group alone is an object, which trackEvent's string parameter refuses.
 */
export const SELF_DEACTIVATION = {
  SELF_DEACTIVATION: 'Self Deactivation',
  REACTIVATE_REQUEST: 'Reactivate Request',
} as const;

/**
 * "Leave_Select" has an underscore where its neighbours have a blank.
 */
export const VACATION_EVENTS = {
  MARK_LEAVE: 'Mark Leave',
  LEAVE_RULES: 'Leave Rules',
  LEAVE_SELECT: 'Leave_Select',
  LEAVE_SUBMIT: 'Leave Submit',
  VIEW_ALL_ORDERS: 'Vacation Orders Clicked',
  VACATION_ORDER_CLICKED: 'Vacation Order id clicked',
} as const;

/**
 * The apostrophe in "Today’s" is the curved one, and a straight one would not match it. "Orders
 * Clicked" is also used by MY_DELIVERY_EVENTS, and "CTA Clicked" by PL_TASKS_EVENTS and
 * CONTEST_EVENTS.
 */
export const MY_SHOP = {
  TODAYS_CUSTOMER_CLICKED: 'Today’s Customer Clicked',
  ORDERS_CLICKED: 'Orders Clicked',
  UPDATE_CLICKED: 'Update clicked',
  CTA_CLICKED: 'CTA Clicked',
} as const;

/**
 * "Performace" stands in the first text and "Performance" in the tab's. The text of
 * CX_PAGE_NAME_CLICKED starts with "CX", while the entries of that name elsewhere have "Cx", which
 * makes it a different event.
 */
export const SHOP_PERFORMANCE_EVENTS = {
  SHOP_PERFORMANCE_VIEWED: 'Shop Performace Viewed',
  INFO_VIEWED: 'Info Viewed',
  SHOP_PERFORMANCE_TAB_VIEWED: 'Shop Performance Tab Viewed',
  CX_PAGE_NAME_CLICKED: 'CX Page Name Clicked',
  PTYPE_CAT_CLICKED: 'PType Cat Clicked',
  PRODUCT_CLICKED: 'Product Clicked',
  MONTH_SELECTED_CLICKED: 'Month Selected Clicked',
  MONTH_SELECTED: 'Month Selected',
  RATING_VIEWED: 'Rating Viewed',
} as const;

/**
 * "Continue button clicked" is also an event of EARLY_JOURNEY, and "CTA Clicked" one of MY_SHOP
 * and CONTEST_EVENTS. Whoever counts these by name alone gets the screens added together.
 */
export const PL_TASKS_EVENTS = {
  PL_TASKS_ENTRY_POINT: 'Daily Task Banner Clicked',
  PL_TASK_CLICKED: 'Task Clicked',
  PL_CTA_CLICKED: 'CTA Clicked',
  PL_SUBTASK_COMPLETED: 'Sub Task Completed',
  CX_CART_VIEWED: 'CX cart viewed',
  WHATSAPP_IMAGE_SHARED: 'WA image Shared',
  CX_FEEDBACK_INTIATED: 'CX feedback Submit Initiated',
  CX_FEEDBACK_SUBMITTED: 'CX feedback Submitted',
  CX_FEEDBACK_EDIT: 'CX feedback edit initiated',
  TASK_COMPLETED: 'Task Completed',
  TIP_SWIPED: 'Tips swiped',
  PROMOTION_ITEM: 'Promotion Item Shared',
  DELETED_CUSTOMER_CLICKED: 'Deleted customer clicked',
  CX_PAGE_NAME_CLICKED: 'Cx Page Name Clicked',
  PL_Continue_Button_Clicked: 'Continue button clicked',
  PROMOTION_LINK_SHARED: 'Promotion link shared',
  PL_TASKS_PROMOTION_BANNER: 'Daily Task Promotion Banner Clicked',
} as const;

/**
 * "Order Tile Clicked" differs from "My Order Tile Clicked" in MY_ORDERS_EVENTS by its first word
 * alone.
 */
export const MY_DELIVERY_EVENTS = {
  TAB_CLICKED: 'Header Tab Clicked',
  DB_CALLED: 'DB called',
  CUSTOMER_CALLED: 'Customer called',
  ORDERS_CLICKED: 'Orders Clicked',
  VIEW_DETAILS_CLICKED: 'View Details Clicked',
  CUSTOMER_TILE_CLICKED: 'Customer tile clicked',
  ORDER_TILE_CLICKED: 'Order Tile Clicked',
} as const;

export const REFER_EARN = {
  REFER_REFER_NOW: 'Refer Refer Now',
} as const;

/**
 * "Order clicked" here and "Orders Clicked" in other groups are separate events. "Result Full
 * PageLanded" has no blank before its last word, and a search has to leave it out too.
 */
export const CONTEST_EVENTS = {
  PAST_CONTEST_BUTTON_CLICKED: 'Past Contests button Clicked',
  CONTEST_CLICKED: 'Contest clicked',
  CONTEST_TASK_CLICKED: 'Contest task clicked',
  CONTEST_RULES_CLICKED: 'Contest rules clicked',
  SEARCH_CLICKED: 'Search clicked',
  CUSTOMER_NAME_SEARCH: 'Customer Name Searched',
  ORDER_CLICKED: 'Order clicked',
  ORDERS_PLACED_CLICKED: 'View Ordered Customer',
  CTA_CLICKED: 'CTA Clicked',
  CART_VIEWED: 'Cart Viewed',
  CX_NAME_CLICKED: 'Cx Page Name Clicked',
  RESULT_FULL_PAGE_LANDED: 'Result Full PageLanded',
  RESULT_SHARED: 'Result Shared',
} as const;

/**
 * "Video completed" has a small "c", unlike the texts for starting, pausing and resuming, so a
 * list of these events has to copy each text as it stands.
 */
export const EARLY_JOURNEY = {
  VIDEO_STARTED: 'Video Started',
  VIDEO_PAUSED: 'Video Paused',
  VIDEO_RESUMED: 'Video Resumed',
  VIDEO_COMPLETED: 'Video completed',
  VIDEO_DOBARA_DEKHE: 'Video Dobara Dekhe',
  VIDEO_AAGE_BADHE: 'Video Aage Badhe',
  VIDEO_ANSWER_SUBMITTED: 'Video Answer Submitted',
  ANSWER_EXPLANATION_MODAL_CLICKED: 'Answer Explaination Modal Clicked',
  CMS_1_LANDING: 'CMS 1 landing',
  SHOP_NAME_POPUP: 'Shop Name Popup',
  SHOP_NAME_SUBMITTED: 'Shop Name Submitted',
  ADDRESS_FORM_CLICKED: 'Address Form Clicked',
  ADDRESS_FORM_LANDING: 'Address Form Landing',
  ADDRESS_CHANGE_CTA_CLICKED: 'Address change CTA Clicked',
  ADDRESS_FORM_SUBMITTED: 'Address Form Submitted',
  CONTINUE_BUTTON_CLICKED: 'Continue button clicked',
} as const;

export const FULL_ORDER_RETURN_RTO = {
  DECLARATION: 'Full order return declaration',
  MARKING_CTA_CLICKED: 'Marking CTA clicked',
} as const;

/**
 * MARKING_PAGE_CTA_CLICKED differs from MARKING_CTA_CLICKED in the group above by the word "page";
 * the two are counted separately.
 */
export const RRD_EVENTS = {
  MARKING_WIDGET_CLICKED: 'Marking widget clicked',
  REFUND_TASKS_CLICKED: 'Refund tasks clicked',
  MARKING_PAGE_CTA_CLICKED: 'Marking page CTA clicked',
  MARKING_CARD_CLICKED: 'Marking card clicked',
  VIEW_REFUND_IN_SAVLO: 'View refund in savlo',
  OTP_WALKTHROUGH: 'Marking with OTP walkthrough',
  OTP_SUBMIT: 'Marking OTP submit',
  ALL_MARKING_DONE: 'All markings done',
} as const;

/**
 * Looked up by action, and the texts don't follow from the keys: cancelDelivery gives "Full order
 * return", and confirmCancelReturnReq gives the same with "Cancel" before it. A new action needs
 * an entry, since an unknown key gives undefined.
 */
export const eventActionMapping = {
  confirmPickup: 'Pickup',
  confirmCancelPickup: 'Cancel Pickup',
  unmarkPickup: 'Unmark Pickup',
  confirmDelivery: 'delivery',
  cancelDelivery: 'Full order return',
  confirmCancelReturnReq: 'Cancel Full order return',
  unmarkDelivery: 'Unmark Delivery',
  confirmRefund: 'Refund',
} as const;

/**
 * Sent by IDFA.getIDFA, whose test expects both texts literally. AD_TRACKING_LIMITED is also sent
 * when there is no id though tracking isn't limited; isAdTrackingLimited in the payload tells the
 * two cases apart.
 */
export const configEvents = {
  IDFA_NOT_FOUND: 'IDFA Not Found',
  AD_TRACKING_LIMITED: 'Ad Tracking Limited',
} as const;

/**
 * Putting "brown_" before the key gives the text in five cases but not for info_page_default,
 * which reads "brown_default_info_page". Take the value and don't build it.
 */
export const brownLogisticsEvents = {
  info_page_default: 'brown_default_info_page',
  info_page_btn_close: 'brown_info_page_btn_close',
  more_info_btn_click: 'brown_more_info_btn_click',
  address_confirm_btn_click: 'brown_address_confirm_btn_click',
  video_show_click: 'brown_video_show_click',
  video_confirm_btn_click: 'brown_video_confirm_btn_click',
} as const;
