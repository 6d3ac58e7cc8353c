/*
 * Handles a leader's registration and the lookups around it: checking a referral code, giving a
 * name, opting in to WhatsApp and finding another leader. Each route requires a signed-in leader
 * and works on that leader's record. The first name given also starts the application and fixes
 * who referred the leader; later calls change only the name.
 */
import type { getLeaderDetails, getMyLeader } from '../../src/api/account';
import type { checkPlCode, registerNewNumber, whatsAppOpt } from '../../src/api/signIn';
import type { Ledger } from '../ledger';
import { customerByPhone } from '../neighbourhood/customers';
import { sayTo } from '../neighbourhood/language';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { allLeaders, leaderByPhone } from '../neighbourhood/leaders';
import { signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, get, post } from '../operation';
import { refuse } from '../router';
import { isLatinName, textOf } from './input';

/**
 * The typed code is put in capitals before the comparison, so "ab12" finds the leader whose code
 * is "AB12".
 */
const referrerOf = (ledger: Ledger, code: unknown) =>
  allLeaders(ledger).find(({ record }) => record.referral_code === textOf(code).toUpperCase());

export const registrationRoutes: ApiRoute[] = [
  post<typeof checkPlCode>('/leader/verify-signup-code').answer((call) => {
    // Called only for its check: the result is not used, but a caller who is not signed in must
    // not be able to try codes.
    signedInLeader(call);
    return { success: referrerOf(call.ledger, call.body.code) !== undefined };
  }),

  post<typeof registerNewNumber>('/leader/update-leader-name').answer((call) => {
    const { record } = signedInLeader(call);
    const say = sayTo(record);
    const name = textOf(call.body.name);
    const referrer = referrerOf(call.ledger, call.body.code);
    if (!isLatinName(name)) {
      refuse(400, say('नाम अंग्रेज़ी अक्षरों में लिखें', 'Write the name in English letters'));
    }
    // An empty code is allowed and means that nobody referred the leader. Both refusals come
    // before the first change to the record, so a refused call leaves it untouched.
    if (textOf(call.body.code) && !referrer) {
      refuse(400, say('यह रेफ़रल कोड मान्य नहीं है', 'This referral code is not valid'));
    }

    // The first name given is the application, with which the first days begin.
    if (!record.name) {
      // A state or early journey that the record already has is kept; only missing values are
      // filled in.
      record.leader_state ||= 'PAYMENT_PENDING';
      record.earlyJourney ??= { enableIJ: true, enableEJ: true, questionAnswered: 0 };
      record.referred_by = referrer?.record.id ?? null;
    }
    // Has to come after the block above, which tells a first registration by the missing name.
    record.name = name;
    return { success: true };
  }),

  post<typeof whatsAppOpt>('/leader/opt-whatsapp').answer((call) => {
    // Anything but true, including a missing field, counts as opting out.
    signedInLeader(call).record.whatsapp_opted_in = call.body.whatsapp_opt === true;
    return { success: true };
  }),

  get<typeof getLeaderDetails>('/leader/get-leader-details').answer((call) => {
    signedInLeader(call);
    const found = allLeaders(call.ledger).find(({ record }) => String(record.id) === call.query.id);
    if (!found) refuse(404, 'There is no such leader.');
    // Only the id and the name are passed on, since the record belongs to another leader and holds
    // much more.
    return { result: { id: found.record.id, name: found.record.name } };
  }),

  get<typeof getMyLeader>('/leader/find-my-leader').answer((call) => {
    // Looks for the signed-in person among the customers, by phone, to find the leader whose shop
    // they buy from.
    const customer = customerByPhone(call.ledger, signedInLeader(call).phone);
    // Someone marked as a customer by hand is in nobody's list, and gets the town's first shop.
    const { record } = leaderByPhone(call.ledger, customer?.leaderPhone ?? leaderPhones.approved);
    return { leader_name: record.name, app_share_link: record.app_share_app_link };
  }),
];
