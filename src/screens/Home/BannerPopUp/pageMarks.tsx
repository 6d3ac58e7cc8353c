/*
 * Two rows of marks for the pager, both drawn purely from count and activeIndex. The bars only
 * show the position, while the dots also report a tap through onPick. Neither keeps state, so the
 * marks move only when the parent passes a new activeIndex.
 */
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/ui/press/Pressable';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

type Props = { count: number; activeIndex: number };

export function PagerBars({ count, activeIndex }: Props) {
  return (
    <View style={styles.bars}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.bar, index === activeIndex && styles.activeBar]} />
      ))}
    </View>
  );
}

/** Unlike a carousel's dots, each of these turns to its page. */
export function BannerDots(props: Props & { onPick: (index: number) => void }) {
  const { count, activeIndex, onPick } = props;
  const t = useT();

  return (
    <View role="tablist" style={styles.dots}>
      {Array.from({ length: count }, (_, index) => (
        <Pressable
          key={index}
          role="tab"
          aria-label={t('screens/Home/BannerPopUp/offer', { number: index + 1, count })}
          aria-selected={index === activeIndex}
          style={styles.target}
          onPress={() => onPick(index)}
        >
          <View style={[styles.dot, index === activeIndex && styles.activeDot]} />
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The padding of a target makes a 10 high dot 40 high to the finger: 15 + 10 + 15. The row's
 * margins of -15 take those 30 back, so it still fills only 10 in the layout. Change the two
 * together.
 */
const styles = StyleSheet.create({
  bars: { flexDirection: 'row', marginVertical: 20, marginHorizontal: 10 },
  bar: { flex: 1, height: 3, marginHorizontal: 3, backgroundColor: colors.fadedWhite },
  activeBar: { backgroundColor: colors.white },
  dots: { flexDirection: 'row', justifyContent: 'center', marginVertical: -15 },
  target: { paddingHorizontal: 5, paddingVertical: 15 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.dotGrey },
  activeDot: { width: 20, backgroundColor: colors.primary },
});
