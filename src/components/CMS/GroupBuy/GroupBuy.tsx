/*
 * Loads the group-buy offers and draws them as a pager of banners under an optional heading.
 * Nothing is drawn while there is no offer, which covers the time before the answer as well as an
 * empty list. The context provider wraps both the pager and the banners, and OfferPager takes its
 * height from that context.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { getAllGroupBuysv2 } from '@/api/pages';
import { colors } from '@/theme/colors';

import { AppText } from '../../ui/AppText';
import { Pager } from '../../ui/Pager';
import { safeRatio } from '../../ui/pictures';
import { useLoad } from '../../ui/useLoad';
import { BannerCarouselContextProvider, useBannerCarouselContext } from '../BannerCarouselContext';
import type { WidgetProps } from '../types';
import { GroupBuyBanner } from './GroupBuyBanner';

function OfferPager({ children }: PropsWithChildren) {
  // This is read here and not in GroupBuy, which renders the provider itself and so stands above
  // it.
  const [{ height }] = useBannerCarouselContext();
  // The dots hang at a fixed share of the height: in a band 290 high they start 200 from the top.
  const row = { position: 'absolute', top: height / 1.45 } as const;
  return (
    <Pager
      testID="group-buys"
      dots={{ row, dot: styles.dot, currentDot: styles.currentDot }}
      style={[styles.band, { height }]}
    >
      {children}
    </Pager>
  );
}

/** The offers that neighbours buy together, side by side. It fetches them itself. */
export function GroupBuy({ trackEvent }: WidgetProps) {
  const { pl_title, items_width, items_height, list_items } = useLoad(getAllGroupBuysv2).data ?? {};
  const offers = list_items?.filter((offer) => offer !== null) ?? [];
  if (offers.length === 0) return null;

  // One ratio serves the whole list, so the banners do not differ in shape.
  const ratio = safeRatio(items_width, items_height, 400 / 300);
  return (
    <BannerCarouselContextProvider>
      {!!pl_title?.trim() && (
        <AppText bold role="heading" fontType="head2" style={styles.title}>
          {pl_title}
        </AppText>
      )}
      <OfferPager>
        {offers.map((offer, index) => (
          <GroupBuyBanner
            key={`${offer.gb_id}-${index}`}
            offer={offer}
            ratio={ratio}
            trackEvent={trackEvent}
          />
        ))}
      </OfferPager>
    </BannerCarouselContextProvider>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 25, marginBottom: 10, paddingHorizontal: 15 },
  band: { backgroundColor: colors.primaryBg },
  dot: { backgroundColor: colors.fadedWhite },
  currentDot: { width: 8 },
});
