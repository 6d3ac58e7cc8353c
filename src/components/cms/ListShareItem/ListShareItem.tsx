/*
 * Shows a list as a card with a thumbnail, two texts and a share button. Pressing the thumbnail
 * opens the poster in a modal, which has its own way to share. Both ways end in `shareList` with
 * the same `share` record, so they send the same thing. The card owns the modal's visibility.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { OTHER_EVENTS } from '@/analytics/eventGroups';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Pressable } from '@/components/ui/press/Pressable';
import { AppText } from '@/components/ui/text/AppText';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { QuotesShareModal } from '../QuotesShareModal';
import type { WidgetProps } from '../types';
import { type ListShare, shareList, WaBannerListShare } from './WaBannerListShare';

/** A card that shares a list's poster; its thumbnail shows the poster large first. */
export function ListShareItem(item: WidgetProps) {
  const { cms_item_id, pl_title, pl_subtitle, sharingTemplate, sharingLink } = item;
  const [showsPicture, setShowsPicture] = useState(false);
  // The template's picture serves three times: as the thumbnail, as the large poster and as the
  // image that is sent. An item without a template leaves it undefined.
  const share: ListShare = {
    template: sharingTemplate?.template,
    image: sharingTemplate?.image_link,
    sharingLink,
    title_ref: item.listTitle ?? '',
  };

  // The modal receives this function too, as `toggleBanner`, so one function both opens and closes
  // it, and the event goes out at each toggle.
  function togglePicture() {
    trackEvent(OTHER_EVENTS.LIST_THUMBNIL_CLICKED, {
      cms_item_id: cms_item_id ?? '',
      cms_list_title: share.title_ref,
    });
    setShowsPicture(!showsPicture);
  }

  return (
    <View style={styles.card}>
      <Pressable role="button" aria-label={pl_title ?? ''} onPress={togglePicture}>
        <CachedImage source={{ uri: share.image }} resizeMode="stretch" style={styles.thumbnail} />
      </Pressable>
      <View style={styles.side}>
        <View style={styles.texts}>
          <AppText bold style={styles.title}>
            {pl_title}
          </AppText>
          <AppText style={styles.subtitle}>{pl_subtitle}</AppText>
        </View>
        <WaBannerListShare {...share} />
      </View>
      <QuotesShareModal
        visible={showsPicture}
        imageUrl={share.image}
        toggleBanner={togglePicture}
        handleShare={() => shareList(share)}
      />
    </View>
  );
}

/**
 * The thumbnail is at least 146 high and grows with the card when the texts need more; the picture
 * is then stretched, not cropped. The card clips its content so that the thumbnail gets the
 * rounded corners, and `side` takes the width that the 112 of the thumbnail leave.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    marginHorizontal: normalize(15),
    marginVertical: normalize(10),
    overflow: 'hidden',
    borderRadius: 6,
    backgroundColor: colors.shareCardBg,
    boxShadow: `0 1px 3px ${colors.extraLightBlack}`,
  },
  thumbnail: { width: 112, minHeight: 146, flexGrow: 1 },
  side: { flex: 1, justifyContent: 'space-between', paddingHorizontal: 15, paddingVertical: 10 },
  texts: { gap: normalize(5), marginBottom: normalize(5) },
  title: { fontSize: normalize(20), lineHeight: normalize(24), color: colors.black },
  subtitle: { fontSize: normalize(14), lineHeight: normalize(18), color: colors.lightBlack },
});
