import { type PropsWithChildren, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { display } from '@/platform/display';
import { colors } from '@/theme/colors';
import { width } from '@/theme/metrics';

const CARD_WIDTH = 0.82 * width;
const MOVE_MS = 350;
/** From the third card behind the top one to the card that has left. */
const PLACES = [-3, -2, -1, 0, 1];
const PEEK = 10.5;

function Card({ place, children }: PropsWithChildren<{ place: number }>) {
  const [position] = useState(() => new Animated.Value(place));
  useEffect(() => {
    const move = Animated.timing(position, {
      toValue: place,
      duration: MOVE_MS,
      useNativeDriver: display.hasNativeDriver,
    });
    move.start();
    return () => move.stop();
  }, [position, place]);

  const byPlace = (outputRange: number[] | string[]) =>
    position.interpolate({ inputRange: PLACES, outputRange, extrapolate: 'clamp' });
  const look = {
    zIndex: PLACES.indexOf(place),
    opacity: byPlace([0, 0.2, 0.6, 1, 0]),
    transform: [
      { scale: byPlace([0.88, 0.88, 0.94, 1, 1]) },
      { rotate: byPlace(['0deg', '0deg', '0deg', '0deg', '22deg']) },
      { translateX: byPlace([0, 0, 0, 0, 1.1 * CARD_WIDTH]) },
      { translateY: byPlace([48, 32, 15, 0, 0]) },
    ],
  };

  return (
    <Animated.View
      aria-hidden={place !== 0}
      style={[styles.card, place !== 0 && styles.aside, look]}
    >
      {place >= 0 && children}
    </Animated.View>
  );
}

type Props<Item> = {
  /** The top card first. */
  items: Item[];
  /** Swings out, until `onLeft`. */
  leaving: Item | undefined;
  onLeft: () => void;
  keyOf: (item: Item) => string;
  renderItem: (item: Item) => ReactNode;
};

export function CardStack<Item>({ items, leaving, onLeft, keyOf, renderItem }: Props<Item>) {
  const end = useEffectEvent(onLeft);
  useEffect(() => {
    if (!leaving) return;
    const timer = setTimeout(() => end(), MOVE_MS);
    return () => clearTimeout(timer);
  }, [leaving]);

  const staying = items.filter((item) => !leaving || keyOf(item) !== keyOf(leaving)).slice(0, 4);
  const cards = [
    ...(leaving ? [{ item: leaving, place: 1 }] : []),
    ...staying.map((item, depth) => ({ item, place: 0 - depth })),
  ];
  const marginBottom = PEEK * Math.max(0, Math.min(2, staying.length - 1));

  return (
    // The second half of a double tap must not answer for the next person.
    <View style={[styles.stack, { marginBottom, pointerEvents: leaving ? 'none' : 'auto' }]}>
      {cards.map(({ item, place }) => (
        <Card key={keyOf(item)} place={place}>
          {renderItem(item)}
        </Card>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { width: CARD_WIDTH, minHeight: 210, alignSelf: 'center' },
  card: { borderRadius: 12, backgroundColor: colors.white },
  aside: StyleSheet.absoluteFill,
});
