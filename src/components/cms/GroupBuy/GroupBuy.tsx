/*
 * Fetches the group offers and lays them out as the pages of one pager, under an optional title.
 * The pager cannot know its height in advance: each banner writes its own to the carousel context
 * once it is laid out, and `OfferPager` reads it back from there.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { getAllGroupBuysv2 } from '@/api/pages';
import { recordsIn } from '@/api/reply';
import { useLoad } from '@/behaviour/useLoad';
import { Pager } from '@/components/ui/pagers/Pager';
import { safeRatio } from '@/components/ui/pictures/pictures';
import { AppText } from '@/components/ui/text/AppText';
import { colors } from '@/theme/colors';

import { BannerCarouselContextProvider, useBannerCarouselContext } from '../BannerCarouselContext';
import { titleOf } from '../entityFields';
import type { WidgetProps } from '../types';
import { GroupBuyBanner } from './GroupBuyBanner';

/**
 * A component of its own, because the context hook must run below the provider that `GroupBuy`
 * renders.
 */
function OfferPager({ children }: PropsWithChildren) {
  const [{ height }] = useBannerCarouselContext();
  // The dots stand about 69% of the way down. In a band 330 high that is 227, which is still on
  // the picture, above the buttons.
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
  // Without data this is an empty object, so the reads below need no guard.
  const list = useLoad(getAllGroupBuysv2).data ?? {};
  const offers = recordsIn(list.list_items);
  if (offers.length === 0) return null;

  const title = titleOf(list);
  // One ratio serves all offers, which gives their banners the same height. The context holds a
  // single height, so this must stay so.
  const ratio = safeRatio(list.items_width, list.items_height, 400 / 300);
  return (
    <BannerCarouselContextProvider>
      {!!title && (
        <AppText bold role="heading" fontType="head2" style={styles.title}>
          {title}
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
