/*
 * Shows an entity's children as slides of a pager, under an optional title. The slides write their
 * height to the carousel context, and Slider reads it to size the pager and place the dots, so the
 * provider has to enclose both. Until a slide reports, the context's starting height holds.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pager } from '@/components/ui/pagers/Pager';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { BannerCarouselContextProvider, useBannerCarouselContext } from './BannerCarouselContext';
import { childKey } from './childKey';
import { cmsStyles } from './cmsStyles';
import { CmsWidget } from './CmsWidget';
import { childrenOf, titleOf } from './entityFields';
import type { WidgetProps } from './types';

const USUAL_TURN_MS = 3000;

/** As high as the last slide to report, and at rest while another screen is in front. */
function Slider({ turnMs, children }: PropsWithChildren<{ turnMs: number | undefined }>) {
  // The dots end up near the lower edge of the picture either way. A picture 180 high without
  // buttons puts them at 180 - 18 = 162. With buttons it reports 240, and 240 - 79 = 161.
  const [{ height, cta }] = useBannerCarouselContext();
  const isFocused = useIsFocused();
  return (
    <Pager
      testID="carousel-slider"
      style={{ height: height + 10 }}
      autoplayMs={isFocused ? turnMs : undefined}
      dots={{
        row: [styles.dots, { top: height - (cta ? 79 : 18) }],
        dot: styles.dot,
        currentDot: styles.currentDot,
      }}
    >
      {children}
    </Pager>
  );
}

export const BannerCarousel = memo(function BannerCarousel(carousel: WidgetProps) {
  const { autoscroll, autoscroll_millisecond, isPaddingVertical = true, trackEvent } = carousel;
  const slides = childrenOf(carousel);
  const title = titleOf(carousel);
  // The setting may be a number or numeric text: "5000" gives 5000. Zero, a negative number, or a
  // missing or unreadable value fails the comparison and gives 3000. The result matters only when
  // autoscroll is on.
  const turnMs =
    Number(autoscroll_millisecond) > 0 ? Number(autoscroll_millisecond) : USUAL_TURN_MS;
  // Without slides the title is left out too, so no empty block remains. Below, fromBannerCarousel
  // comes after the slide's own fields, so they cannot override it; it is what makes a banner
  // report its height.
  if (slides.length === 0) return null;

  return (
    <View style={[styles.block, isPaddingVertical && styles.padded]}>
      {!!title && (
        <Typography role="heading" variant="entityHeading">
          {title}
        </Typography>
      )}
      <BannerCarouselContextProvider>
        <Slider turnMs={autoscroll ? turnMs : undefined}>
          {slides.map((slide, index) => (
            <CmsWidget
              key={childKey(slide, index)}
              {...slide}
              id={slide.cms_item_id}
              trackEvent={trackEvent}
              fromBannerCarousel
            />
          ))}
        </Slider>
      </BannerCarouselContextProvider>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { marginTop: cmsStyles.entityContainer.marginTop / 2, backgroundColor: colors.white },
  padded: { paddingVertical: 16 },
  dots: { position: 'absolute' },
  dot: { backgroundColor: colors.fadedWhite },
  currentDot: { width: 8 },
});
