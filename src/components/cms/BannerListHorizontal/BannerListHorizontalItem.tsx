/*
 * Draws one tile of a sideways list and decides what a tap on it does. `sizeOf` gives the picture
 * its size, `useGreeting` supplies the capture ref and the share and save actions, and `sheet`
 * says which of the two windows, quote or video, is open. The ref travels through
 * `EntityPicture`'s overlay, so sharing and saving have a picture to capture only on a tile with
 * an overlay name.
 */
import { useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

import { safeRatio } from '@/components/ui/pictures/pictures';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { VideoWindow } from '@/components/video/VideoWindow';
import { YoutubePlayer } from '@/components/video/YoutubePlayer';
import { openLink } from '@/routes/openLink';
import { useDispatch } from '@/store/hooks';
import { pauseAllVideoBanners } from '@/store/slices/misc';
import { colors } from '@/theme/colors';
import { metrics } from '@/theme/metrics';

import { titleOf } from '../entityFields';
import { EntityPicture } from '../EntityPicture';
import { QuotesShareModal } from '../QuotesShareModal';
import { reportBannerClick } from '../reportBannerClick';
import type { WidgetProps } from '../types';
import { QuoteBar } from './QuoteBar';
import { ShareLabel } from './ShareLabel';
import { useGreeting } from './useGreeting';

/**
 * On a screen 360 wide, 2 columns give 360 / 2 - 15 = 165, and a ratio of 1.5 then makes the
 * height 110. A count of 2.5 is allowed and gives 129. A missing, zero, negative or unreadable
 * count becomes 1.
 */
function sizeOf({ layout_columns, image_dimension_width, image_dimension_height }: WidgetProps) {
  const columns = Number(layout_columns) > 0 ? Number(layout_columns) : 1;
  const width = metrics.screenWidth / columns - 15;
  return { width, height: width / safeRatio(image_dimension_width, image_dimension_height) };
}

/** A banner in a sideways list: a link, a video, the leader's business card or a quote. */
export function BannerListHorizontalItem(tile: WidgetProps) {
  const { link, video_link, image_link, overlay_template_name: overlay } = tile;
  const dispatch = useDispatch();
  const { card, reportTap, share, save } = useGreeting(tile);
  // One value for both windows, so they can't be open together; undefined means that neither is.
  const [sheet, setSheet] = useState<'video' | 'quote'>();
  const closeSheet = () => setSheet(undefined);
  const { width, height } = sizeOf(tile);
  const caption = titleOf(tile);
  const isBusinessCard = overlay === 'business_card';
  const isQuote = overlay === 'quotes_card';

  function playVideo() {
    setSheet('video');
    StatusBar.setHidden(true);
    dispatch(pauseAllVideoBanners());
  }

  // Opening the quote shares nothing yet, so the tap is reported here. `share` reports a tap by
  // itself.
  function showQuote() {
    reportTap();
    setSheet('quote');
  }

  // The order decides. A video plays only if the tile has no `link`; after that the two overlays
  // go before the link, so a business card with a `link` is still shared. Cards and quotes return
  // early because they report through `useGreeting`, while videos and links go on to
  // `reportBannerClick`.
  function tap() {
    if (video_link && !link) playVideo();
    else if (isBusinessCard) return share();
    else if (isQuote) return showQuote();
    else openLink(link, tile.link_type);
    reportBannerClick({ ...tile, sub_type: 'Horizontal banner list banner' });
  }

  // The corners follow the overlay: 10 for a business card, 0 for another overlay, 8 for none. The
  // square corners let a quote's picture meet `QuoteBar` below it without a notch.
  return (
    <View testID={`tile-${tile.cms_item_id}`} style={[styles.tile, { width }]}>
      <Pressable role="button" aria-label={caption || tile.title_ref || ''} onPress={tap}>
        <EntityPicture
          image_link={image_link}
          height={height}
          priority="high"
          borderRadius={isBusinessCard ? 10 : overlay ? 0 : 8}
          overlay={overlay ? { address: tile.transparent_url, card } : undefined}
        />
        {isBusinessCard && <ShareLabel />}
      </Pressable>
      {isQuote && <QuoteBar text={tile.pl_subtitle} onSave={save} onShare={share} />}
      {!!caption && (
        <Typography variant="body_text_3" numberOfLines={2} style={styles.caption}>
          {caption}
        </Typography>
      )}
      <QuotesShareModal
        visible={sheet === 'quote'}
        imageUrl={image_link}
        toggleBanner={closeSheet}
        handleShare={share}
      />
      <VideoWindow
        visible={sheet === 'video'}
        video_link={video_link}
        ctaText="Close"
        onClose={closeSheet}
      >
        {tile.sub_type === 'youtube_video' && <YoutubePlayer {...tile} inline={false} />}
      </VideoWindow>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { marginRight: 6 },
  caption: { marginTop: 6, paddingRight: 4, color: colors.mediumBlack },
});
