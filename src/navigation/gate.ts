import type { EarlyJourney, LeaderUser } from '@/api/records/leader';
import type { RootState } from '@/store/rootReducer';

/** The one root screen that this leader may see. The first rule that matches wins. */
export function pickRootScreen(token: string | null, leader: LeaderUser) {
  const { leader_state, earlyJourney } = leader;

  if (!token) return 'AuthStack';
  if (leader.discarded_at || leader.rejected_at || leader_state === 'LEADER_DISCARDED') {
    return 'DiscardedStackScreen';
  }
  if (leader_state === 'LEADER_DEACTIVATED') return 'DeactivatedStackScreen';
  if (!leader.name) return 'EnterNameStack';
  if (leader.already_a_cx || leader.already_a_cx_wo_order) return 'PrivilegeStackScreen';
  if (!leader.pincode || !leader.device_location_geog || !leader.lat || !leader.lng) {
    return 'LocationStack';
  }
  if (leader.is_serviceable === false) return 'NoServiceStack';
  if (earlyJourney?.enableIJ) return 'PLFlow';
  if (earlyJourney?.enableEJ) return 'EarlyJourneyStack';
  return 'HomeStack';
}

/** The first step of the early journey that is still to do. */
export function pickEarlyJourneyStart(journey?: EarlyJourney | null) {
  const { questionAnswered, showCms1, showAddressScreen, showCms2 } = journey ?? {};

  if (!questionAnswered) return 'FullPageVideoModal';
  if (showCms1) return 'EnterShopName';
  if (showAddressScreen) return 'EnterAddress';
  return questionAnswered > 0 && !showCms2 ? 'OnBoardingQuestionaire' : 'InviteFriends';
}

export const selectRootScreen = ({ auth }: RootState) => pickRootScreen(auth.userToken, auth.user);

export const selectEarlyJourneyStart = ({ auth }: RootState) =>
  pickEarlyJourneyStart(auth.user.earlyJourney);
