/*
 * Shows a story's picture over a blurred copy of itself, or plays its video, and tells the page
 * when loading starts and ends. A story with neither draws nothing.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { VideoSurface } from '@/components/video/VideoSurface';

import { ACTION_BAR_HEIGHT } from './StoryActionBar';
import { mediaOf, type StoryItem } from './storyItem';

type Props = {
  story: StoryItem;
  isActive: boolean;
  /**
   * Only mutes a video, so no sound is heard behind the spinner.
   */
  isLoading: boolean;
  isPaused: boolean;
  onLoadStart: () => void;
  /** Also after a failure. */
  onLoadEnd: () => void;
};

export function StoryMedia({
  story,
  isActive,
  isLoading,
  isPaused,
  onLoadStart,
  onLoadEnd,
}: Props) {
  // A screen opened on top can leave this one mounted, so a video must also stop when focus is
  // lost.
  const isFocused = useIsFocused();
  const media = mediaOf(story);

  if (media === 'picture') {
    // Both images load the same source, but only the sharp one reports its loading; otherwise the
    // blurred copy could end the wait early.
    const picture = { source: { uri: story.image }, fadeDuration: 0 };
    return (
      <>
        <CachedImage {...picture} blurRadius={5} style={styles.backdrop} />
        <CachedImage
          {...picture}
          resizeMode="contain"
          accessibilityLabel={story.story_name ?? undefined}
          onLoadStart={onLoadStart}
          onLoadEnd={onLoadEnd}
          style={styles.picture}
          testID="story-picture"
        />
      </>
    );
  }
  // Pictures stay mounted on inactive pages, while a video exists only on the active one and loads
  // anew when the page returns.
  if (media !== 'video' || !isActive) return null;
  return (
    <VideoSurface
      videoLink={story.image}
      paused={isPaused || !isFocused}
      muted={isLoading}
      onLoadStart={onLoadStart}
      onLoad={onLoadEnd}
      onError={onLoadEnd}
      style={StyleSheet.absoluteFill}
    />
  );
}

const styles = StyleSheet.create({
  // A browser's blur fades out at the edges, so they lie outside the page.
  backdrop: { position: 'absolute', inset: -12 },
  picture: { position: 'absolute', top: 20, bottom: ACTION_BAR_HEIGHT, left: 0, right: 0 },
});
