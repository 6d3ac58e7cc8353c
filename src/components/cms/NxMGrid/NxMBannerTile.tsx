/*
 * Shows a picture sized to one grid column, with a veil and a play button over it when there is a
 * video. The picture and the play button share one handler, which opens the link, reports the
 * click and starts the video if there is one.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { safeRatio } from '@/components/ui/pictures/pictures';
import { Pressable } from '@/components/ui/press/Pressable';
import { PlayButton } from '@/components/video/PlayButton';
import { VideoModal } from '@/components/video/VideoModal';
import { openLink } from '@/routes/openLink';
import { colors } from '@/theme/colors';
import { metrics } from '@/theme/metrics';

import { EntityPicture } from '../EntityPicture';
import { reportBannerClick } from '../reportBannerClick';
import type { WidgetProps } from '../types';

/** A banner in a grid: a picture exactly one column wide. */
export function NxMBannerTile(tile: WidgetProps) {
  const { cms_item_id, columns, video_link } = tile;
  const [showsVideo, setShowsVideo] = useState(false);
  // Without a column count the width below could not be computed. The check comes after the hook,
  // which must run on every render.
  if (!columns || !cms_item_id) return null;

  const width = metrics.screenWidth / columns;
  // On a screen 360 wide with 3 columns the tile is 120 wide, and a picture of 200 by 100 makes it
  // 60 high.
  const height = width / safeRatio(tile.image_dimension_width, tile.image_dimension_height);

  function tap() {
    openLink(tile.link, tile.link_type);
    reportBannerClick({ ...tile, sub_type: 'NXM Banner' });
    setShowsVideo(!!video_link);
  }

  return (
    <View testID={`tile-${cms_item_id}`} style={{ width, height }}>
      <Pressable role="button" aria-label={tile.pl_title || tile.title_ref || ''} onPress={tap}>
        <EntityPicture image_link={tile.image_link} height={height} priority="high" />
      </Pressable>
      {!!video_link && (
        <View style={[StyleSheet.absoluteFill, styles.veil]}>
          <PlayButton onPress={tap} />
        </View>
      )}
      <VideoModal show={showsVideo} setShow={setShowsVideo} video_link={video_link} />
    </View>
  );
}

/**
 * `box-none` lets a press beside the play button through to the picture below.
 */
const styles = StyleSheet.create({
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.lighterBlack,
    pointerEvents: 'box-none',
  },
});
