/*
 * Lays group-buy offers side by side in a horizontal strip, after an optional header. Each card
 * takes its colours, texts and picture from the offer and carries a WhatsApp button, which shares
 * the offer's message, link and banner through the storage permission step. The strip picks the
 * box width from the number of offers, and the card fills its box.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { GroupBuyOffer } from '@/api/records/order';
import { runWithStoragePermission } from '@/components/sharing/runWithStoragePermission';
import { shareEntityOnWhatsApp } from '@/components/sharing/shares';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { AppText } from '@/components/ui/text/AppText';
import { colors } from '@/theme/colors';
import { height, isSmallScreen, width } from '@/theme/metrics';

import { OrdersTexts } from './hindi';

function GroupBuyOfferCard({ gbOffer }: { gbOffer: GroupBuyOffer }) {
  // An empty string falls back too, and the one colour serves icon, title and message alike.
  const color = gbOffer.homepage_text_color || colors.mediumBlack;
  // Text and link stand a blank line apart; a missing one leaves its place empty instead of
  // printing "undefined".
  const message = `${gbOffer.pl_share_message ?? ''}\n\n${gbOffer.pl_share_link ?? ''}`;
  const share = () =>
    runWithStoragePermission(shareEntityOnWhatsApp, message, gbOffer.group_buy_banner ?? '');

  return (
    <View style={[styles.card, { backgroundColor: gbOffer.homepage_card_color || colors.white }]}>
      <CachedImage
        source={{ uri: gbOffer.group_buy_image }}
        resizeMode="contain"
        style={styles.picture}
      />
      <View style={[styles.row, styles.titleRow]}>
        <Icon name="users" color={color} />
        <AppText
          bold
          fontType={isSmallScreen ? 'content1' : 'head3'}
          style={[styles.text, { color }]}
        >
          {gbOffer.pl_order_details_screen_title}
        </AppText>
      </View>
      <View style={styles.row}>
        <AppText style={[styles.text, { color }]}>
          {gbOffer.pl_order_details_screen_message}
        </AppText>
        <Touchable style={[styles.row, styles.pill]} onPress={share}>
          <Icon name="whatsApp" size={18} color={colors.white} />
          <AppText bold fontType={isSmallScreen ? 'content2' : 'head3'} style={styles.share}>
            {OrdersTexts.share}
          </AppText>
        </Touchable>
      </View>
    </View>
  );
}

type Props = { offers: readonly GroupBuyOffer[]; header?: ReactNode };

export function GroupBuyOffers({ offers, header }: Props) {
  // On a screen 400 wide a single offer gets 360. Several get 340 each, so without a header the
  // strip's padding of 10 and the gap of 10 leave 40 in which the next one shows.
  const boxWidth = width * (offers.length === 1 ? 0.9 : 0.85);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {header}
      {offers.map((offer, index) => (
        <View key={offer.id ?? index} style={[styles.box, { width: boxWidth }]}>
          <GroupBuyOfferCard gbOffer={offer} />
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The picture is absolute and takes no room in the card, so the title row stops at 80% to stay
 * clear of it: in a box 340 wide, on a screen of 400, the title ends near 265 and the picture
 * begins at 282.
 */
const styles = StyleSheet.create({
  strip: { padding: 10 },
  box: { minHeight: height / (isSmallScreen ? 4 : 5), marginRight: 10 },
  card: { flex: 1, justifyContent: 'space-between', gap: 8, padding: 12, borderRadius: 10 },
  picture: { position: 'absolute', top: 8, right: 8, width: width / 8, height: height / 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  titleRow: { width: '80%' },
  text: { flex: 1 },
  pill: { minHeight: 40, paddingHorizontal: 10, borderRadius: 20, backgroundColor: colors.lima },
  share: { color: colors.white },
});
