import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SIGNUP_FLOW_EVENTS } from '@/analytics/eventGroups';
import { checkPlCode, registerNewNumber, whatsAppOpt } from '@/api/signIn';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { advertising } from '@/platform/advertising';
import { IS_NEW_USER, setText, SHOW_IJ_FLOW, SHOW_WALK_THROUGH } from '@/platform/storage';

type Application = {
  phoneNumber: string;
  name: string;
  /** Empty without a referral. */
  code: string;
  wantsWhatsApp: boolean;
};

const isReferralCode = async (code: string) =>
  (await ifAccepted(checkPlCode(code)))?.body?.success === true;

/** Checks the referral code, gives the name, and marks the phone for the first days. */
export async function register({ phoneNumber, name, code, wantsWhatsApp }: Application) {
  if (code) {
    if (!(await isReferralCode(code))) return 'wrongCode';
    trackEvent(SIGNUP_FLOW_EVENTS.REFERRAL_CODE_SUBMITTED, { referral_code: code });
  }

  const saved = await ifAccepted(registerNewNumber(phoneNumber, name.trim(), false, code));
  if (!saved) return 'failed';

  trackEvent(SIGNUP_FLOW_EVENTS.NAME_VERIFIED, { name });
  advertising.logEvent('fb_mobile_complete_registration', { currency: 'INR' });
  whatsAppOpt(wantsWhatsApp).catch(() => {});
  trackEvent(SIGNUP_FLOW_EVENTS.SUCCESSFULL_REGISTRATION, { first_time: true });
  for (const key of [IS_NEW_USER, SHOW_IJ_FLOW, SHOW_WALK_THROUGH]) void setText(key, 'true');
  return 'registered';
}
