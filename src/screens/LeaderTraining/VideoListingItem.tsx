/*
 * Draws a training video as a row that opens a player window, and a placeholder in the same shape.
 * A tap runs play(), which shows the window, hides the status bar and reports the first opening.
 * Closing the window only clears isShown, so the row can be opened again.
 */
import { useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { LEADER_TRAINING } from '@/analytics/eventGroups';
import type { WidgetProps } from '@/components/cms/types';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { readPictureAddress } from '@/components/ui/pictures/pictures';
import { Pressable } from '@/components/ui/press/Pressable';
import { AppText } from '@/components/ui/text/AppText';
import { VideoWindow } from '@/components/video/VideoWindow';
import { YoutubePlayer } from '@/components/video/YoutubePlayer';
import { colors } from '@/theme/colors';

/** Holds a row's place while it loads: a list of flat rows would page to its end at once. */
export function VideoRowSkeleton() {
  return (
    <View style={styles.card}>
      <View style={styles.thumbnail} />
    </View>
  );
}

/** A training video's thumbnail and name. A tap plays it in a window. */
export function VideoListingItem(video: WidgetProps) {
  const { title_ref, image_link, video_link, sub_type } = video;
  const [isShown, setShown] = useState(false);
  // A ref, since nothing drawn depends on it. It lasts as long as the row is mounted, so a row
  // mounted anew reports once more.
  const hasPlayed = useRef(false);

  function play() {
    setShown(true);
    StatusBar.setHidden(true);
    if (!hasPlayed.current)
      trackEvent(LEADER_TRAINING.VIDEO_PLAYED, { video_name: title_ref ?? '' });
    hasPlayed.current = true;
  }

  // A YouTube video gets its own player inside the window. For other kinds the child is false, and
  // the window has just video_link to go by.
  return (
    <>
      <Pressable role="button" onPress={play} style={styles.card}>
        <CachedImage source={{ uri: readPictureAddress(image_link) }} style={styles.thumbnail} />
        <AppText numberOfLines={2} style={styles.name}>
          {title_ref}
        </AppText>
      </Pressable>
      <VideoWindow visible={isShown} video_link={video_link} onClose={() => setShown(false)}>
        {sub_type === 'youtube_video' && <YoutubePlayer {...video} inline={false} />}
      </VideoWindow>
    </>
  );
}

/**
 * The thumbnail sets the height of a row: it is 84 high, while two lines of the name take 16 + 2 ×
 * 20 = 56. The skeleton uses the same card and thumbnail styles, so it holds the same space as the
 * finished row.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 8,
    marginVertical: 10,
    padding: 4,
    borderRadius: 10,
    backgroundColor: colors.white,
    boxShadow: `0 1px 2px ${colors.lighterBlack}`,
  },
  thumbnail: { width: 143, height: 84, borderRadius: 10, backgroundColor: colors.skeletonShape },
  name: { flex: 1, marginTop: 16, marginRight: 6, fontSize: 14, lineHeight: 20 },
});
