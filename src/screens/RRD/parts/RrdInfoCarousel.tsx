/*
 * Shows the service's tips as cards that can be paged through and that turn by themselves while in
 * view. The page's list is first read through recordsIn, and without a tip the carousel takes no
 * room at all. Colours come with each tip, with a green set as the fallback.
 */
import { StyleSheet, View } from 'react-native';

import type { RrdPage, RrdTip } from '@/api/records/delivery';
import { recordsIn } from '@/api/reply';
import { useIsInView } from '@/behaviour/useIsInView';
import { Pager } from '@/components/ui/pagers/Pager';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

const TURN_MS = 3000;

function TipCard({ tip }: { tip: RrdTip }) {
  // An empty string falls back to the default just as a missing colour does, which ?? would not
  // do.
  const tint = {
    backgroundColor: tip.bgColor || '#E6F7EE',
    borderColor: tip.borderColor || 'rgba(0, 171, 89, 0.6)',
  };
  return (
    <View style={[styles.card, tint]}>
      <CachedImage source={{ uri: tip.icon }} style={styles.icon} />
      <View style={styles.words}>
        <Typography variant="body_text_2" numberOfLines={1}>
          {tip.heading}
        </Typography>
        <Typography variant="caption_2" numberOfLines={2} style={styles.description}>
          {tip.desc}
        </Typography>
      </View>
    </View>
  );
}

export function RrdInfoCarousel({ list }: { list: RrdPage['carousel'] }) {
  const tips = recordsIn(list);
  // This hook has to stay above the early return, so that it also runs on renders without tips and
  // the order of hooks holds when the list arrives.
  const isInView = useIsInView();
  if (tips.length === 0) return null;
  // Out of view the interval is undefined rather than 3000, so no turning is asked for where
  // nobody sees it. A single tip gets no dots, as there is nothing to page to.
  return (
    <Pager
      style={styles.carousel}
      autoplayMs={isInView ? TURN_MS : undefined}
      dots={tips.length > 1 && { dot: styles.dot, currentDot: styles.currentDot }}
    >
      {tips.map((tip, index) => (
        <TipCard key={index} tip={tip} />
      ))}
    </Pager>
  );
}

/**
 * The heights depend on each other: a card's 72 and its top margin of 14 make 86, which leaves 14
 * of the carousel's 100 beneath it. A taller card needs a taller carousel.
 */
const styles = StyleSheet.create({
  carousel: { height: 100 },
  card: {
    height: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 14,
    marginHorizontal: 16,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
  },
  icon: { width: 30, height: 30, borderRadius: 6 },
  words: { width: '80%' },
  description: { color: colors.lightBlack },
  dot: { width: 4, height: 4, margin: 2 },
  currentDot: { width: 16 },
});
