import type { Id, OpenRecord } from '../reply';
import type { ProfileQuestion } from './questions';

export type Language = 'hi' | 'en';

export type WelcomeVideo = {
  videoUrl?: string;
  backgroundImageUrl?: string;
  logoUrl?: string;
  text?: string;
  imageReplayCover?: string;
};

export type StepTexts = {
  heading?: string;
  subheading?: string;
  input_placeholder?: string;
  buttonText?: string;
};

export type EarlyJourney = {
  enableEJ?: boolean;
  enableIJ?: boolean;
  questionAnswered?: number;
  showCms1?: boolean;
  showCms2?: boolean;
  showAddressScreen?: boolean;
  videoScreen?: WelcomeVideo | null;
  cms_1_info?: StepTexts | null;
  enterShopNameScreen?: StepTexts | null;
  enterAddressScreen?: StepTexts | null;
};

/** The leader's own account. Withdrawals go to payout accounts, which are kept apart from it. */
export type LeaderBankAccount = {
  account_holder_name?: string | null;
  account_number?: string | number | null;
  ifsc_code?: string | null;
  bank_name?: string | null;
  branch?: string | null;
};

/** Open, since each answer to a profile question stands in the field that the question names. */
export type LeaderUser = OpenRecord & {
  id?: Id;
  user_id?: Id;
  leader_id?: Id;
  tl_id?: Id | null;
  name?: string | null;
  user_name?: string | null;
  phone_number?: string;
  user_image?: string | null;
  position?: string | null;
  director_at?: string | null;
  plDropDownOptions?: ProfileQuestion[] | null;
  language?: string;
  rating?: number | string | null;
  /** Where her customers find her shop. */
  app_share_app_link?: string;
  /** Her answer to where she heard of us. */
  source?: string | null;
  whatsapp_opted_in?: boolean;
  is_comment_enable?: boolean;
  version_name?: string | null;
  version_code?: Id | null;
  supportTicket?: unknown;
  leader_state?: string;
  is_suspended?: boolean;
  discarded_at?: string | null;
  rejected_at?: string | null;
  already_a_cx?: boolean;
  already_a_cx_wo_order?: boolean;
  address1?: string | null;
  address2?: string | null;
  landmark?: string | null;
  city?: string | null;
  /** The town as the wall names it. */
  user_city?: string | null;
  state?: string | null;
  pincode?: string | number | null;
  lat?: string | number | null;
  lng?: string | number | null;
  device_location_geog?: unknown;
  is_serviceable?: boolean | null;
  earlyJourney?: EarlyJourney;
  bank_details?: LeaderBankAccount | null;
};
