/*
 * Fills a message template with the customer's name and phone, shows the text in a scrolling box,
 * and shares that same text on WhatsApp. The customer comes from a context, the template and
 * titles from the entry. One press can report twice: to the app's analytics when the banner stands
 * on a customer's detail page, and through the entry's own `trackEvent` when it has one.
 */
import { use } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { CMS_ENTITY_TYPE, CUSTOMER_PAGE } from '@/analytics/eventGroups';
import { fillTemplate } from '@/components/sharing/fillTemplate';
import { shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { metrics } from '@/theme/metrics';
import { fontFamily } from '@/theme/typography';

import { CustomerContext } from './CustomerContext';
import type { WidgetProps } from './types';
import { WhatsAppShareButton } from './WhatsAppShareButton';

/** Among others in a row, it leaves room for the next card to show. */
const placeOf = ({ fromBannerListHorizontal, onlyChild }: WidgetProps) =>
  fromBannerListHorizontal
    ? { width: metrics.screenWidth - (onlyChild ? 30 : 42), marginRight: 10 }
    : styles.inPage;

/** A ready-written message, and the button that sends it. */
export function WhatsappMsgBanner(banner: WidgetProps) {
  const { sharingTemplate } = banner;
  // Without a customer context all three are undefined, and the banner still draws and shares. The
  // values below are passed on only when name and phone are both known; one alone fills neither.
  const { currentUser, currentUserPhone, cx_id } = use(CustomerContext) ?? {};
  // The phone first: its placeholder begins with the name's.
  const values = currentUser && currentUserPhone ? { currentUserPhone, currentUser } : {};
  // Worked out while rendering and used by `send` as well, so the text shared is the text on show.
  const message = fillTemplate(sharingTemplate?.template, values);

  function send() {
    const image = sharingTemplate?.image_link?.trim();
    // Not awaited: the events below go out whether or not the sharing succeeds.
    void shareOnWhatsapp({ message, image, phoneNumber: currentUserPhone });
    if (banner.fromCX_Detail) {
      trackEvent(CUSTOMER_PAGE.CX_DETAIL_PLACE_ORDER, { cx_id: cx_id ?? '', message });
    }
    // This is the entry's own callback, not the imported `trackEvent` used just above.
    banner.trackEvent?.(CMS_ENTITY_TYPE.WA_MSG_BANNER, {
      cms_item_id: banner.cms_item_id,
      cms_title: banner.title_ref,
      banner_type: banner.sub_type,
    });
  }

  // On a screen 390 wide, a card in a row is 348 wide, or 360 as the only child. The card's
  // `maxWidth` still holds it to 600 on larger screens.
  return (
    <View testID={`message-${banner.cms_item_id}`} style={[styles.card, placeOf(banner)]}>
      <ScrollView nestedScrollEnabled style={styles.paper}>
        <Typography variant="body_text_1" style={styles.message}>
          {message}
        </Typography>
      </ScrollView>
      <WhatsAppShareButton
        title={banner.pl_title ?? ''}
        caret={false}
        onShare={send}
        wrapperStyles={styles.button}
        textStyles={styles.label}
      />
    </View>
  );
}

/**
 * The same outline for the card and the white paper inside it.
 */
const frame = { borderRadius: 15, borderWidth: 1, borderColor: colors.lighterBlack };

/**
 * The button's `width: 'auto'` and height of 40 replace the share button's own 140 and 36, because
 * wrapper styles are applied after those. It then grows with its label, from 137 up to the card's
 * inner width.
 */
const styles = StyleSheet.create({
  card: {
    ...frame,
    height: 180,
    maxWidth: 600,
    padding: 10,
    backgroundColor: colors.shadowLighter,
  },
  inPage: { marginHorizontal: 15, marginTop: 10, marginBottom: 12 },
  paper: { ...frame, flex: 1, backgroundColor: colors.white },
  message: { paddingVertical: 6, paddingHorizontal: 10, color: colors.black },
  button: {
    alignSelf: 'flex-end',
    width: 'auto',
    minWidth: 137,
    maxWidth: '100%',
    height: 40,
    marginTop: 10,
    paddingHorizontal: 15,
    borderRadius: 6,
    backgroundColor: colors.shareGreen,
  },
  label: { fontFamily: fontFamily.semiBold, fontSize: 16 },
});
