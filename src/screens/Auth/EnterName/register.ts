import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SIGNUP_FLOW_EVENTS } from '@/analytics/eventGroups';
import { failureStatus, isNoAnswer } from '@/api/failure';
import { recordOf } from '@/api/outcome';
import { checkPlCode, registerNewNumber, whatsAppOpt } from '@/api/signIn';
import { ifAccepted, tellIfUntold } from '@/behaviour/ifAccepted';
import { advertising } from '@/platform/advertising';
import { IS_NEW_USER, setText, SHOW_IJ_FLOW, SHOW_WALK_THROUGH } from '@/platform/storage';

type Application = {
  phoneNumber: string;
  name: string;
  /** Empty without a referral. */
  code: string;
  wantsWhatsApp: boolean;
};

/** A service that is down, or asks her to wait, has not looked at the code. */
function isJudged(error: unknown) {
  const status = failureStatus(error) ?? 0;
  return !isNoAnswer(error) && status !== 429 && status < 500;
}

/** Why the referral code holds her back. Unless it was judged, it may well be right. */
async function objectionTo(code: string) {
  try {
    return recordOf(await checkPlCode(code)).success === true ? undefined : 'wrongCode';
  } catch (error) {
    if (isJudged(error)) return 'wrongCode';
    tellIfUntold(error);
    return 'failed';
  }
}

/** Checks the referral code, gives the name, and marks the phone for the first days. */
export async function register({ phoneNumber, name, code, wantsWhatsApp }: Application) {
  if (code) {
    const objection = await objectionTo(code);
    if (objection) return objection;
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
