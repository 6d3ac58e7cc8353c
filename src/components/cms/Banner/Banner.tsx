/*
 * Draws one banner: a picture sized from the screen's width, with a press on it, a play button, a
 * row of buttons and a video window where its fields call for them. useBannerActions supplies what
 * the presses do, and BannerControls tells which sub-types have buttons. The picture's height,
 * worked out here, places all the rest and is reported to an enclosing carousel.
 */
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { safeRatio } from '@/components/ui/pictures/pictures';
import { Pressable } from '@/components/ui/press/Pressable';
import { PlayButton } from '@/components/video/PlayButton';
import { VideoWindow } from '@/components/video/VideoWindow';
import { YoutubePlayer } from '@/components/video/YoutubePlayer';

import { useBannerCarouselContext } from '../BannerCarouselContext';
import { cmsStyles } from '../cmsStyles';
import { EntityPicture } from '../EntityPicture';
import type { WidgetProps } from '../types';
import { BannerControls, CONTROLS_HEIGHT, ctaTextOf, hasControls } from './BannerControls';
import { sharesItself, useBannerActions } from './useBannerActions';

const WITHOUT_SPACE = [
  'full_background_no_cta',
  'full_background_no_cta_direct_share',
  'video_card_with_details',
];

/**
 * The row of buttons is positioned absolutely and takes up no room, so this padding has to make
 * it. With buttons, a picture 320 high gets 320 / 4 + 24 = 104. One 120 high would get 54, so the
 * minimum of 40 + 20 = 60 applies. A flat banner gets a tenth of its height.
 */
function spaceBelow(banner: WidgetProps, imageHeight: number) {
  if (banner.flatBanner) return imageHeight / 10;
  if (WITHOUT_SPACE.includes(banner.sub_type ?? '')) return 16;
  // Under a low picture, a quarter of its height is too little for the buttons.
  return Math.max(imageHeight / 4 + 24, hasControls(banner) ? CONTROLS_HEIGHT + 20 : 0);
}

/** Tells the enclosing carousel once how much room this slide needs, before anyone sees it. */
function useSlideReport(banner: WidgetProps, imageHeight: number) {
  const [, setCarousel] = useBannerCarouselContext();
  // An effect event sees the current props without being a dependency, which is why the empty list
  // below is enough and the report is made once per mount. A picture 180 high with buttons is
  // reported as 240. A layout effect runs before the screen is painted, so the carousel does not
  // visibly jump.
  const report = useEffectEvent(() => {
    const cta = hasControls(banner);
    if (banner.fromBannerCarousel) setCarousel({ height: imageHeight + (cta ? 60 : 0), cta });
  });
  useLayoutEffect(() => report(), []);
}

function PictureBanner(banner: WidgetProps) {
  const { cms_item_id, link, video_link, flatBanner, overlay_template_name: hasOverlay } = banner;
  const { width } = useWindowDimensions();
  // The ratio is width over height: on a screen 360 wide, a ratio of 2 gives (360 - 40) / 2 = 160.
  // BannerRoom uses the same 40, so the two must change together or the placeholder will no longer
  // match.
  const imageHeight =
    (width - 40) / safeRatio(banner.image_dimension_width, banner.image_dimension_height);
  const { card, follow, tapUnlinked, pressShare } = useBannerActions(banner);
  useSlideReport(banner, imageHeight);
  const [showsVideo, setShowsVideo] = useState(false);
  // A banner that shares itself can be pressed even when flat. Any other needs a link or an
  // overlay, and must not be flat.
  const isTappable = sharesItself(banner) || (!flatBanner && !!(link || hasOverlay));
  const box = [!flatBanner && styles.inset, { paddingBottom: spaceBelow(banner, imageHeight) }];

  // Builds the handlers for both ends of the video: the play button opens the window with true,
  // and the window's own button closes it with false. Either way follow runs too, so both presses
  // are reported and act on the link. Closing the window through onClose skips that.
  const followWithVideo = (isShown: boolean) => () => {
    follow();
    setShowsVideo(isShown);
  };

  // The card ref is handed over only with an overlay. Without one card.current stays null, and a
  // banner that shares itself sends its plain picture.
  const picture = (
    <EntityPicture
      image_link={banner.image_link}
      height={imageHeight}
      borderRadius={flatBanner ? 0 : 10}
      overlay={hasOverlay ? { address: banner.transparent_url, card } : undefined}
    />
  );

  return (
    <View testID={`banner-${cms_item_id}`} style={styles.banner}>
      {isTappable ? (
        <Pressable
          role="button"
          aria-label={banner.pl_title || banner.title_ref || ctaTextOf(banner)}
          onPress={link ? follow : tapUnlinked}
          style={({ pressed }) => [box, pressed && !link && styles.dimmed]}
        >
          {picture}
        </Pressable>
      ) : (
        <View style={box}>{picture}</View>
      )}
      {!!video_link && !hasOverlay && (
        <PlayButton
          testID={`video-${cms_item_id}`}
          onPress={followWithVideo(true)}
          style={[styles.play, { top: imageHeight / 2 - 25 }]}
        />
      )}
      {hasControls(banner) && (
        <BannerControls
          banner={banner}
          top={imageHeight + 10}
          onShare={pressShare}
          onCta={follow}
        />
      )}
      <VideoWindow
        visible={showsVideo}
        video_link={video_link}
        ctaText={ctaTextOf(banner)}
        closesOnBack={false}
        handleCta={followWithVideo(false)}
        onClose={() => setShowsVideo(false)}
        testID={`video_modal-${cms_item_id}`}
        closeTestID={`close_video_modal-${cms_item_id}`}
      />
    </View>
  );
}

/** A picture of the service's, with the link, video and buttons that its sub-type calls for. */
export function Banner(banner: WidgetProps) {
  // The choice is made out here so that the hooks of PictureBanner do not run for a YouTube video.
  return banner.sub_type === 'youtube_video' ? (
    <YoutubePlayer {...banner} />
  ) : (
    <PictureBanner {...banner} />
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%', marginTop: cmsStyles.entityContainer.marginTop },
  inset: { paddingHorizontal: 10 },
  dimmed: { opacity: 0.6 },
  play: { position: 'absolute', alignSelf: 'center' },
});
