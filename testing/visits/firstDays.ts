/*
 * Pairs each sign-up and onboarding screen with a leader whose state fits it, since many of these
 * screens are reached through the leader's progress and not through params. The phone numbers come
 * from the service's seeded leaders.
 */
import { leaderPhones } from '../../service/neighbourhood/leaderPhones';
import type { Visits } from './types';

const { withoutLocation, inEarlyJourney } = leaderPhones;

/**
 * `as: null` differs from leaving `as` out: null overrides the approved leader that `everyStop`
 * fills in, so nobody is signed in.
 */
export const firstDayVisits: Visits = {
  EnterPhone: { as: null, isFirstScreen: true },
  EnterOTP: { as: null, params: { phoneNumber: leaderPhones.approved } },
  TwoFactorAuth: { as: null, params: { phone_number: leaderPhones.verifiedByCall } },
  Walkthrough: { as: null },
  EnterName: { as: leaderPhones.newcomer, isFirstScreen: true },
  PrivilegeScreen: { as: leaderPhones.alreadyCustomer, isFirstScreen: true },
  Location: { as: withoutLocation, isFirstScreen: true },
  LocationViaAddress: { as: withoutLocation },
  NotServicable: { as: leaderPhones.notServiceable, isFirstScreen: true },
  PLFlow: { as: leaderPhones.inQuestionnaire, isFirstScreen: true },
  FullPageVideoModal: { as: inEarlyJourney, isFirstScreen: true },
  OnBoardingQuestionaire: { as: inEarlyJourney },
  EnterShopName: { as: inEarlyJourney },
  EnterAddress: { as: inEarlyJourney },
  SelfDeactivation: { as: leaderPhones.deactivated, isFirstScreen: true },
};
