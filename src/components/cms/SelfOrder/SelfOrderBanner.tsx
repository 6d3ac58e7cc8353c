/*
 * Renders the larger self-order invitation: a title with a video button, the benefits, the order
 * button and a coupon hint. The banner is shown only inside the trial, and ordering is delegated
 * to the shared hook. The video part keeps its own open state, so opening the window doesn't
 * render the rest of the banner again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SELF_ORDER_BANNER } from '@/analytics/eventGroups';
import { useRemoteValue } from '@/analytics/remoteConfig';
import { Button } from '@/components/ui/buttons/Button';
import { Icon } from '@/components/ui/icons/Icon';
import { Pressable } from '@/components/ui/press/Pressable';
import { AppText } from '@/components/ui/text/AppText';
import { Typography } from '@/components/ui/text/Typography';
import { VideoWindow } from '@/components/video/VideoWindow';
import { getYoutubeVideoId } from '@/components/video/youtube';
import { YoutubePlayer } from '@/components/video/YoutubePlayer';
import { colors } from '@/theme/colors';

import { CmsTexts } from '../hindi';
import { usePageRoute } from '../pageRoute';
import type { WidgetProps } from '../types';
import { Benefits } from './Benefits';
import { useSelfOrder } from './useSelfOrder';

function WatchVideo({ video_link }: Pick<WidgetProps, 'video_link'>) {
  const { routeName } = usePageRoute();
  const [showsVideo, setShowsVideo] = useState(false);
  const isFile = !!video_link && !getYoutubeVideoId(video_link);

  // The event reports the press, not the playback, so it is sent even when the banner has no
  // video.
  function watch() {
    setShowsVideo(true);
    trackEvent(SELF_ORDER_BANNER.SEE_VIDEO, { screen: routeName });
  }

  // A file leaves the window without children, and the window plays it from video_link. For a
  // YouTube link the player is passed in as the child; without a link an empty View takes its
  // place. The player is not inline here.
  return (
    <>
      <Pressable role="button" onPress={watch} style={styles.watch}>
        <Typography variant="body_text_4">{CmsTexts.watchVideo}</Typography>
        <Icon name="play" size={14} color={colors.primary} filled />
      </Pressable>
      <VideoWindow
        visible={showsVideo}
        video_link={video_link}
        onClose={() => setShowsVideo(false)}
      >
        {!isFile && (
          <View>{!!video_link && <YoutubePlayer video_link={video_link} inline={false} />}</View>
        )}
      </VideoWindow>
    </>
  );
}

/** The invitation to order for oneself, for the leaders whom the trial includes. */
export function SelfOrderBanner(banner: WidgetProps) {
  // Any non-empty value includes the leader, so the text "false" does as well.
  const isInTrial = !!useRemoteValue('ab_self_order');
  // Called before the trial check because a hook may not be skipped on some renders. Calling it
  // has no effect on the customer; that waits for the press on the returned function.
  const orderForSelf = useSelfOrder(banner, SELF_ORDER_BANNER.PLACE_ORDER);
  if (!isInTrial) return null;

  return (
    <View>
      <View style={styles.titleRow}>
        <Typography role="heading" variant="title_20" numberOfLines={2} style={styles.title}>
          {banner.pl_title}
        </Typography>
        <WatchVideo video_link={banner.video_link} />
      </View>
      <Benefits />
      <Button
        btnText={CmsTexts.orderForYourself}
        buttonWidth="100%"
        borderRadius={10}
        containerStyle={styles.order}
        onPress={orderForSelf}
      />
      <Typography variant="body_text_3" style={styles.hint}>
        <AppText bold>{'PELO50 '}</AppText>
        {CmsTexts.useCoupon}
        <AppText bold>{CmsTexts.couponWorth}</AppText>
        {CmsTexts.getCouponWorth}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 15,
    marginVertical: 20,
  },
  title: { flex: 1 },
  watch: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    padding: 8,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: colors.lightBlack,
  },
  order: { marginHorizontal: 15 },
  hint: { marginHorizontal: 15, marginTop: 10, marginBottom: 20, color: colors.mediumBlack },
});
