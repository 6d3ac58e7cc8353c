/*
 * Plays the welcome video and then shows the end page, from which the leader can watch again or go
 * on to the quiz. Three flags steer it: isReady delays the player, hasLoaded stops the load limit,
 * and hasEnded switches to the end page. An end, an error and the load limit all set hasEnded, but
 * only a real end is tracked as completed.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { EARLY_JOURNEY } from '@/analytics/eventGroups';
import { VideoModal } from '@/components/video/VideoModal';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectEarlyJourney } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

import { EndScreen } from './EndScreen';

const READY_AFTER_MS = 200;
const LOAD_LIMIT_MS = 15_000;

/** The welcome video, and after it the page that leads to the quiz. */
export function FullPageVideoModal() {
  const { goBack, replace } = useAppNavigation();
  const isFocused = useIsFocused();
  // Covers both a missing journey and a videoScreen of null, so the fields below can be read
  // without checks.
  const video = useAppSelector(selectEarlyJourney)?.videoScreen ?? {};
  const [isReady, setReady] = useState(false);
  const [hasEnded, setEnded] = useState(false);
  const [hasLoaded, setLoaded] = useState(false);

  useEffect(() => {
    trackEvent(EARLY_JOURNEY.VIDEO_STARTED);
    const timer = setTimeout(() => setReady(true), READY_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  // A request that hangs never fails, and would leave a black screen without a way on.
  const isAwaited = isFocused && !hasLoaded && !hasEnded;
  // Runs again when isAwaited changes: loading, ending or losing focus clears the timer, and
  // coming back to an unloaded video starts a full 15 s anew.
  useEffect(() => {
    if (!isAwaited) return;
    const timer = setTimeout(() => setEnded(true), LOAD_LIMIT_MS);
    return () => clearTimeout(timer);
  }, [isAwaited]);

  function complete() {
    trackEvent(EARLY_JOURNEY.VIDEO_COMPLETED);
    setEnded(true);
  }

  // Both flags have to be reset: with hasLoaded still true, the second run would have no load
  // limit. isReady stays true, so the player shows without the delay.
  function replay() {
    setEnded(false);
    setLoaded(false);
    trackEvent(EARLY_JOURNEY.VIDEO_DOBARA_DEKHE);
  }

  function goOn() {
    trackEvent(EARLY_JOURNEY.VIDEO_AAGE_BADHE);
    // Replaces the screen instead of pushing, so going back from the quiz doesn't return to the
    // video.
    replace('OnBoardingQuestionaire');
  }

  // Without a videoUrl the end page comes at once, whatever the flags say.
  if (hasEnded || !video.videoUrl)
    return <EndScreen video={video} onReplay={replay} onContinue={goOn} />;

  return (
    <View style={styles.stage}>
      <VideoModal
        show={isReady && isFocused}
        setShow={goBack}
        hideCloseIcon
        video_link={video.videoUrl}
        onLoad={() => setLoaded(true)}
        onEnd={complete}
        onError={() => setEnded(true)}
        pausedEventTrack={() => trackEvent(EARLY_JOURNEY.VIDEO_PAUSED)}
        resumedEventTrack={() => trackEvent(EARLY_JOURNEY.VIDEO_RESUMED)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ stage: { flex: 1, backgroundColor: colors.black } });
