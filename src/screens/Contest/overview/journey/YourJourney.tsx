import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { Block } from '../Block';
import type { ContestWidgetProps } from '../widgetProps';
import { JourneyRow } from './JourneyRow';

const FILL_MS = 2000;
const SHORT_OF_THE_END = 30;

function Fill({ target }: { target: number }) {
  const [height] = useState(() => new Animated.Value(0));

  useEffect(() => {
    height.setValue(0);
    const growth = Animated.timing(height, {
      toValue: target,
      duration: FILL_MS,
      isInteraction: false,
      useNativeDriver: false,
    });
    growth.start();
    return () => growth.stop();
  }, [height, target]);

  return <Animated.View testID="journey-fill" style={[styles.bar, styles.fill, { height }]} />;
}

export function YourJourney({ item, journeyVisible }: ContestWidgetProps<'YOUR_JOURNEY'>) {
  const t = useT();
  const [height, setHeight] = useState(0);
  const steps = item.formatted_slabs;
  const current = item.current_slab_index + 1;
  const share = current / Math.max(steps.length - 1, 1);
  const isAtTop = item.current_slab_index >= item.actual_slab_count;
  const target = isAtTop ? height - SHORT_OF_THE_END : height * share;

  return (
    <Block title={t('screens/Contest/contestDetails/yourJourney')} gap={10}>
      <View
        style={styles.ladder}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        <View style={[styles.bar, styles.track]} />
        {journeyVisible && height > 0 && <Fill target={target} />}
        {steps.map((step, index) => (
          <JourneyRow
            key={index}
            step={step}
            next={steps[index + 1]}
            isLit={index <= current}
            isCurrent={index === current}
            hasEnded={item.contest_ended}
          />
        ))}
      </View>
    </Block>
  );
}

const styles = StyleSheet.create({
  ladder: { marginHorizontal: 16 },
  bar: { position: 'absolute', top: 4, left: '53.5%', width: 6, borderRadius: 3 },
  track: { bottom: 20, backgroundColor: colors.color_D9D9D9 },
  fill: { backgroundColor: colors.darkSkyBlue },
});
