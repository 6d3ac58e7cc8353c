/*
 * Shows one group offer: its picture, a play button if it has a video, a row with share and
 * details buttons, and the two overlays these open. `opened` names the overlay on show, so the
 * video and the details exclude each other, and the video's call to action switches straight to
 * the details. The height comes from the window's width and the ratio, and is reported to the
 * carousel context for the pager around the banners.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { TrackEvent } from '@/analytics/AnalyticsTracker';
import { SHARING_EVENTS } from '@/analytics/eventGroups';
import type { GroupBuyItem } from '@/api/pages';
import { shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';
import { Button } from '@/components/ui/buttons/Button';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { PlayButton } from '@/components/video/PlayButton';
import { VideoWindow } from '@/components/video/VideoWindow';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { useBannerCarouselContext } from '../BannerCarouselContext';
import { EntityPicture } from '../EntityPicture';
import { CmsTexts } from '../hindi';
import { reportBannerClick } from '../reportBannerClick';
import { WhatsAppShareButton } from '../WhatsAppShareButton';
import { GroupBuyDetails } from './GroupBuyDetails';

/**
 * Added below the picture for the row of buttons. The row starts at `INSET` + height + 10 and is
 * 40 high, so it ends at height + 54, inside the height + 60 of the banner.
 */
const ROOM_FOR_BUTTONS = 60;
/**
 * The play button and the row are positioned absolutely and do not follow the picture's margin, so
 * they add this to their own `top`.
 */
const INSET = 4;

type Props = { offer: GroupBuyItem; ratio: number; trackEvent?: TrackEvent };

export function GroupBuyBanner({ offer, ratio, trackEvent }: Props) {
  const { gb_id, cms_item_id, title_ref, video_link } = offer;
  const t = useT();
  const [, setCarousel] = useBannerCarouselContext();
  // Undefined while neither overlay is open.
  const [opened, setOpened] = useState<'video' | 'details'>();
  // In a window 400 wide with a ratio of 4:3 the picture is 360 / 1.333 = 270 high and the whole
  // banner 330.
  const height = (useWindowDimensions().width - 40) / ratio;
  const close = () => setOpened(undefined);

  // Used by the banner and by the details sheet, so both send the same event and message. The
  // press does not wait for the outcome.
  function share() {
    trackEvent?.(SHARING_EVENTS.GB_SHARE, { gb_id });
    void shareOnWhatsapp({ message: offer.share_text, image: offer.share_image });
  }

  // Runs for the picture, the details button and the video's call to action, and reports a click
  // each time. Starting the video reports none.
  function openDetails() {
    setOpened('details');
    reportBannerClick({ trackEvent, cms_item_id, title_ref, sub_type: 'GroupBuy Banner' });
  }

  // The shared height is set on layout, not while rendering, and the updater copies the carousel's
  // other fields so that they survive. With `flatBanner` the touch area is a tenth higher than the
  // picture, 297 for 270.
  return (
    <View
      testID={`group-buy-${gb_id}`}
      style={{ height: height + ROOM_FOR_BUTTONS }}
      onLayout={() =>
        setCarousel((carousel) => ({ ...carousel, height: height + ROOM_FOR_BUTTONS }))
      }
    >
      <Touchable
        aria-label={title_ref || t('components/Cards/groupOffer')}
        onPress={openDetails}
        style={[styles.picture, { height: offer.flatBanner ? height * 1.1 : height }]}
      >
        <EntityPicture image_link={offer.image_link} height={height} borderRadius={10} />
        {!!video_link && <View style={[styles.veil, { height }]} />}
      </Touchable>
      {!!video_link && (
        <PlayButton
          onPress={() => setOpened('video')}
          style={[styles.play, { top: INSET + height / 2 - 25 }]}
        />
      )}
      <View style={[styles.buttons, { top: INSET + height + 10 }]}>
        <WhatsAppShareButton
          title={CmsTexts.share}
          semiBold
          onShare={share}
          wrapperStyles={styles.share}
        />
        <Button
          btnText={offer.cta_text || CmsTexts.groupOfferDetails}
          buttonWidth={150}
          height={40}
          borderRadius={60}
          onPress={openDetails}
        />
      </View>
      <VideoWindow
        visible={opened === 'video'}
        video_link={video_link}
        ctaText={CmsTexts.buyNow}
        closesOnBack={false}
        handleCta={openDetails}
        onClose={close}
      />
      <GroupBuyDetails
        visible={opened === 'details'}
        offer={offer}
        height={height}
        onShare={share}
        onClose={close}
      />
    </View>
  );
}

/**
 * The veil lies inside the touch area, so a press on it still opens the details. `alignSelf`
 * centres the play button across, which leaves only its `top` to compute.
 */
const styles = StyleSheet.create({
  picture: { marginHorizontal: 15, marginVertical: INSET },
  veil: {
    position: 'absolute',
    width: '100%',
    borderRadius: 10,
    backgroundColor: colors.modalBackground,
  },
  play: { position: 'absolute', alignSelf: 'center' },
  buttons: {
    position: 'absolute',
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-evenly',
  },
  share: { width: 150, height: 40 },
});
