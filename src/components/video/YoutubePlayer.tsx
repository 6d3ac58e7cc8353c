import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { LEADER_TRAINING } from '@/analytics/eventGroups';
import { useLoad } from '@/behaviour/useLoad';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { readPictureAddress, safeRatio } from '@/components/ui/pictures/pictures';
import { pictureSize } from '@/components/ui/pictures/pictureSize';
import { colors } from '@/theme/colors';
import { metrics } from '@/theme/metrics';

import { FadingLayer } from './FadingLayer';
import { PlayButton } from './PlayButton';
import { getYoutubeVideoId, thumbnailAddress } from './youtube';
import { YoutubeFrame } from './YoutubeFrame';

const PLAIN_HEIGHT = 220;

type Props = {
  /** The name that "Video Played" carries. */
  title_ref?: string | null;
  video_link?: string | null;
  image_link?: string | null;
  /** In a page, under a cover; otherwise alone in a window. True unless given. */
  inline?: boolean;
};

export function YoutubePlayer({ title_ref, video_link, image_link, inline = true }: Props) {
  const videoId = getYoutubeVideoId(video_link);
  const cover = readPictureAddress(image_link);
  const size = useLoad(async () => ({ data: await pictureSize(cover) }), [cover], {
    enabled: !!cover,
  });
  const aspect = safeRatio(size.data?.height, size.data?.width, 0);
  const height = metrics.screenWidth * aspect || PLAIN_HEIGHT;
  const [play, setPlay] = useState(false);
  const [wasPressed, setPressed] = useState(false);
  const hasPlayed = wasPressed || !inline;
  const isCovered = inline && !(play && videoId);

  const report = useEffectEvent(() =>
    trackEvent(LEADER_TRAINING.VIDEO_PLAYED, { video_name: title_ref ?? '' }),
  );
  useEffect(() => {
    if (hasPlayed) report();
  }, [hasPlayed]);

  function start() {
    setPressed(true);
    setPlay(true);
  }

  return (
    <View style={[styles.box, { height }]}>
      {/* The embedded player weighs more than the app: under a cover it waits for the press. */}
      {!isCovered && videoId && (
        <YoutubeFrame
          videoId={videoId}
          title={title_ref ?? ''}
          play={play}
          preventFullScreen={!inline}
          onEnded={() => setPlay(false)}
        />
      )}
      {isCovered && (
        <FadingLayer duration={100} style={styles.cover}>
          <CachedImage
            source={size.isLoading ? '' : cover || (videoId ? thumbnailAddress(videoId) : '')}
            style={StyleSheet.absoluteFill}
          />
          <PlayButton onPress={start} />
        </FadingLayer>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: metrics.screenWidth,
    maxWidth: '100%',
    alignSelf: 'center',
    marginVertical: 10,
    backgroundColor: colors.black,
  },
  cover: { alignItems: 'center', justifyContent: 'center' },
});
