import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SIGNUP_FLOW_EVENTS } from '@/analytics/eventGroups';
import { bodyOf, outcomeOf } from '@/api/outcome';
import { checkPlCode, registerNewNumber, whatsAppOpt } from '@/api/signIn';
import { advertising } from '@/platform/advertising';
import { IS_NEW_USER, setText, SHOW_IJ_FLOW, SHOW_WALK_THROUGH } from '@/platform/storage';

type Application = {
  phoneNumber: string;
  name: string;
  /** Empty without a referral. */
  code: string;
  wantsWhatsApp: boolean;
};

const isReferralCode = (code: string) =>
  checkPlCode(code)
    .then((reply) => bodyOf(reply).success === true)
    .catch(() => false);

/** Checks the referral code, gives the name, and marks the phone for the first days. */
export async function register({ phoneNumber, name, code, wantsWhatsApp }: Application) {
  if (code) {
    if (!(await isReferralCode(code))) return 'wrongCode';
    trackEvent(SIGNUP_FLOW_EVENTS.REFERRAL_CODE_SUBMITTED, { referral_code: code });
  }

  const reply = await registerNewNumber(phoneNumber, name.trim(), false, code).catch(
    () => undefined,
  );
  if (outcomeOf(reply).kind !== 'accepted') return 'failed';

  trackEvent(SIGNUP_FLOW_EVENTS.NAME_VERIFIED, { name });
  advertising.logEvent('fb_mobile_complete_registration', { currency: 'INR' });
  whatsAppOpt(wantsWhatsApp).catch(() => {});
  trackEvent(SIGNUP_FLOW_EVENTS.SUCCESSFULL_REGISTRATION, { first_time: true });
  for (const key of [IS_NEW_USER, SHOW_IJ_FLOW, SHOW_WALK_THROUGH]) void setText(key, 'true');
  return 'registered';
}
