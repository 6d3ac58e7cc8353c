/*
 * Gives a product card its three press handlers: opening the details page, opening the sheet of
 * variants, and sharing on WhatsApp. The handlers take slug, price and name from the variant on
 * show, while `data` supplies the row's own product and its list of variants. Opening the details
 * and sharing also report an event through the card's `trackEvent`, if it has one; opening the
 * sheet reports none.
 */
import type { TrackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_FLOW_EVENTS, SHARING_EVENTS } from '@/analytics/eventGroups';
import { type ProductRecord, type ProductVariant, variantsOf } from '@/api/records/product';
import type { OpenRecord } from '@/api/reply';
import { useLeaderGate } from '@/behaviour/useLeaderGate';
import { shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { showBottomSheet } from '@/store/slices/qtySelection';

import { fixedShareMessage, productLink, type Sharer, templateShareMessage } from './shareMessage';

export type CardProps = {
  data: ProductRecord;
  index?: number;
  navigateMethod?: 'navigate' | 'replace';
  routeName?: string;
  /** Every event of the card goes through it. */
  trackEvent?: TrackEvent;
  /** The card opens no details; its controls still work. */
  disabled?: boolean;
};

export type TileProps = CardProps & { horizontal?: boolean; skuListData?: OpenRecord };

export type SharingProps = Sharer & { sharingTemplate?: string; sharingLink?: string };

type Opening = { params?: { cmsData: OpenRecord }; event?: string; eventFields?: OpenRecord };

/** What the presses on a card do, all for the variant that it shows. */
export function useCardActions(card: CardProps & SharingProps, shown: ProductVariant) {
  const { data, index: position, navigateMethod = 'navigate', routeName = '', trackEvent } = card;
  const { sku_id, slug, price_tl_single_buy, product_name_hi } = shown;
  const navigation = useAppNavigation();
  const dispatch = useDispatch();
  const { canLeaderUseApp } = useLeaderGate();
  const leader = useAppSelector(selectUser);

  function openDetails(opening: Opening = {}) {
    navigation[navigateMethod]('ProductDetails', {
      slug,
      fromScreen: routeName,
      ...opening.params,
    });
    // The variant's fields come after `eventFields`, so a caller can add fields but can't replace
    // `sku_id`, the price, the name or the position.
    trackEvent?.(opening.event ?? ORDER_FLOW_EVENTS.PRODUCT_CLICKED, {
      ...opening.eventFields,
      sku_id,
      product_price: price_tl_single_buy,
      product_name: product_name_hi,
      position,
    });
  }

  function openVariants() {
    const identifier = data.variant_identifier ?? '';
    dispatch(showBottomSheet({ items: variantsOf(data), identifier }));
  }

  // The fixed form takes the leader's own link whatever the list says. The template form without a
  // list link gets an empty one, and names passed to the card win over those of the signed-in
  // leader.
  function shareMessage(form: 'fixed' | 'template') {
    const ownLink = productLink(leader.app_share_app_link, slug);
    if (form === 'fixed') return fixedShareMessage(shown, ownLink);
    // The list's link leads to the row's own size, not to one picked since.
    const link = card.sharingLink && slug !== data.slug ? ownLink : card.sharingLink;
    return templateShareMessage(shown, card.sharingTemplate ?? '', link ?? '', {
      leaderName: card.leaderName ?? leader.name,
      leaderId: card.leaderId ?? leader.user_id,
    });
  }

  // The gate comes first, so a leader it turns away neither shares nor leaves an event.
  function share(form: 'fixed' | 'template') {
    if (!canLeaderUseApp()) return;
    const reported = { sku_id, price_tl_single_buy, product_name: product_name_hi, position };
    trackEvent?.(SHARING_EVENTS.PRODUCT_SHARE, reported);
    // Not awaited: the press returns at once, and the event above is already on its way however
    // the sharing ends.
    void shareOnWhatsapp({ message: shareMessage(form), image: shown.product_image });
  }

  return { openDetails, openVariants, share };
}
