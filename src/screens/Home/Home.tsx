/*
 * Draws the home screen by the status of the user sync. HomeScreen runs its lifecycle and exit
 * hooks in every status, then shows SyncedHome once the sync is fetched. Until then a waiting
 * header stands over the skeleton, or, after a failure, over an error whose retry dispatches the
 * sync again. A status that leaves FETCHED unmounts SyncedHome, and the count kept in useFeedRound
 * goes with it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { withPullToRefresh } from '@/components/refresh/withPullToRefresh';
import { withStaleRefresh } from '@/components/refresh/withStaleRefresh';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { TestIds } from '@/components/ui/TestIds';
import { STATE_STATUS } from '@/store/actionTypes';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectConfig, selectSyncStatus, syncUser } from '@/store/slices/configReducer';
import { REFRESH_KEYS } from '@/store/slices/refresh';
import { colors } from '@/theme/colors';

import { AskedModals } from './AskedModals';
import { BannerPopUp } from './BannerPopUp/BannerPopUp';
import { DeliveryRatingModal } from './DeliveryRating/DeliveryRatingModal';
import { HomeFeed } from './Feed/HomeFeed';
import { WaitingHeader } from './Header/WaitingHeader';
import { HomePageSkeleton } from './HomePageSkeleton';
import { OnVacationModal } from './OnVacation/OnVacationModal';
import { AddressPromptModal } from './Payment/AddressPromptModal';
import { useExitQuestion } from './useExitQuestion';
import { useHomeLifecycle } from './useHomeLifecycle';
import { WelcomePLToPL } from './Welcome/WelcomePLToPL';

/** Counts the first pages that came while Home is open: a change of language brings a new one. */
function useFeedRound() {
  const homePage = useAppSelector((state) => selectConfig(state).homePage);
  const [held, setHeld] = useState({ homePage, round: 0 });
  // Set while rendering, so React draws this component again before the children see the former
  // round. The condition ends the loop: page A is held with round 0, page B makes it round 1, and
  // the next pass finds B already held.
  if (held.homePage !== homePage) setHeld({ homePage, round: held.round + 1 });
  return held.round;
}

/**
 * The round is the feed's key, so a new first page mounts a fresh feed and drops whatever state
 * the former one had. The last two pop-ups are unmounted when Home loses focus; the others stay
 * mounted and must decide for themselves when to show.
 */
function SyncedHome() {
  const isFocused = useIsFocused();
  const feedRound = useFeedRound();

  return (
    <View testID={TestIds.Home_Visivle} style={styles.screen}>
      <AddressPromptModal />
      <HomeFeed key={feedRound} />
      <AskedModals />
      <DeliveryRatingModal />
      <OnVacationModal />
      {isFocused && <WelcomePLToPL />}
      {isFocused && <BannerPopUp />}
    </View>
  );
}

function HomeScreen() {
  const dispatch = useDispatch();
  const status = useAppSelector(selectSyncStatus);
  useHomeLifecycle();
  useExitQuestion();

  if (status === STATE_STATUS.FETCHED) return <SyncedHome />;
  return (
    <View style={styles.screen}>
      <WaitingHeader />
      {status === STATE_STATUS.FETCH_FAILED ? (
        <FailedLoad onRetry={() => dispatch(syncUser())} />
      ) : (
        <HomePageSkeleton stays />
      )}
    </View>
  );
}

export const Home = withPullToRefresh(withStaleRefresh(REFRESH_KEYS.refresh.home)(HomeScreen));

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
