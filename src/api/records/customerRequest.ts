import type { Id } from '../reply';
import type { Sparse } from './order';

export type PzoCxSummaryStatus =
  | 'PENDING_AND_NEW_REQUESTS'
  | 'PENDING_REQUESTS'
  | 'NEW_REQUESTS'
  | 'ONLY_REJECTED_REQUESTS'
  | 'MAPPED_ALL_REQUESTS'
  | 'NO_REQUESTS';

export type PzoCxSummaryTexts = Sparse<{
  requestsTxt: string;
  successTxt: string;
  title: string;
  btnTxt: string;
}>;

type TextsByStatus = Sparse<Record<PzoCxSummaryStatus, PzoCxSummaryTexts>>;

export type PzoCxSummary = Sparse<{
  status: PzoCxSummaryStatus;
  /** "default" is the summary card, any other the stack. */
  layout: string;
  allRequests: number;
  newRequests: number;
  rejectedRequests: number;
  /** In seconds. */
  timeLeft: number;
  metadata: Sparse<{ default: TextsByStatus; stack: TextsByStatus }>;
}>;

/** Somebody near the shop whom the company offers to the leader as a customer. */
export type PzoCxRequest = Sparse<{
  user_id: string;
  type: string;
  username: string;
  user_phone: string;
  user_address: string;
  lat: number;
  lng: number;
  display_dist: string;
  dist_info: string;
  delivery_location_is_far: boolean;
  delivery_promise_text_1: string;
  delivery_promise_text_2: string;
  if_msite_user: boolean;
  msite_users_text: string[];
  partners_looking: number;
}>;

export type PzoCxSectionKey = 'newRequests' | 'allRequests' | 'rejectedRequests';

export type PzoCxSection = Sparse<{ key: PzoCxSectionKey; section: string; data: PzoCxRequest[] }>;

export type RejectReason = { key: string; text?: string; label?: string; subTitle?: string };

export type PzoCxListMeta = Sparse<{
  /** "A" or "B": where the distance and the call stand on a card. */
  variant: string;
  reason_head_text: string;
  reason_list: RejectReason[];
  /** `desc` is HTML. */
  warning_modal: Sparse<{ title: string; subTitle: string; desc: string; btnText: string }>;
  empty_list_head_text: string;
  empty_list_info: string;
  no_result_img: string;
  all_info_title: string;
  all_info_content_cms: Id;
}>;

export type PzoCxRequestPage = Sparse<{
  data: PzoCxSection[];
  meta: PzoCxListMeta;
  /** Sent back as it came, it brings the next page. The last page has none. */
  lastKey: unknown;
}>;
