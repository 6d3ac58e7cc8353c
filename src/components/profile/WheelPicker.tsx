import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useDebouncedValue } from '@/behaviour/useDebounce';
import { useMousePaging } from '@/components/ui/pagers/useMousePaging';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';
import { fontFamily } from '@/theme/typography';

const ROW_HEIGHT = Math.round(normalize(40));
const REST_MS = 300;

export const WHEEL_HEIGHT = 3 * ROW_HEIGHT;

type Props<Value> = {
  data: { key: string; value: Value }[];
  /** The wheel turns to the option with this value, read as a number; else to its first. */
  value: unknown;
  /** Hears the middle row's value, at first and whenever the wheel has come to rest. */
  onChange: (value: Value) => void;
};

/** A wheel three rows high, turned by a finger, a mouse or a tap on a row. */
export function WheelPicker<Value>({ data, value, onChange }: Props<Value>) {
  const scroller = useRef<ScrollView>(null);
  const [current, setCurrent] = useState(0);
  const resting = data[useDebouncedValue(current, REST_MS)]?.value;
  const wanted = Math.max(
    0,
    data.findIndex((option) => option.value === Number(value)),
  );
  useMousePaging(scroller, { rowHeight: ROW_HEIGHT });

  function turnTo(row: number) {
    scroller.current?.scrollTo({ y: row * ROW_HEIGHT, animated: true });
  }

  const report = useEffectEvent(onChange);
  useEffect(() => {
    if (resting !== undefined) report(resting);
  }, [resting]);

  useEffect(() => turnTo(wanted), [wanted]);

  return (
    <View role="radiogroup" style={styles.window}>
      <View style={styles.frame} />
      <ScrollView
        ref={scroller}
        testID="wheel"
        nestedScrollEnabled
        bounces={false}
        overScrollMode="never"
        decelerationRate="fast"
        // Android snaps by the interval; the browser ignores that, and takes each row for a page.
        snapToInterval={ROW_HEIGHT}
        pagingEnabled
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        onScroll={({ nativeEvent }) =>
          setCurrent(Math.round(Math.round(nativeEvent.contentOffset.y) / ROW_HEIGHT))
        }
        // Android can't scroll before the rows have a size.
        onContentSizeChange={() => turnTo(wanted)}
      >
        <View style={styles.row} />
        {data.map((option, row) => (
          <Pressable
            key={option.key}
            role="radio"
            aria-checked={row === current}
            tabIndex={-1}
            goesOn
            onPress={() => turnTo(row)}
            style={[styles.row, row !== current && styles.faded]}
          >
            <Typography style={styles.label}>{option.key}</Typography>
          </Pressable>
        ))}
        <View style={styles.row} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { height: WHEEL_HEIGHT },
  frame: {
    ...StyleSheet.absoluteFill,
    marginVertical: ROW_HEIGHT,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.color_D9D9D9,
  },
  row: { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  faded: { opacity: 0.3 },
  label: { fontFamily: fontFamily.bold, fontSize: 16 },
});
