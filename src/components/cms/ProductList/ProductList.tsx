/*
 * Renders a block of products under a title with a share button, either as a strip that scrolls
 * sideways or as cards below one another. One card builder serves both layouts and picks the card
 * by direction and availability. In the cart the cards are disabled and the closing "view all"
 * control is left out, while the share button stays.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { CMS_ENTITY_TYPE, SHARING_EVENTS } from '@/analytics/eventGroups';
import { isAvailable, type ProductRecord } from '@/api/records/product';
import { recordsIn } from '@/api/reply';
import { useLeaderGate } from '@/behaviour/useLeaderGate';
import { CompactProductCard } from '@/components/product/CompactProductCard';
import { HorizontalProductCard } from '@/components/product/HorizontalProductCard';
import { ProductCard } from '@/components/product/ProductCard';
import { shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { openLink } from '@/routes/openLink';
import { colors } from '@/theme/colors';

import { cmsStyles } from '../cmsStyles';
import { titleOf } from '../entityFields';
import { entityShare } from '../entityShare';
import { usePageRoute } from '../pageRoute';
import type { WidgetProps } from '../types';
import { WhatsAppShareButton } from '../WhatsAppShareButton';
import { useListSharing } from './useListSharing';
import { ViewAllRow, ViewAllTile } from './ViewAll';

/** A list's first products, as a block among others. */
export function ProductList(list: WidgetProps) {
  const { cms_item_id, pl_title, cx_title, horizontal, trackEvent } = list;
  const products = recordsIn(list.products);
  const title = titleOf(list);
  const t = useT();
  const { routeName } = usePageRoute();
  const { canLeaderUseApp } = useLeaderGate();
  const sharingOf = useListSharing(list.shareSkuTemplates);
  // The list counts as part of the cart when its owner says so or when the page is the order
  // confirmation.
  const isInCart = Boolean(list.fromCart) || routeName === 'ConfirmOrder';
  // An empty list takes no room, not even for its title. The return stands after the hooks because
  // React needs them to run in the same order on every render.
  if (products.length === 0) return null;

  // The link is opened before the event is reported, and the event is skipped when the owner
  // passes no tracker.
  function viewAll() {
    openLink(list.link, list.link_type);
    trackEvent?.(CMS_ENTITY_TYPE.PRODUCT_LIST, { pl_title, cx_title, cms_item_id });
  }

  function cardOf(data: ProductRecord, index: number) {
    // The index keeps keys apart when the same product appears twice: "0/shirt" and "3/shirt".
    const key = `${index}/${data.slug}`;
    const card = { data, index, trackEvent, disabled: isInCart };
    // The order of these checks matters: a vertical list uses the full card even for an
    // unavailable product. In a strip, an unavailable one gets the compact card, which receives
    // nothing to share.
    if (!horizontal) return <ProductCard key={key} {...card} {...sharingOf(data)} />;
    if (!isAvailable(data)) return <CompactProductCard key={key} horizontal {...card} />;
    return <HorizontalProductCard key={key} horizontal {...card} {...sharingOf(data)} />;
  }

  // Sharing asks the leader gate at the moment of the press, and a refusal ends it before WhatsApp
  // is involved. Only rows need the extra space under the title.
  return (
    <View style={styles.block}>
      <View style={[styles.titleRow, !horizontal && styles.aboveRows]}>
        {!!title && (
          <Typography role="heading" variant="entityHeading" numberOfLines={2} style={styles.title}>
            {title}
          </Typography>
        )}
        <WhatsAppShareButton
          medium
          caret={false}
          fontType="content2"
          title={t('components/CMS/ProductList/share')}
          eventName={SHARING_EVENTS.LIST_SHARE}
          eventProps={{ screen_name: routeName, cms_item_id: cms_item_id ?? 0, pl_title, cx_title }}
          onShare={() => canLeaderUseApp() && shareOnWhatsapp(entityShare(list))}
        />
      </View>
      {horizontal ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        >
          {products.map(cardOf)}
          {!isInCart && <ViewAllTile onPress={viewAll} />}
        </ScrollView>
      ) : (
        <>
          {products.map(cardOf)}
          {!isInCart && <ViewAllRow onPress={viewAll} />}
        </>
      )}
    </View>
  );
}

/**
 * Aligning the title row to its end keeps the share button on the right when there is no title to
 * fill the row.
 */
const styles = StyleSheet.create({
  block: {
    marginTop: cmsStyles.entityContainer.marginTop,
    paddingBottom: 8,
    backgroundColor: colors.white,
  },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingTop: 12,
    paddingRight: 15,
  },
  aboveRows: { paddingBottom: 12 },
  title: { flex: 1, marginBottom: 0, color: colors.mediumBlack },
  strip: { paddingHorizontal: 15 },
});
