import { StyleSheet } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';

import type { PlaybackReports } from './ControlledVideoPlayer';
import { VideoPlayer } from './VideoPlayer';
import { useGetVideoTimeContext } from './videoTime';

export type VideoWithCtaProps = PlaybackReports & {
  video_link?: string | null;
  ctaText?: string;
  handleCta?: () => void;
};

/** The player, and below it a button once the enclosing time record says that it was watched. */
export function VideoWithCta(props: VideoWithCtaProps) {
  const { video_link, ctaText = 'Close', handleCta, ...reports } = props;
  const [{ isCompleted }] = useGetVideoTimeContext();
  return (
    <>
      <VideoPlayer videoLink={video_link ?? ''} {...reports} />
      {isCompleted && (
        <Button
          btnText={ctaText}
          onPress={handleCta}
          buttonWidth="100%"
          height={56}
          borderRadius={10}
          containerStyle={styles.cta}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ cta: { margin: 20, marginTop: 8 } });
