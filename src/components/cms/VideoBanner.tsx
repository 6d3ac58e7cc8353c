/*
 * Chooses how a video entry is shown: a YouTube entry goes to the YouTube player, another with a
 * link loops in place, and one without a link draws nothing. The inline video keeps two states
 * apart. `isPlaying` can be ended from outside, by the screen's blur or the shared pause signal,
 * while `hasPlayed` only ever turns true and sets off the analytics event.
 */
import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { LEADER_TRAINING } from '@/analytics/eventGroups';
import { Pressable } from '@/components/ui/press/Pressable';
import { PlayButton } from '@/components/video/PlayButton';
import { VideoSurface } from '@/components/video/VideoSurface';
import { YoutubePlayer } from '@/components/video/YoutubePlayer';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectMisc } from '@/store/slices/misc';
import { colors } from '@/theme/colors';

import { cmsStyles } from './cmsStyles';
import type { WidgetProps } from './types';

/** Playing ends when the screen is left, and whenever all video banners are told to pause. */
function usePlaying(atFirst: boolean) {
  // Read from the context directly, so that outside a navigator there is simply no screen to
  // listen to.
  const screen = use(NavigationContext);
  const pauseSignal = useAppSelector((state) => selectMisc(state).pauseAllVideoBanners);
  const [heardSignal, setHeardSignal] = useState(pauseSignal);
  const [isPlaying, setPlaying] = useState(atFirst);
  // A change of the signal counts, not its value, and the value found on mounting is taken as
  // heard. A banner that mounts after a pause can therefore still start playing.
  if (heardSignal !== pauseSignal) {
    setHeardSignal(pauseSignal);
    setPlaying(false);
  }
  // `addListener` returns its own unsubscriber, which the effect hands back as its cleanup.
  useEffect(() => screen?.addListener('blur', () => setPlaying(false)), [screen]);
  return [isPlaying, setPlaying] as const;
}

function InlineVideo({ video_link, title_ref, fromHome = false }: WidgetProps) {
  const t = useT();
  const { width } = useWindowDimensions();
  const [isPlaying, setPlaying] = usePlaying(fromHome);
  // From home the video starts by itself, so it counts as played on mounting.
  const [hasPlayed, setPlayed] = useState(fromHome);

  // An effect event reads the current title without making it a dependency, so a changed title
  // doesn't report the video again.
  const report = useEffectEvent(() =>
    trackEvent(LEADER_TRAINING.VIDEO_PLAYED, { video_name: title_ref ?? '' }),
  );
  useEffect(() => {
    if (hasPlayed) report();
  }, [hasPlayed]);

  function toggle() {
    setPlaying(!isPlaying);
    setPlayed(true);
  }

  // The frame keeps a ratio of 35 to 18: a window 350 wide gives a height of 180.
  return (
    <View style={[styles.frame, { height: (width * 18) / 35 }]}>
      <VideoSurface
        videoLink={video_link ?? ''}
        paused={!isPlaying}
        repeat
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      <Pressable
        role="button"
        aria-label={t('components/Video/pause')}
        // While it is paused, the play button speaks for the whole area.
        aria-hidden={!isPlaying}
        tabIndex={isPlaying ? 0 : -1}
        onPress={toggle}
        style={[StyleSheet.absoluteFill, !isPlaying && styles.veil]}
      />
      {!isPlaying && <PlayButton onPress={toggle} />}
    </View>
  );
}

/** A video that loops in its place on the page. */
export function VideoBanner(banner: WidgetProps) {
  // Tested before the link, so a YouTube entry reaches its player even when `video_link` is empty.
  if (banner.sub_type === 'youtube_video') return <YoutubePlayer {...banner} />;
  return banner.video_link ? <InlineVideo {...banner} /> : null;
}

const styles = StyleSheet.create({
  frame: {
    ...cmsStyles.entityContainer,
    marginBottom: 8,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: colors.black,
  },
  veil: { backgroundColor: colors.modalBackground },
});
