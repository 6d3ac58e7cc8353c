// The events that belong to no group. Their texts are as fixed as those in eventGroups.ts.

export const VIEW_ORDER_CANCEL_SUCCESS_MODAL = 'View Order Cancel Success Modal';
export const HIDE_ORDER_CANCEL_SUCCESS_MODAL = 'Hide Order Cancel Success Modal';
export const REQUEST_PRODUCT = 'Request a Product';
export const VIEW_OFFER_MODAL = 'View Offer Modal';
export const CLICK_OFFER_CTA = 'Click Offer CTA';
export const VIEW_SEARCH = 'View Search';
export const CLICK_REFER_LINK = 'Click Refer Link';
export const TICKET_RAISED_CLICK = 'Ticket raised click';
export const HOME_SCREEN = 'Home Screen';
/**
 * The text has no "Screen" in it, unlike the one above, so it can't be derived from the name.
 */
export const SAVLO_SCREEN = 'Savlo';
export const ACCOUNT_ADDED = 'Account added';
export const ACCOUNT_DELETED = 'Account deleted';
export const ACCOUNT_EDITED = 'Account edited';
export const IN_APP_RATING_SHOWN = 'In-App Rating Shown';
export const IN_APP_RATING_ERROR = 'In-App Rating Error';
/**
 * The same text stands in CUSTOMER_PAGE, PL_TASKS_EVENTS and CONTEST_EVENTS. A change here alone
 * would split one event into two.
 */
export const CX_PAGE_NAME_CLICKED = 'Cx Page Name Clicked';
export const CX_SEARCH_BAR_CLICKED = 'Customer Search Bar Clicked';
export const CX_SEARCHED = 'Customer Searched';
/**
 * Written in small letters throughout. Events are matched by exact text in the advertising map, so
 * case counts as part of a name.
 */
export const DEACTIVATION_SCREEN_VIEWED = 'deactivation screen viewed';
export const BOTTOM_TAB_CLICKED = 'Bottom Tab Clicked';

export const RVP_EVENTS = {
  RETURN_CANCELLED: 'Return Cancelled',
} as const;
