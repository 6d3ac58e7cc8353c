import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { WallPost } from '@/api/records/wall';
import { recordsIn } from '@/api/reply';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { VideoSurface } from '@/components/video/VideoSurface';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { firstAttachment, textOf } from '../post';
import type { PlayingVideo } from '../usePlayingVideo';
import { PostImageGrid } from './PostImageGrid';
import { wallStyles } from './wallStyles';

type MediaProps = { activity: WallPost; video: PlayingVideo };

function Media({ activity, video }: MediaProps) {
  const t = useT();
  const { width } = useWindowDimensions();
  const { type, url = '' } = firstAttachment(activity) ?? {};
  const square = { width, height: width };
  const isPlaying = video.videoUid === activity.uuid;

  if (type === 'image')
    return <PostImageGrid screenWidth={width} imageList={recordsIn(activity.attachments)} />;
  if (type === 'gif') return <CachedImage source={url} resizeMode="contain" style={square} />;
  if (type !== 'video') return null;
  return (
    <Touchable
      aria-label={t(isPlaying ? 'screens/Wall/labels/pause' : 'screens/Wall/labels/play')}
      onPress={() => video.setVideoUuid(isPlaying ? undefined : activity.uuid)}
      style={[styles.video, square]}
    >
      <VideoSurface
        key={activity.uuid}
        videoLink={url}
        paused={!isPlaying}
        repeat
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.sign}>
        <Icon name={isPlaying ? 'pause' : 'play'} size={28} color={colors.white} filled />
      </View>
    </Touchable>
  );
}

/** A post's text, and its pictures, video or GIF. */
export function PostMedia({ onPressText, ...props }: MediaProps & { onPressText?: () => void }) {
  const text = textOf(props.activity);
  const words = (
    <Typography
      variant="body_text_1"
      style={[wallStyles.text, !props.activity.img_link && wallStyles.ruled]}
    >
      {text}
    </Typography>
  );

  return (
    <>
      {!!text && (onPressText ? <Touchable onPress={onPressText}>{words}</Touchable> : words)}
      <View style={styles.ground}>
        <Media {...props} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.black },
  video: { alignItems: 'center', justifyContent: 'center' },
  sign: { padding: 14, borderRadius: 28, backgroundColor: colors.extraLightBlack },
});
